namespace XemDataFormat;

/// <summary>Who may come into a room, and whether the lobby shows it.</summary>
public class RoomDoor
{
    public bool isOpen = true;
    public bool isVisible = true;
    public int maxPlayers;
}

/// <summary>A room that is to be created. Its code must have been given to the one who asks.</summary>
public class RoomSetup
{
    public string code = "";
    public RoomDoor door = new();
    public RoomProperty[] properties = [];
}

/// <summary>A room as the lobby shows it.</summary>
public class RoomEntry
{
    public string code = "";
    public int playerCount;
    public RoomDoor door = new();
    public bool isRemoved;
    public RoomProperty[] properties = [];
}

/// <summary>A player in a room. Players are numbered in the order in which they came; number 1 is the host.</summary>
public class RoomMember
{
    public int actor;
    public string name = "";
    public RoomProperty[] properties = [];
}

/// <summary>A room as it looks to the one who has just come in.</summary>
public class RoomView
{
    public string code = "";

    /// <summary>Number of the one who reads this.</summary>
    public int actor;
    public RoomDoor door = new();
    public RoomProperty[] properties = [];
    public RoomMember[] players = [];
}

/// <summary>Why somebody got no room.</summary>
public class RoomRefusal
{
    public int code;
    public string text = "";
}

/// <summary>A call to the games in a room: a name with its arguments.</summary>
public class RoomCall
{
    public string name = "";
    public string[] texts = [];
    public int[] numbers = [];

    /// <summary>The player it is for; 0 for all.</summary>
    public int target;

    /// <summary>Whoever comes later hears the last one of that name, too.</summary>
    public bool isKept;
}
