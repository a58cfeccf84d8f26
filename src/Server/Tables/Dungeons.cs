namespace SpiltInk.Server;

/// <summary>The tower, the six dungeons and the raid. Each level is as strong as a step of the stage road.</summary>
internal static class Dungeons
{
    const int DailyEntries = 4;
    const int Unlimited = 0;

    public static dTower Tower() => Open("tower", "pisa1", area: 2, free: 3, most: Unlimited, new dTower
    {
        timeOut = 30,
        diffs = Levels(110, level => new dTowerDiff
        {
            diff = level,
            monsterBoss = Monsters.AreaBoss((level - 1) % Curve.Areas + 1),
            hpBoss = Curve.Hp(20 + 4 * (level - 1), 12),
            rewardType = eGoods.Dia,
            rewardValue = level % 10 == 0 ? 500 : 100,
        }),
    });

    public static dGoldDg Gold() => Open("gold", "golddg", area: 3, free: 1, most: DailyEntries, new dGoldDg
    {
        timeOut = 30,
        diffs = Levels(22, level => new dGoldDgDiff
        {
            diff = level,
            monsterCount = 3,
            monsterNormal = Monsters.Stage(level),
            monsterBoss = Monsters.Epic(level),
            hpNormal = Curve.Hp(40 + 20 * (level - 1), 3),
            hpBoss = Curve.Hp(40 + 20 * (level - 1), 6),
            rewardType = eGoods.Gold,
            rewardScale = 300 + 30 * (level - 1),
        }),
    });

    public static dDiaDg Diamond() => Open("dia", "diadg", area: 4, free: 1, most: 1, new dDiaDg
    {
        timeOut = 30,
        diffs = Levels(20, level => new dDiaDgDiff
        {
            diff = level,
            monsterBoss = Monsters.Carriage,
            hpBoss = Curve.Hp(60 + 20 * (level - 1), 12),
            rewardType = eGoods.Dia,
            rewardValue = 200 + 50 * (level - 1),
        }),
    });

    public static dEquipDg Equipment() => Open("equip", "equipdg", area: 4, free: 1, most: 2, new dEquipDg
    {
        timeOut = 60,
        diffs = Levels(20, level => new dEquipDgDiff
        {
            diff = level,
            monsterArea = level + 1,
            monsterCount = 3,
            rewardGrade = level < 8 ? 1 : level < 15 ? 2 : 3,
            maxStar = 1 + (level - 1) % 7,
            starProbs = StarChances(1 + (level - 1) % 7),
        }),
    });

    public static dSoulDg Soul() => Open("soul", "souldg", area: 6, free: 3, most: DailyEntries, new dSoulDg
    {
        timeOut = 60,
        diffs = Levels(19, level => new dSoulDgDiff
        {
            diff = level,
            baseHp = Curve.Hp(100 + 20 * (level - 1), 1.5),
            rewardType = eGoods.SoulStone,
            rewardValue = 60 + 30 * (level - 1),
        }),
    });

    public static dProteinDg Protein() => Open("protein", "proteindg", area: 5, free: 3, most: DailyEntries, new dProteinDg
    {
        timeOut = 30,
        addDamageMin = 1000,
        addDamageMax = 5000,
        addDamagePerSecMax = 10,
        diffs = Levels(40, level => new dProteinDgDiff
        {
            diff = level,
            monsterBoss = Monsters.PunchingTarget,
            hpBoss = Curve.Hp(80 + 10 * (level - 1), 15),
            rewardType = eGoods.Protein,
            rewardValue = (long)Math.Round(150 * Math.Pow(1.095, level - 1)),
        }),
    });

    public static dRelicDg Relic() => Open("relic", "relicdg", area: 7, free: 1, most: DailyEntries, new dRelicDg
    {
        timeOut = 30,
        diffs = Levels(18, level => new dRelicDgDiff
        {
            diff = level,
            monsterBoss = Monsters.RelicRock,
            hpBoss = Curve.Hp(120 + 20 * (level - 1), 12),
            rewardType = eGoods.RelicStone,
            rewardValue = 20 + 10 * (level - 1),
        }),
    });

    /// <summary>The raid's hit points are measured in battle power.</summary>
    public static dPveDiff[] Raid() => Levels(18, level => new dPveDiff
    {
        diff = level,
        monsterBoss = Monsters.RaidBoss(level),
        hpBoss = Curve.Hp(100 + 20 * level, 3),
        rewardGroup = level,
    });

    /// <summary>Says what the dungeon shares with the others. Entries beyond the free ones of a day, up to the most, cost tickets.</summary>
    static T Open<T>(string name, string ground, int area, int free, int most, T dungeon)
        where T : DungeonHeader
    {
        dungeon.name = $"dungeon_{name}";
        dungeon.bgId = World.Background(ground);
        dungeon.openArea = area;
        dungeon.joinFree = free;
        dungeon.joinMax = most;
        dungeon.joinIncTicket = most == free ? 0 : 1;
        return dungeon;
    }

    static T[] Levels<T>(int count, Func<int, T> make) => [.. Enumerable.Range(1, count).Select(make)];

    /// <summary>The draws' chances of the lowest stars, stretched to the whole.</summary>
    static dEquipDgRew[] StarChances(int maxStar)
    {
        var chances = Draws.LowStars.Take(maxStar).ToArray();
        var sum = chances.Sum();
        var rows = chances.Select((chance, i) => new dEquipDgRew { star = i + 1, prob = (int)((long)chance * dConst.RateMax / sum) }).ToArray();
        rows[0].prob += dConst.RateMax - rows.Sum(row => row.prob);
        return rows;
    }
}
