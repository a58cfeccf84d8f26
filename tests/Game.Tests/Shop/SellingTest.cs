using static XemDataFormat.eGoods;

namespace SpiltInk.Tests;

/// <summary>The shop in the running game scene, with a row for each way to pay, against a server that the test plays.</summary>
public abstract class SellingTest : LinkTest
{
    protected const int Tickets = 110102;
    protected const int FreeDiamonds = 110001;
    protected const int Diamonds = 110002;
    protected const int AdFree = 110018;
    protected const int Offered = 110014;
    protected const int Pass = 123001;
    protected const int Exchange = 110301;

    protected SellingTest()
    {
        DataHandler.LoadShop(
            [
                Row(Tickets, eShopType.Item, Dia, 10, (DgTicket, 1)),
                Limited(Row(FreeDiamonds, eShopType.Dia, AdsC, 1, (Dia, 50)), eLimitCond.Daily, 1),
                Row(Diamonds, eShopType.Dia, Cash, 1200, (Dia, 1000), (Dia, 100)),
                Limited(Row(AdFree, eShopType.Package, Cash, 9900, (AdsB, 1), (Dia, 10), (DgTicket, 10)), eLimitCond.Times, 1),
                Limited(Row(Offered, eShopType.Package, Cash, 9900, (Dia, 10)), eLimitCond.Times, 1),
                Limited(Row(Pass, eShopType.Pass, Cash, 9900, (Empty, 0)), eLimitCond.Times, 1),
                Limited(Row(Exchange, eShopType.Pvp, Gold, 20, (SoulStone, 5)), eLimitCond.Weekly, 100),
            ],
            [new dShopPop { shopId = Offered, condType = eCondition.StageClear, condValue = 305 }]);
        DataHandler.LoadShopPlay(null, null);
        OpenGame();
        (DataHandler.PlayGoods.diaFree, DataHandler.PlayGoods.diaPaid) = (5, 5);
    }

    protected static ShopManager Shop => ShopManager.Instance;

    protected static dShop Row(int id, eShopType type, eGoods price, long amount, params (eGoods Kind, int Amount)[] rewards) =>
        new(id, "dia1", $"name {id}", type, price, amount, [.. rewards.Select(reward => new dItemCount((int)reward.Kind, reward.Amount))]) { productId = price == Cash ? $"qz_{id}" : "" };

    protected static dShop Limited(dShop row, eLimitCond period, int count)
    {
        (row.limitCond, row.limitCount) = (period, count);
        return row;
    }

    protected static bool IsOpen(string field) =>
        ((Overlay)typeof(ShopManager).GetField(field, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.GetValue(Shop)!).IsOpen;

    protected static pShopBuyReturn Bought(int id, cPlayGoods? wallet = null, int count = 1) => new()
    {
        playShop = new cShopPlaySub(id, count),
        playShopLimit = new cShopPlayLimitSub(id, count) { refreshAt = Noon.AddHours(12) },
        playCurrency = wallet ?? new cPlayGoods(),
        peerage = DataHandler.PlayData.peerage,
    };

    /// <summary>Answers the store's question.</summary>
    protected void Pay(int id, bool isConfirmed)
    {
        var box = ServiceScreen.Instance.Object.GetAllBelow<StoreBox>()[0];
        if (isConfirmed)
        {
            var attempt = Sent<pIapTryData>(UrlApi.ShopTry).Count;
            Server.Anew(PlatformApi.Order).Reply(PlatformApi.Order, new StoreReceipt { productId = $"qz_{id}", orderId = "o1", attemptId = $"try {attempt}", json = "{}", signature = "s" });
            box.Confirm();
        }
        else
        {
            box.Leave();
        }
        Run(1);
    }

    /// <summary>The server allows each attempt at the store.</summary>
    protected void Allow() =>
        Server.Anew(UrlApi.ShopTry).Reply(UrlApi.ShopTry, new pIapTryReturn { avail = true, playIapId = $"try {Sent<pIapTryData>(UrlApi.ShopTry).Count + 1}" });
}
