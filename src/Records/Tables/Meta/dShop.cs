namespace XemDataFormat;

/// <summary>The shop's rows and the player's purchases.</summary>
public class dShopData
{
    public dShop[]? sysShop;
    public cShopPlaySub[]? playShop;
    public cShopPlayLimitSub[]? playShopLimit;
}

/// <summary>A shop row: its price, limits and what one purchase gives.</summary>
public class dShop : SerializationBase
{
    public int id;
    public string path = "";
    public string name = "";
    public string productId = "";
    public eShopType shopType;
    public int sortOrder;
    public int saleRate;
    public int openArea;
    public int openStage;
    public int openPeerage;
    public eLimitCond limitCond;
    public int limitValue;
    public int limitCount;
    public eGoods priceType;
    public string? _priceValue;
    public dItemCount[] rewards;

    public dShop() => rewards = [new dItemCount()];

    public dShop(int id, string path, string name, eShopType shopType, eGoods priceType, long price, dItemCount[] rewards)
    {
        this.id = id;
        this.path = path;
        this.name = name;
        this.shopType = shopType;
        this.priceType = priceType;
        priceValue = price;
        this.rewards = rewards;
    }

    /// <summary>Price of one purchase; below 0 when the table held no readable price. Gold prices outgrow 64 bits.</summary>
    public BigInteger Price { get; set; }

    /// <summary>The price for whoever reckons in 64 bits: a greater one is the greatest there.</summary>
    public long priceValue
    {
        get => (long)BigInteger.Clamp(Price, long.MinValue, long.MaxValue);
        set => Price = value;
    }

    /// <summary>A row whose price could not be read is never sold.</summary>
    public bool IsForSale => Price >= 0;

    public override void SerializeString() => _priceValue = Twin.Write(Price);

    public override void DeserializeString() =>
        Price = priceType == eGoods.Gold && BigInteger.TryParse(_priceValue, NumberStyles.Integer, CultureInfo.InvariantCulture, out var gold)
            ? gold
            : NumberTwin.ReadLenient(_priceValue, unreadable: -1);

    public static dShop[] LocalDatas() =>
    [
        .. Group(0, eShopType.Dia, eGoods.Cash, 1100, n => [Dia(n)]),
        .. Group(4, eShopType.Item, eGoods.Dia, 100, n => [Gold(100000 * n)]),
        .. Group(8, eShopType.Package, eGoods.Cash, 1100, n => [Dia(n), Gold(100000 * n)]),
        .. Group(12, eShopType.Pass, eGoods.Dia, 500, n => [Gold(500000 * n)]),
    ];

    static IEnumerable<dShop> Group(int before, eShopType type, eGoods priceType, int price, Func<int, dItemCount[]> rewards) =>
        Enumerable.Range(1, dConst.ShopItemCnt).Select(n => new dShop(
            before + n, $"s{before + n:00000}", $"s{before + n:00000}_name", type, priceType, price * n, rewards(n)));

    static dItemCount Dia(int hundreds) => new((int)eGoods.Dia, 100 * hundreds);

    static dItemCount Gold(int amount) => new((int)eGoods.Gold, amount);
}

/// <summary>A shop row offered in a pop-up when a counter reaches a value.</summary>
public class dShopPop : SerializationBase
{
    public int shopId;
    public eCondition condType;
    public string? _condValue;
    public int duration;

    public long condValue { get; set; }

    public override void SerializeString() => _condValue = Twin.Write(condValue);

    public override void DeserializeString() => condValue = NumberTwin.ReadLenient(_condValue, unreadable: -1);
}
