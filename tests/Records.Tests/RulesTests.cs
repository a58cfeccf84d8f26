/*
 * Checks the game's rules for stages, shop, dungeons, events, ranks, gear, relics, companions and
 * draws as plain calculations. A test builds a small record with just the fields the rule reads,
 * passes it to a static rule method and compares the returned figure. Time, balance and random
 * source come in as arguments, so the tests need no host set-up and no order among themselves.
 * They share one set of default constants, which they read and do not change. Rates and shares are
 * mostly whole numbers in millionths, so 1000000 stands for one.
 */
using System.Numerics;
using XemDataFormat;

namespace Records.Tests;

public class RulesTests
{
    /// <summary>
    /// Shared by several tests, so a test that needs another limit makes its own dConst instead of
    /// changing this one. Some expected figures rest on its defaults, such as ten stages to an
    /// area.
    /// </summary>
    static readonly dConst Constants = new();

    /// <summary>
    /// The stage after the furthest cleared one counts as reached, and the tenth stage leads into
    /// the next area. With 3-9 cleared, 3-10 is reached but 4-1 is not; with 3-10 cleared, 4-1 is
    /// reached but 4-2 is not.
    /// </summary>
    [Theory]
    [InlineData(3, 9, 3, 10, true)]
    [InlineData(3, 9, 4, 1, false)]
    [InlineData(3, 10, 4, 1, true)]
    [InlineData(3, 10, 4, 2, false)]
    [InlineData(3, 10, 4, 0, true)]
    [InlineData(1, 0, 1, 1, true)]
    [InlineData(1, 0, 1, 2, false)]
    public void StageIsReachedRightAfterTheFurthestCleared(int clearArea, int clearStage, int area, int stage, bool reached) =>
        Assert.Equal(reached, StageRules.IsReached(Player(clearArea, clearStage), Constants, area, stage));

    /// <summary>
    /// Best moves one stage on from the furthest cleared: 2-10 gives 3-1. At the last stage of the
    /// last area there is nothing further, so 20-10 stays 20-10 under a maxArea of 20.
    /// </summary>
    [Theory]
    [InlineData(2, 10, 3, 1)]
    [InlineData(20, 10, 20, 10)]
    [InlineData(0, 0, 0, 1)]
    public void BestStageFollowsTheFurthestCleared(int clearArea, int clearStage, int area, int stage) =>
        Assert.Equal((area, stage), StageRules.Best(Player(clearArea, clearStage), new dConst { maxArea = 20 }));

    /// <summary>The counter's period ends at second 100.</summary>
    [Theory]
    [InlineData(eLimitCond.None, 9, 0, true)]
    [InlineData(eLimitCond.Times, 1, 0, true)]
    [InlineData(eLimitCond.Times, 2, 999, false)]
    [InlineData(eLimitCond.Daily, 2, 99, false)]
    [InlineData(eLimitCond.Daily, 2, 100, true)]
    [InlineData(eLimitCond.PeriodSec, 2, 100, true)]
    public void LimitedRowIsSoldAgainWhenItsPeriodEnds(eLimitCond limit, int bought, int second, bool isSold)
    {
        // The row allows two purchases and the counter renews at this moment. Second 99 is one
        // second before it and still refuses, while second 100 is the moment itself and sells
        // again. A Times limit does not renew, so it refuses even at second 999.
        var end = new DateTime(2031, 3, 4);
        var row = new dShop { limitCond = limit, limitCount = 2 };
        Assert.Equal(isSold, ShopRules.MayBuy(row, new cShopPlayLimitSub(1, bought) { refreshAt = end }, end.AddSeconds(second - 100)));
    }

    /// <summary>
    /// The answer is the smaller of what the balance buys and what the limit leaves: 35 at a price
    /// of 10 gives 3, and 5 less 2 bought gives 3. A used-up limit still answers 1, so MayBuy has
    /// to decide whether the row is sold. The cap of 999 holds for rows without a limit and for
    /// gold, but a limited diamond row may go to 2000.
    /// </summary>
    [Theory]
    [InlineData(eGoods.Dia, 10, 0, 0, 35, 3)]
    [InlineData(eGoods.Dia, 10, 0, 0, 50_000, 999)]
    [InlineData(eGoods.Dia, 10, 5, 2, 50_000, 3)]
    [InlineData(eGoods.Dia, 10, 5, 5, 50_000, 1)]
    [InlineData(eGoods.Dia, 0, 5, 2, 0, 3)]
    [InlineData(eGoods.Dia, 1, 2000, 0, 50_000, 2000)]
    [InlineData(eGoods.Gold, 1, 2000, 0, 50_000, 999)]
    public void LimitAndBalanceSayHowManyAreSoldAtOnce(eGoods kind, int price, int limit, int bought, int balance, int most)
    {
        // A limit of zero in the test data means a row without a limit, so the condition has to
        // switch to None with it.
        var row = new dShop { priceType = kind, priceValue = price, limitCond = limit > 0 ? eLimitCond.Weekly : eLimitCond.None, limitCount = limit };
        Assert.Equal(most, ShopRules.Most(row, bought, balance));
    }

