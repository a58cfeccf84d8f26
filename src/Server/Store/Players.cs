namespace SpiltInk.Server;

/// <summary>The players' states in the database.</summary>
internal static class Players
{
    /// <summary>The state of an account's player and the bytes it was read from; null when it never played.</summary>
    public static StoredPlayer? Find(Transaction work, string account) =>
        work.First($"select state from player where account = {account}", row => new StoredPlayer(row.GetFieldValue<byte[]>(0)));

    public static void Add(Transaction work, string account, PlayerState state) =>
        work.Run($"insert into player (id, account, state) values ({state.Id}, {account}, {RecordJson.Write(state)})");

    /// <summary>Writes the state back where a request changed it.</summary>
    public static void Keep(Transaction work, StoredPlayer player)
    {
        var state = RecordJson.Write(player.State);
        if (!state.AsSpan().SequenceEqual(player.Stored))
        {
            work.Run($"update player set state = {state} where id = {player.State.Id}");
        }
    }

    /// <summary>Removes the account's player with all that belongs to it; its name is free again.</summary>
    public static void Remove(Transaction work, string account)
    {
        if (Find(work, account) is { State.Id: var id })
        {
            work.Run($"delete from mail where player = {id}");
            work.Run($"delete from coupon_use where player = {id}");
            work.Run($"delete from paid_order where player = {id}");
            work.Run($"delete from device where player = {id}");
            work.Run($"delete from player where id = {id}");
        }
    }
}

/// <summary>A player's state with the bytes it was read from.</summary>
internal sealed class StoredPlayer(byte[] stored)
{
    public byte[] Stored { get; } = stored;

    public PlayerState State { get; } = RecordJson.Read<PlayerState>(stored) ?? throw new InvalidDataException("a player's state is empty");
}
