namespace XemDataFormat;

/// <summary>A weapon: its attack factor and reinforcement prices by level.</summary>
public class dWeapon : SerializationBase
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
        _costValue1 = Twin.Write(costValue1);
        _costInc1 = Twin.Write(costInc1);
        _costValue2 = Twin.Write(costValue2);
        _costInc2 = Twin.Write(costInc2);
    }

    public override void DeserializeString()
    {
        attack = NumberTwin.ReadInt64(ref _attack, this);
        attackInc = NumberTwin.ReadInt64(ref _attackInc, this);
        costValue1 = Twin.ReadBig(ref _costValue1, this);
        costInc1 = Twin.ReadBig(ref _costInc1, this);
        costValue2 = NumberTwin.ReadInt32(ref _costValue2, this, empty: 100);
        costInc2 = NumberTwin.ReadInt32(ref _costInc2, this);
    }

    public static dWeapon[] LocalDatas() =>
        [.. Enumerable.Range(1, 50).Select(n => new dWeapon
        {
            id = IdPreset.Weapon + n,
            name = $"w{n:000}_name",
            path = $"w{n:000}",
            attack = 1000000 + 200000 * n,
            attackInc = 20000 * n,
            costType1 = eGoods.Gold,
            costValue1 = 1000 * n,
            costInc1 = 100 * n,
            costValue2 = 100,
        })];
}
