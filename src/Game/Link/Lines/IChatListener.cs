namespace SpiltInk;

/// <summary>Hears what happens in the chat.</summary>
public interface IChatListener
{
    /// <summary>The line is open, for the first time or again.</summary>
    void OnConnected();

    /// <summary>The line broke or could not be opened, or the server has refused it.</summary>
    void OnDisconnected(string reason, bool isRefused);

    void OnMessage(ChatLine line);
}
