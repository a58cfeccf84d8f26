/*
 * Checks how companions are raised with soul stones and how parties are saved, bought and chosen.
 * LogInWithFriends gives the player 100 stones and two companions at level 1, and Presses and
 * Party build the bodies that the game would send. The game reports the level it reached and the
 * stones it used, and the server has to find presses that lead there. Tests of refusals compare
 * Kept before and after, so that a refused request is shown to leave no trace.
 */
using XemDataFormat;

namespace Server.Tests;

/// <summary>A press puts 10 soul stones into the first companion at level 1, 12 at level 2; the levels need 20 and 30.</summary>
public class ComradeTests
{
    const int Friend = IdPreset.Comrade + 1;
    const int Other = IdPreset.Comrade + 5;
    /// <summary>
    /// Not among the companions that LogInWithFriends hands out, so requests with it must fail.
    /// </summary>
    const int Stranger = IdPreset.Comrade + 6;

    [Fact]
    public async Task PressesBecomeLevelsAndWhatIsLeftStays()
    {
        await using var server = new TestServer();
        var player = await LogInWithFriends(server);

        var half = await player.Post<pComradeReinReturn>(UrlApi.ComradeRein, Presses((1, 0), (1, 10), 10));
        // Continues from the half-filled level: 10 stones finish level 1 and 30 finish level 2,
        // which makes 40.
        var raised = await player.Post<pComradeReinReturn>(UrlApi.ComradeRein, Presses((1, 10), (3, 0), 40));

        Assert.Equal((1, 10, 90), (half.level, half.curExp, half.playCurrency!.soulStone));
        Assert.Equal((3, 0, 50, 50), (raised.level, raised.curExp, raised.playCurrency!.soulStone, raised.playCurrency.soulStoneUsed));
        // One press came first, then one more for level 1 and three for level 2, as 12 + 12 leaves
        // 6 of the 30. That makes 5 presses and 2 levels.
        Assert.Equal((5, 2), (raised.playRecordTotal!.reinComrade, raised.playRecordTotal.reinComradeLv));
    }

