namespace SpiltInk;

/// <summary>The chat. A broken line comes back by itself, with its channels and with what still waits to be said.</summary>
public interface IChatService : IServerLine
{
    IChatListener? Listener { get; set; }

    bool IsConnected { get; }

    void Connect();

    void Disconnect();

    /// <summary>Whether the player hears the channel.</summary>
    bool IsIn(string channel);

    /// <summary>Hears a channel from now on; false while there is no line.</summary>
    bool Subscribe(string channel);

    bool Unsubscribe(string channel);

    /// <summary>Says something in a channel, where the player hears himself. False when too much still waits to be said.</summary>
    bool Say(string channel, string text);

    /// <summary>Brings a channel's latest messages, the newest first.</summary>
    void Fetch(string channel, int count, Action<ChatLine[]> fetched);
}
