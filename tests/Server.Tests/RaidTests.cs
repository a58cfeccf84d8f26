using System.Numerics;
using XemDataFormat;

namespace Server.Tests;

public class RaidTests
{
    [Fact]
    public async Task FourPlayersRaidTogether()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, dina) = await RoomTests.Enter(server);
        server.Server.Tables.System.sysRaidStage![0].hpBoss = 1;
        server.Server.Change(player => (player.playRaid, player.playCurrency.ring) = player.Id switch
        {
            var id when id == anna.Id => (new cPvePlay { spawn = 1 }, 0),
            var id when id == bert.Id => (new cPvePlay { dailyJoin = 4 }, 30),
            var id when id == cleo.Id => (new cPvePlay { join = 2 }, 30),
            _ => (new cPvePlay { dailyJoin = 3 }, 4),
        });
        var code = (await anna.Game.Get<cPveOpenReturn>(UrlApi.RaidRoomOpen)).code;
        Fill(code, anna, bert, cleo, dina);

        var fight = new pPveResult { code = code, diff = 1, joinUser = [.. new[] { anna, bert, cleo, dina }.Select(player => new pPveUser { uid = player.Id, battlePower = "9999999999" })] };
        var reply = await anna.Game.Post<pPveResultReturn>(UrlApi.RaidResult, fight);

        Assert.True(reply.playRaidRoom is { clear: true, playTime: 1 } room && room.remainHp.IsZero);
        Assert.Equal([0, 20, 30, 4], reply.raidResult!.Select(result => result.playCurrency!.ring));
        Assert.Equal([(0, 1, 0), (0, 0, 5), (1, 0, 1), (0, 0, 3)], reply.raidResult!.Select(result => (result.playRaid!.join, result.playRaid.dailySpawn, result.playRaid.dailyJoin)));
        Assert.Equal([1, 1, 1, 0], reply.raidResult!.Select(result => result.playRaid!.dailyClear));

        // Who couldn't pay only looked on.
        var spoils = Letters(server);
        Assert.Equal([anna.Id, bert.Id, cleo.Id], spoils.Keys);
        Assert.All(reply.raidResult!.Take(3), result => Assert.Equal((result.playRaidResult!.rewardType, result.playRaidResult.rewardValue), spoils[result.uid]));
        Assert.True(reply.raidResult![3].playRaidResult is { rank: 4, rewardType: 0 });
    }

    /// <summary>Whatever a host makes up, nobody is charged.</summary>
    [Fact]
    public async Task FightsAreForThoseInOnesOwnRoom()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, _) = await RoomTests.Enter(server);
        server.Server.Change(player => player.playRaid = new cPvePlay { spawn = 1, join = 1 });
        var code = (await anna.Game.Get<cPveOpenReturn>(UrlApi.RaidRoomOpen)).code;
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(bert.Game.Get<cPlayGoods>(UrlApi.RaidPromote)));
        Fill(code, anna, bert);
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(bert.Game.Get<cPlayGoods>(UrlApi.RaidPromote)));
        var before = server.Server.Kept();

        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 1, anna.Id, cleo.Id);
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 1, anna.Id, bert.Id, bert.Id);
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 1, bert.Id);
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 19, anna.Id);
        await Refuses(bert, eErrorCode.EMPTY_DATA, code, 1, bert.Id);
        server.Server.Change(player => player.playRaid.spawn = 0);
        await Refuses(anna, eErrorCode.NOT_ENOUGH_CURRENCY, code, 1, bert.Id, anna.Id);
        server.Server.Change(player => player.playRaid.spawn = 1);
        await bert.Game.Get<jBody>(string.Format(null, UrlApi.RaidRoomClose, code));
        Assert.True(server.Server.Rooms.Codes.IsOpen(anna.Id, code));
        await anna.Game.Get<jBody>(string.Format(null, UrlApi.RaidRoomClose, code));
        await Refuses(anna, eErrorCode.EMPTY_DATA, code, 1, anna.Id);
        Assert.Equal(before, server.Server.Kept());
    }

    [Theory]
    [InlineData(1000, 100, 100, true, 4)]
    [InlineData(7000, 100, 100, false, 30)]
    [InlineData(1, 100, 100, true, 1)]
    public void VerdictAddsUp(int hp, int power, int other, bool isWon, int seconds)
    {
        var fight = RaidRules.Fight(hp, [power, other, 0], 30, new Random(3));
        Assert.Equal((isWon, isWon ? BigInteger.Zero : hp - fight.Damages[0] - fight.Damages[1]), (fight.IsWon, fight.HpLeft));
        Assert.InRange(fight.Seconds, seconds, seconds + 2);
        Assert.True(fight.Damages[0] + fight.Damages[1] <= hp);
        Assert.Equal(3, fight.RankOf(2));
    }

    static async Task Refuses(BareClient host, eErrorCode code, string room, int level, params string[] players)
    {
        var fight = new pPveResult { code = room, diff = level, joinUser = Array.ConvertAll(players, id => new pPveUser { uid = id }) };
        Assert.Equal(code, await Refusals.CodeOf(host.Game.Post<pPveResultReturn>(UrlApi.RaidResult, fight)));
    }

    static void Fill(string code, BareClient host, params BareClient[] guests)
    {
        host.Rooms.Create(RoomTests.Room(code));
        host.Hear();
        foreach (var guest in guests)
        {
            guest.Rooms.Join(code);
            guest.Hear();
        }
    }

    static Dictionary<string, (eGoods, BigInteger)> Letters(TestServer server)
    {
        using var work = server.Server.Database.Begin().GetAwaiter().GetResult();
        return work.All($"select player, reward_type, reward_value from mail where title = 'mail_title_raid' order by id", row => (row.GetString(0), ((eGoods)row.GetInt32(1), BigInteger.Parse(row.GetString(2)))))
            .ToDictionary(letter => letter.Item1, letter => letter.Item2);
    }
}
