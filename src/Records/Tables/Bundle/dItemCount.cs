/*
 * Pairs a reward kind with an amount whose text form is filled only by SerializeString; after
 * construction it is still null.
 */
namespace XemDataFormat;

/// <summary>A reward entry: an amount of one goods kind or item.</summary>
public class dItemCount : SerializationBase
{
    public int rewardType;
    public string? _rewardValue;

    public dItemCount()
    {
    }

    public dItemCount(int kind, long amount)
    {
        rewardType = kind;
        rewardValue = amount;
    }

    /// <summary>
    /// The cast to long throws an OverflowException for an amount beyond the range of long.
    /// </summary>
    public dItemCount(eGoods kind, BigInteger amount)
        : this((int)kind, (long)amount)
    {
    }

    public long rewardValue { get; set; }

    public override void SerializeString() => _rewardValue = Twin.Write(rewardValue);

    /// <summary>
    /// Text that can't be read gives an amount of 0.
    /// </summary>
    public override void DeserializeString() => rewardValue = NumberTwin.ReadLenient(_rewardValue, unreadable: 0);
}
