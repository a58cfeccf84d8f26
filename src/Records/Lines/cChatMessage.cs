namespace XemDataFormat;

/// <summary>What a chat message says. What the fields hold depends on its kind.</summary>
public class cChatMessage
{
    /// <summary>Characters of the longest text that a player may send.</summary>
    public const int LongestText = 500;

    public eChatType type;
    public string message = "";
    public int peerageId;
    public int rank;
    public int level;
    public int count;
}

/// <summary>Kinds of chat messages; players say the first.</summary>
public enum eChatType
{
    Message = 0,

    /// <summary>A call for help that a host has paid for: his room's code, its boss's level and how many players are there.</summary>
    PromotePve = 1,

    /// <summary>A line of those who run the server: the key of a text and up to three numbers for it.</summary>
    GmChat = 2,

    /// <summary>Such a line that is shown on the main screen, too.</summary>
    Notice = 3,

    /// <summary>A command to the games; the rank's id says which.</summary>
    Execute = 4,
}
