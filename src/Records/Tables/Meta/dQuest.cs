namespace XemDataFormat;

/// <summary>A quest, achievement or mission: the counter it watches, its target and its reward.</summary>
public class dQuest : SerializationBase
{
    static readonly eCondition[] LocalConditions =
    [
        (eCondition)400730, (eCondition)400310, (eCondition)400320, (eCondition)400101, (eCondition)400900,
        (eCondition)400911, (eCondition)400001, (eCondition)400610, (eCondition)400620, (eCondition)400314,
    ];

    public int id;
    public bool isHidden;
    public int maxLv;
    public eCondition condType;
    public int condValue;
    public int incCond;
    public eGoods rewardType;
    public BigInteger rewardValue;
    public string? _rewardValue;
    public BigInteger incReward;
    public string? _incReward;

    public override void SerializeString()
    {
        _rewardValue = Twin.Write(rewardValue);
        _incReward = Twin.Write(incReward);
    }

    public override void DeserializeString()
    {
        rewardValue = Twin.ReadBig(ref _rewardValue, this);
        incReward = Twin.ReadBig(ref _incReward, this);
    }

    /// <summary>A small random quest list.</summary>
    public static dQuest[] LocalDatas()
    {
        var random = Random.Shared;
        var firstId = random.Next(0, 900000);
        return [.. Enumerable.Range(0, random.Next(5, 10)).Select(i => Local(random, firstId + i))];
    }

    static dQuest Local(Random random, int id)
    {
        var target = random.Next(1, 4);
        return new dQuest
        {
            id = id,
            isHidden = random.Next(0, 4) == 0,
            maxLv = random.Next(1, 4),
            condType = LocalConditions[random.Next(LocalConditions.Length)],
            condValue = target,
            incCond = target,
            rewardType = eGoods.Gold,
            rewardValue = 10000,
            incReward = 10000,
        };
    }
}

/// <summary>The four quest lists.</summary>
public enum eQuestType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Achieve = 3,
    Mission = 4,
}
