namespace SpiltInk;

/// <summary>The one way on which everything is bought, for goods, for a watched video, or for money.</summary>
public partial class ShopManager
{
    /// <summary>What is being bought; none while the next purchase may begin.</summary>
    public Purchase? Buying { get; private set; }

    /// <summary>Buys a row; whoever sells it follows <see cref="Topic.Shop"/>. A package is shown first.</summary>
    public void BuyShopItem(eShopType shoptype, int key)
    {
        if (Begin(shoptype, key) is not { } purchase)
        {
            return;
        }
        if (purchase.Row.priceType == eGoods.Cash && shoptype is eShopType.Package or eShopType.Comrade or eShopType.Relic)
        {
            OpenPackPopup(purchase);
        }
        else
        {
            Pay(purchase);
        }
    }

    /// <summary>Buys a row whose package the player has before his eyes.</summary>
    public void BuyShopItemSimple(eShopType shoptype, int key)
    {
        if (Begin(shoptype, key) is { } purchase)
        {
            Pay(purchase);
        }
    }

    /// <summary>Sends the purchase to the server; its price is the server's business.</summary>
    public void TryBuyShop(Purchase purchase, int count)
    {
        Log.Info($"TryBuyShop {purchase.Row.id} x{count}");
        purchase.IsUnderWay = true;
        var errand = ShopRules.IsForVideo(purchase.Row) ? Errand.Keep : Errand.Ask;
        var report = new pShopBuyData { id = purchase.Row.id, count = count }.WithGoods(purchase.Row.rewards, count);
        SvConnectManager.Instance.Send<pShopBuyReturn, pShopBuyData>(errand, UrlApi.ShopBuy, report, ActionShopBuy, ActionShopBuyFail);
    }

    /// <summary>Ends the purchase, however it went.</summary>
    public void ActionBuyProcessFinish()
    {
        Buying?.End();
        Buying = null;
    }

    /// <summary>None while an answer is overdue: the player is told so, before he watches a video or chooses how many.</summary>
    Purchase? Begin(eShopType type, int key) => SvConnectManager.Instance.MayBegin() ? Choose(type, key) : null;

    /// <summary>None while something else is being bought, or when the row is sold out: its card shows that.</summary>
    Purchase? Choose(eShopType type, int key)
    {
        if (Buying != null || bLoadingShop || DataHandler.GetShop(key) is not { } row)
        {
            return null;
        }
        if (!DataHandler.MayBuy(row))
        {
            News.Tell(Topic.Shop);
            return null;
        }
        return Buying = new Purchase(type, row);
    }

    void Pay(Purchase purchase)
    {
        var row = purchase.Row;
        if (row.priceType == eGoods.Cash)
        {
            TryMoney(purchase);
        }
        else if (ShopRules.IsForVideo(row))
        {
            purchase.IsUnderWay = true;
            AdsMgr.Instance.ShowRewardAds(eGoodsGet.Shop, () => TryBuyShop(purchase, 1), ActionBuyProcessFinish);
        }
        else if (DataHandler.GetGoods(row.priceType) < row.Price)
        {
            ActionBuyProcessFinish();
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_nogood"));
        }
        else if (IsAvailBuyPopup(row))
        {
            OpenBuyPopup(row);
        }
        else
        {
            TryBuyShop(purchase, 1);
        }
    }

    void ActionShopBuy(pShopBuyReturn result, pShopBuyData request)
    {
        var purchase = Buying;
        ActionBuyProcessFinish();
        if (purchase == null || result is not { playShop: not null, playCurrency: { } wallet })
        {
            return;
        }
        var row = purchase.Row;
        var goods = DataHandler.AddGoods(eGoodsGet.Shop, true, true, row.rewards, request, wallet, true);
        if (row.priceType == eGoods.Gold)
        {
            DataHandler.SubGold(eGoodsUse.Shop, row.Price * request.count);
        }
        TakeOver(purchase.Type, row, result);
        MainUIManager.Instance.OpenPopupGoodsGet(goods, LocalizationText.GetText(purchase.Type == eShopType.TaxBox ? "all_rewardget" : "all_buycomp"));
    }

    void ActionShopBuyFail(SvError error, pShopBuyData request) => ActionBuyProcessFinish();

    /// <summary>What a purchase changes beside the goods.</summary>
    static void TakeOver(eShopType type, dShop row, pShopBuyReturn result)
    {
        AnalyticsMgr.EventBuyShop(row.id);
        DataHandler.UpdateShopPlay(result.playShop, result.playShopLimit);
        if (type == eShopType.Package && row.rewards is [var first, ..])
        {
            DataHandler.AddRight((eGoods)first.rewardType);
        }
        if (type == eShopType.Pass)
        {
            PassManager.Instance.CheckList(true, false);
        }
        DataHandler.SetPeerage(result.peerage, result.peerageExp);
    }
}
