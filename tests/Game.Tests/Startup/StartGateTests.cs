namespace SpiltInk.Tests;

/// <summary>What the start screen lets in.</summary>
public sealed class StartGateTests : IntroTest
{
    [Fact]
    public void Only_a_version_that_the_server_still_knows_gets_to_the_login()
    {
        (IntroUIManager.DevelopmentApi, IntroUIManager.DevelopmentAssets) = ("http://lab", "http://lab/assets/");
        Game(game => game.aosMin = 110);
        Open();
        Assert.Equal(["error_update"], Messages());
        Assert.Equal(("error_update", false), (Message, IsShown("goPpLogin")));

        // Nobody has published the game, so there is no page to send him to.
        Assert.Equal("all_quitdo", Find<Text>("txtBtnYes").Value);
        Boxes()[0].BtnYesPressed();
        Run(1);
        Assert.Equal((true, "error_update"), (Engine.QuitAsked, Messages().Single()));

        Game(game => game.aosMax = 108);
        Scenes.LoadNow("Intro Scene");
        Run(3);
        Assert.Equal(("http://lab", "http://lab/assets/", true), (UrlApi.PreUrl, UrlAsset.PreUrl, IsShown("goPpLogin")));
    }

    [Theory]
    [InlineData(-1, 1, "msg_inspecttime")]
    [InlineData(1, 2, "msg_inspect")]
    [InlineData(-2, -1, "msg_inspect")]
    public void Maintenance_ends_the_start_and_tells_its_times_while_they_hold(int from, int to, string message)
    {
        Game(game => (game.isUpdate, game.aosMin, game.updateStartAt, game.updateEndAt) = (true, 110, Noon.AddHours(from), Noon.AddHours(to)));
        Open();
        Assert.Equal([message], Messages());
        Assert.False(IsShown("goPpLogin"));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void The_first_question_whether_the_game_may_run_is_asked_three_times(int lost, bool getsOn)
    {
        Service.Platform = new DesktopPlatform();
        for (var i = 0; i < lost; i++)
        {
            Server.Lose(PlatformApi.Status);
        }
        Server.Reply(PlatformApi.Status, new AppStatus { status = eAppStatus.Success });
        Open();
        Assert.Equal((getsOn, getsOn ? 0 : 1), (IsShown("goPpLogin"), Messages().Length));
    }

    [Theory]
    [InlineData(Texts, "")]
    [InlineData(Texts, "<a><b>")]
    [InlineData(BanWords, "")]
    public void Without_its_texts_the_game_says_so_in_plain_English_and_nothing_hangs(string path, string sheet)
    {
        Server.Anew(path).Reply(path, sheet);
        Open(30);
        Assert.StartsWith("Failed to connect to server.", Messages()[^1]);
        Assert.False(CoverCamera.IsCoverOn());
    }

    [Fact]
    public void The_back_key_answers_the_topmost_box_but_not_twice_at_once_nor_under_the_cover()
    {
        Open(0.5);
        Intro.OpenPopup1Button("below");
        Intro.OpenPopup1Button("above");
        Back();
        Assert.Equal(["below", "above"], Messages());

        Run(3);
        CoverCamera.CoverHold();
        Back();
        Assert.Equal(["below", "above"], Messages());

        CoverCamera.CoverRelease();
        Back();
        Assert.Equal(["below"], Messages());
        Back();
        Assert.Equal(["below"], Messages());
        Run(0.1);
        Back();
        Assert.Empty(Messages());

        static void Back()
        {
            Input.PressBack();
            Engine.Step(0.05f);
        }
    }

    [Fact]
    public void The_title_plays_once_until_the_music_of_the_road_begins()
    {
        using var clips = new Clips("TitleBGM", "AreaBGM");
        Open();
        Open();
        Assert.Equal(["TitleBGM"], Clips.Heard());
        Scenes.LoadNow("ZEL Scene");
        Assert.Equal(["TitleBGM"], Clips.Heard());
        Run(0.2);
        Assert.Equal(["AreaBGM"], Clips.Heard());
    }

    [Fact]
    public void The_clock_goes_on_after_hours_away_from_the_login()
    {
        Open();
        var before = TimeUtils.DT_Now;
        Engine.SetPaused(true);
        Away = 7200;
        Engine.SetPaused(false);
        Run(5);
        Assert.InRange((TimeUtils.DT_Now - before).TotalSeconds, 7204, 7206);
        Assert.Empty(Messages());
    }

    [Theory]
    [InlineData(0.125f, "12%")]
    [InlineData(0.375f, "38%")]
    [InlineData(0.8f, "80%")]
    public void The_loading_bar_tells_whole_percent(float share, string text)
    {
        Open(0);
        Intro.SetLoadingBar(true);
        Intro.UpdateLoadingBar(share);
        Assert.Equal(text, Find<Text>("loadingPercent").Value);
    }
}
