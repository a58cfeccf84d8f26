namespace XemDataFormat;

/// <summary>A message as it arrives in a channel.</summary>
public class ChatLine
{
    public string channel = "";
    public string senderId = "";
    public string senderName = "";
    public cChatMessage message = new();
}

/// <summary>A question for a channel's latest messages.</summary>
public class ChatQuery
{
    public string channel = "";
    public int count;

    /// <summary>Leads the answer back to the question.</summary>
    public int question;
}

/// <summary>A channel's latest messages, the newest first.</summary>
public class ChatHistory
{
    public int question;
    public ChatLine[] lines = [];
}
