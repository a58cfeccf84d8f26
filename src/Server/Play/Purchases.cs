namespace SpiltInk.Server;

/// <summary>What a purchase leaves with the player: its counts, the rights it gives, and the mails that bring its goods.</summary>
internal static class Purchases
{
    /// <summary>Days for which goods from the store wait in the mailbox.</summary>
    public const int MailDays = 365;

    static readonly DateTime ForGood = new(2099, 12, 31);

    /// <summary>Hands over a row that was paid for with money.</summary>
    public static void Deliver(PlayerCall call, dShop row)
    {
        Count(call.Player, row, call.Now);
        if (row.shopType == eShopType.Pass)
        {
            OpenPass(call.Player, row, KnownTime.Latest(call.Work, call.Now));
            return;
        }

        Rewards.Give(call, row.rewards.Where(IsRight));
        foreach (var reward in row.rewards.Where(reward => !IsRight(reward)))
        {
            call.Send(new Letter("mail_header_shop", "mail_title_shop", reward.rewardType, reward.rewardValue, MailDays));
        }
    }

    /// <summary>Begins each count anew whose period has ended, before anybody reads it.</summary>
    public static void Renew(PlayerCall call)
    {
        foreach (var limit in call.Player.playShopLimit)
        {
            if (call.Tables.ShopRow(limit.shopId) is { } row && ShopRules.IsRenewed(row, limit, call.Now))
            {
                limit.buyCount = 0;
            }
        }
    }

    /// <summary>
    /// Whether the player has come far enough for the row, and its limit leaves so many. Each rank has a box of its own;
    /// a request for the one before may have waited behind the training that raised the rank.
    /// </summary>
    public static bool IsAllowed(PlayerCall call, dShop row, int count = 1)
    {
        Renew(call);
        var limit = Array.Find(call.Player.playShopLimit, limit => limit.shopId == row.id);
        return row.IsForSale
            && ShopRules.IsOpen(row, call.Player.playUser, call.Tables.Constants)
            && (row.shopType != eShopType.TaxBox || row.openPeerage >= call.Player.playUser.peerage - 1)
            && ShopRules.MayBuy(row, limit, call.Now)
            && count > 0 && count <= ShopRules.Left(row, limit?.buyCount ?? 0);
    }

    /// <summary>Counts purchases of a row, in all and within the period of its limit.</summary>
    public static void Count(PlayerState player, dShop row, DateTime now, int count = 1)
    {
        Entry(player.playShop, all => player.playShop = all, play => play.shopId == row.id, () => new cShopPlaySub(row.id)).buyCount += count;
        if (row.limitCond != eLimitCond.None)
        {
            var limit = Entry(player.playShopLimit, all => player.playShopLimit = all, play => play.shopId == row.id, () => new cShopPlayLimitSub(row.id));
            if (ShopRules.IsRenewed(row, limit, now))
            {
                limit.buyCount = 0;
                limit.refreshAt = EndOfPeriod(row, now);
            }

            limit.buyCount += count;
        }
    }

    /// <summary>Days, weeks and months end with the game's calendar; the other periods run from their first purchase.</summary>
    public static DateTime EndOfPeriod(dShop row, DateTime now)
    {
        var today = GameDay.Of(now);
        return row.limitCond switch
        {
            eLimitCond.PeriodSec => now.AddSeconds(row.limitValue),
            eLimitCond.PeriodDay => now.AddDays(row.limitValue),
            eLimitCond.Weekly => today.AddDays(7 - (int)today.DayOfWeek) - EventRules.DayOffset,
            eLimitCond.Monthly => GameMonth.Of(now).End,
            _ => GameDay.NextAfter(now),
        };
    }

    static void OpenPass(PlayerState player, dShop row, DateTime start)
    {
        var pass = Entry(player.playPass, all => player.playPass = all, play => play.passId == row.id, () => new cPassPlay(row.id));
        pass.isPaidPass = true;
        pass.endAt = row.limitCond == eLimitCond.Times ? ForGood : start.AddDays(row.limitValue);
    }

    static bool IsRight(dItemCount reward) => (eGoods)reward.rewardType is eGoods.AdsA or eGoods.AdsB or eGoods.AdsC;

    /// <summary>The entry that is meant; a new one is kept with the others.</summary>
    static T Entry<T>(T[] entries, Action<T[]> keep, Predicate<T> isMeant, Func<T> make)
    {
        var found = Array.Find(entries, isMeant);
        if (found == null)
        {
            found = make();
            keep([.. entries, found]);
        }

        return found;
    }
}
