namespace XemDataFormat;

/// <summary>The draw rates of every gacha, by gacha level.</summary>
public class dGachaRateReturn
{
    static readonly int[] FlatStars = [214000, 200000, 200000, 150000, 100000, 70000, 50000, 10000, 5000, 1000];
    static readonly int[] SteepStars = [314000, 150000, 150000, 150000, 100000, 70000, 50000, 10000, 5000, 1000];

    public dGachaRateEquipLevel[]? weaponRateLevels;
    public dGachaRateEquipLevel[]? costumeRateLevels;
    public dGachaRateComrade[]? comradeRateLevels;
    public dGachaRateRelic? relicRate;

    public static dGachaRateReturn LocalData() => new()
    {
        weaponRateLevels = Levels(() => Equip([639000, 200000, 100000, 50000, 10000, 1000], FlatStars, SteepStars)),
        costumeRateLevels = Levels(() => Equip([539000, 250000, 150000, 50000, 10000, 1000], SteepStars, FlatStars)),
        comradeRateLevels = Levels(() => new dGachaRateComrade { rateGrades = [639000, 200000, 100000, 50000, 10000, 1000] }),
        relicRate = new dGachaRateRelic { rateGroups = [500000, 300000, 200000] },
    };

    static T[] Levels<T>(Func<T> level) => [.. Enumerable.Range(0, 10).Select(_ => level())];

    static dGachaRateEquipLevel Equip(int[] grades, int[] starsA, int[] starsB) => new()
    {
        rateGrades = grades,
        rateTypeGrades = [2, 2, 1, 1, 1, 1],
        rateStarsA = [.. starsA],
        rateStarsB = [.. starsB],
    };
}

/// <summary>Grade and star chances of weapons or costumes at one gacha level.</summary>
public class dGachaRateEquipLevel
{
    public int[] rateGrades = [];

    /// <summary>For each grade: 1 draws its star from the first star table, 2 from the second.</summary>
    public int[] rateTypeGrades = [];
    public int[] rateStarsA = [];
    public int[] rateStarsB = [];

    /// <summary>Grades that draw from the first star table; worked out after loading.</summary>
    public fRangeGrade rateTypeA { get; set; }

    /// <summary>Grades that draw from the second star table; worked out after loading.</summary>
    public fRangeGrade rateTypeB { get; set; }
}

/// <summary>Grade chances of companions at one gacha level.</summary>
public class dGachaRateComrade
{
    public int[] rateGrades = [];
}

/// <summary>Chance of each relic group.</summary>
public class dGachaRateRelic
{
    public int[] rateGroups = [];

    public int[]? groupAIds { get; set; }

    public int[]? groupBIds { get; set; }

    public int[]? groupCIds { get; set; }
}

/// <summary>A set of item grades.</summary>
[Flags]
public enum fRangeGrade
{
    None = 0,
    Normal = 1,
    Rare = 2,
    Epic = 4,
    Unique = 8,
    Legend = 16,
    Myth = 32,
    Etc4_1 = Normal | Rare | Epic | Unique,
    Etc4_2 = Rare | Epic | Unique | Legend,
    Etc4_3 = Epic | Unique | Legend | Myth,
    Etc5_1 = Etc4_1 | Legend,
    Etc5_2 = Etc4_2 | Myth,
    All = Etc5_1 | Myth,
}
