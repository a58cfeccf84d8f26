/*
 * Holds run counters for one dungeon in daily, weekly and lifetime sets. ConditionRules picks the
 * set by quest kind and reads fails from their own counter, not as tries minus clears.
 */
namespace XemDataFormat;

/// <summary>The player's runs in one dungeon.</summary>
public class cDgPlay : SerializationBase
{
    public const int LatestVersion = 1;

    /// <summary>Entries available.</summary>
    public int join;
    public int dailyTry;
    public int weeklyTry;
    public int tryCount;
    public int dailyClear;
    public int weeklyClear;
    public int clearCount;
    public int dailySkip;
    public int weeklySkip;
    public int skipCount;
    public int dailyFail;
    public int weeklyFail;
    public int failCount;

    /// <summary>Highest difficulty cleared.</summary>
    public int clearDiff;
}
