namespace XemDataFormat;

/// <summary>Values and prices of the hero's attack and skills by level.</summary>
public static class SkillRules
{
    const double Million = dConst.RateMax;

    /// <summary>The row of an attack level; levels past the table stay at its last row.</summary>
    public static dCharAttack Attack(dCharAttack[] attacks, int level) => attacks[Math.Clamp(level, 1, attacks.Length) - 1];

    /// <summary>Gold that raises the skill from the level; from the level cap on it no longer grows.</summary>
    public static BigInteger Price(dSkill skill, int level) =>
        skill.costValue1 * Growth(skill.incCost1Per / Million, Math.Min(level, skill.maxLv) - 1) / dConst.RateMax;

    /// <summary>The skill's chance or power at a level, in millionths; a locked skill never triggers and multiplies by one.</summary>
    public static long Value(dSkill skill, bool owned, int level)
    {
        if (!owned)
        {
            return skill.isProb ? 0 : dConst.RateMax;
        }

        return skill.initValue + (Math.Min(level, skill.maxLv) - 1) * skill.incValue;
    }

    /// <summary>The factor raised to the steps, in whole millionths.</summary>
    static BigInteger Growth(double factor, int steps)
    {
        var growth = Math.Pow(factor, steps) * Million;
        if (!double.IsFinite(growth))
        {
            // The price stands still where the factor leaves the range of a double.
            var last = (int)(Math.Log(double.MaxValue / Million) / Math.Log(factor));
            growth = Math.Pow(factor, last) * Million;
            if (!double.IsFinite(growth))
            {
                growth = Math.Pow(factor, last - 1) * Million;
            }
        }

        return new BigInteger(growth);
    }
}
