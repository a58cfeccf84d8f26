namespace SpiltInk.Server;

/// <summary>
/// The times by which copies of a player are compared, and purchases counted. Within the game the server goes by the player's own clock: once
/// that was put right, a stamp that lies ahead counts as now, or nothing new would be later.
/// </summary>
internal static class Stamps
{
    public static void PutRight(PlayerState player, Tables tables, DateTime now)
    {
        player.playUser.lastTime = SaveRules.Passed(player.playUser.lastTime, now);
        player.resets.daily = SaveRules.Passed(player.resets.daily, now);
        player.resets.weekly = SaveRules.Passed(player.resets.weekly, now);
        foreach (var record in player.Records)
        {
            record.lastTime = SaveRules.Passed(record.lastTime, now);
        }

        foreach (var limit in player.playShopLimit)
        {
            if (tables.ShopRow(limit.shopId) is { } row && limit.refreshAt > Purchases.EndOfPeriod(row, now))
            {
                (limit.refreshAt, limit.buyCount) = (now, 0);
            }
        }
    }
}
