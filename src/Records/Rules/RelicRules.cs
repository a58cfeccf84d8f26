namespace XemDataFormat;

/// <summary>Effects and stone prices of relics by level.</summary>
public static class RelicRules
{
    /// <summary>Effect of an owned relic at a level.</summary>
    public static long Effect(dRelic relic, int level) => relic.initValue + (Math.Min(level, relic.maxLv) - 1) * relic.incValue;

    /// <summary>Relic stones that raise a relic from the level: two rising stretches, then the highest price.</summary>
    public static int StonePrice(dConst constants, dRelic relic, int level)
    {
        if (level >= relic.maxLv)
        {
            return constants.relicLevelUpPrice3Max;
        }

        var steps = level - 1;
        var firstSteps = Steps(constants.relicLevelUpPrice3Min, constants.relicLevelUpPrice3Min2, constants.relicLevelUpPrice3Up);
        if (steps <= firstSteps)
        {
            return constants.relicLevelUpPrice3Min + steps * constants.relicLevelUpPrice3Up;
        }

        var secondSteps = Steps(constants.relicLevelUpPrice3Min2, constants.relicLevelUpPrice3Max, constants.relicLevelUpPrice3Up2);
        return steps <= firstSteps + secondSteps
            ? constants.relicLevelUpPrice3Min2 + (steps - firstSteps) * constants.relicLevelUpPrice3Up2
            : constants.relicLevelUpPrice3Max;
    }

    /// <summary>Relic stones that copies break into, with the factor of an event that is open.</summary>
    public static long Stones(dConst constants, int copies, double factor) =>
        (long)EventRules.Times((long)copies * constants.relicDecomposeStone, Math.Max(1, factor));

    static int Steps(int from, int to, int step) => (to - from) / Math.Max(1, step);
}
