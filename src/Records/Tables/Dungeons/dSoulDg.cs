/*
 * Describes the soul-stone dungeon and its difficulties. dSoulDg.LocalData builds a sample whose
 * rows come from dSoulDgDiff.LocalDatas. Rows derive straight from SerializationBase and name no
 * monster, so they convert their base health and reward themselves, without a base call.
 */
namespace XemDataFormat;

/// <summary>The soul-stone dungeon: entry rules and difficulties.</summary>
public class dSoulDg : DungeonHeader
{
    public float timeOut;
    public dSoulDgDiff[] diffs = [];

    public override int Levels => diffs.Length;

    public static dSoulDg LocalData() => new()
    {
        name = "dungeon_001",
        joinMax = 4,
        joinFree = 3,
        joinIncTicket = 1,
        openArea = 5,
        timeOut = 15,
        diffs = dSoulDgDiff.LocalDatas(),
    };
}

/// <summary>A difficulty of the soul-stone dungeon.</summary>
public class dSoulDgDiff : SerializationBase
{
    public int diff;
    public BigInteger baseHp;
    public string? _baseHp;
    public eGoods rewardType;
    /// <summary>
    /// A long, while baseHp is a BigInteger, which is why DeserializeString uses two different
    /// readers.
    /// </summary>
    public long rewardValue;
    public string? _rewardValue;

    public override void SerializeString()
    {
        _baseHp = Twin.Write(baseHp);
        _rewardValue = Twin.Write(rewardValue);
    }

    public override void DeserializeString()
    {
        baseHp = Twin.ReadBig(ref _baseHp, this);
        rewardValue = NumberTwin.ReadInt64(ref _rewardValue, this);
    }

    /// <summary>
    /// Gives six rows, so Levels is 6 for the sample. Difficulty 1 has 10000 base health and pays
    /// 10, difficulty 6 has 60000 and pays 20.
    /// </summary>
    public static dSoulDgDiff[] LocalDatas() =>
        [.. Enumerable.Range(0, 6).Select(i => new dSoulDgDiff
        {
            diff = i + 1,
            baseHp = 10000 * (i + 1),
            rewardType = eGoods.Dia,
            rewardValue = 10 + 2 * i,
        })];
}
