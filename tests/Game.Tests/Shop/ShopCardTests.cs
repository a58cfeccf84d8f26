using static XemDataFormat.eGoods;

namespace SpiltInk.Tests;

public sealed class ShopCardTests : SellingTest
{
    const int Shown = 110900;

    [Theory]
    [InlineData(eLimitCond.PeriodSec, 45, "limitcond_sec 1 3 45")]
    [InlineData(eLimitCond.PeriodSec, 90, "limitcond_min 1 3 1")]
    [InlineData(eLimitCond.PeriodSec, 5400, "limitcond_min 1 3 90")]
    [InlineData(eLimitCond.PeriodSec, 7200, "limitcond_hour 1 3 2")]
    [InlineData(eLimitCond.PeriodDay, 30, "limitcond_day 1 3 30")]
    [InlineData(eLimitCond.Times, 0, "limitcond_count 1 3")]
    [InlineData(eLimitCond.None, 0, "")]
    public void Limits_tell_their_period_in_the_largest_whole_unit(eLimitCond period, int length, string text)
    {
        LocalizationText.CreateContent($"<a><b>{string.Concat(new[] { "sec", "min", "hour", "day" }.Select(key => $"<TextKey name=\"limitcond_{key}\"><EN>limitcond_{key} {{0}} {{1}} {{2}}</EN></TextKey>"))}<TextKey name=\"limitcond_count\"><EN>limitcond_count {{0}} {{1}}</EN></TextKey></b></a>");
        Assert.Equal(text, FormatString.GetLimit(new dShop { limitCond = period, limitValue = length, limitCount = 3 }, 1));
    }

    [Theory]
    [InlineData(1, 0, 0, "btnBuy")]
    [InlineData(1, 0, 1, "goBuyed")]
    [InlineData(9, 0, 1, "goLocked")]
    [InlineData(1, 5, 0, "goLocked")]
    public void A_locked_card_says_so_even_when_it_is_sold_out(int area, int rank, int bought, string shown)
    {
        var row = Limited(Row(Shown, eShopType.Item, Dia, 10, (Ring, 1)), eLimitCond.Weekly, 1);
        (row.openArea, row.openPeerage) = (area, rank);
        var card = Show(row, bought);
        Assert.Equal([shown], new[] { "btnBuy", "goBuyed", "goLocked" }.Where(name => Part(card, name).ActiveSelf));
    }

    [Theory]
    [InlineData(AdsC, "all_watched")]
    [InlineData(Dia, "all_buyed")]
    public void A_video_is_watched_and_everything_else_bought(eGoods price, string text) =>
        Assert.Equal(text, Text(Show(Limited(Row(Shown, eShopType.Item, price, 1, (Ring, 1)), eLimitCond.Daily, 1), 1), "txtBuyed"));

    [Theory]
    [InlineData(IdPreset.Comrade + 46, true)]
    [InlineData(IdPreset.Weapon + 31, true)]
    [InlineData(IdPreset.Costume + 31, true)]
    [InlineData((int)SoulStone, false)]
    public void A_single_item_is_sold_with_its_own_face(int reward, bool isItem)
    {
        var card = Show(Row(Shown, eShopType.Pve, Crystal, 100, ((eGoods)reward, 1)));
        var face = card.Object.GetAllBelow<ItemFace>().Single();
        Assert.Equal((isItem, !isItem, isItem ? reward : -1), (face.Object.ActiveSelf, Part(card, "imgItem").ActiveSelf, face.Key));
    }

    [Theory]
    [InlineData(true, "→ goods_100012 30")]
    [InlineData(false, "")]
    public void A_friend_who_is_at_home_is_sold_as_the_stones_that_he_brings(bool isAtHome, string text)
    {
        const int friend = IdPreset.Comrade + 46;
        DataHandler.LoadComrade([new() { id = friend, decomposeSoul = 30 }]);
        (DataHandler.ComradeIds[friend], DataHandler.ComradePlay) = (0, new cComradePlay([new cComradePlaySub(friend, isAtHome, 1, 0)]));
        Assert.Equal(text, Text(Show(Row(Shown, eShopType.Pve, Crystal, 100, ((eGoods)friend, 1))), "txtCountSub"));
    }

    [Fact]
    public void Diamonds_count_their_bonus_in() =>
        Assert.Equal("1,100", Text(Show(Row(Shown, eShopType.Dia, Cash, 1, (Dia, 1000), (Dia, 100))), "txtCount"));

    [Fact]
    public void A_reused_package_card_keeps_nothing_of_the_one_before()
    {
        var card = Show(Row(Shown, eShopType.Package, Cash, 1, (AdsB, 1), (Dia, 2000), (DgTicket, 10)));
        Assert.Equal([false, true, true, true, true], Below(card.Object).Where(part => part.Name.StartsWith("goPackageAdsRew", StringComparison.Ordinal)).Select(place => place.ActiveSelf));
        Assert.False(Part(card, "groupGoods").ActiveSelf);

        card.SetInfo(Row(Shown, eShopType.Package, Cash, 1, (Dia, 1000), ((eGoods)(IdPreset.Weapon + 11), 1), ((eGoods)(IdPreset.Costume + 23), 1)));
        Assert.Equal((false, true), (Part(card, "groupAds").ActiveSelf, Part(card, "groupGoods").ActiveSelf));
        var lines = card.Object.GetAllBelow<RewardLines>().Single().Object.Children.Where(line => line.ActiveSelf);
        Assert.Equal(["goods_100003", "all_weapon\u00A0R\u00A0★1 / all_costume\u00A0E\u00A0★3"], lines.Select(line => line.GetAllBelow<Text>()[0].Value));
    }

    /// <summary>The first card of the page that sells such rows, with the row in it.</summary>
    static ShopCard Show(dShop row, int bought = 0)
    {
        DataHandler.UpdateShop([row], [], [new cShopPlayLimitSub(row.id, bought)]);
        MainUIManager.Instance.GoToShop(row.shopType, eMoveType.None);
        return (ShopCard)Find<RecycledList>("svShop").Cells[0];
    }

    static SceneObject Part(ShopCard card, string name) => Below(card.Object).Single(part => part.Name == name);

    static IEnumerable<SceneObject> Below(SceneObject thing) => thing.Children.SelectMany(Below).Prepend(thing);

    static string Text(ShopCard card, string name) => card.Object.GetAllBelow<Text>().Single(text => text.Object.Name == name).Value;
}
