namespace SpiltInk.Server;

/// <summary>A player on the line of the rooms. He is in the lobby, in a room, or between them.</summary>
internal sealed class RoomPlayer(string connection, LineOwner owner, Func<DateTime> clock)
{
    /// <summary>Lines in a room's chat that a player may write at once.</summary>
    const int QuickLines = 3;

    /// <summary>What a player says of himself.</summary>
    static readonly string[] OwnKeys =
    [
        RaidMultiplayer.PLAYER_PEERAGE, RaidMultiplayer.PLAYER_MUSCLEPOWER, RaidMultiplayer.PLAYER_WEAPONVIEW,
        RaidMultiplayer.PLAYER_COSTUMEVIEW, RaidMultiplayer.PLAYER_POSITION, RaidMultiplayer.PLAYER_READY,
    ];

    public string Connection { get; } = connection;

    public LineOwner Owner { get; } = owner;

    public RoomProperties Properties { get; } = new(RoomProperty.Of(RaidMultiplayer.PLAYER_ID, owner.Player));

    /// <summary>
    /// He has said that he is ready, and since then was in no fight and saw no other boss. What the others see can't stand
    /// for that: they may still read it when the fight has already cost him something.
    /// </summary>
    public bool HasGivenWord { get; set; }

    /// <summary>His lines in the chat of rooms, one a second.</summary>
    public RequestRate Lines { get; } = new(clock, 1, QuickLines);

    public Room? Room { get; set; }

    /// <summary>His number in the room.</summary>
    public int Actor { get; set; }

    /// <summary>Those of the properties that are his to set.</summary>
    public static RoomProperty[] Own(RoomProperty[] changes) => [.. changes.Where(change => OwnKeys.Contains(change.key))];

    public void Set(RoomProperty[] changes)
    {
        Properties.Set(changes);
        if (Array.FindLast(changes, change => change.key == RaidMultiplayer.PLAYER_READY) is { } ready)
        {
            HasGivenWord = ready.flag == true;
        }
    }

    public RoomMember ForGames() => new() { actor = Actor, name = Owner.Name, properties = Properties.All };
}
