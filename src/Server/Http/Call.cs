namespace SpiltInk.Server;

/// <summary>Who asks: the device, the account with the token that proves it where the path needs one, and where the request comes from.</summary>
internal sealed record Caller(string Device, string Token = "", string Account = "", Session? Session = null, string Place = "");

/// <summary>A request that is being answered, with what its path needs for that.</summary>
internal class Call(GameServer server, Transaction work, DateTime now, Caller caller)
{
    public GameServer Server { get; } = server;

    public Tables Tables => Server.Tables;

    /// <summary>The transaction in which everything happens that the request reads and changes.</summary>
    public Transaction Work { get; } = work;

    /// <summary>Time of the request in UTC, in whole seconds like all times that travel.</summary>
    public DateTime Now { get; } = now;

    public Caller Caller { get; } = caller;
}

/// <summary>A request of a player who is logged in. What the path changes in his state is kept unless it refuses.</summary>
internal sealed class PlayerCall(GameServer server, Transaction work, DateTime now, Caller caller, PlayerState player)
    : Call(server, work, now, caller)
{
    public PlayerState Player { get; } = player;

    public cPlayGoods Wallet => Player.playCurrency;

    public Session Session => Caller.Session!;

    /// <summary>Puts a mail into the player's box.</summary>
    public void Send(Letter letter) => Mails.Send(Work, Player.Id, letter, Now);
}
