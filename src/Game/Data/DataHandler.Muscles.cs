namespace SpiltInk;

/// <summary>Muscles. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    public static void LoadMuscle(dMuscle[]? muscledatas)
    {
    }

    public static dMuscle[] GetMuscles() => Muscles;

    public static dMuscle? GetMuscleByIndex(int index) => null;

    public static dMuscle? GetMuscle(int key) => null;

    public static string? GetMuscleName(int key) => null;

    public static string? GetMusclePath(int key) => null;

    public static cMusclePlaySub? GetMusclePlay(int key) => null;

    public static int GetMuscleReinLevel(int key) => 0;

    public static long GetMuscleValue(int key, int ilevel) => 0;

    public static int GetMuscleCost(int key, int ilevel) => 0;

    public static int GetAllMuscleLevel() => 0;

    public static bool LevelUpMuscle(int key) => false;

    public static void LevelUpMuscle(int key, int level)
    {
    }

    /// <summary>Mends the muscle records and, once muscles are open, hands every value to the buff manager.</summary>
    public static void SetOpenMuscleReinforceBuff()
    {
    }

    public static void SaveMusclePlay()
    {
    }
}
