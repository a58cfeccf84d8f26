/*
 * Checks the rank's panel with three daily boxes and two gifts, for a player of rank 2. The
 * constructor loads the ranks and the shop rows before a test opens the panel, which picks its box
 * and gifts by rank. A purchase of the box takes the same UrlApi.ShopBuy as other goods for game
 * currency.
 */
using static XemDataFormat.eGoods;

namespace SpiltInk.Tests;

/// <summary>The free box and the gift in the rank's panel.</summary>
public sealed class RankShopTests : SellingTest
{
    const int Box = 112001;
    const int Gift = 111001;

    public RankShopTests()
    {
        DataHandler.LoadPeerage([.. Enumerable.Range(1, 3).Select(rank => new dPeerage { id = rank, name = $"rank {rank}", path = "p001", minExp = rank * 10 })]);
        DataHandler.PlayData.peerage = 2;
        // Boxes start at rank 1, so rank 2 has Box + 1. Gifts start at rank 2, so Gift + i needs
        // rank i + 2.
        DataHandler.UpdateShop(
            [
                .. Enumerable.Range(0, 3).Select(i => Limited(Row(Box + i, eShopType.TaxBox, DiaF, 0, (Dia, 10 * (i + 1))), eLimitCond.Daily, 1)),
                .. Enumerable.Range(0, 2).Select(i => Ranked(Limited(Row(Gift + i, eShopType.Peerage, Cash, 2500, (Dia, 100)), eLimitCond.Times, 1), i + 2)),
            ],
            null, null);
        Run(0.2);
    }

    [Fact]
    public void The_box_of_the_own_rank_is_free_once_a_day()
    {
        MainUIManager.Instance.OpenPeerageInfo();
        Assert.True(Find<Button>("ShopManager.btnPeerageTaxBox").Interactable);
        Server.Reply(UrlApi.ShopBuy, new pShopBuyReturn
        {
            playShop = new cShopPlaySub(Box + 1, 1),
            playShopLimit = new cShopPlayLimitSub(Box + 1, 1) { refreshAt = TimeUtils.DT_Now.AddMinutes((5 * 60) + 7.5) },
            playCurrency = new cPlayGoods { diaFree = 25 },
            peerage = 2,
        });
        Shop.BtnGetTax();
        Run(1);
        Assert.Equal((Box + 1, 25L), (Assert.Single(Sent<pShopBuyData>(UrlApi.ShopBuy)).id, DataHandler.Dia));
        Assert.Equal(["all_rewardget"], Messages());
        // 5 hours and 7.5 minutes are left, and the half minute is cut off.
        Assert.Equal((false, "5:07"), (Find<Button>("ShopManager.btnPeerageTaxBox").Interactable, Find<Text>("ShopManager.txtPeerageTaxTime").Value));

        // Past the time of renewal by half a minute. The panel looks at the clock again when it
        // hears Topic.Minute.
        TimeUtils.SetNetworkTime(TimeUtils.DT_Now.AddMinutes((5 * 60) + 8), true);
        News.Tell(Topic.Minute);
        Run(0.2);
        Assert.True(Find<Button>("ShopManager.btnPeerageTaxBox").Interactable);
    }

    /// <summary>The first gift is for rank 2, the player's own, the second for rank 3; there is no third.</summary>
    [Theory]
    [InlineData(0, 0, true, "all_buy")]
    [InlineData(0, 1, false, "all_buycomp")]
    [InlineData(1, 0, false, "all_notbuy")]
    public void A_gift_is_for_those_who_have_its_rank(int index, int bought, bool canBuy, string text)
    {
        DataHandler.UpdateShopPlay(null, new cShopPlayLimitSub(Gift + index, bought));
        MainUIManager.Instance.OpenPeerageInfo();
        Shop.SetPeerageItem(index);
        // There is no row at this index, so the call must leave the gift chosen before, with its
        // button and text.
        Shop.SetPeerageItem(2);
        Assert.Equal((canBuy, text), (Find<Button>("ShopManager.btnPeerageBuy").Interactable, Find<Text>("ShopManager.txtPeerageBuy").Value));
    }

    static dShop Ranked(dShop row, int rank)
    {
        row.openPeerage = rank;
        return row;
    }
}
