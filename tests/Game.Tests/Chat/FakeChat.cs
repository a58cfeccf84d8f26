using System.Runtime.CompilerServices;

namespace SpiltInk.Tests;

/// <summary>A chat that the test plays: nobody needs a network for it.</summary>
public sealed class FakeChat : IChatService
{
    readonly HashSet<string> channels = [];

    public IChatListener? Listener { get; set; }

    public bool IsConnected { get; private set; }

    public bool IsAwaited => false;

    /// <summary>Whether there is a server.</summary>
    public bool HasServer { get; set; } = true;

    /// <summary>Somebody answers, but with no line.</summary>
    public bool IsRefused { get; set; }

    /// <summary>Takes nothing more to be said.</summary>
    public bool IsFull { get; set; }

    public List<(string Channel, string Text)> Said { get; } = [];

    /// <summary>What a channel remembers, the newest first.</summary>
    public ChatLine[] History { get; set; } = [];

    [ModuleInitializer]
    internal static void Use() => Service.Chat = new FakeChat();

    public void Connect()
    {
        if (!IsConnected)
        {
            IsConnected = HasServer;
            Engine.Post(HasServer ? () => Listener?.OnConnected() : () => Listener?.OnDisconnected("no server", IsRefused));
        }
    }

    public void Disconnect() => IsConnected = false;

    public void End()
    {
        IsConnected = false;
        channels.Clear();
        Listener = null;
    }

    public void Settle()
    {
    }

    public bool IsIn(string channel) => IsConnected && channels.Contains(channel);

    public bool Subscribe(string channel) => IsConnected && channels.Add(channel);

    public bool Unsubscribe(string channel) => IsConnected && channels.Remove(channel);

    public bool Say(string channel, string text)
    {
        Said.Add((channel, text));
        return !IsFull;
    }

    public void Fetch(string channel, int count, Action<ChatLine[]> fetched)
    {
        var found = History.Where(line => line.channel == channel).Take(count).ToArray();
        Engine.Post(() => fetched(found));
    }

    /// <summary>Somebody says something.</summary>
    public void Hear(string name, string text, eChatType type = eChatType.Message, string channel = ChatIds.ChannelStage) =>
        Listener!.OnMessage(Line(name, text, type, channel));

    public static ChatLine Line(string name, string text, eChatType type = eChatType.Message, string channel = ChatIds.ChannelStage) => new()
    {
        channel = channel,
        senderId = name == "operator" ? ChatIds.Operator : $"id of {name}",
        senderName = name,
        message = new cChatMessage { type = type, message = text },
    };
}
