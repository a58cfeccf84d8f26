/*
 * Describes hero skills, with text twins for the starting value, its growth and the gold price.
 * SerializeString writes those texts and DeserializeString reads them back. LocalDatas makes ten
 * sample skills by passing 0 to 9 to Local, which arranges them as five pairs.
 */
namespace XemDataFormat;

/// <summary>A hero skill's chance or power with its growth, price and unlocking conditions.</summary>
public class dSkill : SerializationBase
{
    public int id;
    public string name = "";
    public string path = "";
    public bool isProb;
    public int maxLv;
    public long initValue;
    public string? _initValue;
    public long incValue;
    public string? _incValue;
    public eGoods costType1;
    public BigInteger costValue1;
    public string? _costValue1;
    public int incCost1Per;
    public int openSkill1;
    public int openSkillLv1;
    public int openSkill2;
    public int openSkillLv2;

    public override void SerializeString()
    {
        _initValue = Twin.Write(initValue);
        _incValue = Twin.Write(incValue);
        _costValue1 = Twin.Write(costValue1);
    }

    public override void DeserializeString()
    {
        initValue = NumberTwin.ReadInt64(ref _initValue, this);
        incValue = NumberTwin.ReadInt64(ref _incValue, this);
        costValue1 = Twin.ReadBig(ref _costValue1, this);
    }

    public static dSkill[] LocalDatas() => [.. Enumerable.Range(0, 10).Select(Local)];

    static dSkill Local(int i)
    {
        // Integer division puts two neighbours in one group, and the remainder makes the second of
        // them a chance skill. For i = 3 that gives group 2, part 1, id Skill + 2002, starting
        // value 100000, growth 10000 and price 3000.
        var group = i / 2 + 1;
        var part = i % 2;
        var isProb = part == 1;
        var initValue = isProb ? 100000 : 1000000;
        return new dSkill
        {
            id = IdPreset.Skill + 1 + 1000 * group + part,
            name = $"Skill{group}-{part}",
            isProb = isProb,
            maxLv = 100,
            initValue = initValue,
            incValue = initValue / 10,
            costType1 = eGoods.Gold,
            costValue1 = 1000 * i,
            incCost1Per = 100000,
        };
    }
}
