namespace XemDataFormat;

/// <summary>The reward of one attendance day.</summary>
public class dAttend : SerializationBase
{
    public int day;
    public eGoods rewardType;
    public string? _rewardValue;

    public BigInteger rewardValue { get; set; }

    public override void SerializeString() => _rewardValue = Twin.Write(rewardValue);

    public override void DeserializeString() => rewardValue = Twin.ReadBig(ref _rewardValue, this);

    public static dAttend[] LocalDatas() =>
        [.. Enumerable.Range(1, 28).Select(day => new dAttend
        {
            day = day,
            rewardType = eGoods.Dia,
            rewardValue = Random.Shared.Next(100, 10000),
        })];
}
