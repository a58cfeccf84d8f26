/*
 * Describes a companion skill's effect, timing and growth as plain numbers without text twins.
 */
namespace XemDataFormat;

/// <summary>A companion's active or passive skill and how it grows.</summary>
public class dComradeSkill
{
    public int id;
    public eSkillType type;
    public eEffectType abilityId;
    public long value1;
    public long inc1;
    public float duration;
    public float incDuration;
    public float reuseTime;
    public float decReuseTime;
    public int attackRepeat;
    public int attackRange;
    public eEffectType skillType;

    /// <summary>
    /// Sets the ids 1 to 5 and leaves the other fields at zero.
    /// </summary>
    public static dComradeSkill[] LocalDatas() =>
        [.. Enumerable.Range(1, 5).Select(n => new dComradeSkill { id = n })];
}
