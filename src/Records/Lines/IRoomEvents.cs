namespace XemDataFormat;

/// <summary>What a game hears on the line of the rooms.</summary>
public interface IRoomEvents : ILineEvents
{
    /// <summary>The game is in the lobby and gets all listed rooms.</summary>
    Task InLobby(RoomEntry[] rooms);

    Task ListChanged(RoomEntry room);

    Task Created();

    Task NotCreated(RoomRefusal why);

    Task Joined(RoomView room);

    Task NotJoined(RoomRefusal why);

    Task Left();

    Task PlayerEntered(RoomMember player);

    Task PlayerLeft(int actor);

    Task MasterChanged(int actor);

    Task RoomChanged(RoomProperty[] properties);

    Task DoorChanged(RoomDoor door);

    Task PlayerChanged(int actor, RoomProperty[] properties);

    Task Called(RoomCall call);
}
