namespace SpiltInk.Server;

/// <summary>Levels and chances of the draws.</summary>
internal static class Draws
{
    const int PerMille = dConst.RateMax / 1000;

    /// <summary>Draws at which each level of the weapon and costume draws begins, and of the companion draws.</summary>
    static readonly int[] GearLevelRows = [0, 50, 200, 500, 1000, 1700, 2600, 3700, 5000, 6500];
    static readonly int[] ComradeLevelRows = [0, 30, 60, 100, 140, 180, 220, 260, 300, 350];

    /// <summary>Chance of each grade at each level, in thousandths.</summary>
    static readonly double[][] GradeRows =
    [
        [880, 115, 5, 0, 0, 0],
        [800, 185, 15, 0, 0, 0],
        [720, 245, 34, 1, 0, 0],
        [640, 290, 66, 4, 0, 0],
        [560, 325, 105, 10, 0, 0],
        [480, 350, 150, 19.5, 0.5, 0],
        [410, 360, 195, 33, 2, 0],
        [350, 360, 235, 50, 5, 0],
        [300, 350, 265, 74.5, 10, 0.5],
        [260, 340, 285, 98, 15, 2],
    ];

    /// <summary>Chances of the stars: of the higher grades, and of the two lowest.</summary>
    static readonly int[] StarsA = [214000, 200000, 200000, 150000, 100000, 70000, 50000, 10000, 5000, 1000];
    static readonly int[] StarsB = [314000, 150000, 150000, 150000, 100000, 70000, 50000, 10000, 5000, 1000];

    public static IReadOnlyList<int> LowStars => StarsB;

    public static dLevelCount[] GearLevels() =>
        [.. GearLevelRows.Select((count, i) => new dLevelCount { level = i + 1, count = count })];

    public static dLevelComradeGachaCount[] ComradeLevels() =>
        [.. ComradeLevelRows.Select((count, i) => new dLevelComradeGachaCount { level = i + 1, count = count })];

    public static dGachaRateReturn Rates() => new()
    {
        weaponRateLevels = [.. GradeRows.Select(GearRates)],
        costumeRateLevels = [.. GradeRows.Select(GearRates)],
        comradeRateLevels = [.. GradeRows.Select(row => new dGachaRateComrade { rateGrades = Millionths(row) })],
        relicRate = new dGachaRateRelic { rateGroups = [500000, 300000, 200000] },
    };

    static dGachaRateEquipLevel GearRates(double[] row) => new()
    {
        rateGrades = Millionths(row),
        rateTypeGrades = [2, 2, 1, 1, 1, 1],
        rateStarsA = StarsA,
        rateStarsB = StarsB,
    };

    static int[] Millionths(double[] row) => [.. row.Select(rate => (int)Math.Round(rate * PerMille))];
}
