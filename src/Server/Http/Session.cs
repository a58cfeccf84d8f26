using System.Collections.Concurrent;

namespace SpiltInk.Server;

/// <summary>What is known of a player only while the server runs.</summary>
internal sealed class Session(RequestRate rate)
{
    /// <summary>Lets one request of the player in at a time.</summary>
    public SemaphoreSlim Turn { get; } = new(1, 1);

    public RequestRate Rate { get; } = rate;
}

/// <summary>The sessions by account.</summary>
internal sealed class Sessions(Func<RequestRate> newRate)
{
    readonly ConcurrentDictionary<string, Session> sessions = [];

    public Session Of(string account) => sessions.GetOrAdd(account, _ => new Session(newRate()));
}
