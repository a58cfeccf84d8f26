namespace XemDataFormat;

/// <summary>Who may raid, what it costs, and how a fight ends.</summary>
public static class RaidRules
{
    const int One = dConst.RateMax;

    /// <summary>Luck moves a player's damage by so much.</summary>
    const int Luck = One / 10;

    public static bool IsOpen(cPlay player, dConst constants) =>
        constants.raidEnable
        && StageRules.IsReached(player, constants, constants.raidOpenArea, constants.raidOpenStage)
        && player.peerage >= constants.raidOpenPeerage;

    /// <summary>Rings that the host's next fight costs; 0 while he has free ones.</summary>
    public static int SpawnPrice(cPvePlay play, dConst constants) =>
        Price(play.spawn, play.dailySpawn, constants.spawnFreeMax, constants.spawnPaidValue);

    /// <summary>Rings that a guest's next fight costs; 0 while he has free ones.</summary>
    public static int JoinPrice(cPvePlay play, dConst constants) =>
        Price(play.join, play.dailyJoin, constants.joinFreeMax, constants.joinPaidValue);

    /// <summary>The highest level that a player beats alone, whatever his luck; the first one when he beats none.</summary>
    public static int StrongestBeaten(dPveDiff[] levels, BigInteger power, dConst constants) =>
        Math.Max(1, levels.LastOrDefault(level => power * constants.raidTimePlay * (One - Luck) / One >= level.hpBoss)?.diff ?? 1);

    /// <summary>Fights with the boss, whose hit points are measured in battle power.</summary>
    public static RaidFight Fight(BigInteger hp, IReadOnlyList<BigInteger> powers, int seconds, Random random)
    {
        var damages = powers.Select(power => power * seconds * random.Next(One - Luck, One + Luck + 1) / One).ToArray();
        var sum = damages.Aggregate(BigInteger.Zero, (sum, damage) => sum + damage);
        if (sum < hp)
        {
            return new RaidFight(false, seconds, hp - sum, damages);
        }

        var time = (int)((seconds * hp + sum - 1) / sum);
        return new RaidFight(true, Math.Max(1, time), 0, Array.ConvertAll(damages, damage => damage * hp / sum));
    }

    /// <summary>What a player's part of the spoils is multiplied by, in millionths.</summary>
    public static int RewardFactor(dPveDiff level, dConst constants, int rank, bool isHost, bool isFull) =>
        One
        + level.rewardBonus
        + Math.Max(0, constants.raidRankBonusMax - (rank - 1) * constants.raidRankBonusDec)
        + (isHost ? constants.raidHostBonus : 0)
        + (isFull ? constants.raidFullBonus : 0);

    static int Price(int free, int today, int freeMax, int step) => free > 0 ? 0 : step * Math.Max(1, today - freeMax + 1);
}

/// <summary>How a fight with a raid's boss ended: the seconds that it took, what he has left, and everybody's damage.</summary>
public sealed record RaidFight(bool IsWon, int Seconds, BigInteger HpLeft, BigInteger[] Damages)
{
    /// <summary>The player's place by damage, from 1; of equals the first stands above.</summary>
    public int RankOf(int player) =>
        1 + Damages.Where((damage, other) => damage > Damages[player] || (damage == Damages[player] && other < player)).Count();
}