    /// <summary>
    /// From level 1 to 3 takes 20 + 30 = 50 stones, not 20, and 15 stones are no whole number of
    /// presses. The fourth and fifth cases start from a level or progress that the server has not
    /// saved.
    /// </summary>
    [Theory]
    [InlineData(Friend, 1, 0, 3, 0, 20, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(Friend, 1, 0, 1, 15, 15, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(Friend, 1, 0, 2, 0, -20, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(Friend, 2, 0, 3, 0, 30, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(Friend, 1, 10, 2, 0, 10, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(Friend, 1, 0, 4, 0, 90, eErrorCode.NOT_ENOUGH_CURRENCY)]
    [InlineData(Friend, 1, 0, 50, 0, long.MaxValue, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(Stranger, 1, 0, 2, 0, 20, eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData(0, 1, 0, 2, 0, 20, eErrorCode.BAD_REQUEST_VALIDATION)]
    public async Task LevelsThatNoPressesLeadToAreRefused(int id, int level, int exp, int after, int expAfter, long souls, eErrorCode code)
    {
        await using var server = new TestServer();
        var player = await LogInWithFriends(server);
        // One short of the 90 that level 4 takes, so that case fails for want of stones alone.
        server.Server.Change(state => state.playCurrency.soulStone = 89);
        var kept = server.Server.Kept();
        // Presses names the first companion, so the id of the case is put in afterwards, with a
        // claim to own a million stones that must not count.
        var body = Presses((level, exp), (after, expAfter), souls);
        (body.id, body.befSoulStone) = (id, 1_000_000);

        Assert.Equal(code, await Refusals.CodeOf(player.Post<pComradeReinReturn>(UrlApi.ComradeRein, body)));
        Assert.Equal(kept, server.Server.Kept());
    }

    [Fact]
    public async Task PartiesAreSavedAndTheFourthAndFifthBought()
    {
        await using var server = new TestServer();
        var player = await LogInWithFriends(server);
        server.Server.Change(state => state.playCurrency.diaFree = 3500);

        // The fourth party costs 1000 and the fifth 2000, so 3500 shrinks to 2500 and then 500.
        Assert.Equal(2500, (await player.Get<cPlayGoods>(UrlApi.ComradePresetBuy)).diaFree);
        var saved = await player.Post<pComradePresetSaveReturn>(UrlApi.ComradePresetSave, Party(4, "Kettles!", Friend, -1, Other));
        Assert.Equal(500, (await player.Get<cPlayGoods>(UrlApi.ComradePresetBuy)).diaFree);

        // The answer dates from before the second purchase, so the fifth is still closed.
        Assert.Equal([true, true, true, true, false], saved.playComradePreset!.Select(preset => preset.isEnabled));
        Assert.Equal("Kettles!", saved.playComradePreset![3].name);
        Assert.Equal([Friend, -1, Other], saved.playComradePreset[3].party);
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Get<cPlayGoods>(UrlApi.ComradePresetBuy)));
    }

    /// <summary>
    /// The fourth party is not bought yet and a sixth does not exist. The name has 9 characters
    /// where 8 pass in the test above. The rest name a companion twice, one he lacks, or one place
    /// instead of three.
    /// </summary>
    [Theory]
    [InlineData(4, "", Friend, -1, -1)]
    [InlineData(6, "", Friend, -1, -1)]
    [InlineData(1, "nine long", Friend, -1, -1)]
    [InlineData(1, "", Friend, Other, Friend)]
    [InlineData(1, "", Friend, Stranger, -1)]
    [InlineData(1, "", Friend)]
    public async Task ImpossiblePartiesAreRefused(int order, string name, params int[] party)
    {
        await using var server = new TestServer();
        var player = await LogInWithFriends(server);
        var kept = server.Server.Kept();
        var body = Party(order, name, party);
        // Calling the party open in the request must not open it.
        body.isEnabled = true;

        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<pComradePresetSaveReturn>(UrlApi.ComradePresetSave, body)));
        Assert.Equal(eErrorCode.NOT_ENOUGH_CURRENCY, await Refusals.CodeOf(player.Get<cPlayGoods>(UrlApi.ComradePresetBuy)));
        Assert.Equal(kept, server.Server.Kept());
    }

    [Fact]
    public async Task AClosedPartyNeverBecomesTheMainOne()
    {
        await using var server = new TestServer();
        var player = await LogInWithFriends(server);
        var user = (await player.Get<dPlayData>(UrlApi.Play)).playUser!;

        // Order 3 is open and sticks. The save with 5 goes through, but the choice stays at 3.
        foreach (var order in (int[])[3, 5])
        {
            user.comradePresetOrder = order;
            await player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData { playUser = user });
        }

        Assert.Equal(3, (await player.Get<dPlayData>(UrlApi.Play)).playUser!.comradePresetOrder);
    }

    static async Task<GameClient> LogInWithFriends(TestServer server)
    {
        var player = await server.LogIn();
        server.Server.Change(state =>
        {
            state.playCurrency.soulStone = 100;
            state.playComrade.datas[Friend] = new(Friend, have: true, level: 1, curExp: 0);
            state.playComrade.datas[Other] = new(Other, have: true, level: 1, curExp: 0);
        });
        return player;
    }

    static pComradeReinData Presses((int Level, int Exp) before, (int Level, int Exp) after, long souls) => new()
    {
        id = Friend,
        befLevel = before.Level,
        befExp = before.Exp,
        aftLevel = after.Level,
        aftExp = after.Exp,
        soulUsed = souls,
    };

    /// <summary>
    /// A place left empty is given as -1.
    /// </summary>
    static pComradePresetSave Party(int order, string name, params int[] party) => new() { order = order, name = name, party = party };
}
