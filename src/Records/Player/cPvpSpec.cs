/*
 * Carries a snapshot of a player's battle figures, with refreshAt as its time. Big integers and
 * the date go through text twins, which SerializeString writes and DeserializeString reads back. A
 * new BigInteger field needs a twin and a line in both methods, whereas speed, criticalRate and
 * skillRates are kept as they are.
 */
namespace XemDataFormat;

/// <summary>The battle figures of a player, against which others fight.</summary>
public class cPvpSpec : SerializationBase
{
    public int weaponView;
    public int costumeView;
    public BigInteger battlePower;
    public string? _battlePower;
    public BigInteger attack;
    public string? _attack;
    public float speed;
    public BigInteger criticalPower;
    public string? _criticalPower;
    public long criticalRate;

    /// <summary>Power of each special skill; <see cref="skillRates"/> holds their rates.</summary>
    public BigInteger[]? skillPowers;
    /// <summary>
    /// Text twin of skillPowers, one array for the other.
    /// </summary>
    public string[]? _skillPowers;
    public int[]? skillRates;

    /// <summary>When the figures were taken.</summary>
    public DateTime refreshAt;
    public string? _refreshAt;

    public override void SerializeString()
    {
        _battlePower = Twin.Write(battlePower);
        _attack = Twin.Write(attack);
        _criticalPower = Twin.Write(criticalPower);
        // The array form fills its twin by ref instead of returning it.
        Twin.Write(skillPowers, ref _skillPowers);
        _refreshAt = Twin.Write(refreshAt);
    }

    public override void DeserializeString()
    {
        battlePower = Twin.ReadBig(ref _battlePower, this);
        attack = Twin.ReadBig(ref _attack, this);
        criticalPower = Twin.ReadBig(ref _criticalPower, this);
        Twin.ReadBigs(ref _skillPowers, ref skillPowers, this);
        Twin.ReadDate(ref _refreshAt, ref refreshAt, this);
    }
}
