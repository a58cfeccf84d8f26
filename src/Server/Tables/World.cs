namespace SpiltInk.Server;

/// <summary>The stage road: its areas, stages, backgrounds and story cartoons.</summary>
internal static class World
{
    const int FirstThemeAreas = 13;
    const int Percent = dConst.RateMax / 100;

    /// <summary>Backgrounds of the modes, which stand between those of the first and the second theme.</summary>
    static readonly string[] ModePaths = ["pisa1", "pisa2", "golddg", "diadg", "equipdg", "souldg", "proteindg", "relicdg"];
    static readonly string[] LaterModePaths = ["pvp", "raid", "bridge", "theme"];

    /// <summary>Sizes of the waves up to an area, smallest first, each with its chance in percent.</summary>
    static readonly (int untilArea, int smallest, int[] percents)[] Waves =
    [
        (1, 1, [40, 60]),
        (2, 1, [25, 50, 25]),
        (3, 1, [15, 45, 25, 15]),
        (4, 2, [45, 40, 15]),
        (6, 2, [30, 40, 30]),
        (8, 2, [20, 40, 30, 10]),
        (10, 3, [50, 40, 10]),
        (Curve.Areas, 3, [25, 50, 25]),
    ];

    public static dBackground[] Backgrounds() =>
    [
        .. AreaPaths(1, FirstThemeAreas)
            .Concat(ModePaths)
            .Concat(AreaPaths(FirstThemeAreas + 1, Curve.Areas))
            .Concat(LaterModePaths)
            .Select((path, i) => new dBackground { id = IdPreset.Bg + i + 1, name = path, path = path }),
    ];

    /// <summary>Id of the background with the path.</summary>
    public static int Background(string path) => Array.Find(Backgrounds(), row => row.path == path)!.id;

    public static dArea[] Areas() => [.. Enumerable.Range(1, Curve.Areas).Select(area =>
    {
        var (_, smallest, percents) = Array.Find(Waves, wave => area <= wave.untilArea);
        return new dArea
        {
            area = area,
            themeArea = area <= FirstThemeAreas ? 1 : 2,
            bgId = Background(AreaPath(area)),
            counts = [.. percents.Select((_, i) => smallest + i)],
            rates = [.. percents.Select(percent => percent * Percent)],
        };
    })];

    public static dStage[] Stages() =>
    [
        .. from area in Enumerable.Range(1, Curve.Areas)
           from stage in Enumerable.Range(1, Curve.StagesPerArea)
           select Stage(area, stage),
    ];

    /// <summary>Number 0 of a theme is its opening, the others follow the area boss of that number.</summary>
    public static dCartoon[] Cartoons() =>
    [
        Cartoon(theme: 1, num: 0, pages: 36),
        Cartoon(theme: 1, num: 4, pages: 4),
        Cartoon(theme: 1, num: 8, pages: 4),
        Cartoon(theme: 1, num: 13, pages: 4),
        Cartoon(theme: 2, num: 0, pages: 6),
        Cartoon(theme: 2, num: 5, pages: 4),
        Cartoon(theme: 2, num: 11, pages: 4),
    ];

    static dCartoon Cartoon(int theme, int num, int pages) =>
        new() { theme = theme, num = num, name = $"cartoon{theme}_{num:00}_name", count = pages };

    static dStage Stage(int area, int stage)
    {
        var step = Curve.Step(area, stage);
        var isLast = stage == Curve.StagesPerArea;
        var isSecondHalf = stage > Curve.StagesPerArea / 2;
        return new dStage
        {
            area = area,
            stage = stage,
            monsterNormal = Monsters.Stage(Math.Min(isSecondHalf ? area + 1 : area, Curve.Areas)),
            monsterBoss = isLast ? Monsters.AreaBoss(area) : Monsters.Epic(area),
            hpNormal = Curve.Hp(step),
            hpBoss = Curve.Hp(step, isLast ? 25 : 12),
            rewardsNormal = [Reward(eGoods.Gold, Curve.Gold(step))],
            rewardsBoss = [Reward(eGoods.Gold, Curve.Gold(step, 10)), .. isLast ? FirstClear(area) : []],
        };
    }

    /// <summary>Paid once, when the area is cleared for the first time.</summary>
    static IEnumerable<dStageReward> FirstClear(int area)
    {
        yield return Reward(eGoods.Dia, 300);
        yield return Reward(eGoods.DgTicket, 5);
        if (area >= 6)
        {
            yield return Reward(eGoods.SoulStone, 50);
        }
    }

    static dStageReward Reward(eGoods goods, BigInteger value) => new()
    {
        type = (int)goods,
        dropRate = dConst.RateMax,
        iValue = value < long.MaxValue ? (long)value : 0,
        value = value,
    };

    static IEnumerable<string> AreaPaths(int first, int last) => Enumerable.Range(first, last - first + 1).Select(AreaPath);

    static string AreaPath(int area) => $"area{area:000}";
}
