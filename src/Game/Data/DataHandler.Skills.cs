/*
 * Looks up the hero's attack and skills, tells whether a skill can be opened, and gives costs and
 * values by level. Rows come from CharAttacks and Skills, while the level and the open mark come
 * from the records in SkillPlay. The attack has its own table but keeps its level in SkillPlay
 * under IdPreset.Skill_CharAtk, so GetReinLevel serves both. Changes are announced under
 * Topic.Skills but not saved here.
 */
namespace SpiltInk;

/// <summary>The hero's attack and skills. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    const int UnknownSkillCost = 99999999;
    static readonly LevelPrices<dSkill> skillPrices = new(SkillRules.Price);

    public static void LoadCharAttack(dCharAttack[]? attackdatas) => CharAttacks = attackdatas ?? [];

    public static void LoadSkill(dSkill[]? skilldatas) => Skills = skilldatas ?? [];

    /// <summary>
    /// Needs a loaded table: on an empty one, as after ResetAll, the index throws.
    /// </summary>
    public static dCharAttack GetCharAttack() => CharAttacks[0];

    public static dSkill[] GetSkills() => Skills;

    public static dSkill? GetSkillByIndex(int index) => Skills.At(index);

    public static dSkill? GetSkill(int key) => Skills.Of(SkillIds, key);

    public static string? GetSkillName(int key) => GetSkill(key)?.name;

    public static string? GetSkillPath(int key) => GetSkill(key)?.path;

    public static cSkillPlaySub? GetSkillPlay(int key) => SkillPlay?.datas.GetValueOrDefault(key);

    /// <summary>
    /// Without a record the level counts as 1, and a skill that isn't open yet still reports the
    /// level in its record.
    /// </summary>
    public static int GetReinLevel(int key) => GetSkillPlay(key)?.level ?? 1;

    public static int GetMaxLevel(int key) => GetSkill(key)?.maxLv ?? 1;

    public static bool GetSkillUnlock(int key) => GetSkillPlay(key) is { have: true };

    /// <summary>Whether the skill is open, can be opened now, or still waits for others.</summary>
    public static eQuestRes GetSkillUnlockAvail(int key)
    {
        if (GetSkillPlay(key) is not { } play)
        {
            return eQuestRes.Continue;
        }

        if (play.have)
        {
            return eQuestRes.Done;
        }

        // Both required skills must have reached their levels: with 5 and 3 asked for, levels 5
        // and 2 give Continue. Only levels are compared, not whether those skills are open.
        return GetSkill(key) is { } row
            && GetReinLevel(row.openSkill1) >= row.openSkillLv1
            && GetReinLevel(row.openSkill2) >= row.openSkillLv2
            ? eQuestRes.Attain
            : eQuestRes.Continue;
    }

    /// <summary>
    /// Sets the mark either way, so false closes the skill again. The conditions aren't checked
    /// here; GetSkillUnlockAvail answers that.
    /// </summary>
    public static void UnlockSkill(int key, bool unlock)
    {
        if (GetSkillPlay(key) is { } play)
        {
            play.have = unlock;
            News.Tell(Topic.Skills);
        }
    }

    /// <summary>
    /// Raises an open skill by one level and returns false for others. Neither the cost nor
    /// GetMaxLevel is looked at, so the caller has to check both.
    /// </summary>
    public static bool LevelUpSkill(int key)
    {
        if (GetSkillPlay(key) is not { have: true } play)
        {
            return false;
        }

        play.level++;
        News.Tell(Topic.Skills);
        return true;
    }

    /// <summary>Sets the level that the server gave.</summary>
    public static void LevelUpSkill(int key, int level)
    {
        if (GetSkillPlay(key) is { have: true } play)
        {
            play.level = level;
            News.Tell(Topic.Skills);
        }
    }

    /// <summary>Gold that raises the hero's attack or a skill from the level.</summary>
    public static BigInteger GetCharSkillCost(int key, int ilevel)
    {
        var level = ReinLevelOr(key, ilevel);
        if (key == IdPreset.Skill_CharAtk)
        {
            return SkillRules.Attack(CharAttacks, level).costValue1;
        }

        // An unknown key gets a price of 99999999 rather than 0, so it doesn't look free.
        return GetSkill(key) is { } row ? skillPrices.Of(key, row, level) : UnknownSkillCost;
    }

    /// <summary>
    /// Only the attack has this second cost; for other keys it is 0.
    /// </summary>
    public static long GetCharSkillCost2(int key, int ilevel) =>
        key == IdPreset.Skill_CharAtk ? SkillRules.Attack(CharAttacks, ReinLevelOr(key, ilevel)).costValue2 : 0;

    public static long GetCharAtkLong() => GetCharAtkLong(0);

    public static BigInteger GetCharAtk() => GetCharAtkLong(0);

    public static long GetCharAtkLong(int ilevel) =>
        SkillRules.Attack(CharAttacks, ReinLevelOr(IdPreset.Skill_CharAtk, ilevel)).attack;

    public static BigInteger GetCharAtk(int ilevel) => GetCharAtkLong(ilevel);

    /// <summary>A skill's chance or power at a level, in millionths.</summary>
    public static long GetSkillValue(int key, int ilevel) =>
        GetSkill(key) is { } row ? SkillRules.Value(row, GetSkillUnlock(key), ReinLevelOr(key, ilevel)) : 0;

    /// <summary>
    /// With level 7 in the record, 0 gives 7 and 8 gives 8, which lets a caller preview a level;
    /// without a record, 0 gives 1.
    /// </summary>
    static int ReinLevelOr(int key, int level) => level < 1 ? GetReinLevel(key) : level;
}