    /// <summary>
    /// The price is 5 tickets for each clear from the last free one on, and not below zero: with 2
    /// free, 2 clears cost 5, 3 cost 10 and 9 cost 40. Nine clears reach joinMax and close the
    /// dungeon even though 2 joins and 99 tickets are left. A joinFree of -1 keeps entry free
    /// although a price of 25 is still worked out.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 0, 0, DungeonEntry.Free, 0)]
    [InlineData(2, 0, 2, 5, DungeonEntry.Paid, 5)]
    [InlineData(2, 0, 2, 4, DungeonEntry.TooFewTickets, 5)]
    [InlineData(2, 0, 3, 10, DungeonEntry.Paid, 10)]
    [InlineData(2, 0, 0, 0, DungeonEntry.Paid, 0)]
    [InlineData(2, 2, 9, 99, DungeonEntry.Closed, 40)]
    [InlineData(-1, 0, 3, 0, DungeonEntry.Free, 25)]
    public void DungeonEntriesGrowDearer(int free, int join, int cleared, long tickets, DungeonEntry entry, int price)
    {
        var dungeon = new dGoldDg { joinMax = 9, joinFree = free, joinIncTicket = 5 };
        var play = new cGoldDgPlay { join = join, dailyClear = cleared };

        Assert.Equal((entry, price), (DungeonRules.NextEntry(dungeon, play, tickets), DungeonRules.TicketPrice(dungeon, play)));
    }

    /// <summary>
    /// One level beyond the last cleared is open, up to the tenth. A stored level above the count,
    /// such as 12, makes LastCleared fall back to 1 while LastAvailable stays at 10.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(4, 4, 5)]
    [InlineData(10, 10, 10)]
    [InlineData(12, 1, 10)]
    public void DungeonLevelsOpenOneByOne(int clearDiff, int lastCleared, int available) =>
        Assert.Equal((lastCleared, available), (DungeonRules.LastCleared(clearDiff, 10), DungeonRules.LastAvailable(clearDiff, 10)));

    /// <summary>
    /// The payout does not follow the share in proportion: of a reward of 100, a share of 0.2 pays
    /// nothing and 0.6 pays 20. The figures rest on the defaults of dDiaDg.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0)]
    [InlineData(0.6f, 20)]
    [InlineData(1f, 100)]
    public void DiamondDungeonPaysByShare(float share, int diamonds) =>
        Assert.Equal(diamonds, DungeonRules.DiamondReward(new dDiaDg(), new dDiaDgDiff { rewardValue = 100 }, share));

    /// <summary>
    /// A level pays its reward once the rate reaches 1000000; below that the level before it pays.
    /// Level 3 at rate 0 therefore pays the 20 of level 2, and level 1 at 999999 pays nothing
    /// because no level lies before it.
    /// </summary>
    [Theory]
    [InlineData(1, 999999, 0)]
    [InlineData(1, 1000000, 10)]
    [InlineData(3, 0, 20)]
    [InlineData(3, 1000000, 30)]
    public void ProteinDungeonPaysItsLastWholeLevel(int level, int rate, int protein)
    {
        var dungeon = new dProteinDg { diffs = [new() { rewardValue = 10 }, new() { rewardValue = 20 }, new() { rewardValue = 30 }] };

        Assert.Equal(protein, DungeonRules.ProteinReward(dungeon, level, rate));
    }

