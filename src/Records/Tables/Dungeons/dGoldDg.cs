/*
 * Describes the gold dungeon and its difficulties, with a built-in sample set. dGoldDg.LocalData
 * fills the entry rules and asks dGoldDgDiff.LocalDatas for the rows, whose count Levels then
 * reports. A row holds separate health for normal monsters and for the boss, each with a text twin
 * that SerializeString writes and DeserializeString reads back.
 */
namespace XemDataFormat;

/// <summary>The gold dungeon: entry rules and difficulties.</summary>
public class dGoldDg : DungeonHeader
{
    public float timeOut;
    public dGoldDgDiff[] diffs = [];

    public override int Levels => diffs.Length;

    public static dGoldDg LocalData() => new()
    {
        name = "dungeon_002",
        joinMax = 4,
        joinFree = 1,
        joinIncTicket = 1,
        openArea = 3,
        timeOut = 10,
        diffs = dGoldDgDiff.LocalDatas(),
    };
}

/// <summary>A difficulty of the gold dungeon; it pays a multiple of the best stage's gold.</summary>
public class dGoldDgDiff : SerializationBase
{
    public int diff;
    /// <summary>
    /// LocalDatas leaves this unset, so its rows keep the default of 3.
    /// </summary>
    public int monsterCount = 3;
    public int monsterNormal;
    public int monsterBoss;
    public BigInteger hpNormal;
    public string? _hpNormal;
    public BigInteger hpBoss;
    public string? _hpBoss;
    public eGoods rewardType;
    /// <summary>
    /// A plain int without a text twin, so the two conversion methods leave it alone.
    /// </summary>
    public int rewardScale;

    public override void SerializeString()
    {
        _hpNormal = Twin.Write(hpNormal);
        _hpBoss = Twin.Write(hpBoss);
    }

    public override void DeserializeString()
    {
        hpNormal = Twin.ReadBig(ref _hpNormal, this);
        hpBoss = Twin.ReadBig(ref _hpBoss, this);
    }

    /// <summary>
    /// Values grow in proportion to n: row 1 has 10000 and 20000 health with scale 20, row 10 has
    /// 100000 and 200000 with scale 200.
    /// </summary>
    public static dGoldDgDiff[] LocalDatas() =>
        [.. Enumerable.Range(1, 10).Select(n => new dGoldDgDiff
        {
            diff = n,
            monsterNormal = 700005,
            monsterBoss = 700006,
            hpNormal = 10000 * n,
            hpBoss = 20000 * n,
            rewardType = eGoods.Gold,
            rewardScale = 20 * n,
        })];
}
