using System.Collections.Concurrent;

namespace SpiltInk.Server;

/// <summary>What is known of a player only while the server runs.</summary>
internal sealed class Session(RequestRate rate)
{
    /// <summary>Lets one request of the player in at a time.</summary>
    public SemaphoreSlim Turn { get; } = new(1, 1);

    public RequestRate Rate { get; } = rate;

    /// <summary>How often the day's first refresh may still be answered again; any other request ends it.</summary>
    public int RefreshRepeats { get; set; }
}

/// <summary>The sessions by account.</summary>
internal sealed class Sessions(Func<RequestRate> newRate)
{
    private readonly ConcurrentDictionary<string, Session> sessions = [];

    public Session Of(string account) => sessions.GetOrAdd(account, _ => new Session(newRate()));

    public void Forget(string account) => sessions.TryRemove(account, out _);
}
