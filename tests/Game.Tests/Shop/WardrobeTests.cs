using static XemDataFormat.eGoods;

namespace SpiltInk.Tests;

/// <summary>Velmora's wardrobe, with a skin for each state that a card can be in.</summary>
public sealed class WardrobeTests : SellingTest
{
    static readonly string[] Names = ["worn", "owned", "diamonds", "dear", "video", "money", "in the mail", "unsold"];

    public WardrobeTests()
    {
        DataHandler.LoadSkin([.. Names.Select((name, i) => new dSkin { id = Skin(i), name = name, path = "s001", sortOrder = -i })]);
        DataHandler.LoadSkinPlay([new cSkinPlaySub(Skin(0)), new cSkinPlaySub(Skin(1))]);
        DataHandler.PlayData.skin = Skin(0);
        DataHandler.UpdateShop([Sold(2, Dia, 10), Sold(3, Dia, 11), Sold(4, AdsC, 1), Sold(5, Cash, 9900), Sold(6, Cash, 9900)], [], [new cShopPlayLimitSub(110500 + 6, 1)]);
        MainUIManager.Instance.SkinOnOff(true);
        Run(0.5);
    }

    [Fact]
    public void Each_card_says_what_can_be_done_with_its_skin()
    {
        var wares = Enumerable.Range(0, Names.Length).Select(i =>
        {
            Card(0).SetData(DataHandler.GetSkins()[i]);
            var button = Card(0).Object.GetAllBelow<Button>().First();
            return !button.Object.ActiveSelf ? "-" : $"{button.Object.GetAllBelow<Text>().First().Value}{(button.Interactable ? "" : "!")}";
        });
        Assert.Equal(["-", "all_equip", "10", "11", "all_ads", DataHandler.GetShopPriceCash(110505), "all_mail", "all_notbuy!"], wares);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void She_keeps_a_skin_only_if_the_server_agrees(bool agrees)
    {
        var path = $"{UrlApi.SkinChange}{Skin(1)}";
        if (agrees)
        {
            Server.Reply(path, new pEquipSetViewDataReturn { id = Skin(1) });
        }
        else
        {
            Server.Refuse(path, eErrorCode.BAD_REQUEST_VALIDATION);
        }
        Card(1).Press();
        Assert.Equal(Skin(1), DataHandler.CurSkin());
        Run(1);
        Assert.Equal((Skin(agrees ? 1 : 0), 1), (DataHandler.CurSkin(), Server.Count(path)));
        Assert.Equal((!agrees, agrees), (IsWorn(0), IsWorn(1)));
    }

    [Fact]
    public void Diamonds_are_asked_for_first_and_bring_the_skin_at_once()
    {
        Server.Reply(UrlApi.ShopBuy, Bought(110502, new cPlayGoods()));
        Card(2).Press();
        Assert.Empty(Sent<pShopBuyData>(UrlApi.ShopBuy));
        Boxes().OfType<XemPp2Button>().Single().BtnYesPressed();
        Run(1);
        Assert.Equal(110502, Assert.Single(Sent<pShopBuyData>(UrlApi.ShopBuy)).id);
        Assert.NotNull(DataHandler.GetSkinPlay(Skin(2)));
    }

    /// <summary>A mark stands in the place of the button.</summary>
    static bool IsWorn(int index) => !Card(index).Object.GetAllBelow<Button>().First().Object.ActiveSelf;

    static int Skin(int index) => IdPreset.Skin + 1 + index;

    static dShop Sold(int index, eGoods price, int amount)
    {
        var row = Limited(Row(110500 + index, eShopType.VelmoraSkin, price, amount, ((eGoods)Skin(index), 1)), eLimitCond.Times, 1);
        row.name = Names[index];
        return row;
    }

    static VelmoraSkinUIItem Card(int index) =>
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<VelmoraSkinUIItem>()).Single(card => card.Object.ActiveInScene && card.DataIndex == index);
}