    [Fact]
    public void OpenEventsMultiplyOnTheirDaysOfTheGame()
    {
        // Both events share type and dates, so the scale and the days of the week are what tells
        // them apart.
        dEvent Event(int scale, fDays repeat) => new()
        {
            eventType = eEventType.StageGold,
            scale = scale,
            repeat = repeat,
            startAt = new DateTime(2024, 5, 1),
            endAt = new DateTime(2024, 5, 31),
        };
        dEvent[] events = [Event(2, fDays.All), Event(3, fDays.Saturday | fDays.Sunday)];

        // The game's Saturday 4 May begins on Friday at 15:00 UTC.
        Assert.Equal(2, EventRules.Factor(events, eEventType.StageGold, new DateTime(2024, 5, 3, 14, 59, 59)));
        // Both events are open now, and their scales multiply: 2 times 3 gives 6, not 5.
        Assert.Equal(6, EventRules.Factor(events, eEventType.StageGold, new DateTime(2024, 5, 3, 15, 0, 0)));
        // The end is exclusive: at the moment of endAt even the event for all days has stopped,
        // and with none open the factor is 1.
        Assert.Equal(1, EventRules.Factor(events, eEventType.StageGold, new DateTime(2024, 5, 31)));
        // Both events are open at this time, so it is their type alone that keeps them out.
        Assert.Equal(1, EventRules.Factor(events, eEventType.RelicReward, new DateTime(2024, 5, 4)));
    }

    /// <summary>
    /// Day 28 is the last of a cycle. The step from 27 to 28 leaves clearCount alone; the next one
    /// goes back to day 1 and counts the finished cycle.
    /// </summary>
    [Fact]
    public void AttendanceBeginsANewCycleAfterItsLastDay()
    {
        var attend = new cPlayAttend { day = 27 };

        AttendRules.AddDay(attend, DateTime.MinValue);
        Assert.Equal((28, 0), (attend.day, attend.clearCount));
        AttendRules.AddDay(attend, DateTime.MinValue);
        Assert.Equal((1, 1), (attend.day, attend.clearCount));
    }

    [Fact]
    public void RanksFollowExperienceAndAddUp()
    {
        dPeerage[] ranks =
        [
            new() { minExp = 0, abilityId = eEffectType.AtkBuff, value = 10 },
            new() { minExp = 100, abilityId = eEffectType.GoldBuff, value = 5 },
            new() { minExp = 250, abilityId = eEffectType.AtkBuff, value = 20 },
        ];

        // The index is that of the last rank whose minExp is reached, so 99 still gives rank 0 and
        // exactly 100 gives rank 1. The ranks stand in rising order of minExp.
        Assert.Equal([0, 0, 1, 2], new long[] { 0, 99, 100, 999 }.Select(experience => PeerageRules.IndexOf(ranks, experience)));
        // Rank 1 runs from 100 to 250: at 160 experience 60 are gained, 90 are missing and the
        // span is 150.
        Assert.Equal((60, 90, 150), (PeerageRules.Gained(ranks, 1, 160), PeerageRules.Missing(ranks, 1, 160), PeerageRules.Span(ranks, 1)));
        // The highest rank has no next one to measure against, so the three methods answer -1
        // instead of a distance.
        Assert.Equal((-1, -1, -1), (PeerageRules.Gained(ranks, 2, 300), PeerageRules.Missing(ranks, 2, 300), PeerageRules.Span(ranks, 2)));
        // Effects adds up the ranks from the first to the given one, by ability: 10 and 20 make an
        // AtkBuff of 30.
        Assert.Equal(new() { [eEffectType.AtkBuff] = 30, [eEffectType.GoldBuff] = 5 }, PeerageRules.Effects(ranks, 2));
    }

    [Fact]
    public void SkillPriceGrowsWithoutEverBreaking()
    {
        var skill = new dSkill { costValue1 = 1000, incCost1Per = 1100000, maxLv = 100000 };

        // The growth is 1.1 for each level after the first: 1000 times 1.1 twice gives 1210 at
        // level 3.
        Assert.Equal([1000, 1210], new[] { 1, 3 }.Select(level => (int)SkillRules.Price(skill, level)));
        var far = SkillRules.Price(skill, 7000);
        Assert.True(far > BigInteger.Pow(10, 280));
        // Around level 7400 the price passes the largest double, about 1.8e308, while the growth
        // factor alone still fits. The price must go on rising here, so the last multiplication
        // cannot be done in doubles.
        Assert.True(SkillRules.Price(skill, 7400) > far);
        // Level 50000 is below maxLv, so the level cap alone does not make these equal: the price
        // itself has stopped growing by then. The next check makes sure that it stops high and
        // does not drop back.
        Assert.Equal(SkillRules.Price(skill, 50000), SkillRules.Price(skill, 200000));
        Assert.True(SkillRules.Price(skill, 50000) >= SkillRules.Price(skill, 7400));
    }

