using System.Collections.Concurrent;

namespace SpiltInk.Server;

/// <summary>What is known of a player only while the server runs.</summary>
internal sealed class Session(RequestRate rate)
{
    /// <summary>Lets one request of the player in at a time.</summary>
    public SemaphoreSlim Turn { get; } = new(1, 1);

    public RequestRate Rate { get; } = rate;

    /// <summary>The day change that was just answered; any other request of the player forgets it.</summary>
    public DayChange? LastDayChange { get; set; }
}

/// <summary>An answered day change, which is answered again a few times in case the game didn't get it.</summary>
internal sealed class DayChange(bool isNewWeek)
{
    int left = 3;

    public bool IsNewWeek { get; } = isNewWeek;

    public bool TakeRepeat() => left-- > 0;
}

/// <summary>The sessions by account.</summary>
internal sealed class Sessions(Func<RequestRate> newRate)
{
    readonly ConcurrentDictionary<string, Session> sessions = [];

    public Session Of(string account) => sessions.GetOrAdd(account, _ => new Session(newRate()));
}
