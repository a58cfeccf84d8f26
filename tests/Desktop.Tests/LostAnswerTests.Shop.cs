/*
 * Buys in the shop with diamonds, crystals, videos and money while the line breaks, and checks
 * that payment and goods come together or not at all. StartFar gives the player enough of each
 * currency, Buy waits until the tries are over, and Mend repairs the line. Orders for money take
 * another path, through the store's box, where Pay confirms them. Gold needs tests of its own,
 * because its amount is reckoned on the device from the best stage.
 */
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    /// <summary>
    /// What the tests expect of them: FreeDiamonds gives 50 diamonds for a video, Gold costs 100
    /// diamonds, RaidCostume costs 200 crystals, and Stones costs 300 diamonds for 100 soul stones.
    /// </summary>
    const int FreeDiamonds = IdPreset.Shop + 1;
    const int SmallDiamonds = IdPreset.Shop + 2;
    const int Gold = IdPreset.Shop + 101;
    const int RaidCostume = IdPreset.Shop + 206;
    const int Stones = IdPreset.Shop + 401;

    /// <summary>Nothing else is bought before its answer is there.</summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_purchase_is_paid_and_arrives_or_neither(LineFault fault, bool isCutOff)
    {
        StartFar();
        var before = Wallet();
        line.Fault = fault;
        Buy(eShopType.Comrade, Stones);
        // The first purchase has no answer yet, so this one must leave the crystals alone; the
        // comparison with the wallet below would show it.
        Buy(eShopType.Pve, RaidCostume);
        Mend(isCutOff);
        var isBought = fault == LineFault.Lost;
        // A refused purchase is dropped and not repeated later, so the wallet is the same as
        // before; a lost answer is caught up with.
        Assert.Equal(isBought ? (before.Dia - 300, before.SoulStone + 100, before.Crystal) : before, Wallet());

        // Bought again on a good line, which shows that the open purchase no longer blocks the
        // shop. The costume must then count once, not twice.
        Buy(eShopType.Pve, RaidCostume);
        var kept = await AskServer();
        Assert.Equal(before.Crystal - 200, DataHandler.Crystal);
        Assert.Equal(Wallet(), (kept.playCurrency!.diaFree + kept.playCurrency.diaPaid, kept.playCurrency.soulStone, kept.playCurrency.crystal));
        Assert.Equal((isBought ? 1 : 0, 1), (DataHandler.GetShopBuyCount(Stones), DataHandler.GetShopBuyCount(RaidCostume)));
        // The server may have no row for this costume; that counts as not owned and zero, to match
        // what the device says.
        var costume = kept.playCostume!.SingleOrDefault(play => play.costumeId == IdPreset.Costume + 31);
        Assert.Equal((costume?.have ?? false, costume?.count ?? 0), (DataHandler.GetCostumeHave(IdPreset.Costume + 31), DataHandler.GetCostumeCount(IdPreset.Costume + 31)));
    }

    /// <summary>
    /// Unlike a purchase with diamonds, this one has to arrive in all four cases, even when it was
    /// refused and the game cut off: the video can't be watched back.
    /// </summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_watched_video_is_never_lost(LineFault fault, bool isCutOff)
    {
        StartFar();
        var diamonds = DataHandler.Dia;
        line.Fault = fault;
        Buy(eShopType.Dia, FreeDiamonds);
        Mend(isCutOff);
        var wallet = (await AskServer()).playCurrency!;
        Assert.Equal((1, diamonds + 50, diamonds + 50), (DataHandler.GetShopTotalCount(FreeDiamonds), DataHandler.Dia, wallet.diaFree + wallet.diaPaid));
    }

    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task Bought_gold_is_paid_and_there_or_neither(LineFault fault, bool isCutOff)
    {
        StartFar();
        // The worth is taken before the purchase, so that the expected sum doesn't depend on
        // anything that happens afterwards.
        var (diamonds, gold, worth) = (DataHandler.Dia, DataHandler.Gold, DataHandler.GetBestStageGoldIncludeBuff(false, 500));
        line.Fault = fault;
        ShopManager.Instance.BuyShopItem(eShopType.Item, Gold);
        ShopManager.Instance.BtnBuyItem();
        PlayedGame.Run(AllTries);
        Mend(isCutOff);
        Assert.Equal(fault == LineFault.Lost ? (diamonds - 100, gold + worth) : (diamonds, gold), (DataHandler.Dia, DataHandler.Gold));
        var wallet = (await AskServer()).playCurrency!;
        Assert.Equal(DataHandler.Dia, wallet.diaFree + wallet.diaPaid);
    }

    /// <summary>
    /// Cuts off the start that brings the gold at one of two moments: as soon as GoldOfLostAnswers
    /// is no longer zero, or once PlayGoods is there. Either way the next start must show the gold
    /// one time, neither lost nor doubled.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Bought_gold_that_comes_with_a_start_outlives_its_end(bool isLoaded)
    {
        StartFar();
        var (gold, worth) = (DataHandler.Gold, DataHandler.GetBestStageGoldIncludeBuff(false, 500));
        line.Fault = LineFault.Lost;
        ShopManager.Instance.BuyShopItem(eShopType.Item, Gold);
        ShopManager.Instance.BtnBuyItem();
        PlayedGame.Run(AllTries);
        game.End(isCutOff: true);

        line.Fault = LineFault.None;
        // The plain start of the game is used here, since the Start of these tests runs on for 20
        // seconds and would pass both moments.
        game.Start();
        while (isLoaded ? DataHandler.PlayGoods == null : DataHandler.GoldOfLostAnswers == 0)
        {
            // Small steps, so that the end comes close behind the awaited moment.
            PlayedGame.Run(0.05);
        }
        game.End(isCutOff: true);
        Start();
        Assert.Equal(gold + worth, DataHandler.Gold);
    }

    /// <summary>Nothing of the player stays on the device.</summary>
    [Fact]
    public void Bought_gold_whose_answer_got_lost_outlives_a_logout()
    {
        StartFar();
        var gold = DataHandler.Gold + DataHandler.GetBestStageGoldIncludeBuff(false, 500);
        line.Fault = LineFault.Lost;
        ShopManager.Instance.BuyShopItem(eShopType.Item, Gold);
        ShopManager.Instance.BtnBuyItem();
        PlayedGame.Run(AllTries);
        MainUIManager.Instance.Logout();
        PlayedGame.Run(AllTries);
        // The first logout must fail while the line is broken: the player stays logged in, as the
        // device still holds gold that the server doesn't know of.
        Assert.Equal(eUserState.Login, SingleManager.UserState);

        line.Fault = LineFault.None;
        PlayedGame.Run(6);
        MainUIManager.Instance.Logout();
        PlayedGame.Run(2);
        Assert.Equal(eUserState.Logout, SingleManager.UserState);
        // The gold is looked up on the server because the player is logged out; the callback only
        // checks and changes nothing.
        server.Server.Change(kept => Assert.Equal(gold, kept.playCurrency.gold));
    }

    /// <summary>The store has told the server of the order before the game hears of it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task What_was_paid_with_money_comes_by_mail(bool isCutOff)
    {
        StartFar();
        Pay();
        // Waits for the running transfers without letting the game take a step, so the line breaks
        // only after they are done.
        SpinWait.SpinUntil(() => Transfer.Count == 0);
        line.Fault = LineFault.Lost;
        PlayedGame.Run(AllTries);
        Mend(isCutOff);
        PlayedGame.Run(400);

        var kept = await AskServer();
        Assert.Equal((1, 1), (kept.playShop!.Single(play => play.shopId == SmallDiamonds).buyCount, DataHandler.GetShopTotalCount(SmallDiamonds)));
        // The answer to an empty save carries the number of letters, which is all that is wanted
        // from it.
        Assert.Equal(2, (await Client.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData())).mailCount);
        // An order still held as open here would stand in the way of later purchases.
        Assert.Null(ShopManager.Instance.Buying);
    }

    /// <summary>Whoever presses again gets what he has paid for; whoever waits sees it within a minute. What never arrived is offered anew.</summary>
    [Theory]
    [InlineData(LineFault.Lost, true, 1)]
    [InlineData(LineFault.Lost, false, 1)]
    [InlineData(LineFault.Refused, true, 0)]
    [InlineData(LineFault.Refused, false, 0)]
    internal async Task An_order_without_an_answer_is_paid_once_and_shown_when_the_line_is_good(LineFault fault, bool isPressedAgain, int bought)
    {
        StartFar();
        ShopManager.Instance.BuyShopItem(eShopType.Dia, SmallDiamonds);
        PlayedGame.Run(1);
        line.Fault = fault;
        Store.Confirm();
        PlayedGame.Run(AllTries);
        Monkey.AnswerBox();
        line.Fault = LineFault.None;
        if (isPressedAgain)
        {
            PlayedGame.Run(2);
            ShopManager.Instance.BuyShopItem(eShopType.Dia, SmallDiamonds);
        }
        // Three seconds are enough after a second press; whoever waits gets 70, a little more than
        // the promised minute.
        PlayedGame.Run(isPressedAgain ? 3 : 70);
        // The store's box is open again only if he pressed and the first order never arrived.
        // After a lost answer the press must show the goods instead of asking for money twice.
        Assert.Equal((bought, isPressedAgain && bought == 0), (DataHandler.GetShopTotalCount(SmallDiamonds), Store.Object.ActiveInScene));

        PlayedGame.Run(400);
        // Without a purchase there may be no row for this item, which counts as zero. The long run
        // before it gives a late repetition time to show up as a second purchase.
        Assert.Equal(bought, (await AskServer()).playShop!.SingleOrDefault(play => play.shopId == SmallDiamonds)?.buyCount ?? 0);
        Assert.Equal(bought, DataHandler.GetShopTotalCount(SmallDiamonds));
    }

    static StoreBox Store => ServiceScreen.Instance.Object.GetAllBelow<StoreBox>()[0];

    static void Pay()
    {
        ShopManager.Instance.BuyShopItem(eShopType.Dia, SmallDiamonds);
        PlayedGame.Run(1);
        Store.Confirm();
    }

    /// <summary>Somebody who has come far and owns goods of each kind.</summary>
    void StartFar()
    {
        server.Options.Begin = new RoadPoint(6, 1);
        Start();
        Assert.Null(ShopManager.Instance.Buying);
    }

    /// <summary>
    /// The order of the three values matters: the tests compare them with tuples built by hand from
    /// the server's currencies.
    /// </summary>
    static (long Dia, long SoulStone, long Crystal) Wallet() => (DataHandler.Dia, DataHandler.SoulStone, DataHandler.Crystal);

    /// <summary>
    /// Waits longer than all tries together, so the request has been answered or given up when this
    /// returns.
    /// </summary>
    static void Buy(eShopType type, int key)
    {
        ShopManager.Instance.BuyShopItem(type, key);
        PlayedGame.Run(AllTries);
    }
}
