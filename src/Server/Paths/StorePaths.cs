namespace SpiltInk.Server;

/// <summary>The platform's side of coupons and of purchases with money.</summary>
internal static class StorePaths
{
    const int LongestCode = 100;
    const int LongestAttempt = 64;

    public static void Add(GameApi api)
    {
        api.Post<CouponCode>(PlatformApi.Coupon, Audience.Accounts, Redeem);
        api.Post<StoreOrder>(PlatformApi.Order, Audience.Accounts, Order);
        api.Get(PlatformApi.Gift, Audience.Accounts, Gift);
    }

    static jBody Redeem(Call call, CouponCode body)
    {
        Refusal.Unless(body.code.Length <= LongestCode, "no code is that long");
        Coupons.Redeem(call.Work, Player(call), body.code, call.Now);
        return new jBody("");
    }

    static StoreReceipt Order(Call call, StoreOrder body)
    {
        var row = call.Tables.Product(body.productId);
        Refusal.Unless(row != null, (eErrorCode)PlatformCode.UnknownProduct, "not sold");
        Refusal.Unless(body.attemptId.Length <= LongestAttempt, "no attempt has such an id");
        return Orders.Book(call.Work, Player(call), row, body.attemptId, call.Now);
    }

    static StoreReceipt Gift(Call call) =>
        Orders.HasPreorder(call.Work, Player(call)) ? new StoreReceipt { productId = StoreOrder.Preorder } : new StoreReceipt();

    static string Player(Call call) => Players.Get(call.Work, call.Caller.Account).State.Id;
}
