namespace SpiltInk;

/// <summary>The channels of the chat.</summary>
public enum eChatChannel
{
    None = 0,
    Stage = 1,

    /// <summary>The raid's lobby.</summary>
    PVE = 2,
    StageEN = 3,
    StageKO = 4,
    StageJA = 5,
    StageCN = 6,
}
