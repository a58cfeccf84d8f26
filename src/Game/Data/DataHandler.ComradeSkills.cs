/*
 * Answers what a companion's active and passive skills do, by going from the companion's row to
 * its skill's row. The ordinary getters pass through OwnedSkill and give fallbacks for companions
 * not owned, while those named "None" skip that check and return bare table values. Value,
 * cool-down and duration that depend on the level are computed by ComradeRules. LoadComradeSkill
 * and the companion table must come first, or the lookups find nothing.
 */
namespace SpiltInk;

/// <summary>What companions can do. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    /// <summary>
    /// What SkillValue and GetComradeReuseTime return when there is no owned skill, so callers must
    /// not take it for a real result.
    /// </summary>
    const int NeutralSkillValue = 1000000;

    public static void LoadComradeSkill(dComradeSkill[]? datas)
    {
        // A null table keeps the rows already loaded; the index is then built from those.
        ComradeSkills = datas ?? ComradeSkills;
        IndexRows(ComradeSkills, ComradeSkillIds, row => row.id);
    }

    public static dComradeSkill? GetComradeSkill(int key) => ComradeSkillOf(key, eSkillType.Active);

    public static dComradeSkill? GetComradePassiveSkill(int key) => ComradeSkillOf(key, eSkillType.Passive);

    /// <summary>
    /// ilevel is not used: the kind of effect is the same at each level.
    /// </summary>
    public static eEffectType GetComradeActive(int key, int ilevel) =>
        OwnedSkill(key, eSkillType.Active)?.abilityId ?? eEffectType.None;

    /// <summary>
    /// Level 0 is the usual way to ask for the present strength, as GetComradeSlotActive1 does.
    /// </summary>
    public static long GetComradeActive1(int key, int ilevel) => SkillValue(key, eSkillType.Active, ilevel);

    /// <summary>Targets that the active skill reaches.</summary>
    public static int GetComradeActive2(int key, int ilevel) => OwnedSkill(key, eSkillType.Active)?.attackRange ?? 1;

    /// <summary>Hits of the active skill.</summary>
    public static int GetComradeActive3(int key, int ilevel) => OwnedSkill(key, eSkillType.Active)?.attackRepeat ?? 1;

    /// <summary>Cool-down of the active skill as the table has it, at any level.</summary>
    public static float GetComradeActive4(int key, int ilevel) => OwnedSkill(key, eSkillType.Active)?.reuseTime ?? 1;

    /// <summary>
    /// Unlike GetComradeActive4, this takes the level into account. Without an owned skill the wait
    /// is the huge neutral value, not 0.
    /// </summary>
    public static float GetComradeReuseTime(int key, int ilevel) =>
        OwnedSkill(key, eSkillType.Active) is { } skill
            ? ComradeRules.ReuseTime(GetComrade(key)!, skill, ComradeLevelOr(key, ilevel))
            : NeutralSkillValue;

    /// <summary>
    /// Falls back to 0, so an effect that isn't owned lasts no time.
    /// </summary>
    public static float GetComradeDuration(int key, int ilevel) =>
        OwnedSkill(key, eSkillType.Active) is { } skill
            ? ComradeRules.Duration(GetComrade(key)!, skill, ComradeLevelOr(key, ilevel))
            : 0;

    public static eEffectType GetComradePassive(int key, int ilevel) =>
        OwnedSkill(key, eSkillType.Passive)?.abilityId ?? eEffectType.None;

    public static long GetComradePassive1(int key, int ilevel) => SkillValue(key, eSkillType.Passive, ilevel);

    /// <summary>Text key of a skill's name.</summary>
    public static string? GetComradeActiveName(int key, eSkillType skilltype) => GetComradeHave(key)
        ? skilltype switch
        {
            eSkillType.Active => GetComrade(key)?.activeName,
            eSkillType.Passive => GetComrade(key)?.passiveName,
            _ => null,
        }
        : null;

    /// <summary>Reads the tables alone, as all named "None" do: it answers for companions not owned, too.</summary>
    public static eEffectType GetComradeActiveNone(int key, int ilevel) => GetComradeSkill(key)?.abilityId ?? eEffectType.None;

    /// <summary>
    /// The raw value1, whatever ilevel says; a missing skill gives 0 here, not NeutralSkillValue.
    /// </summary>
    public static long GetComradeActiveNone1(int key, int ilevel) => GetComradeSkill(key)?.value1 ?? 0;

    public static int GetComradeActiveNone2(int key, int ilevel) => GetComradeSkill(key)?.attackRange ?? 0;

    public static int GetComradeActiveNone3(int key, int ilevel) => GetComradeSkill(key)?.attackRepeat ?? 0;

    public static float GetComradeActiveNone4(int key, int ilevel) => GetComradeSkill(key)?.reuseTime ?? 0;

    public static float GetComradeActiveNoneDuration(int key, int ilevel) => GetComradeSkill(key)?.duration ?? 0;

    public static eEffectType GetComradePassiveNone(int key, int ilevel) =>
        GetComradePassiveSkill(key)?.abilityId ?? eEffectType.None;

    public static long GetComradePassiveNone1(int key, int ilevel) => GetComradePassiveSkill(key)?.value1 ?? 0;

    /// <summary>
    /// The null-forgiving GetComrade holds because OwnedSkill finds a skill only through that same
    /// companion's row.
    /// </summary>
    static long SkillValue(int key, eSkillType type, int level) =>
        OwnedSkill(key, type) is { } skill
            ? ComradeRules.Value(GetComrade(key)!, skill, ComradeLevelOr(key, level))
            : NeutralSkillValue;

    /// <summary>
    /// Ownership is checked first, so a companion with a row but no "have" mark gives null and the
    /// callers' fallbacks apply.
    /// </summary>
    static dComradeSkill? OwnedSkill(int key, eSkillType type) => GetComradeHave(key) ? ComradeSkillOf(key, type) : null;

    /// <summary>
    /// Any type other than Active is read as passive. An unknown companion gives null.
    /// </summary>
    static dComradeSkill? ComradeSkillOf(int key, eSkillType type) =>
        GetComrade(key) is { } row
            ? ComradeSkills.Of(ComradeSkillIds, type == eSkillType.Active ? row.activeSkill : row.passiveSkill)
            : null;

    /// <summary>
    /// For a companion at level 7, levels 0 and -1 give 7, while 3 gives 3, which allows a look at
    /// other levels.
    /// </summary>
    static int ComradeLevelOr(int key, int level) => level < 1 ? GetComradeLevel(key) : level;
}
