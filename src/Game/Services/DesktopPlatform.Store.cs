namespace SpiltInk;

/// <summary>The store: it says that nothing is charged, and signs for what the player confirms.</summary>
public sealed partial class DesktopPlatform
{
    public void Purchase(string productId, string uniqueId, string playerId) => StoreBox.Open(
        productId,
        () => Send<StoreReceipt>(
            PlatformApi.Order,
            new StoreOrder { productId = productId, attemptId = uniqueId },
            listener.onPurchaseSuccess,
            listener.onPurchaseFailure),
        listener.onPurchaseCancel);

    /// <summary>The game's tables name their prices in won. What the store gives by itself comes now, too.</summary>
    public void LoadProducts()
    {
        Engine.Post(() => listener.onPurchaseDetailListSuccess(
            [.. DataHandler.Shops.Where(row => row.productId.Length > 0).Select(row => new StoreProduct(row.productId, $"₩{row.priceValue:#,0}"))]));
        Send<StoreReceipt>(PlatformApi.Gift, null, TakeGift, _ => { });
    }

    public void UseCoupon(string code) => Send<jBody>(
        PlatformApi.Coupon,
        new CouponCode { code = code },
        _ => listener.onCouponSuccess(),
        listener.onCouponFailure);

    void TakeGift(StoreReceipt gift)
    {
        if (gift.productId.Length > 0)
        {
            listener.onPurchaseSuccess(gift);
        }
    }
}
