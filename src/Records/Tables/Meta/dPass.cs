namespace XemDataFormat;

/// <summary>The passes on offer and the player's progress in them.</summary>
public class dPassData
{
    public dPass[]? sysPass;
    public cPassPlay[]? playPass;
}

/// <summary>A pass: the counter that advances it and the rewards of its levels.</summary>
public class dPass
{
    /// <summary>An <see cref="ePassType"/> value.</summary>
    public int id;
    public string name = "";

    /// <summary>1 counts over the whole run of the pass, anything else over the day.</summary>
    public int passType;
    public eCondition condType;
    public dPassReward[] rewards = [];
}

/// <summary>A pass level with its free and its paid reward.</summary>
public class dPassReward : SerializationBase
{
    public int level;
    public string? _condValue;
    public eGoods freeRewardType;
    public BigInteger freeRewardValue;
    public string? _freeRewardValue;
    public eGoods paidRewardType;
    public BigInteger paidRewardValue;
    public string? _paidRewardValue;

    public BigInteger condValue { get; set; }

    public override void SerializeString()
    {
        _condValue = Twin.Write(condValue);
        _freeRewardValue = Twin.Write(freeRewardValue);
        _paidRewardValue = Twin.Write(paidRewardValue);
    }

    public override void DeserializeString()
    {
        condValue = Twin.ReadBig(ref _condValue, this);
        freeRewardValue = Twin.ReadBig(ref _freeRewardValue, this);
        paidRewardValue = Twin.ReadBig(ref _paidRewardValue, this);
    }
}

/// <summary>The passes.</summary>
public enum ePassType
{
    None = 0,
    Monster = 123001,
    Dungeon = 123002,
    Pve = 123003,
    Gold = 123004,
    Pvp = 123005,
}
