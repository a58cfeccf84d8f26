namespace XemDataFormat;

/// <summary>A costume: its attack factor, gold bonus and reinforcement prices by level.</summary>
public class dCostume : SerializationBase
{
    public int id;
    public int nextId;
    public string name = "";
    public string path = "";
    public int grade;
    public int star;
    public long attack;
    public string? _attack;
    public long attackInc;
    public string? _attackInc;
    public long bonusGold;
    public string? _bonusGold;
    public long bonusGoldInc;
    public string? _goldInc;
    public eGoods costType1;
    public BigInteger costValue1;
    public string? _costValue1;
    public BigInteger costInc1;
    public string? _costInc1;
    public eGoods costType2;
    public int costValue2;
    public string? _costValue2;
    public int costInc2;
    public string? _costInc2;

    public override void SerializeString()
    {
        _attack = Twin.Write(attack);
        _attackInc = Twin.Write(attackInc);
        _bonusGold = Twin.Write(bonusGold);
        _goldInc = Twin.Write(bonusGoldInc);
        _costValue1 = Twin.Write(costValue1);
        _costInc1 = Twin.Write(costInc1);
        _costValue2 = Twin.Write(costValue2);
        _costInc2 = Twin.Write(costInc2);
    }

    public override void DeserializeString()
    {
        attack = NumberTwin.ReadInt64(ref _attack, this);
        attackInc = NumberTwin.ReadInt64(ref _attackInc, this);
        bonusGold = NumberTwin.ReadInt64(ref _bonusGold, this);
        bonusGoldInc = NumberTwin.ReadInt64(ref _goldInc, this);
        costValue1 = Twin.ReadBig(ref _costValue1, this);
        costInc1 = Twin.ReadBig(ref _costInc1, this);
        costValue2 = NumberTwin.ReadInt32(ref _costValue2, this, empty: 100);
        costInc2 = NumberTwin.ReadInt32(ref _costInc2, this);
    }

    public static dCostume[] LocalDatas() =>
        [.. Enumerable.Range(1, 50).Select(n => new dCostume
        {
            id = IdPreset.Costume + n,
            name = $"c{n:000}_name",
            path = $"c{n:000}",
            attack = 1000000 + 100000 * n,
            attackInc = 10000 * n,
            bonusGold = 1000000 + 100000 * n,
            bonusGoldInc = 10000 * n,
            costType1 = eGoods.Gold,
            costValue1 = 1000 * n,
            costInc1 = 100 * n,
            costValue2 = 100,
        })];
}
