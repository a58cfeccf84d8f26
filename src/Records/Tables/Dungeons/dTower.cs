/*
 * Describes the tower as a dungeon whose difficulties are its floors. LocalData sets the entry
 * rules and takes the floors from dTowerDiff.LocalDatas, which makes one floor per entry of the
 * Bosses table. A floor adds a reward to BossDiff and converts it after the base has converted the
 * boss's health.
 */
namespace XemDataFormat;

/// <summary>The tower: entry rules and floors.</summary>
public class dTower : DungeonHeader
{
    public float timeOut;
    public dTowerDiff[] diffs = [];

    public override int Levels => diffs.Length;

    public static dTower LocalData() => new()
    {
        name = "dungeon_001",
        joinMax = 99999,
        joinFree = 3,
        joinIncTicket = 1,
        openArea = 2,
        timeOut = 15,
        diffs = dTowerDiff.LocalDatas(),
    };
}

/// <summary>A floor of the tower.</summary>
public class dTowerDiff : BossDiff
{
    /// <summary>
    /// Position decides the floor: the first id is floor 1. Adding or removing an id changes the
    /// number of sample floors, and reordering moves bosses between floors.
    /// </summary>
    static readonly int[] Bosses =
        [700019, 700050, 700040, 700030, 700020, 700010, 700049, 700039, 700029, 700009];

    public BigInteger rewardValue;
    public string? _rewardValue;

    public override void SerializeString()
    {
        base.SerializeString();
        _rewardValue = Twin.Write(rewardValue);
    }

    public override void DeserializeString()
    {
        base.DeserializeString();
        rewardValue = Twin.ReadBig(ref _rewardValue, this);
    }

    /// <summary>
    /// The index i drives the other values: the third id, 700040, becomes floor 3 with 30000 health
    /// and a reward of 14.
    /// </summary>
    public static dTowerDiff[] LocalDatas() =>
        [.. Bosses.Select((boss, i) => new dTowerDiff
        {
            diff = i + 1,
            monsterBoss = boss,
            hpBoss = 10000 * (i + 1),
            rewardType = eGoods.Dia,
            rewardValue = 10 + 2 * i,
        })];
}
