namespace XemDataFormat;

/// <summary>How often the player bought one shop entry.</summary>
public class cShopPlaySub
{
    public int shopId = IdPreset.None;
    public int buyCount;

    public cShopPlaySub()
    {
    }

    public cShopPlaySub(int shopId, int buyCount = 0)
    {
        this.shopId = shopId;
        this.buyCount = buyCount;
    }
}

/// <summary>How often the player bought a shop entry whose limit resets.</summary>
public class cShopPlayLimitSub : SerializationBase
{
    public int shopId = IdPreset.None;
    public int buyCount;

    /// <summary>When the limit resets.</summary>
    public DateTime refreshAt;
    public string? _refreshAt;

    public cShopPlayLimitSub()
    {
    }

    public cShopPlayLimitSub(int shopId, int buyCount = 0)
    {
        this.shopId = shopId;
        this.buyCount = buyCount;
    }

    public override void SerializeString() => _refreshAt = Twin.Write(refreshAt);

    public override void DeserializeString() => Twin.ReadDate(ref _refreshAt, ref refreshAt, this);
}
