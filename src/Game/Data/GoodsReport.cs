namespace SpiltInk;

/// <summary>Fills the report of goods that goes with a purchase or a claim.</summary>
public static class GoodsReport
{
    /// <summary>The balances that a report tells beside gold, in the order in which gains are shown.</summary>
    internal static ReadOnlySpan<eGoods> Kinds =>
    [
        eGoods.Dia, eGoods.RelicStone, eGoods.SoulStone, eGoods.Protein, eGoods.DgTicket,
        eGoods.BattleTicket, eGoods.BattleCoin, eGoods.Ring, eGoods.Crystal,
    ];

    /// <summary>Writes every balance as it is, and counts in each reward so many times over. Items are not reported.</summary>
    public static T WithGoods<T>(this T report, IEnumerable<dItemCount> rewards, int times = 1)
        where T : pGetGoodsData
    {
        var wallet = DataHandler.PlayGoods;
        report.befGold = report.aftGold = wallet.gold;
        report.befDiaPaid = report.aftDiaPaid = wallet.diaPaid;
        foreach (var kind in Kinds)
        {
            var gain = new Gain(report, kind);
            gain.Before = gain.After = new Purse(wallet, kind).Held;
        }

        foreach (var reward in rewards)
        {
            Add(report, (eGoods)reward.rewardType, (BigInteger)reward.rewardValue * times);
        }

        return report;
    }

    static void Add(pGetGoodsData report, eGoods kind, BigInteger amount)
    {
        if (kind is eGoods.Gold or eGoods.GoldRate)
        {
            var gold = kind == eGoods.Gold ? amount : DataHandler.GetBestStageGoldIncludeBuff(false, amount);
            report.goldGet += gold;
            report.aftGold += gold;
        }
        else if (Purse.Has(kind))
        {
            var gain = new Gain(report, kind);
            gain.Amount += (long)amount;
            gain.After += (long)amount;
        }
    }
}