    /// <summary>
    /// An owned skill at level 5 gives 100 plus 4 times 20, so 180. An unowned one gives the value
    /// that changes nothing: 0 for a probability, and 1000000, a factor of one, for the rest.
    /// </summary>
    [Theory]
    [InlineData(true, true, 180)]
    [InlineData(false, true, 0)]
    [InlineData(false, false, 1000000)]
    public void LockedSkillIsNeutral(bool owned, bool isProb, long value) =>
        Assert.Equal(value, SkillRules.Value(new dSkill { isProb = isProb, maxLv = 100, initValue = 100, incValue = 20 }, owned, 5));

    /// <summary>
    /// The rate starts at 1000000 and loses the decrease for each level after the first: 49 times
    /// 10000 leaves 510000 at level 50. Each failure adds 10000 in these rows. The result stays
    /// between 10000 and 1000000, so high levels keep a small chance.
    /// </summary>
    [Theory]
    [InlineData(10000, 1, 0, 1000000)]
    [InlineData(10000, 50, 0, 510000)]
    [InlineData(10000, 50, 2, 530000)]
    [InlineData(10000, 100, 0, 10000)]
    [InlineData(10000, 150, 0, 10000)]
    [InlineData(20000, 60, 0, 10000)]
    [InlineData(10000, 1, 5, 1000000)]
    public void ReinforcementRateFallsByLevelAndRisesByFailure(int decrease, int level, int fails, int rate) =>
        Assert.Equal(rate, GearRules.Rate(GearKind.Weapon(new dConst { weaponRateDec = decrease }), level, fails));

    [Fact]
    public void GearValuesAndPricesStopAtTheLevelCap()
    {
        var kind = GearKind.Costume(Constants);
        var costume = new dCostume { attack = 100, attackInc = 10, bonusGold = 50, bonusGoldInc = 1, costValue1 = 1000, costInc1 = 100, costValue2 = 20, costInc2 = 2 };

        Assert.Equal((100, 50, 1000, 20), Figures(1));
        // Nineteen steps above level 1: 100 plus 190, 50 plus 19, 1000 plus 1900, and 20 plus 38.
        // Level 25 gives the same figures, as the level is held at 20 before the sums are done.
        Assert.Equal((290, 69, 2900, 58), Figures(20));
        Assert.Equal(Figures(20), Figures(25));

        (long, long, BigInteger, int) Figures(int level) => (
            GearRules.Attack(costume, kind, level), GearRules.GoldBonus(costume, kind, level),
            GearRules.Price1(costume, kind, level), GearRules.Price2(costume, kind, level));
    }

    [Fact]
    public void ComposingAllUsesTheCopiesItMakes()
    {
        dHaveCount[] items =
        [
            new() { have = true, count = 27 }, new() { have = true, count = 0 }, new() { count = 0 }, new() { count = 0 },
        ];

        // Five copies make one of the next item. From 27 come 5 with 2 left over, and those 5 make
        // 1 more, so 6 are made. Items must be worked through from the lowest up, or the new
        // copies would stay unused.
        Assert.Equal(6, GearRules.ComposeAll(items, GearKind.Weapon(Constants)));
        // The third item was not owned, so its first copy sets have and leaves count at 0.
        Assert.Equal([(true, 2), (true, 0), (true, 0), (false, 0)], items.Select(item => (item.have, item.count)));
    }

    /// <summary>
    /// The first stretch adds 10 a level up to 200 at level 11, the second adds 50 a level from
    /// there: 250 at level 12 and 1200 at level 31. Level 32 would come to 1250 and is held at the
    /// maximum of 1200.
    /// </summary>
    [Theory]
    [InlineData(1, 100)]
    [InlineData(11, 200)]
    [InlineData(12, 250)]
    [InlineData(31, 1200)]
    [InlineData(32, 1200)]
    [InlineData(40, 1200)]
    public void RelicStonePriceRisesInTwoStretches(int level, int price)
    {
        var constants = new dConst
        {
            relicLevelUpPrice3Min = 100,
            relicLevelUpPrice3Up = 10,
            relicLevelUpPrice3Min2 = 200,
            relicLevelUpPrice3Up2 = 50,
            relicLevelUpPrice3Max = 1200,
        };

        Assert.Equal(price, RelicRules.StonePrice(constants, new dRelic { maxLv = 40 }, level));
    }

