namespace SpiltInk.Tests;

/// <summary>Theme dungeons against a server that the test plays.</summary>
public sealed class ThemeRunTests : MainScreenTest
{
    const int Story = 5;

    readonly FakeLink link = new();

    public ThemeRunTests()
    {
        DataHandler.InitDataHandler();
        DataHandler.InitPlayData();
        (DataHandler.PlayData.clearArea, DataHandler.Const.maxArea, DataHandler.Const.isThemeDgOn) = (50, 50, true);
        link.Server.Reply(UrlApi.ThemeDgInfo, Listed(Story, new cThemeDgPlay(Story, 3) { join = 3, point = 250, clearDiff = 9 }));
        Themes.OpenList();
        Pass(0.5f);
        Themes.OpenThemeDgDetail(Story);
        Pass(0.5f);
    }

    static ThemeDgManager Themes => ThemeDgManager.Instance;

    static bool IsResultOpen => Part<Overlay>("goPnResult", Themes).IsOpen;

    public override void Dispose()
    {
        link.Dispose();
        DataHandler.LoadThemeDg(null, null);
        base.Dispose();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_result_waits_for_the_answer_and_for_the_last_pictures(bool isAnswerFirst)
    {
        var held = link.Server.Hold(UrlApi.ThemeDgResult);
        SetMode(BattleType.ThemeDg);
        Themes.FinishBattle(true);
        Themes.FinishBattle(false);
        Pass(0.1f);
        Assert.Equal(1, held.Count);
        if (isAnswerFirst)
        {
            Answer();
            Pass(0.3f);
            Assert.False(IsResultOpen);
            Pass(3);
        }
        else
        {
            Pass(3);
            Assert.False(IsResultOpen);
            Answer();
            Pass(0.5f);
        }
        Assert.True(IsResultOpen);
        Assert.Equal(("10", 2), (Part<Text>("txtResultPoint", Themes).Value, DataHandler.GetThemeDgPlay(Story)!.join));

        Themes.CloseResult();
        Pass(1);
        Assert.Equal((false, true, BattleType.Stage), (IsResultOpen, Themes.IsOpenDetail(), BattleHandler.TypeNow));

        void Answer() => held.Answer(new pThemeDgFinishReturn { playThemeDg = new cThemeDgPlay(Story, 3) { join = 2 } });
    }

    [Fact]
    public void An_answer_without_a_record_leads_back_to_the_panel()
    {
        link.Server.Reply(UrlApi.ThemeDgResult, new pThemeDgFinishReturn());
        SetMode(BattleType.ThemeDg);
        Themes.FinishBattle(false);
        Pass(5);
        Assert.Equal((false, true, BattleType.Stage), (IsResultOpen, Themes.IsOpenDetail(), BattleHandler.TypeNow));
        Assert.True(Part<Button>("btnDgTry", Themes).IsUsable);
    }

    /// <summary>The month has ended while the player looked at its story.</summary>
    [Fact]
    public void A_story_that_is_gone_closes_and_shows_no_other_one()
    {
        Themes.OpenReward();
        link.Server.Anew(UrlApi.ThemeDgInfo).Reply(UrlApi.ThemeDgInfo, Listed(Story + 1, new cThemeDgPlay(Story + 1, 3)));
        Themes.CheckList(true);
        Pass(0.5f);
        Assert.Equal((false, true, false), (Themes.IsOpenDetail(), Part<Overlay>("goPnList", Themes).IsOpen, Part<Overlay>("goPnReward", Themes).IsOpen));
    }

    /// <summary>The day begins while yesterday's list is on its way.</summary>
    [Fact]
    public void A_list_that_is_asked_for_meanwhile_comes_after_the_one_on_its_way()
    {
        var held = link.Server.Anew(UrlApi.ThemeDgInfo).Hold(UrlApi.ThemeDgInfo);
        Themes.CheckList(true);
        Pass(0.5f);
        Themes.CheckList(true);
        foreach (var tries in new[] { 0, 3 })
        {
            Pass(0.5f);
            held.Answer(Listed(Story, new cThemeDgPlay(Story, 3) { join = tries }));
        }
        Pass(0.5f);
        Assert.Equal((3, 0), (DataHandler.GetThemeDgPlay(Story)!.join, held.Count));
    }

    [Fact]
    public void A_won_adventure_has_its_result_though_the_list_cant_be_fetched_meanwhile()
    {
        link.Server.Reply(UrlApi.ThemeDgResult, new pThemeDgFinishReturn { playThemeDg = new cThemeDgPlay(Story, 3) { join = 2 } });
        Themes.BtnThemeDgTry();
        link.Server.Anew(UrlApi.ThemeDgInfo).Lose(UrlApi.ThemeDgInfo);
        Themes.CheckList(true);
        Pass(1);
        Themes.FinishBattle(true);
        Pass(5);
        Assert.True(IsResultOpen);
    }

    /// <summary>Levels are 2, the record says 9: the first one is shown. No try is left, or the time is over.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, -1)]
    public void Without_a_try_or_after_the_end_nothing_begins(int tries, int daysLeft)
    {
        Assert.Equal(1, Part<LevelPicker>("levels", Themes).Level);
        DataHandler.GetThemeDgPlay(Story)!.join = tries;
        DataHandler.GetThemeDg(Story)!.endAt = TimeUtils.DT_Now.AddDays(daysLeft);
        Themes.CheckDetailTime();
        Assert.False(Part<Button>("btnDgTry", Themes).Interactable);
        Themes.BtnThemeDgTry();
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
    }

    /// <summary>250 points reach two of three rewards, of which the first was taken.</summary>
    [Fact]
    public void All_that_waits_is_claimed_once_with_its_balances()
    {
        DataHandler.GetThemeDgPlay(Story)!.rewardGet![0] = true;
        Themes.OpenReward();
        Pass(0.2f);
        Assert.Equal(2 / 3f, Part<Slider>("sldRewardRate", Themes).Value, 0.01f);
        var diamonds = DataHandler.Dia;
        Themes.GetReward(0);
        Themes.GetReward(2);
        Themes.BtnGetRewardAll();
        Themes.BtnGetRewardAll();
        Pass(0.5f);

        var claim = RecordJson.Read<pThemeRewardData>(link.Server.Requests.Single(request => request.Path == UrlApi.ThemeDgReward).Body)!;
        Assert.Equal((Story, 0, 20, diamonds + 20), (claim.dungeonId, claim.level, claim.diaGet, claim.aftDiaFree + claim.aftDiaPaid));
    }

    static dThemeDgData Listed(int id, cThemeDgPlay play) => new()
    {
        sysThemeDg =
        [
            new dThemeDg
            {
                id = id,
                joinMax = 3,
                startAt = TimeUtils.DT_Now.AddDays(-1),
                endAt = TimeUtils.DT_Now.AddDays(1),
                diffs = [new dThemeDgDiff { diff = 1, rewardPoint = 10, hp = 5 }, new dThemeDgDiff { diff = 2, rewardPoint = 20, hp = 9 }],
                rewards = [.. Enumerable.Range(1, 3).Select(level => new dThemeDgReward { level = level, point = 100 * level, rewardType = eGoods.Dia, rewardValue = 10 * level })],
            },
        ],
        playThemeDg = [play],
    };
}
