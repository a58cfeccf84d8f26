namespace XemDataFormat;

/// <summary>Why somebody got no room. Players read the names.</summary>
public enum eRoomRefusal
{
    /// <summary>The code is another's, was used up, or has a room already.</summary>
    CodeRefused = 1,

    /// <summary>No room has this code, or none has it any more.</summary>
    Gone = 2,
    Closed = 3,
    Full = 4,

    /// <summary>Raids aren't open for the player.</summary>
    NotAllowed = 5,
}
