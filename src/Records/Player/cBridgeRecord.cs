namespace XemDataFormat;

/// <summary>The player's runs on the bridge.</summary>
public class cBridgeRecord
{
    public int dailyTry;
    public int weeklyTry;
    public int tryCount;
    public int dailyWin;
    public int weeklyWin;
    public int winCount;
    public int dailyLose;
    public int weeklyLose;
    public int loseCount;
    public int dailyBest;
    public int weeklyBest;

    /// <summary>Best step ever reached.</summary>
    public int bestStep;

    /// <summary>Free entries available.</summary>
    public int joinFree;
}
