namespace SpiltInk;

/// <summary>The room that the player is in.</summary>
public sealed class JoinedRoom(RoomView view, RoomPlayer self)
{
    public string Code { get; } = view.code;

    public RoomDoor Door { get; internal set; } = view.door;

    public RoomProperties Properties { get; } = new(view.properties);

    /// <summary>All in the room, himself too, in the order in which they came.</summary>
    public List<RoomPlayer> Players { get; } =
        [.. view.players.Select(player => player.actor == view.actor ? self.Enter(player) : new RoomPlayer().Enter(player))];

    public RoomPlayer? Find(int actor) => Players.Find(player => player.Actor == actor);
}
