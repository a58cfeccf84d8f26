namespace XemDataFormat;

/// <summary>One level of the companion gacha and the number of draws at which it begins.</summary>
public class dLevelComradeGachaCount
{
    public int level;
    public int count;

    public static dLevelComradeGachaCount[] LocalDatas() =>
        [.. Enumerable.Range(0, 10).Select(i => new dLevelComradeGachaCount { level = i + 1, count = 500 * i })];
}
