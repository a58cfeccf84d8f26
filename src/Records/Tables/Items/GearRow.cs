using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>What weapons and costumes have in common: their place in the table, attack factor and reinforcement prices by level.</summary>
public abstract class GearRow : SerializationBase
{
    const int UnsetSecondPrice = 100;

    public int id;

    /// <summary>What composition makes of copies of this one; the game fills it after loading.</summary>
    public int nextId;
    public string name = "";
    public string path = "";
    public int grade;
    public int star;
    public long attack;
    public string? _attack;
    public long attackInc;
    public string? _attackInc;

    // The prices stand behind the fields that a costume adds.
    [JsonPropertyOrder(1)]
    public eGoods costType1;
    public BigInteger costValue1;

    [JsonPropertyOrder(1)]
    public string? _costValue1;
    public BigInteger costInc1;

    [JsonPropertyOrder(1)]
    public string? _costInc1;

    [JsonPropertyOrder(1)]
    public eGoods costType2;

    [JsonPropertyOrder(1)]
    public int costValue2;

    [JsonPropertyOrder(1)]
    public string? _costValue2;

    [JsonPropertyOrder(1)]
    public int costInc2;

    [JsonPropertyOrder(1)]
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
        costValue2 = NumberTwin.ReadInt32(ref _costValue2, this, empty: UnsetSecondPrice);
        costInc2 = NumberTwin.ReadInt32(ref _costInc2, this);
    }
}
