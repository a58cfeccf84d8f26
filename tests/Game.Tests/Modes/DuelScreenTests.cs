namespace SpiltInk.Tests;

public sealed class DuelScreenTests : VersusTest
{
    [Fact]
    public void Season_is_loaded_once_and_a_failed_load_is_tried_again()
    {
        OpenGame();
        Server.Refuse(UrlApi.PvpInfo, eErrorCode.DEFAULT_INTERNAL_ERROR);
        Duels.OpenMain();
        Run(1);
        Assert.True(IsShown("goMainFailed"));

        Server.Anew(UrlApi.PvpInfo).Reply(UrlApi.PvpInfo, Season());
        Duels.CheckMain(false);
        Run(1);
        Assert.Equal((false, true), (IsShown("goMainFailed"), Find<Button>("btnMainStart").IsUsable));
        Duels.CheckMain(false);
        Run(1);
        Assert.Equal((2, 1), (Server.Count(UrlApi.PvpInfo), Server.Count(UrlApi.PvpSpec)));
    }

    [Fact]
    public void Season_brings_no_wallet_from_before_a_purchase()
    {
        const string Purchase = "/api/purchase";
        OpenGame();
        Server.Reply(UrlApi.PvpInfo, Season());
        var answers = Server.Hold(Purchase);
        SvConnectManager.Instance.RequestSvGet<jBody>(false, 0, UrlApi.GetUrl(Purchase), _ => { }, null, bdatasave: true, blogin: true);
        Run(0.5);
        Duels.OpenMain();
        Run(0.5);
        Assert.Equal(0, Server.Count(UrlApi.PvpInfo));
        answers.Answer(new jBody(""));
        Run(1);
        Assert.True(Find<Button>("btnMainStart").IsUsable);
    }

    [Fact]
    public void Season_that_ends_on_the_screen_closes_the_rivals_and_makes_way_for_the_next()
    {
        OpenRivals(Season());
        DataHandler.PvpSys!.endAt = TimeUtils.DT_Now.AddSeconds(5);
        Server.Anew(UrlApi.PvpInfo);
        Server.Reply(UrlApi.PvpInfo, Season(id: 8));
        Server.Reply(UrlApi.RankPVP, new pRankListReturn { rankings = [] });
        RankManager.Instance.RefreshRankList(eRankType.PVP, bforce: true);
        Run(6);
        var boards = Server.Count(UrlApi.RankPVP);
        News.Tell(Topic.Minute);
        Run(1);
        Assert.Equal((false, 8), (Duels.IsOpenPvpMatch(), DataHandler.PvpSys!.id));
        Assert.Equal(boards + 1, Server.Count(UrlApi.RankPVP));
    }

    /// <summary>The list is held for a day, but the travellers among them fight with his values of the moment.</summary>
    [Fact]
    public void Rivals_who_keep_up_with_the_player_are_shown_as_strong_as_he_has_become()
    {
        var season = Season(rivals: 2);
        (season.playPvpMatch!.matches[0].strength, season.playPvpMatch.matches[1].battlePower) = (80, 70);
        OpenRivals(season);
        var before = Powers();
        Duels.CloseMatch();
        Run(1);
        BuffManager.Instance.SetWeaponAtk(10 * BuffManager.Instance.iWeaponAtk);
        BuffManager.Instance.CalcBattlePower();
        Click("btnMainStart");
        Assert.Equal([Global.BigIntString1(BuffManager.Instance.GetBattlePower() * 80 / 100), "70"], Powers());
        Assert.NotEqual(before, Powers());

        static string[] Powers() => [.. Rivals().Select(rival => rival.Object.GetAllBelow<Text>().Single(text => text.Object.Name == "txtPower").Value)];
    }

    [Fact]
    public void Dear_duels_are_dark_and_a_double_press_is_one()
    {
        var season = Season(rivals: 3);
        (season.playPvpRecord!.joinFree, season.playPvpRecord.dailyTry) = (0, 7);
        DataHandler.Const.pvpJoinFree = 5;
        DataHandler.SetBattleTicket(2, 0);
        OpenRivals(season);
        Assert.Equal((3, "x 3", false), (Rivals().Length, Price(), Join().IsUsable));

        DataHandler.SetBattleTicket(3, 0);
        Run(0.2);
        Assert.True(Join().IsUsable);
        var answers = Server.Hold(UrlApi.PvpBattleStart);
        Join().Click();
        Duels.SelectMatchItem(1);
        Run(0.5);
        answers.Answer(new jBody(""));
        Run(1);
        Assert.Equal(1, Server.Count(UrlApi.PvpBattleStart));
    }

