using System.Numerics;
using XemDataFormat;

namespace Server.Tests;

public class ShopTests
{
    const int FreeDiamonds = IdPreset.Shop + 1;
    const int SmallDiamonds = IdPreset.Shop + 2;
    const int AdFreePackage = IdPreset.Shop + 18;
    const int Tickets = IdPreset.Shop + 102;
    const int SoulStones = IdPreset.Shop + 302;
    const int Weapon = IdPreset.Shop + 306;
    const int FarTitle = IdPreset.Shop + 1005;
    const int RankBox = IdPreset.Shop + 2000;

    public static TheoryData<int, int, eErrorCode> Forged => new()
    {
        { 1, 1, eErrorCode.BAD_REQUEST_VALIDATION },
        { SmallDiamonds, 1, eErrorCode.BAD_REQUEST_VALIDATION },
        { IdPreset.Shop + 2005, 1, eErrorCode.BAD_REQUEST_VALIDATION },
        { Weapon, 2, eErrorCode.BAD_REQUEST_VALIDATION },
        { SoulStones, 6, eErrorCode.BAD_REQUEST_VALIDATION },
        { Tickets, 0, eErrorCode.BAD_REQUEST_VALIDATION },
        { Tickets, -1, eErrorCode.BAD_REQUEST_VALIDATION },
        { Tickets, int.MaxValue, eErrorCode.BAD_REQUEST_VALIDATION },
        { Tickets, 11, eErrorCode.NOT_ENOUGH_CURRENCY },
    };

