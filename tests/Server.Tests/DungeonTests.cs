using System.Numerics;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class DungeonTests
{
    const string Tower = UrlApi.TowerClear;

    /// <summary>The player stands at 8-1: he has cleared 24 floors, and of each dungeon a level for each area since it opened.</summary>
    static TestServer Far() => new(options => options.Begin = new RoadPoint(8, 1));

    public static TheoryData<string, string, int, eGoods, long> Runs => new()
    {
        { Tower, UrlApi.TowerFail, 25, eGoods.Dia, 100 },
        { UrlApi.GoldDgClear, UrlApi.GoldDgFail, 6, eGoods.None, 0 },
        { UrlApi.SoulDgClear, UrlApi.SoulDgFail, 3, eGoods.SoulStone, 120 },
        { UrlApi.RelicDgClear, UrlApi.RelicDgFail, 2, eGoods.RelicStone, 30 },
    };

    [Theory]
    [MemberData(nameof(Runs))]
    public async Task AWonRunPaysAndTakesItsEntryAndALostOneCountsOnly(string clear, string fail, int level, eGoods goods, long reward)
    {
        await using var server = Far();
        var player = await server.LogIn();
        var before = await player.Get<dPlayData>(UrlApi.Play);
        var (wallet, play) = (before.playCurrency!, PlayOf(before, clear));

        var lost = await player.Post<pDgFinishReturn>(fail, Run(level, isClear: false));
        var won = await player.Post<pDgFinishReturn>(clear, Run(level, gold: 777));

        Assert.Equal((play.join, 0, 1, play.clearDiff), Counts(PlayOf(lost, clear)));
        Assert.Equal(Held(wallet, goods), Held(lost.playCurrency!, goods));
        Assert.Equal((play.join - 1, 1, 1, level), Counts(PlayOf(won, clear)));
        Assert.Equal(Held(wallet, goods) + reward, Held(won.playCurrency!, goods));
        Assert.Equal(clear is Tower or UrlApi.GoldDgClear ? 777 : wallet.gold, won.playCurrency!.gold);
    }

    /// <summary>The best run of the diamond dungeon stays a set: level, share and reward of one run.</summary>
    [Theory]
    [InlineData(5, 249999, 0, 4, 1000000)]
    [InlineData(5, 500000, 80, 4, 1000000)]
    [InlineData(5, 1000000, 400, 5, 1000000)]
    public async Task DiamondsArePaidForTheShareAndASkipPaysTheBestRun(int level, int rate, int reward, int bestLevel, int bestRate)
    {
        await using var server = Far();
        var player = await server.LogIn();
        var before = (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.diaFree;

        var won = await player.Post<pDgFinishReturn>(UrlApi.DiaDgClear, Run(level, isClear: false, rate: rate));
        Assert.Equal(before + reward, won.playCurrency!.diaFree);
        Assert.Equal((bestLevel, bestRate), (won.playDgDia!.clearDiff, won.playDgDia.clearRate));

        server.Now = server.Now.AddDays(1);
        await player.Get<pAttendReturn>(UrlApi.Attend);
        before = (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.diaFree;
        var skipped = await player.Post<pDgFinishReturn>(UrlApi.DiaDgClear, Skip(level: 19, rate: 1000000));
        Assert.Equal(before + won.playDgDia.clearRewardMax, skipped.playCurrency!.diaFree);
    }

    [Fact]
    public async Task GearIsPaidForEachWaveAndTheLastOneClearsTheLevel()
    {
        await using var server = Far();
        var player = await server.LogIn();
        var before = Copies(await player.Get<dPlayData>(UrlApi.Play));

        var part = await player.Post<pDgFinishReturn>(UrlApi.EquipDgClear, Run(5, isClear: false, stage: 3));
        var all = await player.Post<pDgFinishReturn>(UrlApi.EquipDgClear, Run(5, isClear: false, stage: 20));

        Assert.Equal((3, 4), (part.resultWeapon!.Length + part.resultCostume!.Length, part.playDgGear!.clearDiff));
        Assert.Equal((20, 5), (all.resultWeapon!.Length + all.resultCostume!.Length, all.playDgGear!.clearDiff));
        Assert.Equal(before + 23, Copies(await player.Get<dPlayData>(UrlApi.Play)));
    }

    /// <summary>Whole levels count, and the run may end beyond the best one. It is a Wednesday, on which the event adds half.</summary>
    [Theory]
    [InlineData(1, 999999, 0, 3)]
    [InlineData(4, 400000, 270, 4)]
    [InlineData(9, 1000000, 465, 9)]
    public async Task ProteinIsPaidForTheLastWholeLevel(int level, int rate, int reward, int best)
    {
        await using var server = Far();
        var player = await server.LogIn();
        var before = (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.protein;

        var reply = await player.Post<pDgFinishReturn>(UrlApi.ProteinDgClear, Run(level, isClear: false, rate: rate));

        Assert.Equal((before + reward, best), (reply.playCurrency!.protein, reply.playDgProtein!.clearDiff));
    }

    [Fact]
    public async Task EqualSkipsAreSeparateRunsUntilTheFreeEntriesAndTicketsAreGone()
    {
        await using var server = Far();
        var player = await server.LogIn();
        var before = (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!;
        var (souls, tickets) = (before.soulStone, before.dgTicket);

        for (var run = 1; run <= 4; run++)
        {
            var wallet = (await player.Post<pDgFinishReturn>(UrlApi.SoulDgClear, Skip())).playCurrency!;
            Assert.Equal((souls + run * 90, tickets - (run == 4 ? 1 : 0)), (wallet.soulStone, wallet.dgTicket));
        }

        Assert.Equal(eErrorCode.NOT_ENOUGH_DG_JOIN, await Refusals.CodeOf(player.Post<pDgFinishReturn>(UrlApi.SoulDgClear, Skip())));
        server.Server.Change(player => (player.playCurrency.dgTicket, player.playDgPisa.join, player.playDgPisa.dailyClear) = (0, 0, 3));
        Assert.Equal(eErrorCode.NOT_ENOUGH_CURRENCY, await Refusals.CodeOf(player.Post<pDgFinishReturn>(Tower, Run(25))));
    }

    [Fact]
    public async Task AFloorWhoseAnswerGotLostIsNeitherPaidNorCountedAgain()
    {
        await using var server = Far();
        var player = await server.LogIn();
        await player.Post<pDgFinishReturn>(Tower, Run(25));
        var before = server.Server.Kept();

        var reply = await player.Post<pDgFinishReturn>(Tower, Run(25));

        Assert.Equal((25, before), (reply.playDgPisa!.clearDiff, server.Server.Kept()));
    }

    public static TheoryData<string, pDgJoinFinishData, eErrorCode> Forged => new()
    {
        { Tower, Skip(), eErrorCode.BAD_REQUEST_VALIDATION },
        { Tower, Run(25, isClear: false), eErrorCode.BAD_REQUEST_VALIDATION },
        { Tower, Run(26), eErrorCode.NOT_MATCHED_DG_DIFF },
        { Tower, Run(23), eErrorCode.NOT_MATCHED_DG_DIFF },
        { Tower, Run(25, gold: -1), eErrorCode.BAD_REQUEST_VALIDATION },
        { UrlApi.GoldDgClear, Skip(level: 6), eErrorCode.NOT_MATCHED_DG_DIFF },
        { UrlApi.GoldDgClear, Run(0), eErrorCode.NOT_MATCHED_DG_DIFF },
        { UrlApi.DiaDgClear, Run(5, rate: 1000001), eErrorCode.BAD_REQUEST_VALIDATION },
        { UrlApi.DiaDgClear, Run(5, rate: -1), eErrorCode.BAD_REQUEST_VALIDATION },
        { UrlApi.EquipDgClear, Skip(), eErrorCode.BAD_REQUEST_VALIDATION },
        { UrlApi.EquipDgClear, Run(5, stage: 21), eErrorCode.BAD_REQUEST_VALIDATION },
        { UrlApi.SoulDgClear, Run(3, isClear: false), eErrorCode.BAD_REQUEST_VALIDATION },
        { UrlApi.ProteinDgClear, Run(999), eErrorCode.NOT_MATCHED_DG_DIFF },
        { UrlApi.RelicDgClear, Run(2, preset: 4), eErrorCode.BAD_REQUEST_VALIDATION },
        { UrlApi.RelicDgFail, Run(3, isClear: false), eErrorCode.NOT_MATCHED_DG_DIFF },
    };

    [Theory]
    [MemberData(nameof(Forged))]
    public async Task WhatNoGameReportsIsRefusedAndChangesNothing(string path, pDgJoinFinishData body, eErrorCode code)
    {
        await using var server = Far();
        var player = await server.LogIn();
        var before = server.Server.Kept();

        Assert.Equal(code, await Refusals.CodeOf(player.Post<pDgFinishReturn>(path, body)));
        Assert.Equal(before, server.Server.Kept());
    }

    [Fact]
    public async Task ANewPlayerEntersNoDungeon()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();

        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<pDgFinishReturn>(Tower, Run(1))));
    }

    static pDgJoinFinishData Run(int level, bool isClear = true, int rate = 0, int stage = 0, int preset = 1, int gold = 0) =>
        new() { diff = level, isClear = isClear, rate = rate, stage = stage, partyPreset = preset, aftGold = gold };

    static pDgJoinFinishData Skip(int level = 2, int rate = 0) => new() { isSkip = true, diff = level, rate = rate, partyPreset = 1 };

    static (int, int, int, int) Counts(cDgPlay play) => (play.join, play.dailyClear, play.dailyFail, play.clearDiff);

    static cDgPlay PlayOf(dPlayData data, string path) => path switch
    {
        Tower => data.playDgPisa!,
        UrlApi.GoldDgClear => data.playDgGold!,
        UrlApi.SoulDgClear => data.playDgSoulStone!,
        _ => data.playDgRelic!,
    };

    static cDgPlay PlayOf(pDgFinishReturn reply, string path) => path switch
    {
        Tower => reply.playDgPisa!,
        UrlApi.GoldDgClear => reply.playDgGold!,
        UrlApi.SoulDgClear => reply.playDgSoulStone!,
        _ => reply.playDgRelic!,
    };

    static BigInteger Held(cPlayGoods wallet, eGoods goods) => Purse.Has(goods) ? new Purse(wallet, goods).Held : 0;

    /// <summary>An item itself is a copy, too.</summary>
    static int Copies(dPlayData data) =>
        data.playWeapon!.Sum(item => item.count + (item.have ? 1 : 0)) + data.playCostume!.Sum(item => item.count + (item.have ? 1 : 0));
}
