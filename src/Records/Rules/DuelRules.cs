namespace XemDataFormat;

/// <summary>What a duel costs, and what its end brings: points, the tier and battle coins.</summary>
public static class DuelRules
{
    const int PointsATier = 100;
    const int MostForOpponent = 10;
    const int OpponentPart = 25;

    /// <summary>No hero strikes so many times as fast as a beginner.</summary>
    const float MostSpeed = 1000;

    /// <summary>Battle tickets for the next duel; none while free entries are left.</summary>
    public static int TicketPrice(dPvpSystem season, cPvpRecord record, dConst constants) =>
        record.joinFree > 0 ? 0 : Math.Max(0, season.baseBattlePrice + (season.joinIncBattleTicket * (record.dailyTry - constants.pvpJoinFree)));

    /// <summary>The points after a duel: a stronger opponent brings more, or takes less.</summary>
    public static int PointsAfter(int own, int opponent, eBattleResult result)
    {
        var courage = Math.Clamp((opponent - own) / OpponentPart, -MostForOpponent, MostForOpponent);
        var change = courage + result switch { eBattleResult.Win => 20, eBattleResult.Draw => 0, _ => -15 };
        return Math.Max(0, own + change);
    }

    /// <summary>The tier of so many points; the lowest tier is the first of the season's list.</summary>
    public static dPvpTier Tier(dPvpSystem season, int points, dConst constants) =>
        season.tier[Math.Clamp((points - constants.initPoint) / PointsATier, 0, season.tier.Length - 1)];

    /// <summary>The battle coins of a result, and what the tier adds to them. The factor is that of an open event.</summary>
    public static (int coins, int bonus) Coins(dPvpSystem season, dPvpTier tier, eBattleResult result, double factor)
    {
        var coins = (int)EventRules.Times(result switch
        {
            eBattleResult.Win => season.rewardCoinWin,
            eBattleResult.Draw => season.rewardCoinDraw,
            eBattleResult.Lose => season.rewardCoinLose,
            _ => 0,
        }, factor);
        return (coins, (int)((long)coins * tier.rewardBonus / dConst.RateMax));
    }

    /// <summary>What the values do to an opponent in a given time, as a number to compare with that of others.</summary>
    public static BigInteger Strength(cPvpSpec values, dConst constants)
    {
        var speed = (long)(Math.Min(values.speed, MostSpeed) * dConst.RateMax);
        var criticals = Math.Min(values.criticalRate, dConst.RateMax - constants.criticalRateBase) + constants.criticalRateBase;
        var critical = dConst.RateMax + (criticals * (constants.criticalPowerBase + values.criticalPower) / dConst.RateMax);
        var skills = values.skillRates!.Zip(values.skillPowers!, static (rate, power) => ((long)rate, power)).OrderByDescending(static skill => skill.power);
        return values.attack * speed * critical * PowerRules.SkillWorth(skills);
    }
}
