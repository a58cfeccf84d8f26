using System.Collections.Concurrent;

namespace SpiltInk.Server;

/// <summary>Lets each player say something once a second; whoever is faster waits.</summary>
internal sealed class ChatTurns
{
    const long Pause = 1000;

    readonly ConcurrentDictionary<string, long> next = [];

    public Task Wait(string player, CancellationToken cancellation)
    {
        var now = Environment.TickCount64;
        var end = next.AddOrUpdate(player, now + Pause, (_, free) => Math.Max(now, free) + Pause);
        return end - Pause > now ? Task.Delay((int)(end - Pause - now), cancellation) : Task.CompletedTask;
    }
}
