namespace SpiltInk;

/// <summary>Purchases and coupons.</summary>
public partial class SingleManager
{
    const int Cancelled = -99;

    readonly Dictionary<string, StoreProduct> dicPurchaseItem = [];

    /// <summary>The attempts whose purchase has been counted: the store reports each until it is finished.</summary>
    readonly KeptList<string> counted = new("counted purchases", static attempt => attempt);

    /// <summary>Buys a store product under the number that the game server gave for this try.</summary>
    public void Purchase(string sku, string iapnum)
    {
        Log.Info($"SingleManager - Purchase : {sku} / {iapnum}");
        Service.Platform.Purchase(sku, iapnum, DataHandler.PlayData.playerID);
    }

    /// <summary>Receipt and signature are worth money, so the log gets neither.</summary>
    public void onPurchaseSuccess(StoreReceipt info)
    {
        Log.Info($"bought {info.productId}, order {info.orderId}");
        var confirmation = new pIapConfirmData
        {
            productId = info.productId,
            playIapId = info.attemptId,
            pondexOrderId = info.orderId,
            signature = info.signature,
            json = info.json,
        };
        Count(info);
        if (info.productId == StoreOrder.Preorder || ShopManager.IsNull())
        {
            // Without the shop a paid order is not lost: the server delivers what no game hands in.
            PreorderMgr.AddPreorderItem(confirmation);
        }
        else
        {
            ShopManager.Instance.IapConfirm(confirmation);
        }
    }

    /// <summary>The server has heard of the purchase: the store needn't report it any more.</summary>
    public void FinishPurchase(string attempt)
    {
        Service.Platform.FinishPurchase(attempt);
        counted.Remove(attempt);
    }

    public void onPurchaseFailure(PlatformError error)
    {
        Log.Warning($"purchase failed: {error.Code} {error.Message}");
        ShopManager.Present?.IapFail(new pIapFailData { errorCode = error.Code });
        if (!TellIfLost(error) && (IntroUIManager.IsNull() || error.Code != (int)PlatformCode.UnknownProduct))
        {
            OpenPopup1Button($"[{error.Code}] {error.Message}", "OK");
        }
    }

    public void onPurchaseCancel() => ShopManager.Present?.IapFail(new pIapFailData { errorCode = Cancelled });

    public void LoadPurchaseDetailListAsync() => Service.Platform.LoadProducts();

    public void onPurchaseDetailListSuccess(IReadOnlyList<StoreProduct> items)
    {
        Log.Info($"the store lists {items.Count} products");
        foreach (var item in items)
        {
            dicPurchaseItem[item.Id] = item;
        }
    }

    public void onPurchaseDetailListFailure(PlatformError error) => Log.Warning($"no store prices: {error.Code} {error.Message}");

    /// <summary>The store's price text of a product, or none.</summary>
    public string? GetPurchasePrice(string productid) => dicPurchaseItem.GetValueOrDefault(productid)?.Price;

    public void CouponNumberCheck(string couponnum) => Service.Platform.UseCoupon(couponnum);

    public void onCouponSuccess() => SettingManager.Present?.CouponNumberCorrect();

    public void onCouponFailure(PlatformError error)
    {
        Log.Info($"coupon refused: {error.Code} {error.Message}");
        if (!TellIfLost(error))
        {
            SettingManager.Present?.CouponNumberNotCorrect();
        }
    }

    void Count(StoreReceipt info)
    {
        if (counted.All.Contains(info.attemptId))
        {
            return;
        }
        counted.Set(info.attemptId);
        if (info.productId != StoreOrder.Preorder)
        {
            AnalyticsMgr.EventUseCash(info.productId, $"{info.price}", info.currency, info.signature, info.json, info.orderId);
        }
        AnalyticsMgr.EventBuyProduct(info.productId);
    }
}
