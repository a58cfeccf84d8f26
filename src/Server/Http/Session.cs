using Microsoft.Extensions.Caching.Memory;

namespace SpiltInk.Server;

/// <summary>What is known of a player only while the server runs.</summary>
internal sealed class Session(ServerOptions options)
{
    /// <summary>Seconds' worth of requests that may come at once.</summary>
    const double Burst = 5;

    /// <summary>Seconds that the game needs for a stage when each blow kills and the player skips whatever he can.</summary>
    const double ShortestStage = 0.7;

    /// <summary>Reports that a bad line has held back arrive close together.</summary>
    const int LateReports = 10;

    /// <summary>Lets one request of the player in at a time.</summary>
    public SemaphoreSlim Turn { get; } = new(1, 1);

    public RequestRate Rate { get; } = new(options.Clock, options.RequestsPerSecond, options.RequestsPerSecond * Burst);

    /// <summary>The token and the device with which the player may play, until somebody changes that.</summary>
    public (string Token, string Device)? Admitted { get; set; }

    /// <summary>Each order is kept for ever: nobody pays more often than once a minute for long. All that the shop has can be bought in one go.</summary>
    public RequestRate Orders { get; } = new(options.Clock, 1 / 60.0, 100);

    /// <summary>All raids read them. The game lets its player call once a minute, but in a new room at once.</summary>
    public RequestRate CallsForHelp { get; } = new(options.Clock, 1 / 60.0, 10);

    public RequestRate WonBosses { get; } = new(options.Clock, 1 / ShortestStage, LateReports);
}

/// <summary>The sessions by account, each for as long as requests come.</summary>
internal sealed class Sessions(ServerOptions options)
{
    static readonly MemoryCacheEntryOptions WhileInUse = new() { SlidingExpiration = TimeSpan.FromMinutes(10) };

    readonly Lock guard = new();
    readonly MemoryCache sessions = new(new MemoryCacheOptions());

    /// <summary>The account's only session: two would let two of its requests in at a time.</summary>
    public Session Of(string account)
    {
        lock (guard)
        {
            return Find(account) ?? sessions.Set(account, new Session(options), WhileInUse);
        }
    }

    public Session? Find(string account) => sessions.Get<Session>(account);
}
