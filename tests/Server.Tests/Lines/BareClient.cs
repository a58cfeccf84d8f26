using System.Collections.Concurrent;
using System.Diagnostics;
using SpiltInk;
using XemDataFormat;

namespace Server.Tests;

/// <summary>One player's lines without a game around them. It writes down what it hears.</summary>
public sealed class BareClient : IRoomListener, IChatListener
{
    readonly ConcurrentQueue<Action> posted = [];
    readonly List<string> heard = [];

    BareClient(GameClient game)
    {
        Rooms = new ServerRooms(path => game.Request(HttpMethod.Get, path, null), posted.Enqueue) { Listener = this };
        Chat = new ServerChat(path => game.Request(HttpMethod.Get, path, null), posted.Enqueue) { Listener = this };
    }

    public required string Id { get; init; }

    public required GameClient Game { get; init; }

    public ServerRooms Rooms { get; }

    public ServerChat Chat { get; }

    public static async Task<BareClient> Make(TestServer server, string device)
    {
        var game = await server.LogIn(device);
        await game.Post<jBody>(UrlApi.NameSave, new pNameData(device));
        return new BareClient(game) { Game = game, Id = (await game.Get<dPlayData>(UrlApi.Play)).playUser!.playerID };
    }

    /// <summary>What was heard since the last time, once all that had happened before is told.</summary>
    public string[] Hear()
    {
        Rooms.Settle();
        Chat.Settle();
        while (posted.TryDequeue(out var work))
        {
            work();
        }
        string[] news = [.. heard];
        heard.Clear();
        return news;
    }

    /// <summary>Waits until things are heard that nobody can be asked about, such as the end of a line.</summary>
    public async Task<string[]> Wait(params string[] last)
    {
        var patience = Stopwatch.StartNew();
        var news = new List<string>();
        while (last.Except(news).Any())
        {
            Assert.True(patience.Elapsed < LineApi.Patience + TimeSpan.FromSeconds(2), $"heard only {string.Join(", ", news)}");
            news.AddRange(Hear());
            await Task.Delay(10);
        }
        return [.. news];
    }

    void IRoomListener.OnConnected() => heard.Add("connected");

    public void OnDisconnected(RoomDisconnect cause) => heard.Add($"disconnected {cause}");

    public void OnJoinedLobby() => heard.Add("lobby");

    public void OnRoomListUpdate(RoomEntry[] rooms) => heard.Add($"list {string.Join(' ', rooms.Select(Show))}".TrimEnd());

    public void OnCreatedRoom() => heard.Add("created");

    public void OnCreateRoomFailed(int code, string text) => heard.Add($"not created {text}");

    public void OnJoinedRoom() => heard.Add($"joined as {Rooms.Self.Actor} of {Rooms.Room!.Players.Count}");

    public void OnJoinRoomFailed(int code, string text) => heard.Add($"not joined {text}");

    public void OnLeftRoom() => heard.Add("left");

    public void OnPlayerEntered(RoomPlayer player) => heard.Add($"{player.Name} entered");

    public void OnPlayerLeft(RoomPlayer player) => heard.Add($"{player.Name} left");

    public void OnMasterSwitched(RoomPlayer master) => heard.Add($"master {master.Name}");

    public void OnRoomChanged(RoomProperties changes) => heard.Add($"room {Show(changes)}");

    public void OnDoorChanged()
    {
    }

    public void OnPlayerChanged(RoomPlayer player, RoomProperties changes) => heard.Add($"{player.Name} {Show(changes)}");

    public void OnCalled(RoomCall call) => heard.Add(string.Join(' ', [$"{call.name}!", .. call.texts, .. call.numbers]));

    void IChatListener.OnConnected() => heard.Add("chat");

    void IChatListener.OnDisconnected(string reason, bool isRefused) => heard.Add(isRefused ? "chat refused" : "no chat");

    public void OnMessage(ChatLine line) => heard.Add($"{line.senderName}: {line.message.message}");

    static string Show(RoomEntry room) => room.isRemoved ? $"-{room.code}" : $"{room.code}:{room.playerCount}{(room.door.isOpen ? "" : " closed")}";

    static string Show(RoomProperties changes) => string.Join(' ', changes.All.Select(change => change.key));
}
