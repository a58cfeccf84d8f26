namespace XemDataFormat;

/// <summary>What a game sends on the line of the rooms. Answers come as events.</summary>
public interface IRoomCommands
{
    Task JoinLobby();

    Task Create(RoomSetup room);

    Task Join(string code);

    Task Leave();

    /// <summary>Sets what the player says of himself. It goes along into every room.</summary>
    Task SetOwn(RoomProperty[] properties);

    Task RemoveOwn(string[] keys);

    /// <summary>The host sets properties of a player in the room.</summary>
    Task SetPlayer(int actor, RoomProperty[] properties);

    Task SetRoom(RoomProperty[] properties);

    Task SetDoor(RoomDoor door);

    Task Call(RoomCall call);

    Task Ask(int question);
}
