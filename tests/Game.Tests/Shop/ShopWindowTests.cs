using static XemDataFormat.eGoods;

namespace SpiltInk.Tests;

public sealed class ShopWindowTests : SellingTest
{
    static MainUIManager Main => MainUIManager.Instance;

    [Fact]
    public void A_catalogue_of_yesterday_is_fetched_once_at_the_next_look()
    {
        Server.Reply(UrlApi.ShopRefresh, new dShopData { sysShop = [Row(7, eShopType.Package, Cash, 1, (Dia, 1))], playShop = [], playShopLimit = [] });
        Shop.CheckList(true);
        Run(1);
        Assert.Equal(0, Server.Count(UrlApi.ShopRefresh));
        Main.ShopOnOff(true);
        Shop.CheckList(true);
        Run(1);
        Assert.Equal((1, 7), (Server.Count(UrlApi.ShopRefresh), Cards().Single().Key));

        Main.ShopOnOff(false);
        Main.ShopOnOff(true);
        Run(1);
        Assert.Equal(1, Server.Count(UrlApi.ShopRefresh));
    }

    [Fact]
    public void A_catalogue_that_did_not_come_is_asked_for_again_and_the_old_one_sells_on()
    {
        Server.Refuse(UrlApi.ShopRefresh, eErrorCode.DB_ROLLBACK);
        Shop.CheckList(true);
        Main.ShopOnOff(true);
        Run(1);
        Assert.Equal([AdFree, Offered], Cards().Select(card => card.Key));
        Shop.TabShopType(eShopType.Package);
        Run(1);
        Assert.Equal((2, DataHandler.GetShops().Length), (Server.Count(UrlApi.ShopRefresh), 7));
    }

    [Fact]
    public void A_new_catalogue_drops_a_count_that_was_chosen_in_the_old_one()
    {
        Server.Reply(UrlApi.ShopRefresh, new dShopData { sysShop = DataHandler.GetShops(), playShop = [] });
        Main.GoToShop(eShopType.Item, eMoveType.None);
        Shop.BuyShopItem(eShopType.Item, Tickets);
        Shop.CheckList(true);
        Run(1);
        Assert.Equal((false, null), (IsOpen("goPnBuy"), Shop.Buying));
    }

    [Fact]
    public void The_window_opens_at_the_last_tab_and_empty_ones_say_so()
    {
        Main.ShopOnOff(true);
        Assert.Equal([AdFree, Offered], Cards().Select(card => card.Key));
        Shop.TabShopType(eShopType.Dia);
        Main.ShopOnOff(false);
        Main.ShopOnOff(true);
        Assert.Equal([FreeDiamonds, Diamonds], Cards().Select(card => card.Key));
        Assert.False(IsShown("goEmpty"));
        Shop.TabShopType(eShopType.Relic);
        Assert.True(IsShown("goEmpty"));
    }

    [Fact]
    public void A_click_on_the_tab_in_view_leaves_the_list_where_it_is()
    {
        DataHandler.UpdateShop([.. Enumerable.Range(1, 12).Select(id => Row(id, eShopType.Dia, Cash, 1, (Dia, 1)))], [], []);
        Main.GoToShop(eShopType.Dia, eMoveType.None);
        var list = Find<RecycledList>("svShop");
        list.JumpTo(5);
        var place = list.Position;
        Shop.TabShopType(eShopType.Dia);
        Assert.Equal((true, place), (place > 0, list.Position));
        Shop.TabShopType(eShopType.Relic);
        Shop.TabShopType(eShopType.Dia);
        Assert.Equal(0, list.Position);
    }

    [Fact]
    public void The_back_key_closes_refunds_then_the_offer_then_the_window()
    {
        Main.ShopOnOff(true);
        Shop.BuyShopItem(eShopType.Package, Offered);
        Shop.OpenRefund();
        var seen = new List<(bool, bool, bool)>();
        for (var i = 0; i < 4; i++)
        {
            seen.Add((IsOpen("goPnRefund"), IsOpen("goPnPack"), Main.IsShopOpen()));
            Input.PressBack();
            Run(0.3);
        }
        Assert.Equal([(true, true, true), (false, true, true), (false, false, true), (false, false, false)], seen);
        Assert.Null(Shop.Buying);
    }

    [Theory]
    [InlineData(304, false)]
    [InlineData(305, true)]
    public void An_offer_comes_with_its_stage_until_it_is_bought(int stage, bool isOffered)
    {
        Shop.CheckPackPopup(eCondition.StageClear, stage);
        Assert.Equal(isOffered, IsOpen("goPnPack"));
        Shop.LetGo();
        Main.ShowBattle();

        DataHandler.UpdateShopPlay(null, new cShopPlayLimitSub(Offered, 1));
        Shop.CheckPackPopup(eCondition.StageClear, stage);
        Assert.Equal((false, null), (IsOpen("goPnPack"), Shop.Buying));
    }

    [Fact]
    public void Nobody_is_offered_anything_while_he_buys()
    {
        Shop.BuyShopItem(eShopType.Item, Tickets);
        Shop.CheckPackPopup(eCondition.StageClear, 305);
        Assert.Equal((false, Tickets), (IsOpen("goPnPack"), Shop.Buying?.Row.id));
    }

    [Fact]
    public void The_shop_sells_on_when_a_boss_has_swept_an_offer_away()
    {
        Shop.CheckPackPopup(eCondition.StageClear, 305);
        Main.AllOffCanvasEnable();
        Assert.Null(Shop.Buying);
        Shop.BuyShopItem(eShopType.Item, Tickets);
        Assert.True(IsOpen("goPnBuy"));
    }

    [Theory]
    [InlineData(95, 10, 100)]
    [InlineData(11, -10, 1)]
    [InlineData(12, -10, 2)]
    [InlineData(100, 1, 100)]
    public void Steps_stop_at_the_first_and_at_the_most(int before, int step, int after)
    {
        DataHandler.SetGold(1_000_000, 0);
        Shop.BuyShopItem(eShopType.Pvp, Exchange);
        var picker = Find<CountPicker>("buyCount");
        for (var i = 1; i < before; i++)
        {
            picker.Hold(1);
        }
        picker.Hold(step);
        picker.Release();
        Assert.Equal(after, picker.Count);
    }

    [Fact]
    public void The_most_is_never_fewer_than_chosen()
    {
        DataHandler.SetGold(1_000_000, 0);
        Shop.BuyShopItem(eShopType.Pvp, Exchange);
        var picker = Find<CountPicker>("buyCount");
        Shop.BtnBuyMax();
        DataHandler.SetGold(0, 0);
        Shop.BtnBuyMax();
        Assert.Equal(100, picker.Count);
    }

    static IEnumerable<ShopCard> Cards() => Find<RecycledList>("svShop").Cells.Cast<ShopCard>();
}
