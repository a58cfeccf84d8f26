namespace XemDataFormat;

/// <summary>The theme dungeons on offer and the player's progress in them.</summary>
public class dThemeDgData
{
    public dThemeDg[]? sysThemeDg;
    public cThemeDgPlay[]? playThemeDg;
}

/// <summary>A time-limited theme dungeon.</summary>
public class dThemeDg : SerializationBase
{
    public int id;
    public string name = "";
    public int bgId;
    public int joinMax;
    public int joinFree;
    public DateTime startAt;
    public string? _startAt;
    public DateTime endAt;
    public string? _endAt;
    public int[] bonusComrades = [];
    public dThemeDgDiff[] diffs = [];
    public dThemeDgReward[] rewards = [];

    public override void SerializeString()
    {
        _startAt = Twin.Write(startAt);
        _endAt = Twin.Write(endAt);
    }

    public override void DeserializeString()
    {
        Twin.ReadDate(ref _startAt, ref startAt, this);
        Twin.ReadDate(ref _endAt, ref endAt, this);
    }
}

/// <summary>A difficulty of a theme dungeon and the points a clear earns.</summary>
public class dThemeDgDiff : SerializationBase
{
    public int diff;
    public int rewardPoint;
    public int monster;
    public string? _hp;

    public BigInteger hp { get; set; }

    public override void SerializeString() => _hp = Twin.Write(hp);

    public override void DeserializeString() => hp = Twin.ReadBig(ref _hp, this);
}

/// <summary>A reward level of a theme dungeon and the points that reach it.</summary>
public class dThemeDgReward : SerializationBase
{
    public int level;
    public int point;
    public eGoods rewardType;
    public string? _rewardValue;

    public BigInteger rewardValue { get; set; }

    public override void SerializeString() => _rewardValue = Twin.Write(rewardValue);

    public override void DeserializeString() => rewardValue = Twin.ReadBig(ref _rewardValue, this);
}
