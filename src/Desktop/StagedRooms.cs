using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Raid rooms that nobody else is in: pictures show them with players who were made up.</summary>
sealed class StagedRooms(RoomEntry[] listed, RoomMember[] players) : IRoomService
{
    public IRoomListener? Listener { get; set; }

    public RoomLineState State { get; private set; }

    public JoinedRoom? Room { get; private set; }

    public RoomPlayer Self { get; } = new();

    public bool IsAwaited => false;

    public void Connect() => Turn(RoomLineState.Connected, () => Listener?.OnConnected());

    public void JoinLobby() => Turn(RoomLineState.Lobby, () =>
    {
        Listener?.OnJoinedLobby();
        Listener?.OnRoomListUpdate(listed);
    });

    /// <summary>The others come right after the player.</summary>
    public void Create(RoomSetup room) => Enter(room.code, room.properties, [Own, .. players]);

    /// <summary>The first of the others is the host.</summary>
    public void Join(string code) => Enter(code, listed[0].properties, [players[0], Own, .. players[1..]]);

    public void Leave() => Turn(RoomLineState.Lobby, () =>
    {
        Room = null;
        Listener?.OnLeftRoom();
    });

    public void SetOwn(params RoomProperty[] properties) => SetPlayer(Self, properties);

    public void SetPlayer(RoomPlayer player, params RoomProperty[] properties) => Engine.Post(() =>
    {
        player.Properties.Set(properties);
        if (Room != null)
        {
            Listener?.OnPlayerChanged(player, new RoomProperties(properties));
        }
    });

    public void SetRoom(params RoomProperty[] properties) => Engine.Post(() =>
    {
        Room?.Properties.Set(properties);
        Listener?.OnRoomChanged(new RoomProperties(properties));
    });

    public void Call(RoomCall call) => Engine.Post(() => Listener?.OnCalled(call));

    public void RemoveOwn(params string[] keys) => Self.Properties.Remove(keys);

    public void SetDoor(RoomDoor door)
    {
    }

    public void Disconnect() => Turn(RoomLineState.Disconnected, () => Listener?.OnDisconnected(RoomDisconnect.ClientLogic));

    public void End()
    {
        (State, Room, Listener) = (RoomLineState.Disconnected, null, null);
    }

    public void Settle()
    {
    }

    RoomMember Own => new() { name = DataHandler.PlayData.playerName, properties = Self.Properties.All };

    void Enter(string code, RoomProperty[] properties, RoomMember[] all) => Turn(RoomLineState.Room, () =>
    {
        for (var i = 0; i < all.Length; i++)
        {
            all[i].actor = i + 1;
        }
        var own = Array.FindIndex(all, player => !players.Contains(player)) + 1;
        Room = new JoinedRoom(new RoomView { code = code, actor = own, door = new RoomDoor { maxPlayers = 4 }, properties = properties, players = all }, Self);
        Listener?.OnJoinedRoom();
    });

    void Turn(RoomLineState state, Action tell) => Engine.Post(() =>
    {
        State = state;
        tell();
    });
}
