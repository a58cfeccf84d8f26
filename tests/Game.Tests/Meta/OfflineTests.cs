namespace SpiltInk.Tests;

/// <summary>The gold for an absence, from the start of the game scene on.</summary>
public sealed class OfflineTests : LinkTest
{
    static BigInteger GoldOfAMinute => DataHandler.GetBestStageGoldIncludeBuff(false, DataHandler.Const.offlineReward);

    [Theory]
    [InlineData(1799, "", 0)]
    [InlineData(1800, "00:30:00", 30)]
    [InlineData(1919, "00:31:59", 31)]
    [InlineData(99999, "04:00:00", 240)]
    public void Absences_from_half_an_hour_on_are_paid_by_whole_minutes_up_to_a_limit(int away, string time, int minutes)
    {
        Return(away);
        Assert.Equal(time, IsOpen ? Find<Text>("txtOfflineRewardTime").Value : "");
        Assert.Equal(GoldOfAMinute * minutes, Press("btnOfflineRewardGet"));
    }

    [Fact]
    public void A_reward_is_granted_once_also_when_its_save_fails()
    {
        Server.Refuse(UrlApi.SaveGold, eErrorCode.DEFAULT_INTERNAL_ERROR);
        Return(1800);
        Assert.NotEqual(0, Press("btnOfflineRewardGet"));
        Assert.Equal((0, 0), (Press("btnOfflineRewardGet"), Press("btnOfflineRewardGetAds")));
        Run(20);
        Assert.False(IsOpen);
    }

    [Fact]
    public void A_video_doubles_the_reward_and_without_one_it_stays()
    {
        Return(1800);
        SvConnectManager.Reaches = _ => false;
        Assert.Equal(0, Press("btnOfflineRewardGetAds"));
        Run(1);
        SvConnectManager.Reaches = _ => true;
        Assert.True(IsOpen);

        // Whoever bought the package watches nothing.
        DataHandler.PlayData.adB = true;
        var saved = Server.Count(UrlApi.SaveGold);
        Press("btnOfflineRewardGetAds");
        Run(1);
        Assert.Equal((saved + 1, false), (Server.Count(UrlApi.SaveGold), IsOpen));
        var reward = Boxes().OfType<XemPpGoodsGet>().Single().Object.GetAllBelow<Text>().First(text => text.Object.Name == "txtCount");
        Assert.Equal(Global.BigIntString1(GoldOfAMinute * 60), reward.Value);
    }

    [Fact]
    public void A_reward_that_nobody_took_is_offered_again_at_the_next_start_without_the_time_played_since()
    {
        Return(1800);
        Return(0, later: 7200);
        Assert.Equal(GoldOfAMinute * 30, Press("btnOfflineRewardGet"));
        Return(0, later: 7200);
        Assert.False(IsOpen);
    }

    [Fact]
    public void A_long_night_does_not_swallow_a_reward_that_nobody_took()
    {
        Return(7200);
        Return(99999, later: 100000);
        Assert.Equal("06:00:00", Find<Text>("txtOfflineRewardTime").Value);
        Assert.Equal(GoldOfAMinute * 360, Press("btnOfflineRewardGet"));
    }

    [Fact]
    public void What_is_saved_behind_the_message_of_a_long_absence_does_not_shorten_it()
    {
        Return(0);
        Engine.SetPaused(true);
        Away = 7200;
        Engine.SetPaused(false);
        DataHandler.SavePlayData();
        Return(0, 7200);
        Assert.StartsWith("01:59", Find<Text>("txtOfflineRewardTime").Value);
    }

    [Fact]
    public void Who_closes_the_game_before_the_reward_is_reckoned_finds_it_at_the_next_start()
    {
        Return(1800, lostTries: 3);
        Engine.SetPaused(true);
        Engine.Reset();
        Return(0, later: 5);
        Assert.True(IsOpen);
    }

    [Fact]
    public void A_line_that_is_bad_at_the_start_only_delays_the_reward()
    {
        Return(1800, lostTries: 3);
        Assert.False(IsOpen);
        Run(30);
        Assert.True(IsOpen);
    }

    [Fact]
    public void The_back_key_takes_the_reward_as_it_is()
    {
        Return(1800);
        var before = DataHandler.Gold;
        Input.PressBack();
        Run(1);
        Assert.Equal((GoldOfAMinute * 30, false), (DataHandler.Gold - before, IsOpen));
    }

    [Fact]
    public void The_panel_waits_for_the_new_day_and_for_a_quiet_road()
    {
        Return(0);
        SingleManager.B_Attending = true;
        OfflineManager.Instance.ActionCheckTime(new dTime { serverTime = Noon.AddSeconds(1800) });
        Assert.False(IsOpen);

        SingleManager.B_Attending = false;
        BattleHandler.TypeNow = BattleType.Ready;
        OfflineManager.Instance.CheckOfflineOpen();
        Engine.Step(0.01f);
        Assert.Equal((false, 0), (IsOpen, Messages().Length));

        BattleHandler.TypeNow = BattleType.Stage;
        var isAnswered = false;
        MainUIManager.Instance.OpenPopup1Button("answer me first", actionyes: () => isAnswered = true);
        Engine.Step(0.01f);
        Assert.False(IsOpen);

        Boxes().Single().BtnYesPressed();
        Engine.Step(0.01f);
        Assert.True(IsOpen && isAnswered);
    }

    [Fact]
    public void The_shown_gold_grows_to_the_whole_reward()
    {
        Return(0);
        OfflineManager.Instance.ActionCheckTime(new dTime { serverTime = Noon.AddSeconds(3600) });
        Run(0.4);
        var (early, whole) = (Shown(), Global.BigIntString1(GoldOfAMinute * 60));
        Run(1.2);
        Assert.Equal((true, whole), (early != whole, Shown()));

        static string Shown() => Scenes.Find("gsiOfflineReward")!.GetAllBelow<Text>().First(text => text.Object.Name == "txtCount").Value;
    }

    static bool IsOpen => IsShown("btnOfflineRewardGet");

    /// <summary>Starts the game for a player who was last here so long ago; whatever this run saves before the reward is reckoned changes nothing.</summary>
    void Return(int seconds, int later = 0, int lostTries = 0)
    {
        var now = Noon.AddSeconds(later);
        Server.Anew(UrlApi.GetTime);
        for (var i = 0; i < lostTries; i++)
        {
            Server.Lose(UrlApi.GetTime);
        }
        Server.Reply(UrlApi.GetTime, new dTime { serverTime = now });
        TimeUtils.SetNetworkTime(now, false);
        DataHandler.PlayData = null!;
        DataHandler.LoadPlayData(new cPlay { playerID = "p1", clearStage = 9, tutorial = 30, lastTime = now.AddSeconds(-seconds) }, null, null, null);
        DataHandler.SavePlayData();
        OpenGame();
    }

    /// <summary>The gold that a press of the button brings at once.</summary>
    static BigInteger Press(string name)
    {
        var before = DataHandler.Gold;
        if (Scenes.Find(name)?.Get<Button>() is { IsUsable: true } button)
        {
            button.Click();
        }
        return DataHandler.Gold - before;
    }
}
