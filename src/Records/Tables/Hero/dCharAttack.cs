/*
 * Lists the hero's attack and upgrade prices by level. Attack and both prices have text twins,
 * which SerializeString writes and DeserializeString reads back with the reader that fits each
 * type.
 */
namespace XemDataFormat;

/// <summary>The hero's attack at one level and the price of leaving that level.</summary>
public class dCharAttack : SerializationBase
{
    public int level;
    public long attack;
    public string? _attack;
    public eGoods costType1;
    public BigInteger costValue1;
    public string? _costValue1;
    public long costValue2;
    public string? _costValue2;

    public override void SerializeString()
    {
        _attack = Twin.Write(attack);
        _costValue1 = Twin.Write(costValue1);
        _costValue2 = Twin.Write(costValue2);
    }

    public override void DeserializeString()
    {
        attack = NumberTwin.ReadInt64(ref _attack, this);
        costValue1 = Twin.ReadBig(ref _costValue1, this);
        costValue2 = NumberTwin.ReadInt64(ref _costValue2, this);
    }

    /// <summary>
    /// Makes levels 1 to 21: attack runs from 10 to 50 and the gold price from 1000 to 21000. The
    /// second price stays 0.
    /// </summary>
    public static dCharAttack[] LocalDatas() =>
        [.. Enumerable.Range(0, 21).Select(i => new dCharAttack
        {
            level = i + 1,
            attack = 10 + 2 * i,
            costType1 = eGoods.Gold,
            costValue1 = 1000 * (i + 1),
        })];
}
