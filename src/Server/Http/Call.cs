using Microsoft.AspNetCore.Routing;

namespace SpiltInk.Server;

/// <summary>Who asks: the device, the account with the token that proves it where the path needs one, and where the request comes from.</summary>
internal sealed record Caller(string Device, string Token = "", string Account = "", Session? Session = null, string Place = "");

/// <summary>A request that is being answered, with what its path needs for that.</summary>
internal class Call(GameServer server, Transaction work, DateTime now, Caller caller, RouteValueDictionary? route = null)
{
    public GameServer Server { get; } = server;

    public Tables Tables => Server.Tables;

    /// <summary>The transaction in which everything happens that the request reads and changes.</summary>
    public Transaction Work { get; } = work;

    /// <summary>Time of the request in UTC, in whole seconds like all times that travel.</summary>
    public DateTime Now { get; } = now;

    public Caller Caller { get; } = caller;

    /// <summary>What stands in the path for the name: "/raid/close/{code}" holds a code.</summary>
    public string Part(string name) => (string)route![name]!;

    /// <summary>The id that stands in the path: "/user/weapon/{id}" holds one.</summary>
    public int Id()
    {
        Refusal.Unless(int.TryParse(Part("id"), NumberStyles.None, CultureInfo.InvariantCulture, out var id), "no id");
        return id;
    }
}

/// <summary>A request of a player who is logged in. What the path changes in his state is kept unless it refuses.</summary>
internal sealed class PlayerCall(GameServer server, Transaction work, DateTime now, Caller caller, PlayerState player, RouteValueDictionary? route = null)
    : Call(server, work, now, caller, route)
{
    public PlayerState Player { get; } = player;

    public cPlayGoods Wallet => Player.playCurrency;

    /// <summary>Puts a mail into the player's box.</summary>
    public void Send(Letter letter) => Mails.Send(Work, Player.Id, letter, Now);
}
