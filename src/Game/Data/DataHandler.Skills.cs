namespace SpiltInk;

/// <summary>The hero's attack and skills. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    public static void LoadCharAttack(dCharAttack[]? attackdatas)
    {
    }

    public static void LoadSkill(dSkill[]? skilldatas)
    {
    }

    public static dCharAttack GetCharAttack() => null!;

    public static dSkill[] GetSkills() => Skills;

    public static dSkill? GetSkillByIndex(int index) => null;

    public static dSkill? GetSkill(int key) => null;

    public static string? GetSkillName(int key) => null;

    public static string? GetSkillPath(int key) => null;

    public static cSkillPlaySub? GetSkillPlay(int key) => null;

    public static int GetReinLevel(int key) => 0;

    public static int GetMaxLevel(int key) => 0;

    public static bool GetSkillUnlock(int key) => false;

    public static eQuestRes GetSkillUnlockAvail(int key) => default;

    public static void UnlockSkill(int key, bool unlock)
    {
    }

    public static bool LevelUpSkill(int key) => false;

    public static void LevelUpSkill(int key, int level)
    {
    }

    public static BigInteger GetCharSkillCost(int key, int ilevel) => 0;

    public static long GetCharSkillCost2(int key, int ilevel) => 0;

    public static long GetCharAtkLong() => 0;

    public static BigInteger GetCharAtk() => 0;

    public static long GetCharAtkLong(int ilevel) => 0;

    public static BigInteger GetCharAtk(int ilevel) => 0;

    public static long GetSkillValue(int key, int ilevel) => 0;
}
