namespace XemDataFormat;

/// <summary>Why a player leaves a raid room.</summary>
public enum eRaidRoomLeave
{
    None = 0,

    /// <summary>The host's game was paused.</summary>
    User = 1,
    TimeOut = 2,
    ReadyAll = 3,

    /// <summary>The host has gone.</summary>
    MasterOut = 4,

    /// <summary>The fight began without him.</summary>
    KickOut = 5,
}
