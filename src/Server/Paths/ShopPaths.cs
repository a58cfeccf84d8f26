namespace SpiltInk.Server;

/// <summary>The shop: what it sells, for goods and videos at once, for money by way of the store.</summary>
internal static class ShopPaths
{
    public static void Add(GameApi api)
    {
        api.Read(UrlApi.ShopRefresh, Show);
        api.Once<pShopBuyData, pShopBuyReturn>(UrlApi.ShopBuy, Buy, (call, body, reply) => AddPurchase(call, body.id, reply));
        api.Again<pIapTryData>(UrlApi.ShopTry, Try);
        api.Again<pIapConfirmData>(UrlApi.ShopConfirm, Confirm);
        api.Again<pIapFailData>(UrlApi.ShopFail, Fail);
        api.Once(UrlApi.PreorderGoogle, TakePreorder);
    }

    static dShopData Show(PlayerCall call)
    {
        Purchases.Renew(call);
        return new dShopData { sysShop = call.Tables.System.sysShop };
    }

    static pShopBuyReturn Buy(PlayerCall call, pShopBuyData body)
    {
        var row = call.Tables.ShopRow(body.id);
        Refusal.Unless(row != null && row.priceType != eGoods.Cash && Purchases.IsAllowed(call, row, body.count), "not for sale");
        Goods.TakeGain(call, body.befGold, body.aftGold, body.aftGoldUsed);
        if (!ShopRules.IsForVideo(row))
        {
            Goods.Charge(call.Wallet, row.priceType, row.Price * body.count);
        }

        Rewards.Give(call, row.rewards, body.count);
        Purchases.Count(call.Player, row, call.Now, body.count);
        return new pShopBuyReturn();
    }

    /// <summary>Opens a purchase with money. One that isn't allowed is no fault: the game's catalogue may be of yesterday.</summary>
    static pIapTryReturn Try(PlayerCall call, pIapTryData body)
    {
        var row = call.Tables.ShopRow(body.shopId);
        return row?.priceType == eGoods.Cash && Purchases.IsAllowed(call, row)
            ? new pIapTryReturn { avail = true, playIapId = Attempts.Open(call.Work, call.Player.Id, row) }
            : new pIapTryReturn();
    }

    /// <summary>Takes the store's receipt, and delivers the order unless that has been done.</summary>
    static pShopBuyReturn Confirm(PlayerCall call, pIapConfirmData body)
    {
        var row = call.Tables.ShopRow(Attempts.Find(call.Work, call.Player.Id, body.playIapId));
        Refusal.Unless(row != null && row.productId == body.productId, eErrorCode.FAILED_PURCHASE, "no such attempt");
        Refusal.Unless(Orders.HandIn(call, body), eErrorCode.FAILED_PURCHASE, "not the store's receipt for it");
        var reply = new pShopBuyReturn();
        AddPurchase(call, row.id, reply);
        return reply;
    }

    static pIapFailReturn Fail(PlayerCall call, pIapFailData body)
    {
        Attempts.Close(call.Work, call.Player.Id, body.playIapId);
        return new pIapFailReturn();
    }

    static pPreorderReturn TakePreorder(PlayerCall call)
    {
        var user = call.Player.playUser;
        if (user.preorder != pPreorderReturn.None || !Orders.HasPreorder(call.Work, call.Player.Id))
        {
            return new pPreorderReturn { preorder = user.preorder };
        }

        Orders.DeliverPreorder(call);
        user.preorder = pPreorderReturn.GrantedEarlier;
        return new pPreorderReturn { preorder = pPreorderReturn.GrantedNow };
    }

    static void AddPurchase(PlayerCall call, int id, pShopBuyReturn reply)
    {
        Purchases.Renew(call);
        reply.playShop = Array.Find(call.Player.playShop, play => play.shopId == id);
        reply.playShopLimit = Array.Find(call.Player.playShopLimit, limit => limit.shopId == id);
        (reply.peerage, reply.peerageExp) = (call.Player.playUser.peerage, call.Player.playUser.peerageExp);
    }
}
