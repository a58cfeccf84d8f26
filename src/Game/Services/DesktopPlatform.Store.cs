namespace SpiltInk;

/// <summary>The store: it says that nothing is charged, and signs for what the player confirms.</summary>
public sealed partial class DesktopPlatform
{
    const int Tries = 3;

    /// <summary>The keys of what the server may have done without an answer.</summary>
    readonly Dictionary<string, string> unanswered = [];

    public void Purchase(string productId, string uniqueId, string playerId) => StoreBox.Open(
        productId,
        () => SendOnce<StoreReceipt>(
            PlatformApi.Order,
            new StoreOrder { productId = productId, attemptId = uniqueId },
            listener.onPurchaseSuccess,
            listener.onPurchaseFailure),
        listener.onPurchaseCancel);

    /// <summary>The game's tables name their prices in won. What the store gives by itself comes now, too.</summary>
    public void LoadProducts()
    {
        Engine.Post(() => listener.onPurchaseDetailListSuccess(
            [.. DataHandler.Shops.Where(row => row.productId.Length > 0).Select(row => new StoreProduct(row.productId, FormatString.Fill("₩{0:#,0}", row.priceValue)))]));
        Send<StoreReceipt>(PlatformApi.Gift, null, TakeGift, _ => { });
    }

    public void UseCoupon(string code) => SendOnce<jBody>(
        PlatformApi.Coupon,
        new CouponCode { code = code },
        _ => listener.onCouponSuccess(),
        listener.onCouponFailure);

    /// <summary>Asks for something that counts once. Without an answer the next press on the same asks for that one, and for nothing new.</summary>
    void SendOnce<TReply>(string path, object body, Action<TReply> succeed, Action<PlatformError> fail)
        where TReply : class
    {
        var thing = $"{path} {RecordJson.WriteText(body)}";
        unanswered.TryAdd(thing, RequestKey.New());
        Try(Tries);

        void Try(int left) => Send<TReply>(path, body, Take, error => Lose(error, left - 1), unanswered[thing]);

        void Take(TReply reply)
        {
            unanswered.Remove(thing);
            succeed(reply);
        }

        void Lose(PlatformError error, int left)
        {
            if (error.Code == Unreachable.Code && left > 0)
            {
                Try(left);
                return;
            }
            if (error.Code != Unreachable.Code)
            {
                unanswered.Remove(thing);
            }
            fail(error);
        }
    }

    void TakeGift(StoreReceipt gift)
    {
        if (gift.productId.Length > 0)
        {
            listener.onPurchaseSuccess(gift);
        }
    }
}
