namespace SpiltInk;

/// <summary>The rooms of the game server.</summary>
public sealed partial class ServerRooms(Func<string, HttpRequestMessage> request, Action<Action> post) : IRoomService
{
    ServerLine? line;

    /// <summary>Where the player stays if he gets no room.</summary>
    RoomLineState before;

    public IRoomListener? Listener { get; set; }

    public RoomLineState State { get; private set; }

    public JoinedRoom? Room { get; private set; }

    public RoomPlayer Self { get; private set; } = new();

    public void Connect()
    {
        if (line == null)
        {
            State = RoomLineState.Connecting;
            line = new ServerLine(request(LineApi.Rooms), post, comesBack: false) { Opened = OnOpened, Closed = OnClosed };
            Hear(line);
            line.Open();
        }
    }

    public void Disconnect()
    {
        if (line != null)
        {
            Forget();
            post(() => Listener?.OnDisconnected(RoomDisconnect.ClientLogic));
        }
    }

    public void End()
    {
        Forget();
        Listener = null;
    }

    public bool IsAwaited => line is { IsAwaited: true };

    public void Settle() => line?.Settle();

    public void JoinLobby() => line?.Send(nameof(IRoomCommands.JoinLobby));

    public void Create(RoomSetup room) => Seek(nameof(IRoomCommands.Create), room);

    public void Join(string code) => Seek(nameof(IRoomCommands.Join), code);

    public void Leave()
    {
        if (State == RoomLineState.Room)
        {
            State = RoomLineState.Leaving;
            line?.Send(nameof(IRoomCommands.Leave));
        }
    }

    public void SetOwn(params RoomProperty[] properties)
    {
        if (Room == null)
        {
            Self.Properties.Set(properties);
        }
        line?.Send(nameof(IRoomCommands.SetOwn), [properties]);
    }

    public void RemoveOwn(params string[] keys)
    {
        Self.Properties.Remove(keys);
        line?.Send(nameof(IRoomCommands.RemoveOwn), [keys]);
    }

    public void SetPlayer(RoomPlayer player, params RoomProperty[] properties) => line?.Send(nameof(IRoomCommands.SetPlayer), player.Actor, properties);

    public void SetRoom(params RoomProperty[] properties) => line?.Send(nameof(IRoomCommands.SetRoom), [properties]);

    public void SetDoor(RoomDoor door) => line?.Send(nameof(IRoomCommands.SetDoor), door);

    public void Call(RoomCall call) => line?.Send(nameof(IRoomCommands.Call), call);

    /// <summary>Asks for a room; the answer says where the player is then.</summary>
    void Seek(string command, object what)
    {
        if (State is RoomLineState.Lobby or RoomLineState.Connected)
        {
            (before, State) = (State, RoomLineState.Joining);
            line?.Send(command, what);
        }
    }

    void Forget()
    {
        line?.Close();
        (line, State, Room) = (null, RoomLineState.Disconnected, null);
        Self = new RoomPlayer();
    }
}
