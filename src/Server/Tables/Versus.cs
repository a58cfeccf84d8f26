namespace SpiltInk.Server;

/// <summary>Rules and rewards of duels, raids and the bridge.</summary>
internal static class Versus
{
    const int Tiers = 11;
    const int PraisedRanks = 3;

    /// <summary>A season of duels, without its dates.</summary>
    public static dPvpSystem Season() => new()
    {
        battleTime = 30,
        baseBattlePrice = 1,
        joinIncBattleTicket = 1,
        matchPrice = 50,
        rewardCoinWin = 20,
        rewardCoinDraw = 10,
        rewardCoinLose = 5,
        rewardPraise = [30, 20, 10],
        bgId = World.Background("pvp"),
        tier = [.. Enumerable.Range(1, Tiers).Select(tier => new dPvpTier(TierId(tier)) { rewardBonus = 50000 * (tier - 1) })],
        rankRewards = [.. Enumerable.Range(1, Tiers).Reverse().SelectMany(TierRewards)],
    };

    /// <summary>What a won raid of a level can pay; one of them is drawn. Gold is counted in monsters of the best stage.</summary>
    public static dItemCount[] RaidRewards(int level) =>
    [
        new((int)eGoods.Dia, 30 + 5 * level),
        new((int)eGoods.GoldRate, 500),
        new((int)eGoods.SoulStone, 40 + 20 * level),
        new((int)eGoods.RelicStone, 20 + 8 * level),
        new((int)eGoods.Protein, (long)Math.Round(150 * Math.Pow(1.2, level - 1))),
        new((int)eGoods.Crystal, 20 + 2 * level),
    ];

    public static dBridgeSystem Bridge() => new()
    {
        joinMax = 1,
        bgId = World.Background("bridge"),
        priceChallenges = [100, 300],
        rewardChallenges = [50, 100, 200, 400, 800],
    };

    /// <summary>The first three of a tier have rewards of their own; the first row that fits counts.</summary>
    static IEnumerable<dPvpReward> TierRewards(int tier)
    {
        for (var rank = 1; rank <= PraisedRanks; rank++)
        {
            yield return Reward(rank, (350 - 50 * rank) * tier);
        }

        yield return Reward(0, 100 * tier);

        dPvpReward Reward(int rank, int diamonds) =>
            new() { rank = rank, tierId = TierId(tier), rewardType = eGoods.Dia, rewardValue = diamonds };
    }

    static int TierId(int tier) => IdPreset.Tier + 10 * tier;
}
