/*
 * Holds the diamond dungeon's settings and its rows, one row per difficulty. LocalData builds a
 * complete sample dungeon and takes its rows from dDiaDgDiff.LocalDatas. A row keeps its big
 * numbers twice, as a number and as text: SerializeString fills the text from the number, and
 * DeserializeString sets the number from the text.
 */
namespace XemDataFormat;

/// <summary>The diamond dungeon: entry rules, difficulties and the share that a partial win pays.</summary>
public class dDiaDg : DungeonHeader
{
    public float timeOut;
    public dDiaDgDiff[] diffs = [];
    /// <summary>
    /// Has five entries like rewardRates, so a change to one array's length calls for the same
    /// change in the other.
    /// </summary>
    public float[] rewardSteps = [0.25f, 0.5f, 0.75f, 1.0f, 99.0f];
    public float[] rewardRates = [0.0f, 0.1f, 0.2f, 0.3f, 1.0f];

    public override int Levels => diffs.Length;

    public static dDiaDg LocalData() => new()
    {
        name = "dungeon_001",
        joinMax = 1,
        joinFree = 1,
        openArea = 8,
        timeOut = 15,
        diffs = dDiaDgDiff.LocalDatas(),
    };
}

/// <summary>A difficulty of the diamond dungeon.</summary>
public class dDiaDgDiff : BossDiff
{
    public BigInteger rewardValue;
    public string? _rewardValue;

    public override void SerializeString()
    {
        // The base call converts hpBoss; without it the boss's health would keep stale text.
        base.SerializeString();
        _rewardValue = Twin.Write(rewardValue);
    }

    public override void DeserializeString()
    {
        base.DeserializeString();
        rewardValue = Twin.ReadBig(ref _rewardValue, this);
    }

    /// <summary>
    /// Builds ten rows from i = 0 to 9: the first has 10000 health and pays 10, the last has 100000
    /// health and pays 28.
    /// </summary>
    public static dDiaDgDiff[] LocalDatas() =>
        [.. Enumerable.Range(0, 10).Select(i => new dDiaDgDiff
        {
            diff = i + 1,
            monsterBoss = 711001,
            hpBoss = 10000 * (i + 1),
            rewardType = eGoods.Dia,
            rewardValue = 10 + 2 * i,
        })];
}
