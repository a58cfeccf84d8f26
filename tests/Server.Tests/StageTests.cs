using XemDataFormat;

namespace Server.Tests;

public class StageTests
{
    const eErrorCode Refused = eErrorCode.NOT_MATCHED_STAGE;

    [Fact]
    public async Task WonBossesCountOnceAndMoveThePlayerOn()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var report = Report(1, 2, 1, 1, gold: 500);

        var first = await player.Post<pStageClearReturn>(UrlApi.StageSave, report, "a");
        var repeated = await player.Post<pStageClearReturn>(UrlApi.StageSave, report, "a");

        Assert.Equal((1, 1, 1), (first.playRecordDaily!.killEpic, first.playRecordWeekly!.killEpic, first.playRecordTotal!.killEpic));
        Assert.Equal((1, 1, 8), (repeated.playRecordTotal!.killEpic, repeated.playRecordTotal.tryEpic, repeated.playRecordTotal.missionLv));
        var play = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((1, 2, 1, 1, 500), (play.playUser!.area, play.playUser.stage, play.playUser.clearArea, play.playUser.clearStage, play.playCurrency!.gold));
    }

    [Fact]
    public async Task AreaBossPaysItsGoodsTheFirstTime()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        for (var stage = 1; stage < 20; stage++)
        {
            await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, stage + 1, 1, stage, gold: stage));
            server.Now = server.Now.AddSeconds(1);
        }

        var won = await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(2, 1, 1, 20, gold: 20));
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, 20, 1, 20, gold: 21, isWon: false));
        var again = await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(2, 1, 1, 20, gold: 22));

        Assert.Equal((19, 1), (won.playRecordTotal!.killEpic, won.playRecordTotal.killBoss));
        Assert.Equal((19, 2), (again.playRecordTotal!.killEpic, again.playRecordTotal.killBoss));
        var goods = (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!;
        Assert.Equal((300L, 5L), (goods.diaFree, goods.dgTicket));
    }

    [Fact]
    public async Task PositionsThatTheRoadCannotExplainAreRefused()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, 2, 1, 1));
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, 3, 1, 2));
        pStageClearData[] impossible =
        [
            Report(1, 5, 1, 4),
            Report(1, 4, 1, 3, isWon: false),
            Report(1, 4, 1, 2),
            Report(0, 1, 1, 2),
            Report(1, 21, 1, 2),
            Report(2, 1, 2, 0),
            Report(25, 1, int.MaxValue, int.MaxValue),
            Report(24, 20, (1 << 30) + 1, 2, isWon: false),
            Report(1, 3, 2, -18, isWon: false),
        ];

        foreach (var report in impossible)
        {
            report.gold = 999;
            Assert.Equal(Refused, await Refusals.CodeOf(player.Post<pStageClearReturn>(UrlApi.StageSave, report)));
        }

        var play = await player.Get<dPlayData>(UrlApi.Play);
        var user = play.playUser!;
        Assert.Equal((1, 3, 1, 2, 0), (user.area, user.stage, user.clearArea, user.clearStage, play.playCurrency!.gold));
    }

    [Fact]
    public async Task GameThatMissedAnAnswerMovesOnTheRoadItKnows()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, 2, 1, 1));
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, 3, 1, 2));

        await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, 1, 1, 1, isWon: false));
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, 2, 1, 1));

        var user = (await player.Get<dPlayData>(UrlApi.Play)).playUser!;
        Assert.Equal((1, 2, 1, 2), (user.area, user.stage, user.clearArea, user.clearStage));
    }

    /// <summary>What a bad line has held back may come at once; a whole road in seconds may not.</summary>
    [Fact]
    public async Task BossesFallNoFasterThanTheGameCanWinThem()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var stage = 1;
        Assert.Equal(10, await WinAllThatCount());
        server.Now = server.Now.AddSeconds(3);
        Assert.InRange(await WinAllThatCount(), 3, 4);

        async Task<int> WinAllThatCount()
        {
            for (var won = 0; ; won++, stage++)
            {
                var code = await Refusals.Outcome(player.Post<pStageClearReturn>(UrlApi.StageSave, Report(1, stage + 1, 1, stage)));
                if (code != eErrorCode.NONE)
                {
                    Assert.Equal(eErrorCode.TOO_FAST, code);
                    return won;
                }
            }
        }
    }

    static pStageClearData Report(int area, int stage, int clearArea, int clearStage, int gold = 0, bool isWon = true) =>
        new() { bossClear = isWon, area = area, stage = stage, clearArea = clearArea, clearStage = clearStage, gold = gold };
}
