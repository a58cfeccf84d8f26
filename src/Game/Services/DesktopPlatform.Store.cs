namespace SpiltInk;

/// <summary>The store: it says that nothing is charged, and signs for what the player confirms.</summary>
public sealed partial class DesktopPlatform
{
    const int Tries = 3;

    /// <summary>For each of them: the player waits under the cover. What comes later is asked for again.</summary>
    static readonly TimeSpan ShortPatience = TimeSpan.FromSeconds(3);

    /// <summary>The keys of what the server may have done without an answer.</summary>
    readonly Dictionary<string, string> unanswered = [];

    /// <summary>What the player has agreed to pay for and the game hasn't finished.</summary>
    readonly KeptList<StoreOrder> orders = new("orders", static order => order.attemptId);

    /// <summary>Sells a product, unless the player may have paid for it before without getting an answer: then he gets that one.</summary>
    public void Purchase(string productId, string uniqueId, string playerId)
    {
        if (Array.Find(orders.All, order => order.productId == productId) is { } earlier)
        {
            AskFor(earlier, TakeEarlier, LoseEarlier);
        }
        else
        {
            Offer();
        }

        void Offer() => StoreBox.Open(productId, () => Order(new StoreOrder { productId = productId, attemptId = uniqueId }), listener.onPurchaseCancel);

        void TakeEarlier(StoreReceipt receipt)
        {
            listener.onPurchaseSuccess(receipt);
            listener.onPurchaseCancel();
        }

        void LoseEarlier(PlatformError error)
        {
            if (error.IsLost)
            {
                listener.onPurchaseFailure(error);
            }
            else
            {
                Offer();
            }
        }
    }

    public void RestorePurchases() => Array.ForEach(orders.All, order => AskFor(order, listener.onPurchaseSuccess, static _ => { }));

    public void FinishPurchase(string uniqueId) => orders.Remove(uniqueId);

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

    void Order(StoreOrder order)
    {
        orders.Set(order);
        SendOrder(order, listener.onPurchaseSuccess, listener.onPurchaseFailure);
    }

    /// <summary>Asks for the receipt of an order, and orders nothing if it never arrived.</summary>
    void AskFor(StoreOrder order, Action<StoreReceipt> paid, Action<PlatformError> unpaid) =>
        SendOrder(new StoreOrder { productId = order.productId, attemptId = order.attemptId, mustExist = true }, paid, unpaid);

    void SendOrder(StoreOrder order, Action<StoreReceipt> succeed, Action<PlatformError> fail) => SendOnce(PlatformApi.Order, order, succeed, error =>
    {
        if (!error.IsLost)
        {
            orders.Remove(order.attemptId);
        }
        fail(error.Code == (int)PlatformCode.TooManyTries ? error with { Message = LocalizationText.GetText("service_letters") } : error);
    });

    /// <summary>Asks for something that counts once. Without an answer the next press on the same asks for that one, and for nothing new.</summary>
    void SendOnce<TReply>(string path, object body, Action<TReply> succeed, Action<PlatformError> fail)
        where TReply : class
    {
        var thing = $"{path} {RecordJson.WriteText(body)}";
        unanswered.TryAdd(thing, RequestKey.New());
        var key = unanswered[thing];
        Try(Tries);

        void Try(int left) => Send<TReply>(path, body, Take, error => Lose(error, left - 1), key, ShortPatience);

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
