namespace SpiltInk;

/// <summary>Why the line of the rooms has ended.</summary>
public enum RoomDisconnect
{
    None,

    /// <summary>The game ended it.</summary>
    ClientLogic,

    /// <summary>Nothing came from the server any more.</summary>
    ClientTimeout,

    /// <summary>The server didn't answer at all.</summary>
    ServerTimeout,

    /// <summary>The server ended it: the player may no longer play there.</summary>
    ServerLogic,

    /// <summary>The game sent more than it may.</summary>
    OperationLimit,
    Other,
}
