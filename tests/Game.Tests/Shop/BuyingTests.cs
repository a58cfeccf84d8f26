/*
 * Drives the shop from the choice of an item to the server's answer and checks what was sent, what
 * the player then owns and that Shop.Buying is empty again. Goods for game currency go out as
 * UrlApi.ShopBuy once the box is confirmed. Goods for money pass through ShopTry, then the store,
 * which Pay plays, and end in ShopConfirm or, after a cancel, in ShopFail. The server's replies
 * have to be set up before the step that asks for them, and Run lets the time pass in which they
 * arrive.
 */
using static XemDataFormat.eGoods;

namespace SpiltInk.Tests;

public sealed class BuyingTests : SellingTest
{
    [Fact]
    public void As_many_as_the_balance_pays_are_bought_at_once()
    {
        // A ticket costs 10 diamonds, so 30 paid ones are enough for the 3 that BtnBuyMax has to
        // find.
        DataHandler.PlayGoods.diaPaid = 30;
        Server.Reply(UrlApi.ShopBuy, Bought(Tickets, new cPlayGoods { diaFree = 5, dgTicket = 3 }, 3));
        Shop.BuyShopItem(eShopType.Item, Tickets);
        Assert.True(IsOpen("goPnBuy"));
        Shop.BtnBuyMax();
        Shop.BtnBuyItem();
        Run(1);

        var sent = Assert.Single(Sent<pShopBuyData>(UrlApi.ShopBuy));
        Assert.Equal((Tickets, 3, 3L, 3L), (sent.id, sent.count, sent.dgTicketGet, sent.aftDgTicket));
        // The balance comes from the wallet in the answer and isn't calculated here: 5 free
        // diamonds and no paid ones replace what was there.
        Assert.Equal((5L, 3L, 3), (DataHandler.Dia, DataHandler.DgTicket, DataHandler.GetShopTotalCount(Tickets)));
        Assert.Equal(["all_buycomp"], Messages());
        Assert.Null(Shop.Buying);
    }

    /// <summary>
    /// Free and paid diamonds count together against the price of 10: 6 + 4 is enough, 5 + 4 is
    /// not.
    /// </summary>
    [Theory]
    [InlineData(10, true)]
    [InlineData(9, false)]
    public void A_balance_that_equals_the_price_is_enough(int diamonds, bool isEnough)
    {
        (DataHandler.PlayGoods.diaFree, DataHandler.PlayGoods.diaPaid) = (diamonds - 4, 4);
        Shop.BuyShopItem(eShopType.Item, Tickets);
        Assert.Equal((isEnough, isEnough ? null : "msg_nogood"), (IsOpen("goPnBuy"), Messages().SingleOrDefault()));
    }

    [Fact]
    public void Gold_that_is_paid_leaves_what_was_earned_meanwhile()
    {
        DataHandler.SetGold(50, 1);
        Server.Reply(UrlApi.ShopBuy, Bought(Exchange, new cPlayGoods { soulStone = 10, gold = 7 }, 2));
        Shop.BuyShopItem(eShopType.Pvp, Exchange);
        Shop.BtnBuyMax();
        Shop.BtnBuyItem();
        // Earned between the request and its answer, which arrives during Run.
        DataHandler.AddGold(eGoodsGet.None, 1000);
        Run(1);
        // Gold isn't taken from the answer, whose 7 is ignored: 50 - 40 + 1000 = 1010, and the 40
        // spent raise the used gold from 1 to 41. The soul stones do come from the answer.
        Assert.Equal((1010, 41, 10), (DataHandler.Gold, DataHandler.GoldUsed, DataHandler.SoulStone));
    }

    [Fact]
    public void A_price_beyond_64_bits_is_paid_in_gold()
    {
        var price = DataHandler.GetShop(Exchange)!.Price = BigInteger.Pow(10, 20);
        // One gold short of three pieces, so the most that can be bought is 2 and price - 1 is
        // left. 10^20 doesn't fit into a long or a ulong, so any step through them would spoil the
        // count or the rest.
        DataHandler.SetGold(price * 3 - 1, 0);
        Server.Reply(UrlApi.ShopBuy, Bought(Exchange, new cPlayGoods { soulStone = 10 }, 2));
        Shop.BuyShopItem(eShopType.Pvp, Exchange);
        Shop.BtnBuyMax();
        Shop.BtnBuyItem();
        Run(1);
        Assert.Equal((2, price - 1), (Sent<pShopBuyData>(UrlApi.ShopBuy).Single().count, DataHandler.Gold));
    }

