/*
 * Plays the dungeon of the month through requests to a running server: runs cost tries and earn
 * points, points unlock rewards, and months open and close with the clock. Each test starts its
 * own server through Far, reports fights through Run or claims rewards, and reads the outcome from
 * the reply, a later request or the server's state. Time stands still until a test moves Now, so
 * the clock must be set before the request it should affect.
 */
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class ThemeTests
{
    /// <summary>The dungeon of the month in which the tests play.</summary>
    public const int Month = 202405;

    /// <summary>Two bonus friends come along, one of them grown up; the third is no bonus friend.</summary>
    [Fact]
    public async Task EveryRunTakesATryAndAWonOneBringsPointsAlsoForFriends()
    {
        await using var server = Far();
        var player = await LogIn(server);
        var month = (await player.Get<dThemeDgData>(UrlApi.ThemeDgInfo)).sysThemeDg!.Single();
        server.Server.Change(state =>
        {
            var friends = month.bonusComrades;
            // Levels 19 and 20 lie on both sides of a step: the first friend adds 5 points to a
            // won run, the other one 10.
            Rewards.Entry(state.playComrade, friends[0], () => new cComradePlaySub(friends[0])).level = 19;
            Rewards.Entry(state.playComrade, friends[2], () => new cComradePlaySub(friends[2])).level = 20;
            // Requests number the presets from one and the state from zero, so index 1 is the
            // party that preset 2 names below.
            state.playComradePreset[1].party = [friends[2], friends[0], IdPreset.Comrade + 2];
            state.playComradePreset[1].isEnabled = true;
        });

        // A lost run uses up one of the three tries but leaves points and best cleared level at
        // zero.
        Assert.Equal((2, 0, 0), Told(await Run(player, 21, clear: false)));
        Assert.Equal((1, 40 + 5 + 10, 4), Told(await Run(player, 4, preset: 2)));
        // Level 3 gives 3 * 10 points and the empty party nothing, so 55 becomes 85; the best
        // cleared level stays 4.
        Assert.Equal((0, 55 + 30, 4), Told(await Run(player, 3)));
        Assert.Equal(eErrorCode.NOT_ENOUGH_DG_JOIN, await Refusals.CodeOf(Run(player, 1)));

        // The new day brings back three tries and clears the daily count, while the points and the
        // two wins stay.
        server.Now = server.Now.AddDays(1);
        await player.Get<pAttendReturn>(UrlApi.Attend);
        var listed = (await player.Get<dThemeDgData>(UrlApi.ThemeDgInfo)).playThemeDg!.Single();
        Assert.Equal((3, 85, 1, 0, 2), (listed.join, listed.point, listed.partyPreset, listed.dailyClear, listed.clearCount));
    }

    /// <summary>
    /// Levels count the rewards from one, and 0 claims those reached so far. With 350 points that
    /// is the first three; the second is already taken, so 2 * 100 diamonds are paid. Level 21 lies
    /// beyond the 20 rewards.
    /// </summary>
    [Theory]
    [InlineData(299, 3, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(300, 3, eErrorCode.NONE, 100)]
    [InlineData(350, 0, eErrorCode.NONE, 200)]
    [InlineData(350, 2, eErrorCode.NONE, 0)]
    [InlineData(350, 21, eErrorCode.BAD_REQUEST_VALIDATION, 0)]
    public async Task ARewardIsPaidOnceFromItsPointsOn(int points, int level, eErrorCode refused, int diamonds)
    {
        await using var server = Far();
        var player = await server.LogIn();
        server.Server.Change(state =>
        {
            state.playThemeDg = [new cThemeDgPlay(Month, 20) { point = points }];
            state.playThemeDg[0].rewardGet![1] = true;
        });
        var before = (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.diaFree;
        var claim = new pThemeRewardData { dungeonId = Month, level = level, aftGold = 7 };

        if (refused != eErrorCode.NONE)
        {
            Assert.Equal(refused, await Refusals.CodeOf(player.Post<pThemeRewardReturn>(UrlApi.ThemeDgReward, claim)));
            return;
        }

        await player.Post<pThemeRewardReturn>(UrlApi.ThemeDgReward, claim);
        // Sending the same claim again must not raise the diamonds a second time; the gold ends at
        // the 7 the claim reported.
        var again = await player.Post<pThemeRewardReturn>(UrlApi.ThemeDgReward, claim);
        Assert.Equal((before + diamonds, 7), (again.playCurrency!.diaFree, again.playCurrency.gold));
        Assert.Equal(level == 0 ? 3 : level == 2 ? 1 : 2, again.playThemeDg!.rewardGet!.Count(taken => taken));
    }

    /// <summary>May ends on the 31st at 15:00 UTC, when a fight of 60 seconds may just have begun.</summary>
    [Theory]
    [InlineData(-1, true)]
    [InlineData(119, true)]
    [InlineData(121, false)]
    public async Task AFightThatBeganInTimeStillCounts(int seconds, bool isTaken)
    {
        await using var server = Far();
        var player = await LogIn(server);
        server.Now = new DateTime(2024, 5, 31, 15, 0, 0, DateTimeKind.Utc).AddSeconds(seconds);

        var run = Run(player, 1);
        var claim = player.Post<pThemeRewardReturn>(UrlApi.ThemeDgReward, new pThemeRewardData { dungeonId = Month });
        if (isTaken)
        {
            Assert.Equal((2, 10, 1), Told(await run));
        }
        else
        {
            Assert.Equal(eErrorCode.EMPTY_DATA, await Refusals.CodeOf(run));
        }

        // Only the run has extra time: at 119 seconds it still counts, yet a claim for May is
        // already refused.
        if (seconds > 0)
        {
            Assert.Equal(eErrorCode.EMPTY_DATA, await Refusals.CodeOf(claim));
        }

    }

    [Fact]
    public async Task OldMonthsAreForgotten()
    {
        await using var server = Far();
        var player = await LogIn(server);
        for (var month = 0; month < 3; month++)
        {
            // Adding to the month number works because 202405 to 202407 stay within one year. The
            // clock moves after each run, so the loop ends in August.
            await Run(player, 1, dungeon: Month + month);
            server.Now = server.Now.AddMonths(1);
        }

        await player.Get<pAttendReturn>(UrlApi.Attend);
        server.Server.Change(state => Assert.Equal([Month + 1, Month + 2], state.playThemeDg.Select(play => play.dungeonId)));
    }

    /// <summary>
    /// Level 21 is playable, so 0 and 22 are the nearest values outside the range; June's dungeon
    /// is refused while the clock stands in May.
    /// </summary>
    [Theory]
    [InlineData(0, 1, Month, eErrorCode.NOT_MATCHED_DG_DIFF)]
    [InlineData(22, 1, Month, eErrorCode.NOT_MATCHED_DG_DIFF)]
    [InlineData(1, 5, Month, eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData(1, 1, Month + 1, eErrorCode.EMPTY_DATA)]
    public async Task WhatNoGameReportsChangesNothing(int level, int preset, int dungeon, eErrorCode code)
    {
        await using var server = Far();
        var player = await server.LogIn();
        var before = server.Server.Kept();

        Assert.Equal(code, await Refusals.CodeOf(Run(player, level, preset, dungeon: dungeon)));
        Assert.Equal(before, server.Server.Kept());
    }

    /// <summary>
    /// The starting point has to be set in this callback, which runs before the server starts.
    /// </summary>
    static TestServer Far() => new(options => options.Begin = new RoadPoint(8, 1));

    /// <summary>The first party is empty: nobody brings points.</summary>
    static async Task<GameClient> LogIn(TestServer server)
    {
        var player = await server.LogIn();
        server.Server.Change(state => state.playComradePreset[0].party = [-1, -1, -1]);
        return player;
    }

    static Task<pThemeDgFinishReturn> Run(GameClient player, int level, int preset = 1, bool clear = true, int dungeon = Month) =>
        player.Post<pThemeDgFinishReturn>(UrlApi.ThemeDgResult, new pThemeDgFinishData(dungeon, level, preset, clear));

    /// <summary>
    /// Gives the tries left, the points in total and the highest level cleared.
    /// </summary>
    static (int, int, int) Told(pThemeDgFinishReturn reply) => (reply.playThemeDg!.join, reply.playThemeDg.point, reply.playThemeDg.clearDiff);
}
