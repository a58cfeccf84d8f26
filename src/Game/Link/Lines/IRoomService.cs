namespace SpiltInk;

/// <summary>Rooms in which players meet. What happens there reaches the listener on the main thread, in the order in which it happened.</summary>
public interface IRoomService : IServerLine
{
    IRoomListener? Listener { get; set; }

    RoomLineState State { get; }

    /// <summary>The room that the player is in.</summary>
    JoinedRoom? Room { get; }

    /// <summary>The player himself, in a room or not.</summary>
    RoomPlayer Self { get; }

    void Connect();

    void Disconnect();

    void JoinLobby();

    /// <summary>Opens a room under a code that the game server gave the player, who becomes its host.</summary>
    void Create(RoomSetup room);

    void Join(string code);

    void Leave();

    /// <summary>Sets the player's own properties. Within a room everybody hears of it, and only then do they change.</summary>
    void SetOwn(params RoomProperty[] properties);

    void RemoveOwn(params string[] keys);

    /// <summary>Sets what the host decides about a player.</summary>
    void SetPlayer(RoomPlayer player, params RoomProperty[] properties);

    void SetRoom(params RoomProperty[] properties);

    void SetDoor(RoomDoor door);

    /// <summary>Calls the games in the room, one's own too, unless the call names one of them.</summary>
    void Call(RoomCall call);
}

/// <summary>Where the player is on the line of the rooms.</summary>
public enum RoomLineState
{
    Disconnected,
    Connecting,

    /// <summary>On the line, but neither in the lobby nor in a room.</summary>
    Connected,
    Lobby,

    /// <summary>Waiting for a room.</summary>
    Joining,
    Room,
    Leaving,
}
