/*
 * Checks how wins, jumps and drops are kept or undone once the server has answered the stage
 * report. The constructor sends all traffic to a fake server that holds each report, and Dispose()
 * puts the former link back. A test sets a place with GoToStage(), wins or jumps, then calls
 * Receive() with one answer for each waiting report, in the order they were made. Accepted
 * confirms a report, and Incomplete stands for a refusal.
 */
namespace SpiltInk.Tests;

/// <summary>Wins and jumps against a server that answers what a test tells it.</summary>
public sealed class StageReportTests : BattleTest
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so these two still catch the values
    /// that it is about to replace.
    /// </summary>
    readonly HttpClient http = Transfer.Http;
    readonly string ownServer = UrlApi.PreUrl;
    readonly HeldReplies reports;

    public StageReportTests()
    {
        var server = new FakeServer();
        reports = server.Hold(UrlApi.StageSave);
        Transfer.Http = new HttpClient(server);
        UrlApi.PreUrl = "http://game";
        // The link counts as reachable whatever the device says; Dispose() gives the question back
        // to the device.
        SvConnectManager.Reaches = _ => true;
        SvConnectManager.Instance.ResetAll();
        (SingleManager.UserState, SingleManager.UserToken) = (eUserState.Login, "token");
    }

    static (int, int) Place => (DataHandler.GetArea(), DataHandler.GetStage());

    static pStageClearReturn Accepted => new() { playRecordDaily = new(), playRecordWeekly = new(), playRecordTotal = new() };

    /// <summary>
    /// The weekly record is missing, and the game must treat such an answer like a refusal.
    /// </summary>
    static pStageClearReturn Incomplete => new() { playRecordDaily = new(), playRecordTotal = new() };

    public override void Dispose()
    {
        SvConnectManager.Instance.ResetAll();
        (SingleManager.UserState, SingleManager.UserToken) = (default, null);
        UrlApi.PreUrl = ownServer;
        SvConnectManager.Reaches = Device.Reaches;
        Transfer.Http = http;
        base.Dispose();
    }

    /// <summary>
    /// The expected value depends on the condition: StageClear gives area times 100 plus stage, so
    /// 3 and 7 make 307. AreaClear gives the last area completed, 3 after stage 20 but still 2
    /// after stage 7. Stage 20 counts as a boss, stage 7 as an epic one.
    /// </summary>
    [Theory]
    [InlineData(3, 20, eCondition.AreaClear, 3)]
    [InlineData(3, 20, eCondition.StageClear, 320)]
    [InlineData(3, 20, eCondition.BossSucc, 1)]
    [InlineData(3, 7, eCondition.AreaClear, 2)]
    [InlineData(3, 7, eCondition.StageClear, 307)]
    [InlineData(3, 7, eCondition.BossSucc, 0)]
    [InlineData(3, 7, eCondition.EpicSucc, 1)]
    public void A_confirmed_win_is_recorded(int area, int stage, eCondition condition, int value)
    {
        DataHandler.Missions = [new dQuest { condType = condition }];
        DataHandler.GoToStage(area, stage, area, stage - 1);
        Battle.StageChange();
        Receive(Accepted);
        Assert.Equal(value, DataHandler.PlayRecordTotal.missionValue);
    }

    [Fact]
    public void A_refusal_puts_the_player_back_to_before_what_was_refused()
    {
        DataHandler.GoToStage(3, 5, 3, 4);
        Battle.StageChange();
        // Two wins are made before either is answered: from stage 5 to 6 and on to 7. Refusing
        // both must lead back to 5, with 4 as the last one cleared.
        Battle.StageChange();
        Assert.Equal((3, 7), Place);
        Receive(Incomplete, Incomplete);
        Assert.Equal((3, 5), Place);
        Assert.Equal(4, DataHandler.GetClearStage());

        Battle.StageChange();
        // Here the win to stage 6 is accepted and only the jump to area 1 refused, so the player
        // returns to 6 and not to 5.
        Battle.GoToWantArea(1, 9, 3, 5);
        Receive(Accepted, Incomplete);
        Assert.Equal((3, 6), Place);
        Assert.True(BattleHandler.IsOnRoad);
    }

    /// <summary>The fall is reported at once; the game moves when the result has ended, or stays where the server wants it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_answer_during_the_result_shows_at_its_end(bool isAccepted)
    {
        var shop = new SceneObject("shop").Add<Shop>();
        FallAtAreasEnd();
        Battle.CountWin();
        var change = BattleHandler.ChangeNumber;
        Receive(isAccepted ? Accepted : Incomplete);
        // The answer alone moves nothing: change number, place and the 300 diamonds stay as they
        // were, even after a refusal.
        Assert.Equal((change, (3, 20), 300), (BattleHandler.ChangeNumber, Place, DataHandler.Dia));
        if (isAccepted)
        {
            // A wallet that comes during the story holds the drops already.
            DataHandler.SetGoods(new cPlayGoods { diaFree = 300 }, true);
        }

        Battle.StageChange();
        Battle.CheckShopPopStage(-1);
        Pass();
        // Accepted, the game goes on to area 4 and offers 320, and the wallet's 300 are not added
        // to the drop's 300. Refused, it stays at stage 20 without drop or offer.
        Assert.Equal(isAccepted ? ((4, 1), 300, "320") : ((3, 20), 0, ""), (Place, (int)DataHandler.Dia, string.Join(' ', shop.Offers)));
        Assert.Equal(0, reports.Count);
    }

    [Fact]
    public void A_refusal_during_a_later_bosss_result_takes_that_win_along()
    {
        DataHandler.GoToStage(3, 5, 3, 4);
        Battle.StageChange();
        // The second win is counted but its stage change hasn't begun. Refusing the first must
        // undo this one too, back to stage 5.
        Battle.CountWin();
        Receive(Incomplete, Incomplete);
        Assert.Equal(((3, 5), true), (Place, BattleHandler.IsOnRoad));
    }

    [Fact]
    public void The_drops_of_a_refused_win_go_back_and_come_again_with_the_next()
    {
        // Two rounds show that a refused drop leaves nothing behind that would add to the next.
        for (var i = 0; i < 2; i++)
        {
            FallAtAreasEnd();

            // An answer to something that was asked for before the boss fell.
            DataHandler.SetGoods(new cPlayGoods(), true);
            Battle.StageChange();
            // The empty wallet that came in between must not wipe out a drop still waiting for its
            // answer.
            Assert.Equal(300, DataHandler.Dia);
            Receive(Incomplete);
            Assert.Equal(0, DataHandler.Dia);
        }
        DataHandler.AddBossGoodsP();
        Battle.StageChange();
        Receive(Accepted);
        // Once the win is confirmed, the server's wallet holds the drop already: 310 stays 310 and
        // doesn't become 610.
        DataHandler.SetGoods(new cPlayGoods { diaFree = 310 }, true);
        Assert.Equal(310, DataHandler.Dia);
    }

    /// <summary>
    /// Stage 5 is a first win only while 4 is the last one cleared. Its offer must come whether the
    /// answer or the shop check is first; a stage won before brings none.
    /// </summary>
    [Theory]
    [InlineData(4, true, "305")]
    [InlineData(4, false, "305")]
    [InlineData(5, true, "")]
    public void A_first_win_leads_to_its_offer(int cleared, bool isReplyFirst, string offers)
    {
        var shop = new SceneObject("shop").Add<Shop>();
        DataHandler.GoToStage(3, 5, 3, cleared);
        Battle.StageChange();
        if (!isReplyFirst)
        {
            Battle.CheckShopPopStage(-1);
        }
        Receive(Accepted);
        if (isReplyFirst)
        {
            Battle.CheckShopPopStage(-1);
        }
        Assert.Equal(offers, string.Join(' ', shop.Offers));
    }

    /// <summary>An area's boss falls for the first time, and drops 300 diamonds.</summary>
    static void FallAtAreasEnd()
    {
        // The drop rate is the maximum, so the 300 diamonds don't hang on chance.
        DataHandler.Stages[3] = new() { [20] = new dStage { rewardsBoss = [new dStageReward { type = (int)eGoods.Dia, iValue = 300, dropRate = dConst.RateMax }] } };
        DataHandler.Const.maxArea = 30;
        DataHandler.GoToStage(3, 20, 3, 19);
        DataHandler.AddBossGoodsP();
    }

    /// <summary>Answers the reports, which come one after another.</summary>
    void Receive(params pStageClearReturn[] answers)
    {
        foreach (var answer in answers)
        {
            // Time has to pass before each answer, since the next report goes out only after the
            // one before it is settled.
            Pass();
            reports.Answer(answer);
        }
        Pass();
        Assert.Equal(0, SvConnectManager.DataSavingCount);
    }

    static void Pass()
    {
        for (var i = 0; i < 5; i++)
        {
            HeldReplies.Settle();
            Engine.Step(0.1f);
        }
        // A last settling after the fifth step delivers what that step has asked for.
        HeldReplies.Settle();
    }

    /// <summary>
    /// Writes offers down instead of opening them, so a test can compare which came and in what
    /// order.
    /// </summary>
    sealed class Shop : ShopManager
    {
        public List<long> Offers { get; } = [];

        public override void CheckPackPopup(eCondition condition, long value) => Offers.Add(value);
    }
}
