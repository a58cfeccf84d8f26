namespace XemDataFormat;

/// <summary>The equipment dungeon: entry rules and difficulties.</summary>
public class dEquipDg : DungeonHeader
{
    public float timeOut;
    public dEquipDgDiff[] diffs = [];

    public override int Levels => diffs.Length;

    public static dEquipDg LocalData() => new()
    {
        name = "dungeon_001",
        joinMax = 4,
        joinFree = 3,
        joinIncTicket = 1,
        openArea = 4,
        timeOut = 15,
        diffs = dEquipDgDiff.LocalDatas(),
    };
}

/// <summary>A difficulty of the equipment dungeon, fought against the monsters of an area.</summary>
public class dEquipDgDiff
{
    public int diff;
    public int monsterArea;
    public int monsterCount;
    public int rewardGrade;
    public dEquipDgRew[] starProbs = [];
    public int maxStar;

    public static dEquipDgDiff[] LocalDatas() =>
        [.. Enumerable.Range(1, 10).Select(n => new dEquipDgDiff
        {
            diff = n,
            monsterArea = n + 1,
            monsterCount = 3,
            rewardGrade = (n + 1) / 2,
            starProbs = dEquipDgRew.LocalDatas(),
        })];
}

/// <summary>The chance of one star in the equipment dungeon's reward.</summary>
public class dEquipDgRew
{
    public int star;
    public int prob;

    public static dEquipDgRew[] LocalDatas() => [new() { star = 1, prob = dConst.RateMax }];
}
