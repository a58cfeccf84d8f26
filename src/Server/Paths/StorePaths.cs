namespace SpiltInk.Server;

/// <summary>The platform's side of coupons and of purchases with money.</summary>
internal static class StorePaths
{
    const int LongestCode = 100;
    const int LongestAttempt = 64;

    /// <summary>Whoever has so many waiting opens some before he buys more: his box is read as a whole.</summary>
    const int MostLetters = 500;

    public static void Add(GameApi api)
    {
        api.Once<CouponCode, jBody>(PlatformApi.Coupon, Redeem);
        api.Once<StoreOrder, StoreReceipt>(PlatformApi.Order, Order);
        api.Get(PlatformApi.Gift, Audience.Accounts, Gift);
    }

    static jBody Redeem(PlayerCall call, CouponCode body)
    {
        Refusal.Unless(body.code.Length <= LongestCode, "no code is that long");
        Coupons.Redeem(call.Work, call.Player.Id, body.code, call.Now);
        return new jBody("");
    }

    static StoreReceipt Order(PlayerCall call, StoreOrder body)
    {
        var row = call.Tables.Product(body.productId);
        Refusal.Unless(row != null, (eErrorCode)PlatformCode.UnknownProduct, "not sold");
        Refusal.Unless(body.attemptId.Length <= LongestAttempt, "no attempt has such an id");
        if (Orders.Find(call.Work, call.Player.Id, row, body.attemptId) is { } earlier)
        {
            return earlier;
        }

        Refusal.Unless(!body.mustExist, "not ordered");
        Refusal.Unless(call.Caller.Session!.Orders.Take() && HasRoom(call), (eErrorCode)PlatformCode.TooManyTries, "too many orders, or letters that nobody opens");
        return Orders.Book(call.Work, call.Player.Id, row, body.attemptId, call.Now);
    }

    /// <summary>Earlier orders count with what they bring, also when the game never hands them in.</summary>
    static bool HasRoom(PlayerCall call)
    {
        Orders.DeliverOverdue(call);
        return Mails.Count(call.Work, call.Player.Id, call.Now) < MostLetters;
    }

    static StoreReceipt Gift(Call call) =>
        Orders.HasPreorder(call.Work, Players.Get(call.Work, call.Caller.Account).State.Id) ? new StoreReceipt { productId = StoreOrder.Preorder } : new StoreReceipt();
}
