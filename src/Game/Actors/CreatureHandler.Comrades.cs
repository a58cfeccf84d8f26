namespace SpiltInk;

/// <summary>The companion party and its cool-downs. Slots count from 0.</summary>
public static partial class CreatureHandler
{
    public static Comrade?[] comradeList { get; set; } = new Comrade?[3];

    /// <summary>Seconds until each slot's skill is ready.</summary>
    public static float[] comradeCooltimeList { get; set; } = new float[3];
    public static dComradeSkill?[] comradeActiveSkillList { get; set; } = new dComradeSkill?[3];
    public static dComradeSkill?[] comradePassiveSkillList { get; set; } = new dComradeSkill?[3];

    public static void SetComrade(Comrade? comrade, int num)
    {
    }

    public static void ComradeUseActive(int comradekey, int index)
    {
    }

    public static void ControlComradeCooltime()
    {
    }

    public static void FullComradeCooltime()
    {
    }

    public static void ResetComradeCooltime()
    {
    }

    public static bool ComradesCooltimeCheck() => false;

    public static void MoveComrade()
    {
    }

    public static void SetComradeRealTarget(Comrade comrade)
    {
    }
}