    [Theory]
    [MemberData(nameof(Forged))]
    public async Task ForgedPurchaseChangesNothing(int row, int count, eErrorCode code)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => (state.playCurrency.diaFree, state.playCurrency.battleCoin) = (1000, 1000));
        var before = server.Server.Kept();

        Assert.Equal(code, await Refusals.CodeOf(Buy(player, row, count)));
        Assert.Equal(before, server.Server.Kept());
    }

    [Fact]
    public async Task StageOfTheRowMustBeReached()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var row = server.Server.Tables.ShopRow(FreeDiamonds)!;
        (row.openArea, row.openStage) = (1, 2);
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(Buy(player, FreeDiamonds)));
        server.Server.Change(state => state.playUser.clearStage = 1);
        Assert.Equal(50, (await Buy(player, FreeDiamonds)).playCurrency!.diaFree);
    }

    /// <summary>The box of the rank before is open, too: the rank may have risen while the request was on its way.</summary>
    [Theory]
    [InlineData(18, eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData(19, eErrorCode.NONE)]
    [InlineData(20, eErrorCode.NONE)]
    [InlineData(21, eErrorCode.BAD_REQUEST_VALIDATION)]
    public async Task EachRankHasItsOwnFreeBox(int rank, eErrorCode code)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => state.playUser.peerage = IdPreset.Peerage + 20);
        Assert.Equal(code, await Refusals.Outcome(Buy(player, RankBox + rank)));
    }

    [Fact]
    public async Task PeriodOfALimitBeginsAnewAtItsEnd()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var bought = await Buy(player, FreeDiamonds);
        Assert.Equal((1, 1, new DateTime(2024, 5, 15, 15, 0, 0)), (bought.playShop!.buyCount, bought.playShopLimit!.buyCount, bought.playShopLimit.refreshAt));
        server.Now = bought.playShopLimit.refreshAt.AddSeconds(-1);
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(Buy(player, FreeDiamonds)));

        server.Now = server.Now.AddSeconds(1);
        Assert.Equal(0, Assert.Single((await player.Get<dShopData>(UrlApi.ShopRefresh)).playShopLimit!).buyCount);
        bought = await Buy(player, FreeDiamonds);
        Assert.Equal((2, 1, 100L), (bought.playShop!.buyCount, bought.playShopLimit!.buyCount, bought.playCurrency!.diaFree));
    }

    [Fact]
    public async Task GoldThatIsBoughtOrPaidStandsInTheReport()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => state.playCurrency.diaPaid = 300);
        var row = server.Server.Tables.ShopRow(Tickets)!;
        var wallet = (await player.Post<pShopBuyReturn>(UrlApi.ShopBuy, new pShopBuyData { id = IdPreset.Shop + 101, count = 2, goldGet = 70, aftGold = 75 })).playCurrency!;
        Assert.Equal((75, 100L, 200L), (wallet.gold, wallet.diaPaid, wallet.diaPaidUsed));

        row.priceType = eGoods.Gold;
        row.priceValue = 20;
        wallet = (await player.Post<pShopBuyReturn>(UrlApi.ShopBuy, new pShopBuyData { id = Tickets, count = 3, aftGold = 80 })).playCurrency!;
        Assert.Equal((20, 60, 3L), (wallet.gold, wallet.goldUsed, wallet.dgTicket));

        row.Price = BigInteger.Pow(10, 20);
        wallet = (await player.Post<pShopBuyReturn>(UrlApi.ShopBuy, new pShopBuyData { id = Tickets, count = 3, aftGold = row.Price * 3 + 7 })).playCurrency!;
        Assert.Equal((7, 6L), (wallet.gold, wallet.dgTicket));
    }

    [Fact]
    public async Task EarlyRegistrationIsRewardedOnceAndOnlyWhereTheStoreHasSaidSo()
    {
        await using var server = new TestServer(options => options.PreorderRewards = [new((int)eGoods.Dia, 70)]);
        var player = await server.LogIn();
        Assert.Equal((0, "", 0), (await Ask(), await Gift(), (await Save(player)).mailCount));

        var name = (await player.Get<dPlayData>(UrlApi.Play)).playUser!.playerID;
        server.Server.AddPreorder(name);
        server.Server.AddPreorder(name);
        server.Now = server.Now.AddDays(1);
        Assert.Equal((StoreOrder.Preorder, 2, 1, ""), (await Gift(), await Ask(), await Ask(), await Gift()));
        var letter = Assert.Single((await player.Get<pMailRefreshReturn>(UrlApi.MailRefresh)).playMail!);
        Assert.Equal((eGoods.Dia, 70, server.Now.AddDays(365)), (letter.rewardType, letter.rewardValue, letter.expiredAt));

        async Task<int> Ask() => (await player.Get<pPreorderReturn>(UrlApi.PreorderGoogle)).preorder;
        async Task<string> Gift() => (await player.Get<StoreReceipt>(PlatformApi.Gift)).productId;
    }

    [Fact]
    public async Task BalancesAreChangedOnlyWhereTestsAreAllowed()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(Change(250)));
        server.Options.AllowsTests = true;
        Assert.Equal(250, (await Change(250)).crystal);
        Assert.Equal(eErrorCode.NOT_ENOUGH_CURRENCY, await Refusals.CodeOf(Change(-251)));
        Assert.Equal((0, 250), ((await Change(-250)).crystal, (await Change(0)).crystalUsed));

        Task<cPlayGoods> Change(long amount) => player.Get<cPlayGoods>(UrlApi.TestOf(eGoods.Crystal, amount));
    }

    [Fact]
    public async Task MoneyBringsItsGoodsOnceAndByMail()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var purchase = await Order(player, AdFreePackage);

        var first = await player.Post<pShopBuyReturn>(UrlApi.ShopConfirm, purchase);
        var again = await player.Post<pShopBuyReturn>(UrlApi.ShopConfirm, purchase);
        server.Now = server.Now.AddMinutes(2);

        Assert.Equal((1, 1, 1), (first.playShop!.buyCount, first.playShopLimit!.buyCount, again.playShop!.buyCount));
        Assert.Equal(2, (await Save(player)).mailCount);
        var state = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((false, true, 0L), (state.playUser!.ad, state.playUser.adB, state.playCurrency!.diaFree));
        Assert.False((await Try(player, AdFreePackage)).avail);
    }

    [Fact]
    public async Task OrderThatWasDeliveredByItselfIsConfirmedAllTheSame()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var purchase = await Order(player, SmallDiamonds);
        server.Now = server.Now.AddMinutes(2);
        Assert.Equal(2, (await Save(player)).mailCount);

        // A paid purchase isn't closed by a late failure, nor by the next one.
        await player.Post<pIapFailReturn>(UrlApi.ShopFail, new pIapFailData { shopId = SmallDiamonds, playIapId = purchase.playIapId, errorCode = -99 });
        Assert.True((await Try(player, SmallDiamonds)).avail);

        Assert.Equal(1, (await player.Post<pShopBuyReturn>(UrlApi.ShopConfirm, purchase)).playShop!.buyCount);
        Assert.Equal(2, (await Save(player)).mailCount);
    }

    [Fact]
    public async Task AnAttemptIsPaidForOnce()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var attempt = (await Try(player, SmallDiamonds)).playIapId;
        var order = new StoreOrder { productId = $"qz_{SmallDiamonds}", attemptId = attempt };
        var question = new StoreOrder { productId = order.productId, attemptId = attempt, mustExist = true };
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<StoreReceipt>(PlatformApi.Order, question)));

        var receipts = new[]
        {
            await player.Post<StoreReceipt>(PlatformApi.Order, order),
            await player.Post<StoreReceipt>(PlatformApi.Order, order),
            await player.Post<StoreReceipt>(PlatformApi.Order, question),
        };
        Assert.Single(receipts.Select(receipt => receipt.json + receipt.signature).Distinct());
        server.Now = server.Now.AddMinutes(2);
        Assert.Equal(2, (await Save(player)).mailCount);
    }

    [Fact]
    public async Task ForgedConfirmationDeliversNothing()
    {
        await using var server = new TestServer();
        var (ann, bob) = (await server.LogIn("G1"), await server.LogIn("G2"));
        var purchase = await Order(ann, SmallDiamonds);
        var other = await Order(bob, SmallDiamonds);
        var cancelled = (await Try(bob, SmallDiamonds)).playIapId;
        await bob.Post<pIapFailReturn>(UrlApi.ShopFail, new pIapFailData { playIapId = cancelled, errorCode = -99 });
        var before = server.Server.Kept();

        (GameClient Player, Action<pIapConfirmData> Forge)[] forgeries =
        [
            (bob, _ => { }),
            (ann, body => body.playIapId = "7"),
            (bob, body => body.playIapId = cancelled),
            (ann, body => body.productId = "qz_110006"),
            (ann, body => body.json = body.json.Replace("110002", "110006")),
            (ann, body => body.signature = ""),
            (ann, body => (body.json, body.signature) = (other.json, other.signature)),
        ];
        foreach (var (player, forge) in forgeries)
        {
            var body = new pIapConfirmData { productId = purchase.productId, playIapId = purchase.playIapId, json = purchase.json, signature = purchase.signature };
            forge(body);
            Assert.Equal(eErrorCode.FAILED_PURCHASE, await Refusals.CodeOf(player.Post<pShopBuyReturn>(UrlApi.ShopConfirm, body)));
        }

        Assert.Equal(before, server.Server.Kept());
    }

    [Theory]
    [InlineData(Tickets)]
    [InlineData(FarTitle)]
    [InlineData(1)]
    public async Task StoreIsNotAskedForWhatMayNotBeBought(int row)
    {
        await using var server = new TestServer();
        Assert.False((await Try(await server.LogIn(), row)).avail);
    }

    static Task<pShopBuyReturn> Buy(GameClient player, int row, int count = 1) =>
        player.Post<pShopBuyReturn>(UrlApi.ShopBuy, new pShopBuyData { id = row, count = count });

    static Task<pIapTryReturn> Try(GameClient player, int row) =>
        player.Post<pIapTryReturn>(UrlApi.ShopTry, new pIapTryData { shopId = row, store = "google" });

    static Task<pSaveReturn> Save(GameClient player) => player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData());

    /// <summary>Pays at the store, and gives what the game hands in then.</summary>
    static async Task<pIapConfirmData> Order(GameClient player, int row)
    {
        var attempt = await Try(player, row);
        Assert.True(attempt.avail);
        var receipt = await player.Post<StoreReceipt>(PlatformApi.Order, new StoreOrder { productId = $"qz_{row}", attemptId = attempt.playIapId });
        return new pIapConfirmData { productId = receipt.productId, shopId = row, playIapId = attempt.playIapId, pondexOrderId = receipt.orderId, json = receipt.json, signature = receipt.signature };
    }
}
