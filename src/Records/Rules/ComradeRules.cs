namespace XemDataFormat;

/// <summary>What a companion's levels cost and what its skills do at them.</summary>
public static class ComradeRules
{
    /// <summary>Soul stones that the level needs in all.</summary>
    public static int Need(dComrade comrade, int level) => comrade.costValue1 + (level - 1) * comrade.incValue1;

    /// <summary>Soul stones that one press puts in: never more than the level still needs.</summary>
    public static int Press(dComrade comrade, int level, int curExp) =>
        Math.Min(Need(comrade, level) - curExp, comrade.putSoul + (level - 1) * comrade.incPutSoul);

    /// <summary>Puts soul stones in; they raise at most one level, and what that level did not need is left over.</summary>
    public static (int level, int curExp, int rest) PutIn(dComrade comrade, int level, int curExp, int souls)
    {
        var missing = Need(comrade, level) - curExp;
        return souls < missing ? (level, curExp + souls, 0) : (level + 1, 0, souls - missing);
    }

    public static long Value(dComrade comrade, dComradeSkill skill, int level) => skill.value1 + Steps(comrade, level) * skill.inc1;

    /// <summary>Seconds that the skill is at work.</summary>
    public static float Duration(dComrade comrade, dComradeSkill skill, int level) =>
        skill.duration + skill.incDuration * Steps(comrade, level);

    /// <summary>Seconds until the skill can be cast again.</summary>
    public static float ReuseTime(dComrade comrade, dComradeSkill skill, int level) =>
        skill.reuseTime - skill.decReuseTime * Steps(comrade, level);

    static int Steps(dComrade comrade, int level) => Math.Min(level, comrade.maxLv) - 1;
}
