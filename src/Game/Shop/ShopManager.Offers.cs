namespace SpiltInk;

/// <summary>One package by itself, over the battle or the shop, and what the player should know about refunds.</summary>
public partial class ShopManager
{
    /// <summary>The package of the first purchase.</summary>
    public const int ShopId_FirstBuy = 110028;

    [Scene] readonly Overlay goPnPack = null!;
    [Scene] readonly PackageItem packItem = null!;
    [Scene] readonly Overlay goPnRefund = null!;

    /// <summary>Opens the offer that belongs to a condition and its value, if there is one. Nobody is disturbed who is just buying something.</summary>
    public virtual void CheckPackPopup(eCondition condition, long value)
    {
        if (DataHandler.GetShopPop(condition, value) is { } offer && Choose(eShopType.Package, offer.shopId) is { } purchase)
        {
            packItem.SetInfo(purchase.Row);
            goPnPack.OpenUnasked();
        }
    }

    /// <summary>Offers the bundle of the first purchase.</summary>
    public void OpenFirstBuyPackPopup()
    {
        if (Begin(eShopType.Package, ShopId_FirstBuy) is { } purchase)
        {
            OpenPackPopup(purchase);
        }
    }

    public void BtnBuyPack()
    {
        if (Buying is { IsUnderWay: false } purchase && SvConnectManager.Instance.MayBegin())
        {
            if (purchase.Row.priceType == eGoods.Cash || ShopRules.IsForVideo(purchase.Row))
            {
                Pay(purchase);
            }
            else
            {
                TryBuyShop(purchase, 1);
            }
            goPnPack.Close();
        }
    }

    public void OpenRefund() => goPnRefund.Open();

    /// <summary>Shows what a row holds.</summary>
    public static void ShowItemsInfo(int key)
    {
        if (DataHandler.GetShop(key) is { } row)
        {
            MainUIManager.Instance.OpenPopupItemsInfo(row.rewards);
        }
    }

    void OpenPackPopup(Purchase purchase)
    {
        packItem.SetInfo(purchase.Row);
        goPnPack.Open();
    }
}
