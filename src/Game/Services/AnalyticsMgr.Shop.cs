namespace SpiltInk;

/// <summary>Events of purchases and videos.</summary>
public static partial class AnalyticsMgr
{
    static readonly int[] AdMilestones = [5, 10, 15, 20, 30, 50];

    /// <summary>Names under which the services know the store's products, as they were given there.</summary>
    static readonly Dictionary<string, string> ProductNames = new()
    {
        ["qz_130001"] = "pass_monster",
        ["qz_130002"] = "pass_dungeon",
        ["qz_130003"] = "pass_gold",
        ["qz_130004"] = "pass_raid",
        ["qz_130005"] = "pass_fighter",
        ["qz_110002"] = "shop_dia_11",
        ["qz_110003"] = "shop_dia_27",
        ["qz_110004"] = "shop_dia_100",
        ["qz_110005"] = "shop_dia_170x2",
        ["qz_110006"] = "shop_dia_350x2",
        ["qz_110012"] = "pack_ad_free",
        ["qz_110013"] = "pack_ beginner",
        ["qz_110014"] = "pack_master",
        ["qz_110015"] = "pack_grand_master",
        ["qz_110016"] = "pack_enhancement_a",
        ["qz_110017"] = "pack_enhancement_b",
    };

    static Dictionary<string, object> Reward => With("af_adrev_ad_type", "Reward");

    public static void EventBuyShop(int shopid)
    {
        ToEngine("BuyShop", With("use_name", shopid));
        ToApp("BuyShop", With("use_name", shopid));
        ToAttribution("buy_shop", With("shop_id", Text(shopid)));
    }

    public static void EventUseCash(string productId, string strprice, string currency, string signature, string purchaseData, string transactionId)
    {
        if (productId.Length == 0)
        {
            return;
        }
        ToEngine("UseCash", With("use_name", productId));
        ToApp("UseCash_" + productId);
        Service.Attribution.ValidatePurchase(Global.GooglePublicKey, signature, purchaseData, strprice, currency);
    }

    public static void EventBuyProduct(string productid)
    {
        Log.Warning($"Analytics - EventBuyProduct : {productid}");
        if (ProductNames.TryGetValue(productid, out var name))
        {
            Log.Warning($"Analytics - EventBuyProduct NEXT : {name}");
            ToApp(name);
            ToAttribution(name, With("product_id", productid));
            return;
        }
        Log.Warning("Analytics - EventBuyProduct RETURN");
        ToAttribution(productid == StoreOrder.Preorder ? "pre_registration_G" : "cash_qz_" + productid, With("use_name", productid));
    }

    public static void EventCompAds()
    {
        ToApp("ad_view");
        foreach (var name in new[] { "af_ads", "ad_view", "ad_reward" })
        {
            ToAttribution(name, Reward);
        }
    }

    public static void EventCompAdsCount(int icount)
    {
        if (AdMilestones.Contains(icount))
        {
            var name = Format("ad_reward{0:00}", icount);
            ToApp(name);
            ToAttribution(name);
        }
    }

    public static void EventClickAds()
    {
        ToApp("ad_click");
        ToAttribution("ad_click", Reward);
    }
}
