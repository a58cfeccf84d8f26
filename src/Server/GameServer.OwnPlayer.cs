namespace SpiltInk.Server;

/// <content>For a server within a game: its player must not be lost along with what the game knew of him.</content>
public sealed partial class GameServer
{
    /// <summary>The player who played last; null while there is none. A guest's token opens his account, one with a name keeps its password.</summary>
    public OwnPlayer? FindOwnPlayer()
    {
        using var work = Database.Begin().GetAwaiter().GetResult();
        var players = work.All($"select account from player", row => row.GetString(0)).ConvertAll(account => (account, Players.Get(work, account).State.playUser));
        if (players.Count == 0)
        {
            return null;
        }

        var (account, player) = players.MaxBy(player => player.playUser.lastTime);
        var kind = Accounts.Links(work, account) is [var link, ..] ? link.kind : SignInKind.Guest;
        var token = kind == SignInKind.Guest ? Tokens.Make(work, account) : "";
        work.Commit();
        return new OwnPlayer(player.playerName, player.area, player.stage, kind, token);
    }
}
