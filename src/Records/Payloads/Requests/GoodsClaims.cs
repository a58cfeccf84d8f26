namespace XemDataFormat;

/// <summary>Buys a shop row.</summary>
public class pShopBuyData : pGetGoodsData
{
    public int id;
    public int count;
    public BigInteger aftGoldUsed;
    public string? _aftGoldUsed;

    public override void SerializeString()
    {
        base.SerializeString();
        _aftGoldUsed = Twin.Write(aftGoldUsed);
    }

    public override void DeserializeString()
    {
        base.DeserializeString();
        aftGoldUsed = Twin.ReadBig(ref _aftGoldUsed, this);
    }
}

/// <summary>Claims the reward of a pass level.</summary>
public class pPassRewardData : pGetGoodsData
{
    public int passId;
    public int level;
    public bool isPaid;
    public string? _condValue;

    public BigInteger condValue { get; set; }

    public override void SerializeString()
    {
        base.SerializeString();
        _condValue = Twin.Write(condValue);
    }

    public override void DeserializeString()
    {
        base.DeserializeString();
        condValue = Twin.ReadBig(ref _condValue, this);
    }
}

/// <summary>Takes the reward of a mail.</summary>
public class pMailGetData : pGetGoodsData
{
    public string id = "";
}

/// <summary>Claims a point reward of a theme dungeon.</summary>
public class pThemeRewardData : pGetGoodsData
{
    public int dungeonId;
    public int level;
}
