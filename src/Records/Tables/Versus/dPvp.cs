namespace XemDataFormat;

/// <summary>The PvP season, the player's record in it and the opponents on offer.</summary>
public class dPvpData
{
    public dPvpSystem? sysPvp;
    public cPvpRecord? playPvpRecord;
    public dPvpMatchList? playPvpMatch;
    public cPlayGoods? playCurrency;
}

/// <summary>A PvP season: prices, rewards and tiers, lowest first.</summary>
public class dPvpSystem : SerializationBase
{
    public int id;
    public int battleTime;
    public int baseBattlePrice;
    public int joinIncBattleTicket;
    public int matchPrice;
    public int rewardCoinWin;
    public int rewardCoinLose;
    public int rewardCoinDraw;
    public int[] rewardPraise = [];
    public DateTime startAt;
    public string? _startAt;
    public DateTime endAt;
    public string? _endAt;
    public int bgId;
    public dPvpTier[] tier = [];
    public dPvpReward[] rankRewards = [];

    public override void SerializeString()
    {
        _startAt = Twin.Write(startAt);
        _endAt = Twin.Write(endAt);
    }

    public override void DeserializeString()
    {
        Twin.ReadDate(ref _startAt, ref startAt, this);
        Twin.ReadDate(ref _endAt, ref endAt, this);
    }
}

/// <summary>A PvP tier.</summary>
public class dPvpTier
{
    public int id = IdPreset.Tier_Stone;
    public string name = "pvp_tier_10";
    public string path = "203010";
    public int rewardBonus;

    public dPvpTier()
    {
    }

    /// <summary>Names the tier and its emblem by its id.</summary>
    public dPvpTier(int id) => (this.id, name, path) = (id, $"pvp_tier_{id - IdPreset.Tier}", $"{id}");
}

/// <summary>A season reward of a tier: for one ranking position, or for all of the tier when the position is 0 or below.</summary>
public class dPvpReward : SerializationBase
{
    public int rank;
    public int tierId;
    public eGoods rewardType;
    public BigInteger rewardValue;
    public string? _rewardValue;

    public override void SerializeString() => _rewardValue = Twin.Write(rewardValue);

    public override void DeserializeString() => rewardValue = Twin.ReadBig(ref _rewardValue, this);
}

/// <summary>The opponents that the player may fight.</summary>
public class dPvpMatchList
{
    public int pvpId;
    public int refreshFree;
    public dPvpMatch[] matches = [];
}

/// <summary>An opponent and the result of the battle against him.</summary>
public class dPvpMatch : SerializationBase
{
    public eBattleResult battleResult;
    public string vsUserId = "";
    public string playerName = "";
    public int tier;
    public int point;
    public BigInteger battlePower;
    public string? _battlePower;
    public int rank;
    public int weaponView;
    public int costumeView;
    public int winCount;
    public int drawCount;
    public int loseCount;

    /// <summary>Of a rival who keeps up with the player: his power in hundredths of the player's. 0 for all others.</summary>
    public int strength;

    public override void SerializeString() => _battlePower = Twin.Write(battlePower);

    public override void DeserializeString() => battlePower = Twin.ReadBig(ref _battlePower, this);
}
