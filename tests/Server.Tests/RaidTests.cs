using System.Numerics;
using XemDataFormat;
using static XemDataFormat.RaidMultiplayer;

namespace Server.Tests;

public class RaidTests
{
    [Fact]
    public async Task FourPlayersRaidTogether()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, dina) = await RoomTests.Enter(server);
        server.Server.Tables.System.sysRaidStage![2].hpBoss = 1;
        server.Server.Change(player => (player.playRaid, player.playCurrency.ring) = player.Id switch
        {
            var id when id == anna.Id => (new cPvePlay { spawn = 1 }, 0),
            var id when id == bert.Id => (new cPvePlay { dailyJoin = 4 }, 30),
            var id when id == cleo.Id => (new cPvePlay { join = 2 }, 30),
            _ => (new cPvePlay { dailyJoin = 3 }, 4),
        });
        var code = (await anna.Game.Get<cPveOpenReturn>(UrlApi.RaidRoomOpen)).code;
        Fill(code, anna, bert, cleo, dina);

        var fight = new pPveResult { code = code, diff = 3, joinUser = [.. new[] { anna, bert, cleo, dina }.Select(player => new pPveUser { uid = player.Id, battlePower = "9999999999" })] };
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
        server.Server.Change(player => (player.playRaid, player.playCurrency.diaFree) = (new cPvePlay { spawn = 1, join = 1 }, 10));
        var code = (await anna.Game.Get<cPveOpenReturn>(UrlApi.RaidRoomOpen)).code;
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(bert.Game.Get<cPlayGoods>(UrlApi.RaidPromote)));
        Fill(code, anna, bert);
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(bert.Game.Get<cPlayGoods>(UrlApi.RaidPromote)));
        var before = server.Server.Kept();

        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 3, anna.Id, cleo.Id);
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 3, anna.Id, bert.Id, bert.Id);
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 3, bert.Id);
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 19, anna.Id);
        await Refuses(bert, eErrorCode.EMPTY_DATA, code, 3, bert.Id);
        server.Server.Change(player => player.playRaid.spawn = 0);
        await Refuses(anna, eErrorCode.NOT_ENOUGH_CURRENCY, code, 3, bert.Id, anna.Id);
        server.Server.Change(player => player.playRaid.spawn = 1);
        await bert.Game.Get<jBody>(string.Format(null, UrlApi.RaidRoomClose, code));
        Assert.True(server.Server.Rooms.Codes.IsOpen(anna.Id, code));
        await anna.Game.Get<jBody>(string.Format(null, UrlApi.RaidRoomClose, code));
        await Refuses(anna, eErrorCode.EMPTY_DATA, code, 3, anna.Id);
        Assert.Equal(before, server.Server.Kept());
    }

    /// <summary>A guest pays for the fights for which he has said that he is ready, each time anew.</summary>
    [Fact]
    public async Task GuestsFightWhenTheySaySo()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, _) = await RoomTests.Enter(server);
        server.Server.Change(player => player.playRaid = new cPvePlay { spawn = 9, join = 9 });
        var code = (await anna.Game.Get<cPveOpenReturn>(UrlApi.RaidRoomOpen)).code;
        Fill(code, anna, bert, cleo);
        cleo.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, false));
        cleo.Hear();
        anna.Hear();
        anna.Rooms.SetPlayer(anna.Rooms.Room!.Find(3)!, RoomProperty.Of(PLAYER_READY, true));
        anna.Hear();
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 3, anna.Id, bert.Id, cleo.Id);
        Assert.Equal(["Cleo IsPlayerReady"], anna.Hear());
        Assert.False(anna.Rooms.Room.Find(3)!.Properties.Flag(PLAYER_READY));

        cleo.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));
        cleo.Hear();
        var fight = Fight(code, 3, anna.Id, bert.Id, cleo.Id);
        await anna.Game.Post<pPveResultReturn>(UrlApi.RaidResult, fight, "key");
        var reply = await anna.Game.Post<pPveResultReturn>(UrlApi.RaidResult, fight, "key");
        Assert.Equal([8, 8], reply.raidResult!.Skip(1).Select(result => result.playRaid!.join));
        Assert.Equal(["Cleo IsPlayerReady"], anna.Hear());

        // The next fight needs a new word; the host may take it back.
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 3, anna.Id, bert.Id);
        bert.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));
        bert.Hear();
        anna.Rooms.SetPlayer(anna.Rooms.Room.Find(2)!, RoomProperty.Of(PLAYER_READY, false));
        anna.Hear();
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 3, anna.Id, bert.Id);

        // Nor does anybody fight a boss that he wasn't shown when he got ready.
        bert.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));
        bert.Hear();
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 18, anna.Id, bert.Id);
        bert.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));
        bert.Hear();
        anna.Rooms.SetRoom(RoomProperty.Of(ROOM_LEVEL, 18));
        Assert.Equal([$"room {ROOM_LEVEL}", "Bert IsPlayerReady"], anna.Hear()[^2..]);
        bert.Rooms.SetOwn(new RoomProperty { key = PLAYER_READY, flag = true, number = 3 });
        bert.Hear();
        Assert.Empty(anna.Hear());
        await Refuses(anna, eErrorCode.BAD_REQUEST_VALIDATION, code, 18, anna.Id, bert.Id);

        // A host can't make up what a guest owns.
        anna.Rooms.Call(new RoomCall { name = RaidCalls.SetGoods, texts = ["{\"diaFree\":-2}"], target = 2 });
        anna.Rooms.Call(new RoomCall { name = RaidCalls.LoadRaidPlayData, texts = ["{}"], target = 2 });
        anna.Hear();
        var told = bert.Hear()[^2..];
        var (wallet, record) = (reply.raidResult![1].playCurrency!, reply.raidResult[1].playRaid!);
        Assert.Equal([$"SetGoods! {RecordJson.WriteText(wallet)}", $"LoadRaidPlayData! {RecordJson.WriteText(record)}"], told);
    }

    [Fact]
    public async Task APaidCallForHelpReachesAllRaidsOnce()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, _) = await RoomTests.Enter(server);
        cleo.Chat.Connect();
        cleo.Hear();
        cleo.Chat.Subscribe(ChatIds.ChannelPve);
        cleo.Hear();
        server.Server.Change(player => player.playCurrency.diaFree = 15);
        var code = (await anna.Game.Get<cPveOpenReturn>(UrlApi.RaidRoomOpen)).code;
        Fill(code, anna, bert);
        cleo.Hear();
        await anna.Game.Get<cPlayGoods>(UrlApi.RaidPromote, "key");
        var wallet = await anna.Game.Get<cPlayGoods>(UrlApi.RaidPromote, "key");
        Assert.Equal(5, wallet.diaFree);
        Assert.Equal([$"Anna: {code}"], cleo.Hear());
        Assert.StartsWith("SetRoomPromotedC! Anna ", Assert.Single(bert.Hear()));
        var call = (await server.Server.Chat.Latest(ChatIds.ChannelPve, 1))[0].message;
        Assert.Equal((eChatType.PromotePve, code, 3, 2), (call.type, call.message, call.level, call.count));

        server.Server.Change(player => player.playCurrency.diaFree = 1000);
        for (var i = 1; i < 10; i++)
        {
            Assert.Equal(eErrorCode.NONE, await Call());
        }

        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Call());
        server.Now = server.Now.AddMinutes(1);
        Assert.Equal(eErrorCode.NONE, await Call());

        Task<eErrorCode> Call() => Refusals.Outcome(anna.Game.Get<cPlayGoods>(UrlApi.RaidPromote));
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
        Assert.Equal(code, await Refusals.CodeOf(host.Game.Post<pPveResultReturn>(UrlApi.RaidResult, Fight(room, level, players))));
    }

    static pPveResult Fight(string room, int level, params string[] players) =>
        new() { code = room, diff = level, joinUser = Array.ConvertAll(players, id => new pPveUser { uid = id }) };

    /// <summary>Fills a room with guests who have got ready.</summary>
    static void Fill(string code, BareClient host, params BareClient[] guests)
    {
        host.Rooms.Create(RoomTests.Room(code));
        host.Hear();
        foreach (var guest in guests)
        {
            guest.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));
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