    /// <summary>However a purchase ends, the next one works.</summary>
    [Theory]
    [InlineData("refused")]
    [InlineData("no wallet")]
    [InlineData("too dear")]
    [InlineData("sold out")]
    [InlineData("box closed")]
    [InlineData("another screen")]
    [InlineData("not allowed")]
    [InlineData("no attempt")]
    [InlineData("cancelled")]
    [InlineData("receipt refused")]
    [InlineData("paid")]
    public void Every_end_leaves_the_shop_ready(string end)
    {
        Allow();
        switch (end)
        {
            case "refused":
                Server.Refuse(UrlApi.ShopBuy, eErrorCode.BAD_REQUEST_VALIDATION);
                Buy();
                break;
            case "no wallet":
                Server.Reply(UrlApi.ShopBuy, new pShopBuyReturn { playShop = new cShopPlaySub(Tickets, 1) });
                Buy();
                // An answer without a wallet must leave the balance as it was.
                Assert.Equal((10L, 0L), (DataHandler.Dia, DataHandler.DgTicket));
                break;
            case "too dear":
                DataHandler.PlayGoods.diaFree = 4;
                Shop.BuyShopItem(eShopType.Item, Tickets);
                // The missing diamond comes back after the refusal, so that the purchase at the
                // end can be paid.
                DataHandler.PlayGoods.diaFree = 5;
                break;
            case "sold out":
                DataHandler.UpdateShopPlay(null, new cShopPlayLimitSub(AdFree, 1));
                Shop.BuyShopItem(eShopType.Package, AdFree);
                // The limit of one is used up, and the shop turns the choice down without a word.
                Assert.Empty(Messages());
                break;
            case "box closed":
                Shop.BuyShopItem(eShopType.Item, Tickets);
                Input.PressBack();
                break;
            case "another screen":
                Shop.BuyShopItem(eShopType.Item, Tickets);
                MainUIManager.Instance.ReinforceOnOff(true);
                break;
            case "not allowed":
                // The try is answered, but with an empty reply, unlike the next case, where the
                // request itself is refused.
                Server.Anew(UrlApi.ShopTry).Reply(UrlApi.ShopTry, new pIapTryReturn());
                Shop.BuyShopItem(eShopType.Dia, Diamonds);
                break;
            case "no attempt":
                Server.Anew(UrlApi.ShopTry).Refuse(UrlApi.ShopTry, eErrorCode.DB_ROLLBACK);
                Shop.BuyShopItem(eShopType.Dia, Diamonds);
                break;
            default:
                BuyForMoney(end);
                break;
        }
        // Long enough for the slowest of these ends. After it neither a purchase nor the cover may
        // be left, as either would block the next one.
        Run(1.5);
        Assert.Null(Shop.Buying);
        Assert.False(CoverCamera.IsCoverOn());

        // Anew comes first so that this reply takes the place of whatever the case above has set
        // up for the address.
        Server.Anew(UrlApi.ShopBuy).Reply(UrlApi.ShopBuy, Bought(Tickets, new cPlayGoods { dgTicket = 1 }));
        Buy();
        Assert.Equal(1, DataHandler.DgTicket);
    }

    [Fact]
    public void A_cancel_is_reported_with_its_attempt_and_nobody_waits_for_the_answer()
    {
        Allow();
        // The report of the cancel gets no answer at all. The cover must still go and no error may
        // appear, since the player has nothing to wait for.
        Server.Lose(UrlApi.ShopFail);
        Shop.BuyShopItem(eShopType.Dia, Diamonds);
        Run(1);
        Pay(Diamonds, isConfirmed: false);
        var told = Assert.Single(Sent<pIapFailData>(UrlApi.ShopFail));
        Assert.Equal((-99, "try 1", Diamonds), (told.errorCode, told.playIapId, told.shopId));
        Run(1);
        Assert.Equal((false, null), (CoverCamera.IsCoverOn(), Shop.Buying));
        Assert.Empty(Messages());
    }

    [Fact]
    public void Whoever_orders_too_much_is_told_to_open_his_letters()
    {
        Allow();
        // The code belongs to another enum than the one Refuse takes, hence the cast. Its number
        // comes back in the message as [429].
        Server.Refuse(PlatformApi.Order, (eErrorCode)PlatformCode.TooManyTries);
        Shop.BuyShopItem(eShopType.Dia, Diamonds);
        Run(1);
        // The order is placed when the store's own box is confirmed, so the refusal can't come
        // before this.
        ServiceScreen.Instance.Object.GetAllBelow<StoreBox>()[0].Confirm();
        Run(1);
        Assert.Equal(("[429] service_letters", null), (Messages().Single(), Shop.Buying));
    }

    [Fact]
    public void An_ad_free_package_gives_its_own_right_and_its_goods_by_mail()
    {
        Allow();
        Server.Reply(UrlApi.ShopConfirm, Bought(AdFree));
        Shop.BuyShopItemSimple(eShopType.Package, AdFree);
        Run(1);
        Pay(AdFree, isConfirmed: true);
        // Of the three rights just adB is set, and the diamonds stay at 10 because the goods are
        // on their way by mail.
        Assert.Equal((false, true, false, 10L), (DataHandler.PlayData.ad, DataHandler.PlayData.adB, DataHandler.PlayData.adA, DataHandler.Dia));
        Assert.Equal(["all_buycomp"], Messages());
        Assert.Contains("msg_getfrommail", Boxes()[0].Object.GetAllBelow<Text>().Select(text => text.Value));
    }

