namespace XemDataFormat;

/// <summary>One level of the equipment gacha and the number of draws at which it begins.</summary>
public class dLevelCount
{
    public int level;
    public int count;

    public static dLevelCount[] LocalDatas() =>
        [.. Enumerable.Range(0, 10).Select(i => new dLevelCount { level = i + 1, count = 500 * i })];
}
