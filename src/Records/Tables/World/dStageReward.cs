namespace XemDataFormat;

/// <summary>One possible drop of a monster.</summary>
public class dStageReward : SerializationBase
{
    public int type;
    public int dropRate;
    public long iValue;
    public BigInteger value;
    public string? _value;

    public override void SerializeString() => _value = Twin.Write(value);

    public override void DeserializeString()
    {
        value = Twin.ReadBig(ref _value, this);
        if (value > long.MinValue && value < long.MaxValue)
        {
            iValue = (long)value;
        }
    }

    /// <summary>Gold for every monster, and diamonds besides for the boss of an area's last stage.</summary>
    public static dStageReward[] LocalDatas(int istage) =>
        istage == 10 ? [Local(eGoods.Gold), Local(eGoods.Dia)] : [Local(eGoods.Gold)];

    static dStageReward Local(eGoods goods)
    {
        var amount = Random.Shared.Next(100, 500);
        return new dStageReward
        {
            type = (int)goods,
            dropRate = dConst.RateMax,
            iValue = amount,
            value = amount,
        };
    }
}
