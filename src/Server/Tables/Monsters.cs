namespace SpiltInk.Server;

/// <summary>Everything that can be fought.</summary>
internal static class Monsters
{
    /// <summary>Targets of the dungeons; their ids don't follow from their numbers.</summary>
    public const int RelicRock = 710001;
    public const int Carriage = 711001;
    public const int PunchingTarget = 713001;

    const int EpicOffset = 100;
    const int AreaBossOffset = 200;
    const int RaidOffset = 400;
    const int RaidBosses = 5;

    /// <summary>The monster of an area's first stages.</summary>
    public static int Stage(int area) => IdPreset.Monster + area;

    public static int Epic(int area) => IdPreset.Monster + EpicOffset + area;

    public static int AreaBoss(int area) => IdPreset.Monster + AreaBossOffset + area;

    /// <summary>The raid's bosses take turns.</summary>
    public static int RaidBoss(int level) => IdPreset.Monster + RaidOffset + 1 + (level - 1) % RaidBosses;

    public static dMonster[] All() =>
    [
        .. Enumerable.Range(1, Curve.Areas).Select(area => Row(Stage(area), area)),
        .. Enumerable.Range(1, Curve.Areas).Select(area => Row(Epic(area), EpicOffset + area)),
        .. Enumerable.Range(1, Curve.Areas).Select(area => Row(AreaBoss(area), AreaBossOffset + area)),
        .. Enumerable.Range(1, RaidBosses).Select(level => Row(RaidBoss(level), RaidOffset + level)),
        Row(RelicRock, 301),
        Row(Carriage, 302),
        Row(PunchingTarget, 303),
    ];

    static dMonster Row(int id, int number) => new() { id = id, name = $"m{number:000}_name", path = $"m{number:000}" };
}
