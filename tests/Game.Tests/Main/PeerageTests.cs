namespace SpiltInk.Tests;

public sealed class PeerageTests : MainScreenTest
{
    public PeerageTests()
    {
        DataHandler.LoadPeerage(
        [
            new() { id = 1, name = "first", path = "p001" },
            new() { id = 2, name = "second", path = "p002", minExp = 1000, abilityId = eEffectType.GoldBuff, value = 10000 },
            new() { id = 3, name = "third", path = "p003", minExp = 5000 },
        ]);
        (DataHandler.PlayData.peerage, DataHandler.PlayData.peerageExp) = (2, 2500);
    }

    static string Page => Part<Text>("txtInfoPeerageName", Main).Value;

    static string Experience => Part<Text>("txtInfoPeerageExp", Main).Value;

    static bool IsBannerShown => Part<Overlay>("goUpPeerage", Main).IsOpen;

    [Fact]
    public void The_pages_of_all_ranks_go_round()
    {
        Main.OpenPeerageInfo();
        Assert.Equal(("second", "1,500/4,000"), (Page, Experience));
        Assert.Equal(0.375f, Part<Slider>("sldInfoPeerageExp", Main).Value);

        Main.NextPeerageInfo();
        Assert.Equal("third", Page);
        Assert.NotEqual(Color.White, Part<Image>("imgInfoPeerage", Main).Color);
        Main.NextPeerageInfo();
        Assert.Equal("first", Page);
        Assert.Equal(Color.White, Part<Image>("imgInfoPeerage", Main).Color);
        Main.PrevPeerageInfo();
        Assert.Equal("third", Page);
    }

    [Fact]
    public void A_new_rank_leaves_the_open_page_alone()
    {
        Main.OpenPeerageInfo();
        Main.PrevPeerageInfo();
        (DataHandler.PlayData.peerage, DataHandler.PlayData.peerageExp) = (3, 6000);
        Main.RefreshPeerageInfo();
        Assert.Equal(("first", "MAX"), (Page, Experience));
        Assert.Equal(1, Part<Slider>("sldInfoPeerageExp", Main).Value);

        PressBack();
        Assert.False(Main.IsOpenPeerageInfo());
    }

    [Fact]
    public void The_banner_springs_up_over_whatever_is_open()
    {
        Main.OpenPeerageInfo();
        Main.ShowPeerageLvUp(2, 3);
        var banner = Part<SceneObject>("trfUpPeeragePn", Main);
        Assert.InRange(banner.LocalScale.X, 0, 0.02f);
        Pass(0.22f);
        Assert.InRange(banner.LocalScale.X, 1.4f, 1.51f);
        Pass(0.4f);
        Assert.Equal(1, banner.LocalScale.X, 3);
        PressBack();
        Assert.Equal((true, false), (Main.IsOpenPeerageInfo(), IsBannerShown));
    }

    [Fact]
    public void Quick_clicks_on_what_was_open_dont_answer_the_banner()
    {
        Main.ShowPeerageLvUp(2, 3);
        var ok = Part<CanvasGroup>("groupUpPeerage", Main).Object.GetBelow<Button>()!.Object;
        Pass(0.4f);
        Tap(ok);
        Assert.True(IsBannerShown);
        Pass(1);
        Tap(ok);
        Assert.False(IsBannerShown);
    }
}
