using System.Numerics;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class DuelTests
{
    static readonly DateTime NextMonth = new(2024, 5, 31, 15, 0, 0, DateTimeKind.Utc);

    /// <summary>Each is a request that no honest game sends, with the code that it gets.</summary>
    static readonly (string path, object? body, eErrorCode code)[] Forged =
    [
        (UrlApi.PvpMatchRefreshBattle, null, eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.PvpReward, null, eErrorCode.BAD_REQUEST_VALIDATION),
        ("/api/pvp/praise/1", null, eErrorCode.BAD_REQUEST_VALIDATION),
        ("/api/pvp/praise/4", null, eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.PvpSpec, Values(values => values.speed = 0), eErrorCode.NOT_MATCHED_SPEC),
        (UrlApi.PvpSpec, Values(values => values.attack = -1), eErrorCode.NOT_MATCHED_SPEC),
        (UrlApi.PvpSpec, Values(values => values.costumeView = 7), eErrorCode.NOT_MATCHED_SPEC),
        (UrlApi.PvpSpec, Values(values => values.skillRates = [1, 2, 3, 4]), eErrorCode.NOT_MATCHED_SPEC),
        (UrlApi.PvpSpec, Values(values => values.skillRates = [0, 0, 0, 0, 1000001]), eErrorCode.NOT_MATCHED_SPEC),
        (UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = "nobody", pvpSpec = Values() }, eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.PvpBattleFinish, Result("nobody", eBattleResult.Win, 60), eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.RankPVP, new pRankListData(eRankType.BattlePower, 50), eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.RankPVP, new pRankListData(eRankType.PVP, 0), eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.RankBattlePower, new pRankListData(eRankType.BattlePower, 51), eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.RankBattlePower, new pRankListData(eRankType.Bridge, 10), eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.BridgeStart, new pBridgeStartData { priceLevel = 1 }, eErrorCode.BAD_REQUEST_VALIDATION),
        (UrlApi.BridgeFinish, new pBridgeResultData { priceLevel = 1 }, eErrorCode.BAD_REQUEST_VALIDATION),
    ];

    [Fact]
    public async Task ForgedRequestsChangeNothing()
    {
        await using var server = Far();
        var player = await Named(server, "Ann");
        var rival = (await player.Get<dPvpData>(UrlApi.PvpInfo)).playPvpMatch!.matches[0].vsUserId;
        await player.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = rival, pvpSpec = Values() });
        var before = server.Server.Kept();

        (string, object?, eErrorCode)[] unlikely =
        [
            .. from duel in new[] { Result(rival, eBattleResult.Win, 50), Result(rival, eBattleResult.Draw, 51), Result(rival, eBattleResult.None, 50), Result(rival, eBattleResult.Lose, 101) }
               select (UrlApi.PvpBattleFinish, (object?)duel, eErrorCode.BAD_REQUEST_VALIDATION),
        ];
        foreach (var (path, body, code) in Forged.Concat(unlikely))
        {
            Assert.Equal((path, code), (path, await Refusals.CodeOf(body == null ? player.Get<jBody>(path) : player.Post<jBody>(path, body))));
        }

        Assert.Equal(before, server.Server.Kept());
    }

    [Fact]
    public async Task DuelsOpenInAreaSix()
    {
        await using var server = new TestServer();
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf((await server.LogIn()).Get<dPvpData>(UrlApi.PvpInfo)));
    }

    [Fact]
    public async Task SomebodyAloneHasFiveDuelsADay()
    {
        await using var server = Far();
        var player = await Named(server, "Ann");
        var data = await player.Get<dPvpData>(UrlApi.PvpInfo);
        Assert.Equal([750, 850, 1000, 1150, 1250], data.playPvpMatch!.matches.Select(rival => rival.point));
        Assert.Equal((202405, 202405, 5), (data.sysPvp!.id, data.playPvpMatch.pvpId, data.playPvpRecord!.joinFree));
        server.Server.Change(state => (state.playCurrency.battleTicket, state.playCurrency.battleCoin) = (2, 0));

        foreach (var rival in data.playPvpMatch.matches)
        {
            var duel = await player.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = rival.vsUserId, pvpSpec = Values() });
            Assert.Equal((rival.playerName, rival.strength), (duel.enemyName, duel.enemySpec!.attack)); // the player's own is 100
            await player.Post<pPvpResultReturn>(UrlApi.PvpBattleFinish, Result(rival.vsUserId, eBattleResult.Lose, 40));
        }

        // A lost duel may be fought again, for tickets that grow dearer: one, and then two.
        var again = new pPvpStartData { vsUserId = data.playPvpMatch.matches[0].vsUserId, pvpSpec = Values() };
        Assert.Equal(1, (await player.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, again)).playCurrency!.battleTicket);
        Assert.Equal(eErrorCode.NOT_ENOUGH_CURRENCY, await Refusals.CodeOf(player.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, again)));
        var won = await player.Post<pPvpResultReturn>(UrlApi.PvpBattleFinish, Result(again.vsUserId, eBattleResult.Win, 51));
        Assert.Equal((1, 1, 45L, 1, 5), (won.myRank, won.totalRank, won.playCurrency!.battleCoin, won.playPvpRecord!.winCount, won.playPvpRecord.loseCount));
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, again)));

        Assert.Equal(3, (await player.Get<pPvpMatchListReturn>(UrlApi.PvpMatchRefreshBattle)).playPvpMatch!.refreshFree);
        Assert.Equal(2, (await player.Get<pPvpMatchListReturn>(UrlApi.PvpMatchRefreshFree)).playPvpMatch!.refreshFree);
    }

    /// <summary>A game that missed the answer with its new rivals gets some with the list that it asks for next.</summary>
    [Fact]
    public async Task ListWithoutAnybodyToFightIsRenewed()
    {
        await using var server = Far();
        var player = await Named(server, "Ann");
        await player.Get<dPvpData>(UrlApi.PvpInfo);
        server.Server.Change(state => Array.ForEach(state.duels.rivals, rival => rival.card.battleResult = eBattleResult.Lose));
        server.Server.Change(state => state.duels.rivals[0].card.battleResult = eBattleResult.None);
        Assert.Equal(4, await Fought());

        server.Server.Change(state => state.duels.rivals[0].card.battleResult = eBattleResult.Win);
        Assert.Equal(0, await Fought());

        async Task<int> Fought() =>
            (await player.Get<dPvpData>(UrlApi.PvpInfo)).playPvpMatch!.matches.Count(rival => rival.battleResult != eBattleResult.None);
    }

    /// <summary>Players meet when they are about as strong and have about as many points.</summary>
    [Fact]
    public async Task PlayersOfOneStrengthAreRivals()
    {
        await using var server = Far();
        var (ann, bob) = (await Named(server, "Ann"), await Named(server, "Bob"));
        await bob.Post<jBody>(UrlApi.PvpSpec, Values(values => values.attack = 77));

        var rivals = (await ann.Get<dPvpData>(UrlApi.PvpInfo)).playPvpMatch!.matches;

        Assert.Equal(5, rivals.Length);
        var duel = await ann.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = Assert.Single(rivals, rival => rival.playerName == "Bob").vsUserId, pvpSpec = Values() });
        Assert.Equal(77, duel.enemySpec!.attack);

        server.Server.Database.Run($"update player_card set power = {Boards.Bytes(1)} where spec is not null");
        Assert.DoesNotContain((await ann.Get<pPvpMatchListReturn>(UrlApi.PvpMatchRefreshFree)).playPvpMatch!.matches, rival => rival.playerName == "Bob");
    }

    /// <summary>The player's own attack is 100, and both cards say the same.</summary>
    [Theory]
    [InlineData(200, 1, 200)]
    [InlineData(201, 1, 100)]
    [InlineData(1, 3e38f, 100)]
    public async Task WhoseValuesAreFarBeyondHisCardFightsAsThatSays(int attack, float speed, int met)
    {
        await using var server = Far();
        var (ann, bob) = (await Named(server, "Ann"), await Named(server, "Bob"));
        await bob.Post<jBody>(UrlApi.PvpSpec, Values(values => (values.attack, values.speed) = (attack, speed)));
        var rival = (await ann.Get<dPvpData>(UrlApi.PvpInfo)).playPvpMatch!.matches.Single(rival => rival.playerName == "Bob").vsUserId;

        var duel = await ann.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = rival, pvpSpec = Values() });

        Assert.Equal((met, 1), (duel.enemySpec!.attack, duel.enemySpec.speed));
    }

    [Fact]
    public async Task NobodyTakesATravellersName()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        Assert.Equal(eErrorCode.DUPLICATED_NAME, await Refusals.CodeOf(player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("dogEAR"))));
    }

    /// <summary>The winner is paid for the first place, once; the other one for his. Both begin the new month alike.</summary>
    [Fact]
    public async Task MonthEndsForEachWhenHeComesBack()
    {
        await using var server = Far();
        var (ann, bob) = (await Named(server, "Ann"), await Named(server, "Bob"));
        await Fight(ann, eBattleResult.Win, 60);
        await Fight(bob, eBattleResult.Lose, 40);
        Assert.Equal(30, await Diamonds(() => ann.Get<pPvpPraiseReturn>("/api/pvp/praise/1"), ann));
        Assert.Equal(0, await Diamonds(() => ann.Get<pPvpPraiseReturn>("/api/pvp/praise/1"), ann));

        server.Now = NextMonth;
        var (first, second) = (await ann.Get<dPvpData>(UrlApi.PvpInfo), await bob.Get<dPvpData>(UrlApi.PvpInfo));

        Assert.Equal((202406, 1000), (first.sysPvp!.id, first.playPvpMatch!.matches[2].point));
        Assert.Equal((202405, 1, 2, true), Last(first));
        Assert.Equal((202405, 2, 2, true), Last(second));
        Assert.Equal(300, await Diamonds(() => ann.Get<pPvpRewardReturn>(UrlApi.PvpReward), ann));
        Assert.Equal(0, await Diamonds(() => ann.Get<pPvpRewardReturn>(UrlApi.PvpReward), ann));
        Assert.Equal(250, await Diamonds(() => bob.Get<pPvpRewardReturn>(UrlApi.PvpReward), bob));
        Assert.Equal(0, (await ann.Post<pRankListReturn>(UrlApi.RankPVP, new pRankListData(eRankType.PVP, 50))).myRank);

        static (int, int, int, bool) Last(dPvpData data) =>
            (data.playPvpRecord!.prevPvpId, data.playPvpRecord.prevMyRank, data.playPvpRecord.prevTotalRank, data.playPvpRecord.prevRewardAvail);
    }

    static async Task<long> Diamonds(Func<Task> pay, GameClient player)
    {
        var before = (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.diaFree;
        await pay();
        return (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.diaFree - before;
    }

    static async Task Fight(GameClient player, eBattleResult result, int share)
    {
        var rival = (await player.Get<dPvpData>(UrlApi.PvpInfo)).playPvpMatch!.matches[0].vsUserId;
        await player.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = rival, pvpSpec = Values() });
        await player.Post<pPvpResultReturn>(UrlApi.PvpBattleFinish, Result(rival, result, share));
    }

    static TestServer Far() => new(options => options.Begin = new RoadPoint(6, 1));

    static async Task<GameClient> Named(TestServer server, string name)
    {
        var player = await server.LogIn(name);
        await player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData(name));
        return player;
    }

    static pPvpResult Result(string rival, eBattleResult result, int share) =>
        new() { vsUserId = rival, battleResult = result, damageRatio = share, vsDamageRatio = 100 - share };

    static cPvpSpec Values(Action<cPvpSpec>? change = null)
    {
        var values = new cPvpSpec { weaponView = -1, costumeView = -1, attack = 100, speed = 1, skillPowers = new BigInteger[5], skillRates = new int[5] };
        change?.Invoke(values);
        return values;
    }
}
