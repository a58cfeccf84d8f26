namespace XemDataFormat;

/// <summary>The player's battles against others, and what the previous season left.</summary>
public class cPvpRecord : SerializationBase
{
    public int dailyTry;
    public int weeklyTry;
    public int tryCount;
    public int dailyWin;
    public int weeklyWin;
    public int winCount;
    public int dailyDraw;
    public int weeklyDraw;
    public int drawCount;
    public int dailyLose;
    public int weeklyLose;
    public int loseCount;

    /// <summary>Free entries available.</summary>
    public int joinFree;

    /// <summary>Which praise rewards can still be claimed.</summary>
    public bool[]? praiseStatus;
    public int prevPvpId;

    /// <summary>Number of ranked players in the previous season.</summary>
    public int prevTotalRank;
    public int prevMyRank;
    public int prevMyTier;

    /// <summary>The previous season's reward can be claimed.</summary>
    public bool prevRewardAvail;
    public BigInteger prevRewardValue;
    public string? _prevRewardValue;

    public override void SerializeString() => _prevRewardValue = Twin.Write(prevRewardValue);

    public override void DeserializeString() => prevRewardValue = Twin.ReadBig(ref _prevRewardValue, this);
}