    [Fact]
    public void CompanionTakesNoMoreSoulStonesThanItsLevelNeeds()
    {
        var comrade = new dComrade { costValue1 = 10, incValue1 = 5, putSoul = 3, incPutSoul = 1, maxLv = 50 };

        // Level 4 needs 10 plus 3 times 5, so 25. One press would put in 3 plus 3 times 1, so 6,
        // but with 20 already in it takes just the missing 5.
        Assert.Equal((25, 5), (ComradeRules.Need(comrade, 4), ComradeRules.Press(comrade, 4, 20)));
        // The result is level, progress and stones left. From 22 the level needs 3 of the 5
        // stones, so it rises to 5, progress restarts at 0 and 2 are left; with 2 stones it stays
        // at 4 with 24.
        Assert.Equal((5, 0, 2), ComradeRules.PutIn(comrade, 4, 22, 5));
        Assert.Equal((4, 24, 0), ComradeRules.PutIn(comrade, 4, 22, 2));
    }

    [Fact]
    public void AchievementsAskAndPayMoreByLevel()
    {
        var achievement = new dQuest { condValue = 10, incCond = 5, rewardValue = 100, incReward = 20 };

        // The target is a running total whose steps grow by incCond from the second step on: 10,
        // then 10, 15 and 20 more. The reward is not summed: level 4 pays 100 plus 3 times 20.
        Assert.Equal([10, 20, 35, 55], Enumerable.Range(1, 4).Select(level => QuestRules.AchieveTarget(achievement, level)));
        Assert.Equal(160, QuestRules.AchieveReward(achievement, 4));
    }

    [Fact]
    public void DrawsFollowTheirChances()
    {
        // The fixed seed makes the 10000 draws repeat, so the count below does not change from run
        // to run.
        var random = new Random(5);
        dWeapon[] weapons = [.. from grade in Enumerable.Range(1, 3) from star in Enumerable.Range(1, 2) select new dWeapon { id = grade * 10 + star, grade = grade, star = star }];
        // A grade is drawn first, then a star from the table that rateTypeGrades picks for it.
        // Grade 1 has type 2 and uses rateStarsB, which gives star 1; the others use rateStarsA,
        // which gives star 2. So 11 and 32 are the possible ids.
        var rates = new dGachaRateEquipLevel
        {
            rateGrades = [500000, 0, 300000, 200000],
            rateTypeGrades = [2, 1, 1, 1],
            rateStarsA = [0, 1000000],
            rateStarsB = [1000000, 0],
        };

        var drawn = Enumerable.Range(0, 10000).Select(_ => DrawRules.DrawGear(weapons, rates, random)).ToArray();

        // The highest grade has no weapons here and falls to the one below.
        Assert.Equal([11, 32], drawn.Distinct().Order());
        Assert.InRange(drawn.Count(id => id == 11), 4800, 5200);
    }

    /// <summary>
    /// The gain of the raised grade is taken from the first, so the sum stays the same: 1000 times
    /// 3 needs 2000, and 900000 becomes 898000. If the first has too little, the gain is cut:
    /// 600000 can rise by just 100000. A rate of zero stays zero.
    /// </summary>
    [Theory]
    [InlineData(new[] { 900000, 99000, 1000, 0 }, 3, new[] { 898000, 99000, 3000, 0 })]
    [InlineData(new[] { 100000, 300000, 600000 }, 2, new[] { 0, 300000, 700000 })]
    [InlineData(new[] { 1000000, 0, 0 }, 2, new[] { 1000000, 0, 0 })]
    public void DrawEventTakesFromTheLowestGrade(int[] rates, int factor, int[] inForce) =>
        Assert.Equal(inForce, DrawRules.WithEvent(rates, factor));

    /// <summary>
    /// A level begins at its exact threshold: 499 is still level 1 and 500 is level 2. Experience
    /// far past the last threshold stays at level 10.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(499, 1)]
    [InlineData(500, 2)]
    [InlineData(99999, 10)]
    public void GachaLevelFollowsExperience(int experience, int level) =>
        Assert.Equal(level, DrawRules.Level(dLevelCount.LocalDatas(), experience));

    static cPlay Player(int clearArea, int clearStage) => new() { clearArea = clearArea, clearStage = clearStage };
}
