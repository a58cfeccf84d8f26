using System.Security.Cryptography;
using System.Text;

namespace SpiltInk.Server;

/// <summary>
/// The store's side of purchases. An order is booked before the game hears of it, so that one which the game never
/// hands in is delivered all the same.
/// </summary>
internal static class Orders
{
    /// <summary>Time in which the game hands in a receipt by itself.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    /// <summary>Books a paid order and signs for it.</summary>
    public static StoreReceipt Book(Transaction work, string player, dShop row, string attempt, DateTime now)
    {
        var order = Guid.NewGuid().ToString("N");
        work.Run($"insert into paid_order (id, player, product, attempt, paid_at) values ({order}, {player}, {row.productId}, {attempt}, {now})");
        return SignFor(work, order, row, attempt);
    }

    /// <summary>The receipt of an order that was booked before; none if there is no such order.</summary>
    public static StoreReceipt? Find(Transaction work, string player, dShop row, string attempt) =>
        work.First($"select id from paid_order where player = {player} and product = {row.productId} and attempt = {attempt}", found => found.GetString(0)) is { } order
            ? SignFor(work, order, row, attempt)
            : null;

    static StoreReceipt SignFor(Transaction work, string order, dShop row, string attempt)
    {
        var receipt = new StoreReceipt { orderId = order, productId = row.productId, attemptId = attempt, currency = "KRW", price = row.priceValue };
        receipt.json = RecordJson.WriteText(receipt);
        receipt.signature = Convert.ToBase64String(Sign(work, receipt.json));
        return receipt;
    }

    /// <summary>Books the gift for early registration. It is no purchase: only <see cref="DeliverPreorder"/> hands it over.</summary>
    public static void BookPreorder(Transaction work, string player, DateTime now) => work.Run($"""
        insert into paid_order (id, player, product, attempt, paid_at)
        select {StoreOrder.Preorder + player}, {player}, {StoreOrder.Preorder}, '', {now} where not exists (select 1 from paid_order where id = {StoreOrder.Preorder + player})
        """);

    /// <summary>Whether the gift is still to be handed over.</summary>
    public static bool HasPreorder(Transaction work, string player) =>
        work.Number($"select count(*) from paid_order where id = {StoreOrder.Preorder + player} and is_delivered = 0") == 1;

    public static void DeliverPreorder(PlayerCall call)
    {
        call.Work.Run($"update paid_order set is_delivered = 1 where id = {StoreOrder.Preorder + call.Player.Id}");
        foreach (var reward in call.Server.Options.PreorderRewards)
        {
            call.Send(new Letter("mail_header_preorder", "mail_title_preorder", reward.rewardType, reward.rewardValue, Purchases.MailDays));
        }
    }

    /// <summary>
    /// Takes the receipt that the game hands in, and delivers its order unless that has been done. False when the store
    /// never gave this receipt for the purchase.
    /// </summary>
    public static bool HandIn(PlayerCall call, pIapConfirmData purchase)
    {
        if (!IsGenuine(call.Work, purchase.json, purchase.signature))
        {
            return false;
        }

        var receipt = RecordJson.Read<StoreReceipt>(Encoding.UTF8.GetBytes(purchase.json))!;
        var isHis = (receipt.productId, receipt.attemptId) == (purchase.productId, purchase.playIapId)
            && call.Work.Number($"select count(*) from paid_order where id = {receipt.orderId} and player = {call.Player.Id}") == 1;
        if (isHis)
        {
            Deliver(call, receipt.orderId, receipt.productId);
        }

        return isHis;
    }

    /// <summary>Delivers the orders that the game has not handed in by now. One that lies ahead was paid while the clock was wrong.</summary>
    public static void DeliverOverdue(PlayerCall call)
    {
        var overdue = call.Work.All(
            $"select id, product from paid_order where player = {call.Player.Id} and is_delivered = 0 and (paid_at <= {call.Now - Patience} or paid_at > {call.Now})",
            row => (id: row.GetString(0), product: row.GetString(1)));
        foreach (var (id, product) in overdue)
        {
            Deliver(call, id, product);
        }
    }

    static void Deliver(PlayerCall call, string id, string product)
    {
        // An order whose product has left the shop waits until somebody sees to it.
        if (call.Tables.Product(product) is { } row
            && call.Work.Run($"update paid_order set is_delivered = 1 where id = {id} and is_delivered = 0") == 1)
        {
            Purchases.Deliver(call, row);
        }
    }

    /// <summary>Whether the store signed the text.</summary>
    public static bool IsGenuine(Transaction work, string json, string signature)
    {
        var given = new byte[HMACSHA256.HashSizeInBytes];
        return Convert.TryFromBase64String(signature, given, out var length)
            && CryptographicOperations.FixedTimeEquals(given.AsSpan(0, length), Sign(work, json));
    }

    static byte[] Sign(Transaction work, string json) =>
        HMACSHA256.HashData(Settings.Secret(work, "store key"), Encoding.UTF8.GetBytes(json));
}
