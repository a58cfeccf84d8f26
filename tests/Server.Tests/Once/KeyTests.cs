using XemDataFormat;

namespace Server.Tests.Once;

public class KeyTests
{
    static readonly pStageClearData Won = new() { bossClear = true, area = 1, stage = 2, clearArea = 1, clearStage = 1 };

    [Fact]
    public async Task RepetitionBringsTheOldResultWithTheRecordsOfNowAlsoAfterARestart()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var day = await player.Get<pAttendReturn>(UrlApi.Attend, "day");
        await player.Post<pQuestRewardReturn>(UrlApi.QuestReward, new pQuestRewardData { questType = eQuestType.Mission, befLevels = [8], aftGold = 5 });
        await server.Restart();

        var again = await (await server.LogIn()).Get<pAttendReturn>(UrlApi.Attend, "day");

        Assert.Equal((true, 200L), (day.playRecordDaily, day.playCurrency!.diaFree));
        Assert.Equal((true, 300L, 5), (again.playRecordDaily, again.playCurrency!.diaFree, again.playCurrency.gold));
    }

    [Fact]
    public async Task DeviceThatComesBackFindsItsLastAnswerHoweverMuchWasDoneElsewhere()
    {
        await using var server = new TestServer();
        var home = await server.LogIn("G1");
        var away = new GameClient(server.Http, server.Server.Address, "G2") { Token = home.Token };
        await home.Post<pStageClearReturn>(UrlApi.StageSave, Won, "won");
        await away.IsPlayedElsewhere();
        for (var i = 0; i < 250; i++)
        {
            await away.Get<pAttendReturn>(UrlApi.Attend);
        }

        await home.IsPlayedElsewhere();
        Assert.Equal(1, (await home.Post<pStageClearReturn>(UrlApi.StageSave, Won, "won")).playRecordTotal!.killEpic);
    }

    [Fact]
    public async Task NobodyFillsTheDiskWithDevices()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        for (var i = 0; i < 25; i++)
        {
            var device = new GameClient(server.Http, server.Server.Address, $"D{i}") { Token = player.Token };
            await device.IsPlayedElsewhere();
            await device.Get<pAttendReturn>(UrlApi.Attend);
            await device.Get<pAttendReturn>(UrlApi.Attend);
        }

        using var work = await server.Server.Database.Begin();
        Assert.InRange(work.Number($"select count(*) from answered"), 2, 15);
    }

    [Fact]
    public async Task EqualRequestsWithTwoKeysAreTwo()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Won, "first");
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Won, "second");
        Assert.Equal(2, (await player.Post<pStageClearReturn>(UrlApi.StageSave, Won, "first")).playRecordTotal!.killEpic);
    }

    /// <summary>What was refused has not happened, so its key is still free.</summary>
    [Fact]
    public async Task RefusedRequestMayBeSentAgainWithItsKey()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Ostrel"));
        Assert.Equal(eErrorCode.NOT_ENOUGH_CURRENCY, await Refusals.CodeOf(player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Orel"), "name")));
        server.Server.Change(state => state.playCurrency.diaFree = 3500);
        Assert.Equal(500, (await player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Orel"), "name")).diaFree);
    }

    /// <summary>A late question finds out what was done, and nothing that it asks about is done behind it.</summary>
    [Fact]
    public async Task LateRequestIsAnsweredWhenItWasDoneAndElseNeverDone()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Post<pStageClearReturn>(UrlApi.StageSave, Won, "done");
        Assert.Equal(1, (await player.PostLate<pStageClearReturn>(UrlApi.StageSave, Won, "done")).playRecordTotal!.killEpic);

        Assert.Equal(eErrorCode.TOO_LATE, await Refusals.CodeOf(player.PostLate<pStageClearReturn>(UrlApi.StageSave, Won, "lost")));
        await server.Restart();
        player = await server.LogIn();
        Assert.Equal(eErrorCode.TOO_LATE, await Refusals.CodeOf(player.Post<pStageClearReturn>(UrlApi.StageSave, Won, "lost")));
        Assert.Equal(eErrorCode.TOO_LATE, await Refusals.CodeOf(player.PostLate<pStageClearReturn>(UrlApi.StageSave, Won, "lost")));
        Assert.Equal(1, (await player.Get<dPlayData>(UrlApi.Play)).playRecordTotal!.killEpic);

        // What only says how things shall be is simply done.
        Assert.Equal(7, (await player.PostLate<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 7 }, "gold")).playCurrency!.gold);
    }

    [Fact]
    public async Task KeyBelongsToOneRequestOfOnePlayer()
    {
        await using var server = new TestServer();
        var (ann, bob) = (await server.LogIn("G1"), await server.LogIn("G2"));
        await ann.Get<pAttendReturn>(UrlApi.Attend, "key");
        await bob.Post<pStageClearReturn>(UrlApi.StageSave, Won, "key");
        var other = new pStageClearData { bossClear = true, area = 1, stage = 3, clearArea = 1, clearStage = 2 };

        Task[] refused =
        [
            ann.Post<pStageClearReturn>(UrlApi.StageSave, Won, "key"),
            bob.Post<pStageClearReturn>(UrlApi.StageSave, other, "key"),
            bob.Post<pStageClearReturn>(UrlApi.StageSave, other, new string('k', 65)),
            bob.Post<pStageClearReturn>(UrlApi.StageSave, other, ""),
        ];
        foreach (var request in refused)
        {
            Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(request));
        }
    }
}
