namespace XemDataFormat;

/// <summary>Who may buy a row of the shop, how often, and how many at once.</summary>
public static class ShopRules
{
    /// <summary>What has no limit is bought in as many pieces at once, and so is whatever costs gold.</summary>
    public const int MostAtOnce = 999;

    /// <summary>Whether the player has come to the stage and the rank that the row asks for.</summary>
    public static bool IsOpen(dShop row, cPlay player, dConst constants) =>
        StageRules.IsReached(player, constants, row.openArea, row.openStage) && player.peerage >= row.openPeerage;

    public static bool IsLimited(dShop row) => row.limitCond is >= eLimitCond.Times and <= eLimitCond.Monthly;

    /// <summary>Whether the limit of the row allows another purchase now.</summary>
    public static bool MayBuy(dShop row, cShopPlayLimitSub? limit, DateTime now) =>
        limit == null || !IsLimited(row) || limit.buyCount < row.limitCount || IsRenewed(row, limit, now);

    /// <summary>Whether the period has ended in which the purchases were counted.</summary>
    public static bool IsRenewed(dShop row, cShopPlayLimitSub limit, DateTime now) =>
        row.limitCond is >= eLimitCond.PeriodSec and <= eLimitCond.Monthly && now >= limit.refreshAt;

    /// <summary>How many may still be bought. Whoever asks may buy, so it is one at least: his count may be that of the period before.</summary>
    public static int Left(dShop row, int bought) => IsLimited(row) ? Math.Max(1, row.limitCount - bought) : MostAtOnce;

    /// <summary>How many the limit and the balance allow at once.</summary>
    public static int Most(dShop row, int bought, BigInteger balance)
    {
        var most = row.priceType == eGoods.Gold ? Math.Min(Left(row, bought), MostAtOnce) : Left(row, bought);
        return row.Price > 0 ? (int)BigInteger.Min(balance / row.Price, most) : most;
    }

    /// <summary>A watched video pays for it.</summary>
    public static bool IsForVideo(dShop row) => row.priceType is eGoods.AdsA or eGoods.AdsB or eGoods.AdsC;
}
