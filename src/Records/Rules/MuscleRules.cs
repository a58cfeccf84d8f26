namespace XemDataFormat;

/// <summary>Values and prices of muscles by level.</summary>
public static class MuscleRules
{
    public static long Value(dMuscle muscle, int level) => muscle.initValue + Steps(muscle, level) * muscle.incValue;

    /// <summary>Protein that raises the muscle from the level.</summary>
    public static int Price(dMuscle muscle, int level) => muscle.costValue + Steps(muscle, level) * muscle.costInc;

    static int Steps(dMuscle muscle, int level) => Math.Min(level, muscle.maxLv) - 1;
}
