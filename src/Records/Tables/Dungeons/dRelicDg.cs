/*
 * Describes the relic dungeon and its boss difficulties, with sample data for both. LocalData sets
 * the entry rules and takes ten rows from dRelicDgDiff.LocalDatas. A row extends BossDiff with a
 * relic-stone reward, and its conversion methods call the base first so that health and reward are
 * both carried over.
 */
namespace XemDataFormat;

/// <summary>The relic dungeon: entry rules and difficulties.</summary>
public class dRelicDg : DungeonHeader
{
    public float timeOut;
    public dRelicDgDiff[] diffs = [];

    public override int Levels => diffs.Length;

    public static dRelicDg LocalData() => new()
    {
        name = "dungeon_907000",
        joinMax = 4,
        joinFree = 1,
        joinIncTicket = 1,
        openArea = 6,
        timeOut = 15,
        diffs = dRelicDgDiff.LocalDatas(),
    };
}

/// <summary>A difficulty of the relic dungeon.</summary>
public class dRelicDgDiff : BossDiff
{
    /// <summary>
    /// An int, so DeserializeString reads it with ReadInt32 and the text has to hold a value in
    /// that range.
    /// </summary>
    public int rewardValue;
    public string? _rewardValue;

    public override void SerializeString()
    {
        base.SerializeString();
        _rewardValue = Twin.Write(rewardValue);
    }

    public override void DeserializeString()
    {
        base.DeserializeString();
        rewardValue = NumberTwin.ReadInt32(ref _rewardValue, this);
    }

    /// <summary>
    /// Difficulty 1 has 10000 health and pays 10; difficulty 10 has 100000 and pays 28.
    /// </summary>
    public static dRelicDgDiff[] LocalDatas() =>
        [.. Enumerable.Range(0, 10).Select(i => new dRelicDgDiff
        {
            diff = i + 1,
            monsterBoss = 710001,
            hpBoss = 10000 * (i + 1),
            rewardType = eGoods.RelicStone,
            rewardValue = 10 + 2 * i,
        })];
}
