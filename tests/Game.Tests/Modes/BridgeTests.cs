namespace SpiltInk.Tests;

public sealed class BridgeTests : VersusTest
{
    [Fact]
    public void The_battle_rests_until_the_player_has_stopped_his_walk_and_left()
    {
        Server.Reply(UrlApi.BridgeInfo, new dBridgeData { sysBridge = new() { joinMax = 1, priceChallenges = [1, 2], rewardChallenges = [50, 100] }, playBridge = new() { joinFree = 1 } });
        Server.Reply(UrlApi.BridgeStart, new cPlayGoods());
        OpenGame();
        DataHandler.Const.isOpenBridge = true;
        var battle = BattleUIManager.Instance;
        battle.OnOffAutoBattle();
        BridgeManager.Instance.OpenMain();
        Run(1);
        Assert.Equal((false, "1/1"), (battle.bAutoBattle, Written("txtMainChallengeCnt")));

        Click("btnMainPractice");
        Scenes.Find("canvas7")!.Find("goPnPlayNext")!.Get<Overlay>()!.Open();
        Run(1);
        Assert.Equal(("50", "100"), (Written("txtPlayNextStopReward"), Written("txtPlayNextContinueReward")));
        Click("btnPlayStop");
        Assert.Equal((false, false, 1), (IsShown("goPnPlayNext"), IsShown("goPnPlay"), Server.Count(UrlApi.BridgeFinish)));

        Overlay.LeaveTopMost();
        Run(1);
        Assert.True(battle.bAutoBattle);
    }
}
