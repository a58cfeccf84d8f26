/*
 * Describes the protein dungeon, including limits on extra damage, and its boss difficulties.
 * LocalData creates a sample with ten rows from dProteinDgDiff.LocalDatas. Health and the diff
 * number come from BossDiff, while the row adds a reward and its text twin, so both conversion
 * methods run the base step before their own.
 */
namespace XemDataFormat;

/// <summary>The protein dungeon: entry rules, the extra hits' damage range and difficulties.</summary>
public class dProteinDg : DungeonHeader
{
    /// <summary>
    /// LocalData does not set this, so the sample keeps 10.
    /// </summary>
    public int limitPunch = 10;
    public float timeOut;
    public int addDamageMin;
    public int addDamageMax;
    public int addDamagePerSecMax;
    public dProteinDgDiff[] diffs = [];

    public override int Levels => diffs.Length;

    public static dProteinDg LocalData() => new()
    {
        name = "dungeon_001",
        joinMax = 4,
        joinFree = 1,
        joinIncTicket = 1,
        openArea = 7,
        timeOut = 10,
        addDamageMin = 1000,
        addDamageMax = 5000,
        addDamagePerSecMax = 10,
        diffs = dProteinDgDiff.LocalDatas(),
    };
}

/// <summary>A difficulty of the protein dungeon.</summary>
public class dProteinDgDiff : BossDiff
{
    /// <summary>
    /// A long here, hence the NumberTwin.ReadInt64 call below; widening the type means changing
    /// that reader too.
    /// </summary>
    public long rewardValue;
    public string? _rewardValue;

    public override void SerializeString()
    {
        base.SerializeString();
        _rewardValue = Twin.Write(rewardValue);
    }

    public override void DeserializeString()
    {
        // Restores hpBoss from its text, which the rest of this method does not touch.
        base.DeserializeString();
        rewardValue = NumberTwin.ReadInt64(ref _rewardValue, this);
    }

    /// <summary>
    /// Row i pays 10 + 2 * i, so difficulty 4 (i = 3) has 40000 health and pays 16.
    /// </summary>
    public static dProteinDgDiff[] LocalDatas() =>
        [.. Enumerable.Range(0, 10).Select(i => new dProteinDgDiff
        {
            diff = i + 1,
            monsterBoss = 713001,
            hpBoss = 10000 * (i + 1),
            rewardType = eGoods.Protein,
            rewardValue = 10 + 2 * i,
        })];
}
