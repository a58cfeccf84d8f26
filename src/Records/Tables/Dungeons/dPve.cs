/*
 * Carries the raid's difficulties and the outcome for one player. The difficulty and the
 * per-player result keep big numbers beside text twins and convert them in SerializeString and
 * DeserializeString. dPveResult has no conversion of its own; it groups the player's changed
 * records with the result.
 */
namespace XemDataFormat;

/// <summary>A difficulty of the raid.</summary>
public class dPveDiff : SerializationBase
{
    public int diff;
    public int monsterBoss;
    public BigInteger hpBoss;
    public string? _hpBoss;
    public int rewardGroup;
    public int rewardBonus;

    public override void SerializeString() => _hpBoss = Twin.Write(hpBoss);

    public override void DeserializeString() => hpBoss = Twin.ReadBig(ref _hpBoss, this);
}

/// <summary>What a finished raid left one player with.</summary>
public class dPveResult
{
    public string uid = "";
    public cPlayGoods? playCurrency;
    public cPvePlay? playRaid;
    /// <summary>
    /// Its numbers are converted by its own two methods, so code that handles the enclosing
    /// dPveResult has to reach this object as well.
    /// </summary>
    public dPveResultPlay? playRaidResult;
}

/// <summary>One player's damage, rank and reward in a raid.</summary>
public class dPveResultPlay : SerializationBase
{
    public string userId = "";
    public BigInteger damage;
    public string? _damage;
    public int rank;
    public eGoods rewardType;
    public BigInteger rewardValue;
    public string? _rewardValue;
    public int roomId;

    /// <summary>
    /// Call this after the last change to damage or rewardValue, because the texts do not follow
    /// later changes.
    /// </summary>
    public override void SerializeString()
    {
        _damage = Twin.Write(damage);
        _rewardValue = Twin.Write(rewardValue);
    }

    public override void DeserializeString()
    {
        damage = Twin.ReadBig(ref _damage, this);
        rewardValue = Twin.ReadBig(ref _rewardValue, this);
    }
}
