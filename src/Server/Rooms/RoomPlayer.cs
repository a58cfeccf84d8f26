namespace SpiltInk.Server;

/// <summary>A player on the line of the rooms. He is in the lobby, in a room, or between them.</summary>
internal sealed class RoomPlayer(string connection, LineOwner owner)
{
    /// <summary>What a player says of himself.</summary>
    static readonly string[] OwnKeys =
    [
        RaidMultiplayer.PLAYER_PEERAGE, RaidMultiplayer.PLAYER_MUSCLEPOWER, RaidMultiplayer.PLAYER_WEAPONVIEW,
        RaidMultiplayer.PLAYER_COSTUMEVIEW, RaidMultiplayer.PLAYER_POSITION, RaidMultiplayer.PLAYER_READY,
    ];

    public string Connection { get; } = connection;

    public LineOwner Owner { get; } = owner;

    public RoomProperties Properties { get; } = new();

    public Room? Room { get; set; }

    /// <summary>His number in the room.</summary>
    public int Actor { get; set; }

    /// <summary>Those of the properties that are his to set. His id is never another's.</summary>
    public RoomProperty[] Own(RoomProperty[] changes) =>
    [
        .. changes
            .Where(change => change.key == RaidMultiplayer.PLAYER_ID || OwnKeys.Contains(change.key))
            .Select(change => change.key == RaidMultiplayer.PLAYER_ID ? RoomProperty.Of(change.key, Owner.Player) : change),
    ];

    public RoomMember ForGames() => new() { actor = Actor, name = Owner.Name, properties = Properties.All };
}
