namespace SpiltInk;

/// <summary>The chat of the game server.</summary>
public sealed class ServerChat(Func<string, HttpRequestMessage> request, Action<Action> post) : IChatService
{
    const int MostWaiting = 10;

    readonly HashSet<string> channels = [];
    readonly Queue<(string Channel, string Text)> waiting = [];
    readonly Dictionary<int, Action<ChatLine[]>> queries = [];
    ServerLine? line;
    int lastQuery;
    bool isSaying;

    public IChatListener? Listener { get; set; }

    public bool IsConnected { get; private set; }

    public void Connect()
    {
        if (line == null)
        {
            line = new ServerLine(request(LineApi.Chat), post, comesBack: true) { Opened = OnOpened, Lost = OnLost, Closed = OnClosed };
            line.On<ChatLine>(nameof(IChatEvents.Said), OnSaid);
            line.On<ChatHistory>(nameof(IChatEvents.Fetched), OnFetched);
            line.Open();
        }
    }

    public void Disconnect()
    {
        if (line != null)
        {
            Forget();
            post(() => Listener?.OnDisconnected("", isRefused: false));
        }
    }

    public void End()
    {
        Forget();
        Listener = null;
    }

    public bool IsAwaited => line is { IsAwaited: true };

    public void Settle() => line?.Settle();

    public bool IsIn(string channel) => IsConnected && channels.Contains(channel);

    public bool Subscribe(string channel)
    {
        if (IsConnected)
        {
            channels.Add(channel);
            line?.Send(nameof(IChatCommands.Subscribe), channel);
        }
        return IsConnected;
    }

    public bool Unsubscribe(string channel)
    {
        if (IsConnected)
        {
            channels.Remove(channel);
            line?.Send(nameof(IChatCommands.Unsubscribe), channel);
        }
        return IsConnected;
    }

    public bool Say(string channel, string text)
    {
        if (waiting.Count >= MostWaiting)
        {
            return false;
        }
        waiting.Enqueue((channel, text));
        SayNext();
        return true;
    }

    public void Fetch(string channel, int count, Action<ChatLine[]> fetched)
    {
        queries[++lastQuery] = fetched;
        line?.Send(nameof(IChatCommands.Fetch), new ChatQuery { channel = channel, count = count, question = lastQuery });
    }

    /// <summary>The server takes its time with each message, so the next one waits until it is done. What a break swallows is said again.</summary>
    void SayNext()
    {
        if (IsConnected && !isSaying && waiting.TryPeek(out var next))
        {
            isSaying = true;
            line?.Send(OnDone, nameof(IChatCommands.Say), next.Channel, next.Text);
        }
    }

    void OnDone(bool isDone)
    {
        isSaying = false;
        if (isDone)
        {
            waiting.Dequeue();
        }
        SayNext();
    }

    void OnOpened()
    {
        IsConnected = true;
        foreach (var channel in channels)
        {
            line?.Send(nameof(IChatCommands.Subscribe), channel);
        }
        Listener?.OnConnected();
        SayNext();
    }

    void OnLost(Exception? error)
    {
        IsConnected = false;
        queries.Clear();
        Listener?.OnDisconnected(error?.Message ?? "", error is LineFailedException { IsRefused: true });
    }

    /// <summary>The next line has the same channels.</summary>
    void OnClosed(Exception? error)
    {
        CloseLine();
        OnLost(error);
    }

    void OnSaid(ChatLine said)
    {
        if (channels.Contains(said.channel))
        {
            Listener?.OnMessage(said);
        }
    }

    void OnFetched(ChatHistory history)
    {
        if (queries.Remove(history.question, out var fetched))
        {
            fetched(history.lines);
        }
    }

    void Forget()
    {
        CloseLine();
        channels.Clear();
        waiting.Clear();
        queries.Clear();
        IsConnected = false;
    }

    void CloseLine()
    {
        line?.Close();
        (line, isSaying) = (null, false);
    }
}
