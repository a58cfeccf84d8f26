namespace SpiltInk.Server;

/// <summary>The tries to buy something with money. Each is opened before the store asks the player, and ends with its order or without one.</summary>
internal static class Attempts
{
    /// <summary>Opens a try. A player has one at a time, so an earlier one that nobody paid for is over.</summary>
    public static string Open(Transaction work, string player, dShop row)
    {
        var id = Guid.NewGuid().ToString("N");
        work.Run($"delete from purchase_attempt where player = {player} and not exists (select 1 from paid_order where attempt = purchase_attempt.id)");
        work.Run($"insert into purchase_attempt (id, player, shop_row) values ({id}, {player}, {row.id})");
        return id;
    }

    /// <summary>Id of the row that the player tried to buy; 0 when the try is not his.</summary>
    public static int Find(Transaction work, string player, string id) =>
        work.First($"select shop_row from purchase_attempt where id = {id} and player = {player}", row => row.GetInt32(0));

    /// <summary>Ends a try that came to nothing.</summary>
    public static void Close(Transaction work, string player, string id) =>
        work.Run($"delete from purchase_attempt where id = {id} and player = {player} and not exists (select 1 from paid_order where attempt = {id})");
}