    [Fact]
    public void A_pass_needs_no_box()
    {
        Allow();
        Server.Reply(UrlApi.ShopConfirm, Bought(Pass));
        Shop.BuyShopItem(eShopType.Pass, Pass);
        Run(1);
        Pay(Pass, isConfirmed: true);
        Assert.Equal((0, 1), (Boxes().Count, DataHandler.GetShopTotalCount(Pass)));
    }

    /// <summary>The store reports the purchase every minute until the server has confirmed it.</summary>
    [Theory]
    [InlineData(eShopType.Dia, Diamonds, "msg_getfrommail")]
    [InlineData(eShopType.Pass, Pass, "pass_soon")]
    public void Whoever_has_paid_plays_on_without_the_receipt_and_the_purchase_counts_once(eShopType type, int id, string words)
    {
        // Must be in place before the purchase, so that the event is counted from the first report
        // on.
        using var events = new EventList();
        Allow();
        Server.Lose(UrlApi.ShopConfirm);
        Shop.BuyShopItem(type, id);
        Run(1);
        Pay(id, isConfirmed: true);
        Run(2);
        Assert.Equal((words, false, null), (Messages().Single(), CoverCamera.IsCoverOn(), Shop.Buying));
        Boxes()[0].BtnYesPressed();
        // Spans two further reports of the store, which fail as the first did but must not disturb
        // the player again.
        Run(130);
        Assert.Empty(Messages());

        Server.Anew(UrlApi.ShopConfirm).Reply(UrlApi.ShopConfirm, Bought(id));
        // More than a minute, so at least one report meets the server that now answers. The
        // several reports of one purchase must add up to one count and one UseCash event.
        Run(70);
        Assert.Equal((1, 1), (DataHandler.GetShopTotalCount(id), events.Count(line => line.StartsWith("engine UseCash", StringComparison.Ordinal))));
    }

    [Fact]
    public void Nothing_is_bought_while_an_answer_is_overdue_and_an_offer_waits_for_it()
    {
        Server.Lose(UrlApi.ShopBuy);
        Buy();
        Run(2);
        Boxes()[0].BtnYesPressed();
        // The request for the tickets is still open, so this one isn't sent and the player sees
        // the network error again.
        Shop.BuyShopItem(eShopType.Dia, FreeDiamonds);
        Run(1);
        Assert.Equal(["error_unstablenetwork"], Messages());

        Server.Anew(UrlApi.ShopBuy).Reply(UrlApi.ShopBuy, Bought(Tickets, new cPlayGoods { dgTicket = 1 }));
        // Time for the overdue request to be repeated and answered by itself.
        Run(6);
        Assert.Equal((1, null), (DataHandler.DgTicket, Shop.Buying));
        // The same purchase may go out several times, so the ids are compared without repeats. A
        // second id would mean that the free diamonds were sent after all.
        Assert.Single(Sent<pShopBuyData>(UrlApi.ShopBuy).Select(purchase => purchase.id).Distinct());
    }

    /// <summary>The store may deliver an order of an earlier day, also while something else is being bought.</summary>
    [Fact]
    public void A_late_receipt_is_handed_in_and_leaves_the_purchase_in_progress_alone()
    {
        Server.Reply(UrlApi.ShopConfirm, Bought(Diamonds));
        Shop.BuyShopItem(eShopType.Item, Tickets);
        // The shop item is read from the end of the product id, and the attempt is the receipt's
        // own, not one of the purchase whose box is open.
        SingleManager.Instance.onPurchaseSuccess(new StoreReceipt { productId = $"qz_{Diamonds}", attemptId = "old", json = "{}", signature = "s" });
        Run(1);
        Assert.Equal((Diamonds, "old"), (Sent<pIapConfirmData>(UrlApi.ShopConfirm)[0].shopId, Sent<pIapConfirmData>(UrlApi.ShopConfirm)[0].playIapId));
        Assert.Equal((Tickets, 1), (Shop.Buying?.Row.id, DataHandler.GetShopTotalCount(Diamonds)));
    }

    /// <summary>
    /// Buys one helping of tickets with diamonds. The reply has to be set up before, and the
    /// balance must hold at least 10, or no box opens to confirm.
    /// </summary>
    void Buy()
    {
        Shop.BuyShopItem(eShopType.Item, Tickets);
        Shop.BtnBuyItem();
        Run(1);
    }

    void BuyForMoney(string end)
    {
        // A cancelled payment needs no reply here, as it never reaches ShopConfirm.
        switch (end)
        {
            case "receipt refused": Server.Refuse(UrlApi.ShopConfirm, eErrorCode.FAILED_PURCHASE); break;
            case "paid": Server.Reply(UrlApi.ShopConfirm, Bought(Diamonds)); break;
        }
        Shop.BuyShopItem(eShopType.Dia, Diamonds);
        Run(1);
        // Proves that the cover was there while the store was open; without this the caller's
        // check that it is gone would say little.
        Assert.True(CoverCamera.IsCoverOn());
        Pay(Diamonds, isConfirmed: end != "cancelled");
    }
}
