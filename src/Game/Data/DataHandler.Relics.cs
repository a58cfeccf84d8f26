namespace SpiltInk;

/// <summary>Relics. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    public static void LoadRelic(dRelic[]? datas)
    {
    }

    public static dRelic[] GetRelics() => Relics;

    public static dRelic? GetRelicByIndex(int index) => null;

    public static dRelic? GetRelic(int key) => null;

    public static string? GetRelicPath(int key) => null;

    public static cRelicPlaySub? GetRelicPlay(int key) => null;

    public static int GetRelicGrade(int key) => 0;

    public static int GetRelicMaxLevel(int key) => 0;

    public static int GetRelicLevel(int key) => 0;

    public static int GetRelicCount(int key) => 0;

    public static bool GetRelicHave(int key) => false;

    public static int GetRelicLevelSum() => 0;

    public static long GetRelicEffect(int key, int ilevel) => 0;

    /// <summary>Chance of the next level-up, in millionths.</summary>
    public static int GetRelicLvUpRate(int key) => 0;

    public static int GetRelicLvUpPrice3(int key, int ilevel) => 0;

    public static bool LevelUpRelic1(int key) => false;

    public static bool LevelUpRelic(int key, int level, int failcount, int count) => false;

    public static void AddRelic(int[] keys)
    {
    }

    public static bool DecomposeRelic(int key, int count) => false;

    public static void SaveRelicPlay()
    {
    }
}
