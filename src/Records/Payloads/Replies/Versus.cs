namespace XemDataFormat;

/// <summary>A fresh list of opponents.</summary>
public class pPvpMatchListReturn
{
    public cPlayGoods? playCurrency;
    public dPvpMatchList? playPvpMatch;
}

/// <summary>The opponent of a PvP battle and his figures.</summary>
public class pPvpStartReturn
{
    public string enemyName = "";
    public int enemyTier;
    public int enemyPoint;
    public int enemyWin;
    public int enemyDraw;
    public int enemyLose;
    public cPvpSpec? enemySpec;
    public cPlayGoods? playCurrency;
}

/// <summary>Rank, tier and points after a PvP battle, with their changes.</summary>
public class pPvpResultReturn
{
    public int totalRank;
    public int myRank;
    public int myTier;
    public int myPoint;
    public int prevPoint;
    public int rankAdd;
    public int tierAdd;
    public int pointAdd;
    public cPlayGoods? playCurrency;
    public cPvpRecord? playPvpRecord;
}

/// <summary>The balances after taking a praise reward.</summary>
public class pPvpPraiseReturn
{
    public cPlayGoods? playCurrency;
}

/// <summary>The balances after taking a season reward.</summary>
public class pPvpRewardReturn
{
    public cPlayGoods? playCurrency;
}

/// <summary>A raid room's fight as its host ended it.</summary>
public class pPveRoomResult : SerializationBase
{
    public string hostId = "";
    public int diff;
    public bool clear;
    public int playTime;
    public string id = "";
    public BigInteger remainHp;
    public string? _remainHp;

    public override void SerializeString() => _remainHp = Twin.Write(remainHp);

    public override void DeserializeString() => remainHp = Twin.ReadBig(ref _remainHp, this);
}

/// <summary>The results of all players of a raid room.</summary>
public class pPveResultReturn
{
    public dPveResult[]? raidResult;
    public pPveRoomResult? playRaidRoom;
}

/// <summary>The balances and record after a bridge challenge.</summary>
public class pBridgeResultReturn
{
    public cPlayGoods? playCurrency;
    public cBridgeRecord? playBridge;
}
