namespace SpiltInk;

/// <summary>What companions can do. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    public static dComradeSkill? GetComradeSkill(int key) => null;

    public static dComradeSkill? GetComradePassiveSkill(int key) => null;

    public static eEffectType GetComradeActive(int key, int ilevel) => default;

    public static long GetComradeActive1(int key, int ilevel) => 0;

    /// <summary>Targets that the active skill reaches.</summary>
    public static int GetComradeActive2(int key, int ilevel) => 0;

    /// <summary>Hits of the active skill.</summary>
    public static int GetComradeActive3(int key, int ilevel) => 0;

    /// <summary>Cool-down of the active skill as the table has it, at any level.</summary>
    public static float GetComradeActive4(int key, int ilevel) => 0;

    public static float GetComradeReuseTime(int key, int ilevel) => 0;

    public static float GetComradeDuration(int key, int ilevel) => 0;

    public static eEffectType GetComradePassive(int key, int ilevel) => default;

    public static long GetComradePassive1(int key, int ilevel) => 0;

    public static string? GetComradeActiveName(int key, eSkillType skilltype) => null;

    /// <summary>The next ones read the tables alone: they answer for companions not owned, too.</summary>
    public static eEffectType GetComradeActiveNone(int key, int ilevel) => default;

    public static long GetComradeActiveNone1(int key, int ilevel) => 0;

    public static int GetComradeActiveNone2(int key, int ilevel) => 0;

    public static int GetComradeActiveNone3(int key, int ilevel) => 0;

    public static float GetComradeActiveNone4(int key, int ilevel) => 0;

    public static float GetComradeActiveNoneDuration(int key, int ilevel) => 0;

    public static eEffectType GetComradePassiveNone(int key, int ilevel) => default;

    public static long GetComradePassiveNone1(int key, int ilevel) => 0;
}
