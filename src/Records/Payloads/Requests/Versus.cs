namespace XemDataFormat;

/// <summary>Asks for the first rows of a ranking.</summary>
public class pRankListData
{
    public eRankType rankType;
    public int limit;

    public pRankListData()
    {
    }

    public pRankListData(eRankType rankType, int limit)
    {
        this.rankType = rankType;
        this.limit = limit;
    }
}

/// <summary>Starts a PvP battle with the player's own figures.</summary>
public class pPvpStartData
{
    public string vsUserId = "";
    public cPvpSpec? pvpSpec;
}

/// <summary>The end of a PvP battle.</summary>
public class pPvpResult : SerializationBase
{
    public string vsUserId = "";
    public eBattleResult battleResult;
    public int damageRatio;
    public int vsDamageRatio;
    public BigInteger battleDamage;
    public string? _battleDamage;
    public BigInteger vsBattleDamage;
    public string? _vsBattleDamage;

    public override void SerializeString()
    {
        _battleDamage = Twin.Write(battleDamage);
        _vsBattleDamage = Twin.Write(vsBattleDamage);
    }

    public override void DeserializeString()
    {
        battleDamage = Twin.ReadBig(ref _battleDamage, this);
        vsBattleDamage = Twin.ReadBig(ref _vsBattleDamage, this);
    }
}

/// <summary>A player of a raid room; the battle power is decimal text.</summary>
public class pPveUser
{
    public string uid = "";
    public string battlePower = "";
}

/// <summary>The end of a raid fight.</summary>
public class pPveResult
{
    public string code = "";
    public int diff;
    public pPveUser[] joinUser = [];
}

/// <summary>Starts a bridge challenge.</summary>
public class pBridgeStartData
{
    public int priceLevel;
}

/// <summary>The end of a bridge challenge.</summary>
public class pBridgeResultData
{
    public bool bridgeResult;
    public int bridgeStep;
    public int priceLevel;
}
