namespace SpiltInk.Server;

/// <summary>The players' states in the database.</summary>
internal static class Players
{
    /// <summary>The account's player; null when it never logged in to the game.</summary>
    public static StoredPlayer? Find(Transaction work, string account) =>
        work.Playing(account, () =>
            work.First($"select id from player where account = {account}", row => row.GetString(0)) is { } id ? StoredPlayer.Read(work, id) : null);

    public static StoredPlayer WithId(Transaction work, string id) =>
        (AccountOf(work, id) is { } account ? Find(work, account) : null)
        ?? throw new ArgumentException($"there is no player {id}", nameof(id));

    /// <summary>The account's player, who must have logged in.</summary>
    public static StoredPlayer Get(Transaction work, string account)
    {
        var player = Find(work, account);
        Refusal.Unless(player != null, eErrorCode.UNAUTHORIZED_ACCESS_TOKEN, "not logged in");
        return player;
    }

    public static void Add(Transaction work, string account, PlayerState state)
    {
        work.Run($"insert into player (id, account) values ({state.Id}, {account})");
        StoredPlayer.New(state).Keep(work);
    }

    /// <summary>The account of a token, if its player may play on the device.</summary>
    public static string Check(Transaction work, string device, string token)
    {
        var account = Tokens.Check(work, token);
        Refusal.Unless(!Accounts.IsBanned(work, account), eErrorCode.FORBIDDEN_BAN_USER, "blocked account");
        var current = DeviceOf(work, account);
        Refusal.Unless(current != null, eErrorCode.UNAUTHORIZED_ACCESS_TOKEN, "not logged in");
        Refusal.Unless(current == device, eErrorCode.MULTI_CONNECTION, "another device logged in");
        return account;
    }

    /// <summary>The device on which the account's player logged in last.</summary>
    static string? DeviceOf(Transaction work, string account) =>
        work.First($"select device from player where account = {account}", row => row.GetString(0));

    public static string? AccountOf(Transaction work, string player) =>
        work.First($"select account from player where id = {player}", row => row.GetString(0));

    /// <summary>Makes the device the player's current one. True when somebody else logged in on it before.</summary>
    public static bool TakeDevice(Transaction work, string player, string device)
    {
        var previous = work.First($"select player from device where id = {device}", row => row.GetString(0));
        work.Run($"insert or replace into device values ({device}, {player})");
        if (work.Run($"update player set device = {device} where id = {player} and device <> {device}") > 0)
        {
            AnsweredRequests.ChangeDevice(work, player);
        }

        work.ChangeAccess(AccountOf(work, player));
        return previous != null && previous != player;
    }

    /// <summary>Removes the account's player with all that belongs to it; its name is free again.</summary>
    public static void Remove(Transaction work, string account)
    {
        if (Find(work, account) is { State.Id: var id })
        {
            work.Run($"delete from mail where player = {id}");
            work.Run($"delete from coupon_use where player = {id}");
            work.Run($"delete from purchase_attempt where player = {id}");
            work.Run($"delete from paid_order where player = {id}");
            work.Run($"delete from answered where player = {id}");
            work.Run($"delete from chat_line where sender = {id}");
            work.Run($"delete from player_record where player = {id}");
            Boards.Remove(work, id);
            work.Run($"delete from player where id = {id}");
            work.Forget(account);
        }
    }
}
