using System.Runtime.CompilerServices;

namespace SpiltInk.Tests;

/// <summary>Raid rooms that the test plays: it answers itself what the game asks for.</summary>
public sealed class FakeRooms : IRoomService
{
    /// <summary>What the game has sent, in a word each with what it was about.</summary>
    public List<string> Sent { get; } = [];

    public IRoomListener? Listener { get; set; }

    public RoomLineState State { get; set; }

    public JoinedRoom? Room { get; private set; }

    public RoomPlayer Self { get; private set; } = new();

    public bool IsAwaited => false;

    /// <summary>What the game changes in its room hasn't come back yet.</summary>
    public bool IsSlow { get; set; }

    [ModuleInitializer]
    internal static void Use() => Service.Rooms = new FakeRooms();

    public void Connect()
    {
        State = RoomLineState.Lobby;
        Engine.Post(() => Listener?.OnJoinedLobby());
    }

    public void Disconnect()
    {
        var listener = Listener;
        End();
        Engine.Post(() => listener?.OnDisconnected(RoomDisconnect.ClientLogic));
    }

    public void End() => (State, Room, Listener, Self) = (RoomLineState.Disconnected, null, null, new RoomPlayer());

    public void Settle()
    {
    }

    public void JoinLobby()
    {
    }

    public void Create(RoomSetup room) => Sent.Add($"create {room.code}");

    public void Join(string code) => Sent.Add($"join {code}");

    public void Leave() => Sent.Add("leave");

    public void SetOwn(params RoomProperty[] properties) => Self.Properties.Set(properties);

    public void RemoveOwn(params string[] keys) => Self.Properties.Remove(keys);

    public void SetPlayer(RoomPlayer player, params RoomProperty[] properties)
    {
        Sent.Add($"{player.Name} {string.Join(' ', properties.Select(property => $"{property.key} {property.flag}"))}");
        player.Properties.Set(properties);
    }

    public void SetRoom(params RoomProperty[] properties)
    {
        Sent.Add($"room {string.Join(' ', properties.Select(property => $"{property.key} {property.number}"))}");
        if (!IsSlow)
        {
            Room!.Properties.Set(properties);
        }
    }

    public void SetDoor(RoomDoor door) => Sent.Add(door.isOpen ? "open" : "close");

    public void Call(RoomCall call) => Sent.Add($"{call.name}!");

    /// <summary>Lets the player into a room with others; number 1 is its host.</summary>
    public void Enter(int actor, params RoomMember[] others)
    {
        var own = new RoomMember { actor = actor, name = "me", properties = [RoomProperty.Of(RaidMultiplayer.PLAYER_READY, actor == 1)] };
        RoomMember[] players = [.. others.Append(own).OrderBy(player => player.actor)];
        State = RoomLineState.Room;
        Room = new JoinedRoom(new RoomView { code = "481516", actor = actor, door = new RoomDoor { maxPlayers = 4 }, players = players, properties = [RoomProperty.Of(RaidMultiplayer.ROOM_LEVEL, 3)] }, Self);
        Listener!.OnJoinedRoom();
    }
}
