namespace SpiltInk;

/// <summary>The shop's rows and the player's purchases.</summary>
public static partial class DataHandler
{
    const string CashFormat = "＄ {0:#,0.00}";
    const double UnknownCash = 99.99;

    public static void LoadShop(dShop[]? datas, dShopPop[]? popdatas)
    {
        Shops = datas ?? Shops;
        foreach (var offer in popdatas ?? [])
        {
            GetOrAdd(dicShopPop, offer.condType, []).TryAdd(offer.condValue, offer);
        }
    }

    /// <summary>Adds the player's purchases, indexes the catalogue and completes the records of its rows.</summary>
    public static void LoadShopPlay(cShopPlaySub[]? playdatas, cShopPlayLimitSub[]? limitdatas)
    {
        foreach (var play in playdatas ?? [])
        {
            ShopPlays[play.shopId] = play;
        }

        foreach (var limit in limitdatas ?? [])
        {
            ShopPlayLimits[limit.shopId] = limit;
        }

        for (var i = 0; i < Shops.Length; i++)
        {
            var row = Shops[i];
            if (ShopIds.TryAdd(row.id, i))
            {
                GetOrAdd(dicShopType, row.shopType, []).Add(row.id);
                if (row.shopType == eShopType.VelmoraSkin)
                {
                    SkinsInShop[row.name] = row;
                }
            }

            ShopPlays.TryAdd(row.id, new cShopPlaySub(row.id));
            if (row.limitCond > eLimitCond.None)
            {
                ShopPlayLimits.TryAdd(row.id, new cShopPlayLimitSub(row.id));
            }
        }

        dicShopType.GetValueOrDefault(eShopType.TaxBox)?.Sort();
        dicShopType.GetValueOrDefault(eShopType.Peerage)?.Sort();
    }

    /// <summary>Takes a new catalogue; purchase records that aren't given stay as they are.</summary>
    public static void UpdateShop(dShop[]? datas, cShopPlaySub[]? playdatas, cShopPlayLimitSub[]? limitdatas)
    {
        Shops = datas ?? [];
        if (playdatas != null)
        {
            ShopPlays.Clear();
        }

        if (limitdatas != null)
        {
            ShopPlayLimits.Clear();
        }

        ShopIds.Clear();
        SkinsInShop.Clear();
        foreach (var keys in dicShopType.Values)
        {
            keys.Clear();
        }

        LoadShopPlay(playdatas, limitdatas);
        News.Tell(Topic.Shop);
    }

    /// <summary>Takes what a purchase changed.</summary>
    public static void UpdateShopPlay(cShopPlaySub? data, cShopPlayLimitSub? limitdata)
    {
        if (data != null)
        {
            ShopPlays[data.shopId] = data;
        }

        if (limitdata != null)
        {
            ShopPlayLimits[limitdata.shopId] = limitdata;
        }

        News.Tell(Topic.Shop);
    }

    public static List<int>? GetShopKeys(eShopType type) => dicShopType.GetValueOrDefault(type);

    public static int GetShopKey(eShopType type, int itemindex) =>
        GetShopKeys(type) is { } keys && itemindex >= 0 && itemindex < keys.Count ? keys[itemindex] : IdPreset.None;

    public static dShop[] GetShops() => Shops;

    public static dShop? GetShopByIndex(int index) => Shops.At(index);

    public static dShop? GetShop(int key) => Shops.Of(ShopIds, key);

    /// <summary>The row that the store sells as the product.</summary>
    public static dShop? GetShopOfProduct(string productid) => Array.Find(Shops, row => row.productId == productid);

    /// <summary>Whether the player has come far enough for the row.</summary>
    public static bool IsOpenShop(dShop row) => ShopRules.IsOpen(row, PlayData, Const);

    /// <summary>Whether the row's limit allows another purchase.</summary>
    public static bool MayBuy(dShop row) => ShopRules.MayBuy(row, GetShopPlayLimit(row.id), TimeUtils.Now());

    public static string? GetShopPath(int key) => GetShop(key)?.path;

    public static cShopPlaySub? GetShopPlay(int key) => ShopPlays.GetValueOrDefault(key);

    public static cShopPlayLimitSub? GetShopPlayLimit(int key) => ShopPlayLimits.GetValueOrDefault(key);

    /// <summary>The offer that opens when a condition reaches a value.</summary>
    public static dShopPop? GetShopPop(eCondition cond, long ivalue) => dicShopPop.GetValueOrDefault(cond)?.GetValueOrDefault(ivalue);

    public static int GetShopTotalCount(int key) => GetShopPlay(key)?.buyCount ?? 0;

    /// <summary>Purchases in the running limit period, or ever for a row without a limit.</summary>
    public static int GetShopBuyCount(int key) => GetShopPlayLimit(key)?.buyCount ?? GetShopTotalCount(key);

    /// <summary>Price text of a row sold for real money: the store's own when it knows the product.</summary>
    public static string GetShopPriceCash(int key)
    {
        if (GetShop(key) is not { } row)
        {
            return FormatString.Fill(CashFormat, UnknownCash);
        }

        var price = row.productId.Length > 0 ? SingleManager.Instance.GetPurchasePrice(row.productId) : null;
        return string.IsNullOrEmpty(price) ? FormatString.Fill(CashFormat, row._priceValue) : price;
    }
}