    /// <summary>The heroes pose for two seconds; the answer comes before that or after it.</summary>
    [Theory]
    [InlineData(0.5)]
    [InlineData(6)]
    public void Result_opens_once_whatever_comes_last(double answerAfter)
    {
        BeginDuel();
        DataHandler.EventValues[eEventType.PvpReward] = 2;
        var answers = Server.Hold(UrlApi.PvpBattleFinish);
        BattleHandler.Instance.ActionExitPvpBattle();
        Run(answerAfter);
        Assert.False(IsShown("rtfPnResult"));
        answers.Answer(new pPvpResultReturn { totalRank = 100, myRank = 40, myTier = IdPreset.Tier_Stone, myPoint = 985, prevPoint = 1000, playCurrency = DataHandler.PlayGoods, playPvpRecord = new cPvpRecord { loseCount = 1 } });
        Run(5);

        Assert.Equal(("600 (+18)", "985 (-15)", "40 up 60"), (Written("txtResultGetCoin"), Written("txtResultPoint"), Written("txtResultRank")));
        Click("btnResultOk", 2);
        Assert.Equal((false, true, BattleType.Stage), (IsShown("rtfPnResult"), Duels.IsOpenPvpMatch(), BattleHandler.TypeNow));
    }

    /// <summary>The time runs out while the player is asked whether he gives up, and the server refuses the report.</summary>
    [Fact]
    public void A_duel_without_a_result_leaves_neither_its_question_nor_its_music()
    {
        using var clips = new Clips("AreaBGM", "PvPBGM");
        BeginDuel();
        Assert.Contains("PvPBGM", Clips.Heard());
        Server.Refuse(UrlApi.PvpBattleFinish, eErrorCode.DEFAULT_INTERNAL_ERROR);
        Input.PressBack();
        Run(0.5);
        Assert.Equal(0, MainUIManager.Instance.GetOpenPopup2ButtonNotice());
        BattleHandler.SetBattleTime(0.01f, true);
        BattleHandler.ControlBattleTime();
        Run(0.2);
        Assert.Equal(-1, MainUIManager.Instance.GetOpenPopup2ButtonNotice());
        Run(9);
        Assert.True(BattleHandler.IsOnRoad);
        Assert.Contains("AreaBGM", Clips.Heard());
    }

    [Fact]
    public void A_duel_whose_answer_is_late_says_so_on_the_road_and_still_counts()
    {
        BeginDuel();
        Server.Lose(UrlApi.PvpBattleFinish);
        BattleHandler.Instance.ActionExitPvpBattle();
        Run(9);
        Assert.True(BattleHandler.IsOnRoad);
        Assert.Equal(["error_unstablenetwork"], Messages());

        DataHandler.LoadRank(eRankType.PVP, new() { rankings = [] });
        Server.Anew(UrlApi.PvpBattleFinish).Reply(UrlApi.PvpBattleFinish, new pPvpResultReturn { totalRank = 100, myRank = 40, playPvpRecord = new cPvpRecord { loseCount = 1 } });
        Run(6);
        Assert.Equal("duels 40", Written("RankManager.txtMainRankPvp"));
    }

    void BeginDuel()
    {
        OpenRivals(Season());
        Server.Reply(UrlApi.PvpBattleStart, new pPvpStartReturn { playCurrency = DataHandler.PlayGoods, enemyName = "R1", enemySpec = Spec() });
        Join().Click();
        Run(9);
        Assert.Equal(BattleType.PVP, BattleHandler.TypeNow);
    }

    void OpenRivals(dPvpData season)
    {
        OpenGame();
        Server.Reply(UrlApi.PvpInfo, season);
        Duels.OpenMain();
        Run(1);
        Click("btnMainStart");
    }

    static PvpMatchItem[] Rivals() => [.. Scenes.Find("goPnMatch")!.GetAllBelow<PvpMatchItem>().Where(rival => rival.IsActive)];

    static Button Join() => Rivals()[0].Object.GetAllBelow<Button>().Single(button => button.Object.Name == "btnJoin");

    static string Price() => Join().Object.GetAllBelow<Text>().Single().Value;

    static cPvpSpec Spec() => new() { attack = 10, speed = 1, weaponView = -1, costumeView = -1, skillPowers = new BigInteger[5], skillRates = new int[5] };
}
