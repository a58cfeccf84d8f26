namespace SpiltInk;

/// <summary>Companions: their levels and soul stones. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    public static void LoadComrade(dComrade[]? datas)
    {
    }

    public static dComrade[] GetComrades() => Comrades;

    public static dComrade? GetComradeByIndex(int index) => null;

    public static dComrade? GetComrade(int key) => null;

    public static string? GetComradePath(int key) => null;

    public static int GetComradeGrade(int key) => 0;

    public static cComradePlaySub? GetComradePlay(int key) => null;

    public static bool GetComradeHave(int key) => false;

    public static int GetComradeLevel(int key) => 0;

    public static int GetComradeCurExp(int key) => 0;

    public static int GetComradeTotalLevel() => ComradeTotalLevel;

    public static void SaveComradePlay()
    {
    }

    /// <summary>Soul stones that a level needs in all.</summary>
    public static int GetComradeTotalExp(int key, int level) => 0;

    /// <summary>Soul stones that one press puts in.</summary>
    public static int GetComradeTotalPutSoul(int key, int level) => 0;

    public static int GetSellSoul(int key, int sellcount) => 0;

    /// <summary>One press on the device: what was left over and the state after it; none when refused.</summary>
    public static (int rest, int level, int curExp)? LevelUpComrade(int key, int souluse) => null;

    /// <summary>Sets the level and progress that the server gave.</summary>
    public static bool LevelUpComrade(int key, int level, int curexp) => false;

    public static void AddComrade(int[] keys)
    {
    }
}
