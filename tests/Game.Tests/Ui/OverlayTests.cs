/*
 * Checks the rules that full windows of the main screen share through Overlay: who answers the
 * back key, what closing gives back, how long clicks stay unheard and when a refresh runs. The
 * tests take real windows out of the loaded scene, often put their own Back, Closed or Refresh
 * callbacks in place, and then open and close them by the ways a player or the battle would. The
 * goods shown at the top are read back through ShownGoods.
 */
namespace SpiltInk.Tests;

public sealed class OverlayTests : MainScreenTest
{
    /// <summary>
    /// Searches the current scene anew at each use and also yields overlays that are switched off,
    /// which the tests need in order to open them.
    /// </summary>
    static IEnumerable<Overlay> All => Scenes.Current!.Roots.SelectMany(static root => root.GetAllBelow<Overlay>());

    /// <summary>What can be open together, the lower one first: the back key answers for the one that the player sees on top.</summary>
    [Theory]
    [InlineData("goMenuPanel", "goUpPeerage")]
    [InlineData("goMenuPanel", "SleepPanel")]
    [InlineData("MainUIManager.goSettingPanel", "goPnName")]
    [InlineData("MainUIManager.goSettingPanel", "goPnLanguageChange")]
    [InlineData("MainUIManager.goSettingPanel", "goPnDeleteLink")]
    [InlineData("goPnLanguageChange", "goPnLanguageChangeRecheck")]
    [InlineData("goPnBuff", "goUpPeerage")]
    [InlineData("goPnGoldBox", "goUpPeerage")]
    [InlineData("goInfoPeerage", "goUpPeerage")]
    [InlineData("reinforcement", "goUpPeerage")]
    public void The_back_key_leaves_what_lies_above(string lower, string upper)
    {
        var left = new List<string>();
        // The upper window is switched on first, so the order of opening alone cannot explain why
        // it answers first.
        foreach (var name in new[] { upper, lower })
        {
            var overlay = All.Single(overlay => overlay.Object.Name == name);
            // The replaced Back must switch the object off itself, or the same overlay would still
            // be on top at the second call.
            overlay.Back = () =>
            {
                left.Add(name);
                overlay.Object.SetActive(false);
            };
            overlay.Object.SetActive(true);
        }
        // The second call runs only if the first found an overlay to leave.
        Assert.True(Overlay.LeaveTopMost() && Overlay.LeaveTopMost());
        Assert.Equal([upper, lower], left);
    }

    [Theory]
    [InlineData("goPnName")]
    [InlineData("goPnLanguageChange")]
    [InlineData("goPnLanguageChangeRecheck")]
    [InlineData("goPnDeleteLink")]
    public void A_second_click_on_the_way_out_presses_nothing_below(string name)
    {
        Main.SettingOnOff(true);
        var (window, option) = (Part<Overlay>(name, SettingManager.Instance), Part<Toggle>("tgLowSystemMode", SettingManager.Instance));
        window.Open();
        PressBack();
        // This tap comes before Overlay.Unheard has passed since the window closed, so the option
        // behind it must not change.
        Tap(option.Object);
        Assert.Equal((false, false), (window.IsOpen, option.IsOn));

        // What is closed already makes nobody deaf.
        Pass(Overlay.Unheard);
        window.Drop();
        Tap(option.Object);
        Assert.True(option.IsOn);
    }

    [Fact]
    public void However_a_screen_goes_it_closes_once_and_gives_the_goods_back()
    {
        var closed = 0;
        var relics = Window("goRelicMainUI").Get<Overlay>()!;
        (relics.Goods, relics.Closed) = ([eGoods.Dia, eGoods.RelicStone], () => closed++);
        // The back key, the screen's own switch, another screen opening and a change of battle
        // stage must all end in the same close.
        Action[] ways = [PressBack, () => Main.RelicOnOff(false), Main.OpenPeerageInfo, () => BattleHandler.Instance.BossStageChange()];
        for (var i = 0; i < ways.Length; i++)
        {
            Main.RelicOnOff(true);
            Assert.Equal([eGoods.Dia, eGoods.RelicStone], ShownGoods());
            ways[i]();
            // The count runs on over the loop: after the third way, i is 2 and closed must be 3,
            // so a close that is told twice or not at all fails here.
            Assert.Equal((i + 1, false), (closed, relics.IsOpen));
            Assert.Equal([eGoods.Dia, eGoods.Gold], ShownGoods());
        }
    }

    [Fact]
    public void Behind_a_result_waits_the_screen_that_led_to_the_battle()
    {
        var dungeons = Window("DungeonSelectUI").Get<Overlay>()!;
        SetMode(BattleType.GoldDg);
        Screen.SetGoldDgResultUISet(true, false);
        Pass(1.2f);
        dungeons.OpenBehind();
        // The screen opens while the result is still shown, and closing the result must not take
        // it along.
        Assert.True(dungeons.IsOpen && Screen.IsDgResultOpen());
        Assert.All(Part<SceneObject[]>("goBattleParts", Main), part => Assert.False(part.ActiveInScene));
        Screen.CloseDgResult();
        Assert.True(dungeons.IsOpen);
    }

    [Fact]
    public void What_opens_by_itself_holds_the_boss_no_longer_than_a_message()
    {
        Part<Toggle>("tgBossAuto").IsOn = true;
        Screen.iAutoBossCount = 10;
        Main.ShowPeerageLvUp(1, 2);
        // After 9.5 seconds the count of 10 has not run out; 3.5 more pass it, and by then the
        // level-up window must have gone without a key being pressed.
        Pass(9.5f);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
        Pass(3.5f);
        Assert.Equal(BattleType.EpicStage, BattleHandler.TypeChange);
        Assert.False(Main.AnyUIOpenCheck());
    }

    [Fact]
    public void An_open_screen_follows_its_topics_once_a_frame_and_catches_up_when_it_opens()
    {
        var refreshed = 0;
        var relics = Window("goRelicMainUI").Get<Overlay>()!;
        (relics.Follows, relics.Refresh) = ([Topic.Relics, Topic.Goods], () => refreshed++);
        News.Tell(Topic.Relics);
        Pass(0.02f);
        // News for a closed screen is not acted on; opening it makes up for that with a single
        // refresh.
        Assert.Equal(0, refreshed);

        Main.RelicOnOff(true);
        Pass(0.02f);
        Assert.Equal(1, refreshed);
        News.Tell(Topic.Relics);
        News.Tell(Topic.Goods);
        News.Tell(Topic.Mails);
        // Telling only marks the screen. Of three topics it follows two, and the next frame
        // answers both with one refresh.
        Assert.Equal(1, refreshed);
        Pass(0.02f);
        Assert.Equal(2, refreshed);
    }

    /// <summary>
    /// Order sorts by the enum's value, so expected lists must be written in that order and not in
    /// the order given to Goods.
    /// </summary>
    static IEnumerable<eGoods> ShownGoods() =>
        Part<Dictionary<eGoods, Button>>("btnGoods", Main).Where(static cell => cell.Value.Object.ActiveSelf).Select(static cell => cell.Key).Order();
}
