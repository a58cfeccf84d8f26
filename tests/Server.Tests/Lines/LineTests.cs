using System.Diagnostics;
using System.Net.WebSockets;
using Microsoft.AspNetCore.SignalR;
using SpiltInk;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class LineTests
{
    public static TheoryData<string, object?, int> Excesses => new()
    {
        { nameof(IRoomCommands.Join), new string('1', LineApi.LongestMessage), 1 },
        { nameof(IRoomCommands.JoinLobby), "too often", 3 * LineApi.MostMessages },
        { nameof(IRoomCommands.Join), 7, 1 },
        { nameof(IRoomCommands.Join), null, 1 },
        { "Conquer", "the server", 1 },
    };

    [Theory]
    [MemberData(nameof(Excesses))]
    public async Task LineOfAGameThatSendsTooMuchOrRubbishIsCut(string command, object? argument, int times)
    {
        await using var server = new TestServer();
        var end = new TaskCompletionSource<Exception?>();
        var line = new ServerLine((await BareClient.Make(server, "Anna")).Game.Request(HttpMethod.Get, LineApi.Rooms, null), work => work(), comesBack: false) { Closed = end.SetResult };
        line.Open();
        line.Settle();
        for (var i = 0; i < times; i++)
        {
            line.Send(command, argument is "too often" ? [] : [argument!]);
        }

        Assert.IsType<HubException>(await end.Task.WaitAsync(LineApi.Patience));
    }

    public static TheoryData<string> Ends => ["logout", "block", "other device", "maintenance"];

    [Theory]
    [MemberData(nameof(Ends))]
    public async Task LineEndsWithTheRightToPlay(string end)
    {
        await using var server = new TestServer();
        var (player, other) = (await BareClient.Make(server, "Anna"), await BareClient.Make(server, "Bert"));
        player.Rooms.Connect();
        player.Chat.Connect();
        other.Rooms.Connect();
        player.Hear();
        other.Hear();
        switch (end)
        {
            case "logout":
                await player.Game.Post<jBody>(PlatformApi.Logout, new jBody(""));
                break;
            case "block":
                server.Server.SetBlocked(player.Id, true);
                break;
            case "other device":
                await new GameClient(server.Http, server.Server.Address, "G2") { Token = player.Game.Token }.Post<pLoginReturn>(UrlApi.Login, new pLoginData(player.Game.Token));
                break;
            default:
                server.Server.SetMaintenance(new Maintenance(server.Now, server.Now.AddHours(1)));
                break;
        }

        await player.Wait($"disconnected {RoomDisconnect.ServerLogic}", "no chat");
        if (end != "maintenance")
        {
            Assert.Empty(other.Hear());
        }

        player.Rooms.Connect();
        player.Chat.Connect();
        await player.Wait($"disconnected {RoomDisconnect.ServerTimeout}", "chat refused");
    }

    /// <summary>Else one player would take all seats of a room.</summary>
    [Fact]
    public async Task PlayerHasOneLineOfAKindHoweverItsPathIsSpelt()
    {
        await using var server = new TestServer();
        var player = await BareClient.Make(server, "Anna");
        player.Rooms.Connect();
        player.Chat.Connect();
        player.Hear();
        var other = new ServerLine(player.Game.Request(HttpMethod.Get, LineApi.Rooms.ToUpperInvariant() + "/", null), work => work(), comesBack: false);
        other.Open();
        other.Settle();
        Assert.Equal([$"disconnected {RoomDisconnect.ServerLogic}"], await player.Wait($"disconnected {RoomDisconnect.ServerLogic}"));
        other.Close();
    }

    [Fact]
    public async Task OpenLinesDontHoldTheServersEnd()
    {
        // Other tests run beside this one, and only slow it down.
        var soon = TimeSpan.FromSeconds(1.5);
        var took = TimeSpan.MaxValue;
        for (var tries = 0; tries < 3 && took > soon; tries++)
        {
            took = await EndWithOpenLines();
        }

        Assert.True(took <= soon, $"took {took}");
    }

    static async Task<TimeSpan> EndWithOpenLines()
    {
        await using var server = new TestServer();
        var player = await BareClient.Make(server, "Anna");
        player.Rooms.Connect();
        player.Chat.Connect();
        player.Hear();
        using var deaf = new ClientWebSocket();
        var request = (await BareClient.Make(server, "Bert")).Game.Request(HttpMethod.Get, LineApi.Rooms, null);
        foreach (var (name, values) in request.Headers)
        {
            deaf.Options.SetRequestHeader(name, values.Single());
        }

        await deaf.ConnectAsync(new UriBuilder(request.RequestUri!) { Scheme = "ws" }.Uri, default);
        await deaf.SendAsync("{\"protocol\":\"json\",\"version\":1}\u001e"u8.ToArray(), WebSocketMessageType.Text, true, default);
        var watch = Stopwatch.StartNew();
        await server.Server.DisposeAsync();
        var took = watch.Elapsed;
        await player.Wait($"disconnected {RoomDisconnect.ServerLogic}");
        return took;
    }
}
