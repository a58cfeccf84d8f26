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

    /// <summary>The store has no prices of its own, so those of the game's tables are shown.</summary>
    public void LoadProducts() => Engine.Post(() => listener.onPurchaseDetailListSuccess([]));

    public void UseCoupon(string code) => Send<jBody>(
        PlatformApi.Coupon,
        new CouponCode { code = code },
        _ => listener.onCouponSuccess(),
        listener.onCouponFailure);
}
