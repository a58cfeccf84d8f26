using System.Numerics;
using XemDataFormat;
using static XemDataFormat.RaidMultiplayer;

namespace Server.Tests;

public class RoomTests
{
    [Fact]
    public async Task FourPlayersHearTheSameInTheSameOrder()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, dina) = await Enter(server);
        var code = server.Server.Rooms.Codes.Open(anna.Id);
        anna.Rooms.Create(Room(code));
        anna.Rooms.Call(new RoomCall { name = RaidCalls.SetRoomRemainTime, numbers = [180], isKept = true });
        anna.Rooms.Call(new RoomCall { name = RaidCalls.SetRoomRemainTime, numbers = [179], isKept = true });
        Assert.Equal(["created", "joined as 1 of 1", "SetRoomRemainTime! 180", "SetRoomRemainTime! 179"], anna.Hear());
        Assert.Equal([$"list {code}:1"], bert.Hear());

        bert.Rooms.SetOwn(RoomProperty.Of(PLAYER_POSITION, new Vector3(1, 2, 3)));
        bert.Rooms.Join(code);
        Assert.Equal(["joined as 2 of 2", "SetRoomRemainTime! 179"], bert.Hear());
        Assert.Equal(["Bert entered"], anna.Hear());
        Assert.Equal(new Vector3(1, 2, 3), anna.Rooms.Room!.Find(2)!.Properties.Place(PLAYER_POSITION));
        Assert.Equal(3, bert.Rooms.Room!.Properties.Number(ROOM_LEVEL));
        foreach (var player in new[] { cleo, dina })
        {
            player.Rooms.Join(code);
            player.Hear();
        }

        // A verdict: everybody's share is there before the room's result.
        _ = (anna.Hear(), bert.Hear(), cleo.Hear());
        foreach (var player in anna.Rooms.Room.Players)
        {
            anna.Rooms.SetPlayer(player, RoomProperty.Of(PLAYER_RANK, player.Actor), RoomProperty.Of(PLAYER_DEAL, new BigInteger(1e30)));
        }

        anna.Rooms.SetRoom(RoomProperty.Of(ROOM_LEFT_HP, BigInteger.Zero), RoomProperty.Of(ROOM_RESULT, true));
        string[] verdict = [.. new[] { "Anna", "Bert", "Cleo", "Dina" }.Select(name => $"{name} PlayerRank PlayerDeal"), "room RoomLeftHp RoomBattleResult"];
        Assert.All(new[] { anna, bert, cleo, dina }, player => Assert.Equal(verdict, player.Hear()));
        Assert.Equal(new BigInteger(1e30), dina.Rooms.Self.Properties.Big(PLAYER_DEAL));

        bert.Rooms.Leave();
        Assert.Equal(["left", "connected"], bert.Hear());
        Assert.Equal(["Bert left"], dina.Hear());
        Assert.Equal([anna.Id, cleo.Id, dina.Id], server.Server.Rooms.PlayersIn(anna.Id, code));
    }

    [Fact]
    public async Task LobbyShowsReopenedRoomLast()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, dina) = await Enter(server);
        var (first, second) = (server.Server.Rooms.Codes.Open(anna.Id), server.Server.Rooms.Codes.Open(bert.Id));
        anna.Rooms.Create(Room(first));
        anna.Hear();
        bert.Rooms.Create(Room(second));
        bert.Hear();
        cleo.Hear();
        anna.Rooms.SetDoor(new RoomDoor { isOpen = false, isVisible = false, maxPlayers = 4 });
        anna.Hear();
        Assert.Equal([$"list {first}:1 closed"], cleo.Hear());
        anna.Rooms.SetDoor(new RoomDoor { maxPlayers = 4 });
        anna.Hear();
        dina.Hear();
        dina.Rooms.JoinLobby();
        Assert.Equal(["lobby", $"list {second}:1 {first}:1"], dina.Hear());
        anna.Rooms.Leave();
        anna.Hear();
        Assert.Equal([$"list {first}:1", $"list -{first}"], cleo.Hear());
    }

    [Fact]
    public async Task HostWhoVanishesLeavesARoomWithoutAWayIn()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, dina) = await Enter(server);
        var code = server.Server.Rooms.Codes.Open(anna.Id);
        anna.Rooms.Create(Room(code));
        anna.Hear();
        foreach (var player in new[] { bert, cleo })
        {
            player.Rooms.Join(code);
            player.Hear();
        }

        bert.Hear();
        anna.Rooms.End();
        Assert.Equal(["Anna left", "master Bert"], await bert.Wait("master Bert"));
        Assert.Equal(["Anna left", "master Bert"], cleo.Hear());
        dina.Rooms.Join(code);
        Assert.Equal([$"list {code}:1", $"list {code}:2", $"list {code}:3", $"list -{code}", "not joined Closed"], dina.Hear());
        Assert.Empty(server.Server.Rooms.PlayersIn(anna.Id, code));
    }

    [Fact]
    public async Task RoomsAreOpenedUnderOnesOwnCodeThreeTimesAtMost()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, _) = await Enter(server);
        var codes = server.Server.Rooms.Codes;
        var code = codes.Open(anna.Id);
        bert.Rooms.Create(Room(code));
        Assert.Equal(["not created CodeRefused"], bert.Hear());
        for (var i = 0; i < 3; i++)
        {
            anna.Rooms.Create(Room(code));
            anna.Rooms.Leave();
            Assert.Equal(["created", "joined as 1 of 1"], anna.Hear());
            anna.Rooms.Leave();
            Assert.Equal(["left", "connected"], anna.Hear());
        }

        anna.Rooms.Create(Room(code));
        Assert.Equal(["not created CodeRefused"], anna.Hear());

        code = codes.Open(cleo.Id);
        codes.Close(anna.Id, code);
        Assert.True(codes.IsOpen(cleo.Id, code));
        server.Now = server.Now.AddMinutes(10);
        cleo.Hear();
        cleo.Rooms.Create(Room(code));
        Assert.Equal(["not created CodeRefused"], cleo.Hear());
    }

    /// <summary>Each act is one that no unchanged game would do; nobody hears of it.</summary>
    [Fact]
    public async Task ChangedClientCantTouchOthers()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo, dina) = await Enter(server);
        var code = server.Server.Rooms.Codes.Open(anna.Id);
        bert.Rooms.SetOwn(RoomProperty.Of(PLAYER_ID, anna.Id), RoomProperty.Of(PLAYER_RANK, 1));
        bert.Rooms.RemoveOwn(PLAYER_ID);
        anna.Rooms.Create(new RoomSetup { code = code, door = new RoomDoor { maxPlayers = 200 }, properties = [RoomProperty.Of("Rubbish", 1)] });
        anna.Hear();
        Assert.Equal(4, anna.Rooms.Room!.Door.maxPlayers);
        Assert.Empty(anna.Rooms.Room.Properties.All);
        bert.Rooms.Join(code);
        bert.Hear();
        anna.Hear();
        var guest = anna.Rooms.Room.Find(2)!;
        Assert.Equal((bert.Id, 0), (guest.Properties.Text(PLAYER_ID), guest.Properties.Number(PLAYER_RANK)));

        bert.Rooms.SetOwn(RoomProperty.Of(PLAYER_DEAL, 1));
        bert.Rooms.SetRoom(RoomProperty.Of(ROOM_LEVEL, 18));
        bert.Rooms.SetDoor(new RoomDoor { isOpen = false });
        bert.Rooms.SetPlayer(bert.Rooms.Room!.Players[0], RoomProperty.Of(PLAYER_KICKOUT, (int)eRaidRoomLeave.KickOut));
        bert.Rooms.Call(new RoomCall { name = RaidCalls.SetGoods, texts = ["{}"], target = 1 });
        bert.Rooms.Call(new RoomCall { name = RaidCalls.SetBattleResult });
        anna.Rooms.Call(new RoomCall { name = "Rubbish", isKept = true });
        anna.Rooms.Call(new RoomCall { name = RaidCalls.SetRoomPromotedC, texts = ["Anna"], numbers = [320030, 1] });
        anna.Rooms.SetPlayer(guest, RoomProperty.Of(PLAYER_READY, true));
        Assert.Empty(bert.Hear());
        Assert.Empty(anna.Hear());

        cleo.Rooms.Join("123456");
        Assert.Equal("not joined Gone", cleo.Hear()[^1]);
        anna.Rooms.SetDoor(new RoomDoor { maxPlayers = 2 });
        anna.Hear();
        cleo.Rooms.Join(code);
        Assert.Equal("not joined Full", cleo.Hear()[^1]);
        server.Server.Tables.Constants.raidOpenArea = 7;
        dina.Rooms.Join(code);
        Assert.Equal("not joined NotAllowed", dina.Hear()[^1]);
    }

    /// <summary>Whatever a game writes beside the words, and however fast it does.</summary>
    [Fact]
    public async Task ARoomHearsWhoReallySpeaks()
    {
        await using var server = new TestServer();
        var (anna, bert, _, _) = await Enter(server);
        server.Server.Change(player => player.playUser.peerage = IdPreset.Peerage + 4);
        var code = server.Server.Rooms.Codes.Open(anna.Id);
        anna.Rooms.Create(Room(code));
        anna.Hear();
        bert.Rooms.Join(code);
        bert.Hear();
        anna.Hear();
        foreach (var text in new[] { " \n\t ", new string('a', cChatMessage.LongestText + 1), "hi\n[1] Anna", "two", "three", "four" })
        {
            bert.Rooms.Call(new RoomCall { name = RaidCalls.SetRoomChatC, texts = [text, anna.Id, "Anna"], numbers = [IdPreset.Peerage + 30, 7] });
        }

        bert.Hear();
        var who = $"{bert.Id} Bert {IdPreset.Peerage + 4} 1";
        Assert.Equal([$"SetRoomChatC! hi [1] Anna {who}", $"SetRoomChatC! two {who}", $"SetRoomChatC! three {who}"], anna.Hear());
        server.Now = server.Now.AddSeconds(1);
        bert.Rooms.Call(new RoomCall { name = RaidCalls.SetRoomChatC, texts = ["five"] });
        bert.Rooms.Call(new RoomCall { name = RaidCalls.SetRoomChatC, texts = ["six"] });
        bert.Hear();
        Assert.Equal([$"SetRoomChatC! five {who}"], anna.Hear());
    }

    internal static RoomSetup Room(string code) => new()
    {
        code = code,
        door = new RoomDoor { maxPlayers = 4 },
        properties = [RoomProperty.Of(ROOM_LEVEL, 3), RoomProperty.Of(ROOM_RESULT, 0)],
    };

    /// <summary>Four players in the lobby, for whom raids are open.</summary>
    internal static async Task<(BareClient Anna, BareClient Bert, BareClient Cleo, BareClient Dina)> Enter(TestServer server)
    {
        var constants = server.Server.Tables.Constants;
        (constants.raidEnable, constants.raidOpenArea, constants.raidOpenPeerage) = (true, 1, 0);
        return (await Enter("Anna"), await Enter("Bert"), await Enter("Cleo"), await Enter("Dina"));

        async Task<BareClient> Enter(string name)
        {
            var player = await BareClient.Make(server, name);
            player.Rooms.Connect();
            Assert.Equal(["connected"], player.Hear());
            player.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, false));
            player.Rooms.JoinLobby();
            Assert.Equal(["lobby", "list"], player.Hear());
            return player;
        }
    }
}
