/*
 * Checks the arithmetic of duels: points after a battle, the ticket price of an entry, the tier
 * for a number of points and the coins paid. DuelRules gets everything as arguments, and the tests
 * only read the shared Season.
 */
using XemDataFormat;

namespace Records.Tests;

public class DuelRulesTests
{
    static readonly dPvpSystem Season = new()
    {
        baseBattlePrice = 1,
        joinIncBattleTicket = 1,
        rewardCoinWin = 300,
        rewardCoinDraw = 10,
        rewardCoinLose = 5,
        tier = [new dPvpTier { id = 1 }, new dPvpTier { id = 2, rewardBonus = 30000 }],
    };

    [Theory]
    [InlineData(1000, 1000, eBattleResult.Win, 1020)]
    [InlineData(1000, 1200, eBattleResult.Win, 1028)]
    [InlineData(1000, 2000, eBattleResult.Win, 1030)]
    [InlineData(1000, 850, eBattleResult.Draw, 994)]
    [InlineData(1000, 0, eBattleResult.Lose, 975)]
    [InlineData(10, 10, eBattleResult.Lose, 0)]
    public void BoldChoicesPayMore(int own, int opponent, eBattleResult result, int after) =>
        Assert.Equal(after, DuelRules.PointsAfter(own, opponent, result));

    [Theory]
    [InlineData(1, 4, 0)]
    [InlineData(0, 5, 1)]
    [InlineData(0, 7, 3)]
    public void DuelsGrowDearerBehindTheFreeOnes(int free, int tries, int tickets) =>
        Assert.Equal(tickets, DuelRules.TicketPrice(Season, new cPvpRecord { joinFree = free, dailyTry = tries }, new dConst { pvpJoinFree = 5 }));

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1099, 1)]
    [InlineData(1100, 2)]
    [InlineData(9000, 2)]
    public void PointsMakeTheTier(int points, int tier) => Assert.Equal(tier, DuelRules.Tier(Season, points, new dConst { initPoint = 1000 }).id);

    [Fact]
    public void TierAddsToTheCoins() => Assert.Equal((600, 18), DuelRules.Coins(Season, Season.tier[1], eBattleResult.Win, 2));
}
