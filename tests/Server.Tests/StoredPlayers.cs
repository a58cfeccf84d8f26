using SpiltInk.Server;

namespace Server.Tests;

/// <summary>Looks at and changes what a server keeps of its players, past all of its paths.</summary>
internal static class StoredPlayers
{
    /// <summary>Changes every player.</summary>
    public static void Change(this GameServer server, Action<PlayerState> change)
    {
        using var work = server.Database.Begin().GetAwaiter().GetResult();
        foreach (var account in work.All($"select account from player", row => row.GetString(0)))
        {
            var player = Players.Get(work, account);
            change(player.State);
            player.Keep(work);
        }

        work.Commit();
    }

    /// <summary>Sends the letters to every player.</summary>
    public static void Send(this GameServer server, params Letter[] letters)
    {
        using var work = server.Database.Begin().GetAwaiter().GetResult();
        foreach (var player in work.All($"select id from player", row => row.GetString(0)))
        {
            Array.ForEach(letters, letter => Mails.Send(work, player, letter, server.Now));
        }

        work.Commit();
    }

    /// <summary>All that is kept of the players, their mails and their orders.</summary>
    public static string Kept(this GameServer server)
    {
        using var work = server.Database.Begin().GetAwaiter().GetResult();
        return string.Join('\n', work.All(
            $"select player || name || cast(value as text) from player_record union all select title || id from mail union all select id from paid_order",
            row => row.GetString(0)));
    }
}
