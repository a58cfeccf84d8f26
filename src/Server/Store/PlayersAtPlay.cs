using Microsoft.Extensions.Caching.Memory;

namespace SpiltInk.Server;

/// <summary>The states of those who play, by account: reading one takes longer than most requests do.</summary>
internal sealed class PlayersAtPlay
{
    /// <summary>A game that runs saves every five minutes.</summary>
    static readonly MemoryCacheEntryOptions WhilePlaying = new() { SlidingExpiration = TimeSpan.FromMinutes(10) };

    readonly MemoryCache players = new(new MemoryCacheOptions());

    public StoredPlayer? Get(string account) => players.Get<StoredPlayer>(account);

    public StoredPlayer? Keep(string account, StoredPlayer? player) =>
        player == null ? null : players.Set(account, player, WhilePlaying);

    public void Forget(string account) => players.Remove(account);
}
