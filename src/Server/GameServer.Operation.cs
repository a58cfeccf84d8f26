namespace SpiltInk.Server;

/// <content>What those who run the server can decide; all of it outlasts a restart.</content>
public sealed partial class GameServer
{
    const string MaintenanceSetting = "maintenance";

    /// <summary>When the game is closed; null when it isn't going to be.</summary>
    public Maintenance? Maintenance { get; private set; }

    /// <summary>Announces a maintenance, or takes it back.</summary>
    public void SetMaintenance(Maintenance? maintenance)
    {
        Operate(work => Settings.Keep(work, MaintenanceSetting, maintenance?.ToText() ?? ""));
        Maintenance = maintenance;
    }

    /// <summary>Blocks the account of a player, or opens it again.</summary>
    public void SetBlocked(string playerId, bool isBlocked) =>
        Operate(work => Accounts.SetBanned(work, Players.AccountOf(work, playerId) ?? "", isBlocked));

    /// <summary>Tells all games in a channel a line, a notice or a command; without a channel, all who play.</summary>
    public async Task Announce(cChatMessage message, string? channel = null)
    {
        foreach (var each in channel == null ? ChatIds.StageChannels : [channel])
        {
            await Chat.Say(new ChatLine { channel = each, senderId = ChatIds.Operator, message = message });
        }
    }

    /// <summary>Takes a player to a stage, as strong as if he had played his way there, and rich. His game has to load him anew.</summary>
    public void TakeTo(RoadPoint point, string playerId) => Operate(work =>
    {
        var player = Players.WithId(work, playerId);
        FarPlayer.Make(player.State, Tables, point, Now);
        FarPlayer.Enrich(player.State.playCurrency);
        Boards.ShowPlayer(work, Tables, player.State, Now);
        player.Keep(work);
    });

    public void AddCoupon(Coupon coupon) => Operate(work => Coupons.Add(work, coupon));

    /// <summary>Has the store deliver its gift for early registration to a player, at his next start.</summary>
    public void AddPreorder(string playerId) => Operate(work => Orders.BookPreorder(work, playerId, Now));

    void Operate(Action<Transaction> change)
    {
        using var work = Database.Begin().GetAwaiter().GetResult();
        change(work);
        work.Commit();
    }
}
