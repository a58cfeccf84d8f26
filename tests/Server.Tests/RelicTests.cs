using XemDataFormat;

namespace Server.Tests;

/// <summary>A try costs a copy; a certain level costs one, too, and 5 relic stones at level 1, 10 at level 2.</summary>
public class RelicTests
{
    const int First = IdPreset.Relic + 1;

    [Fact]
    public async Task TriesAreRolledByTheGameAndExplainedByItsCopies()
    {
        await using var server = new TestServer();
        var player = await LogIn(server);

        var failed = await Raise(player, UrlApi.RelicRein1, Levels(1, 1, copies: 2, fails: 5));
        var raised = await Raise(player, UrlApi.RelicRein1, Levels(1, 3, copies: 4, fails: 2));

        Assert.Equal((1, 5, 8), (failed.level, failed.failCount, failed.count));
        Assert.Equal((3, 2, 4, 2), (raised.level, raised.failCount, raised.count, raised.playRecordDaily!.reinRelic));
    }

    [Fact]
    public async Task CertainLevelsCostStonesAndClearTheFailures()
    {
        await using var server = new TestServer();
        var player = await LogIn(server);

        var raised = await Raise(player, UrlApi.RelicRein2, Levels(1, 3, copies: 0, fails: 9));

        Assert.Equal((3, 0, 8, 1), (raised.level, raised.failCount, raised.count, raised.playCurrency!.relicStone));
    }

    [Theory]
    [InlineData(UrlApi.RelicRein1, First, 1, 1, 11, 3, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein1, First, 1, 1, -1, 2, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein1, First, 1, 4, 2, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein1, First, 1, 1, 2, 6, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein1, First, 1, 2, 2, 2, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein1, First, 3, 4, 1, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein1, First, 1, 101, 10, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein1, First + 1, 1, 2, 1, 0, eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData(UrlApi.RelicRein2, First, 1, 4, 3, 0, eErrorCode.NOT_ENOUGH_CURRENCY)]
    [InlineData(UrlApi.RelicRein2, First, 1, 12, 11, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein2, First, 1, int.MaxValue, 0, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.RelicRein2, 0, 1, 2, 1, 0, eErrorCode.BAD_REQUEST_VALIDATION)]
    public async Task LevelsThatNothingExplainsAreRefused(string path, int id, int before, int after, int copies, int fails, eErrorCode code)
    {
        await using var server = new TestServer();
        var player = await LogIn(server);
        var kept = server.Server.Kept();
        var body = Levels(before, after, copies, fails);
        body.id = id;

        Assert.Equal(code, await Refusals.CodeOf(Raise(player, path, body)));
        Assert.Equal(kept, server.Server.Kept());
    }

    [Fact]
    public async Task CopiesBreakIntoStones()
    {
        await using var server = new TestServer();
        var player = await LogIn(server);
        foreach (var count in new[] { 0, -1, 11 })
        {
            Assert.Equal(eErrorCode.NOT_MATCHED_USERDATA, await Refusals.CodeOf(Break(count)));
        }

        var broken = await Break(10);
        Assert.Equal((0, 16 + 10 * 5), (broken.count, broken.playCurrency!.relicStone));
        Assert.Equal(eErrorCode.NOT_MATCHED_USERDATA, await Refusals.CodeOf(Break(1)));

        Task<pRelicDecomposeReturn> Break(int count) => player.Post<pRelicDecomposeReturn>(UrlApi.RelicDecompose, new pRelicDecomposeData { id = First, count = count });
    }

    /// <summary>A player with 10 copies of his relic, 3 failures and 16 relic stones.</summary>
    static async Task<GameClient> LogIn(TestServer server)
    {
        var player = await server.LogIn();
        server.Server.Change(state =>
        {
            state.playCurrency.relicStone = 16;
            (state.playRelic.datas[First].count, state.playRelic.datas[First].failCount) = (10, 3);
        });
        return player;
    }

    /// <summary>The game's own numbers may be anything: only their difference counts.</summary>
    static pRelicReinData Levels(int before, int after, int copies, int fails) =>
        new() { id = First, befLevel = before, aftLevel = after, befCount = 1000, aftCount = 1000 - copies, befFailCount = 1000, aftFailCount = fails, befRelicStone = 1_000_000 };

    static Task<pRelicReinReturn> Raise(GameClient player, string path, pRelicReinData body) => player.Post<pRelicReinReturn>(path, body);
}
