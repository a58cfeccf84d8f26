using SpiltInk.Server;

namespace Server.Tests;

/// <summary>Looks at and changes what a server keeps of its players, past all of its paths.</summary>
internal static class StoredPlayers
{
    /// <summary>Changes every player.</summary>
    public static void Change(this TestServer server, Action<PlayerState> change)
    {
        using var work = server.Server.Database.Begin().GetAwaiter().GetResult();
        foreach (var account in work.All($"select account from player", row => row.GetString(0)))
        {
            var player = Players.Get(work, account);
            change(player.State);
            Players.Keep(work, player);
        }

        work.Commit();
    }

    /// <summary>All that is kept of the players and their mails.</summary>
    public static string Kept(this TestServer server)
    {
        using var work = server.Server.Database.Begin().GetAwaiter().GetResult();
        return string.Join('\n', work.All($"select cast(state as text) from player union all select title || id from mail", row => row.GetString(0)));
    }
}
