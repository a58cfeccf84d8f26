using System.Globalization;
using System.Numerics;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

/// <summary>The static tables as the game gets them, with those of the later replies.</summary>
public class TableTests
{
    static readonly dSystemData System = RecordJson.Read<dSystemData>(new Tables().Reply)!;
    static readonly dPass[] PassRows = Passes.All();
    static readonly dPvpSystem Season = Versus.Season();
    static readonly dThemeDg Theme = ThemeDungeons.Of(new DateTime(2024, 5, 15));

    [Theory]
    [InlineData(1, 10, "77", null)]
    [InlineData(1, 20, "479", "31")]
    [InlineData(2, 1, "1050", null)]
    [InlineData(2, 5, "11100", "82")]
    [InlineData(3, 1, "1.06e5", "442")]
    [InlineData(4, 1, "1.71e6", null)]
    [InlineData(5, 1, "2.74e7", "28300")]
    [InlineData(10, 1, "2.92e13", "9.27e8")]
    [InlineData(15, 1, "3.12e19", null)]
    [InlineData(20, 1, "3.32e25", "9.95e17")]
    [InlineData(24, 20, "2.53e31", "2.72e22")]
    public void CurveRunsThroughItsMarks(int area, int stage, string hp, string? gold)
    {
        var row = System.sysStage!.Single(row => row.area == area && row.stage == stage);

        Assert.Equal(Number(hp), row.hpNormal);
        Assert.Equal(gold == null ? row.rewardsNormal[0].value : Number(gold), row.rewardsNormal[0].value);
    }

    /// <summary>Bars are drawn in single precision.</summary>
    [Fact]
    public void NothingGrowsBeyondWhatTheGameCanDraw() =>
        Assert.True(System.sysStage!.Max(stage => stage.hpBoss) < new BigInteger(float.MaxValue));

    [Fact]
    public void EveryReferenceLeadsSomewhere()
    {
        var monsters = System.sysMonster!.Select(row => row.id).ToHashSet();
        var backgrounds = System.sysBg!.Select(row => row.id).ToHashSet();
        var ranks = System.sysPeerage!.Select(row => row.id).ToHashSet();
        var shop = System.sysShop!.Select(row => row.id).ToHashSet();
        var skills = System.sysSkill!.Select(row => row.id).ToHashSet();
        var comradeSkills = System.sysComradeSkill!.Select(row => row.id).ToHashSet();
        var comrades = System.sysComrade!.Select(row => row.id).ToHashSet();
        var constants = System.constValues!;
        var missions = System.sysQuestMission!;
        var (kinds, items) = (Enum.GetValues<eGoods>().Select(kind => (int)kind).ToHashSet(), Items().ToHashSet());

        Assert.Empty(new[]
        {
            Missing("monster", monsters, MonsterIds()),
            Missing("background", backgrounds, BackgroundIds()),
            Missing("rank", ranks, [.. constants.partyOpenPeerages.Where(id => id > 0), constants.raidOpenPeerage]),
            Missing("rank of a shop row", ranks, System.sysShop!.Select(row => row.openPeerage).Where(id => id > 0)),
            Missing("rank of a mission", ranks, missions.Where(row => row.condType == eCondition.Peerage).Select(row => row.condValue)),
            Missing("shop row", shop, [Shop.FirstPurchase, .. System.sysShopPop!.Select(row => row.shopId), .. PassRows.Select(row => row.id)]),
            Missing("shop row of a skin", shop, System.sysSkin!.Skip(1).Select(row => row.id)),
            Missing("skill", skills, System.sysSkill!.Select(row => row.openSkill1).Where(id => id > 0)),
            Missing("skill of a companion", comradeSkills, System.sysComrade!.SelectMany(row => new[] { row.activeSkill, row.passiveSkill })),
            Missing("companion", comrades, Theme.bonusComrades),
            Missing("reward", [.. kinds, .. items], System.sysShop!.SelectMany(row => row.rewards).Select(reward => reward.rewardType)),
            Missing("tier", [.. Season.tier.Select(row => row.id)], Season.rankRewards.Select(row => row.tierId)),
        }.SelectMany(faults => faults));
    }

    [Fact]
    public void EveryIdStandsForOneThing()
    {
        IEnumerable<IEnumerable<int>> kinds =
        [
            System.sysShop!.Select(row => row.id),
            System.sysMonster!.Select(row => row.id),
            System.sysQuestDaily!.Concat(System.sysQuestWeekly!).Concat(System.sysQuestAchieve!).Concat(System.sysQuestMission!).Select(row => row.id),
            Items(),
        ];

        Assert.Empty(kinds.SelectMany(ids => ids.GroupBy(id => id).Where(group => group.Count() > 1).Select(group => group.Key)));
    }

    [Fact]
    public void RoadHasNoGapsAndPaysGoldFirst()
    {
        var places = from area in Enumerable.Range(1, 24) from stage in Enumerable.Range(1, 20) select (area, stage);
        eGoods[] firstClearGoods = [eGoods.Dia, eGoods.SoulStone, eGoods.RelicStone, eGoods.DgTicket, eGoods.BattleTicket];

        Assert.Equal((24, 20), (System.constValues!.maxArea, System.constValues.maxStage));
        Assert.Equal(places, System.sysStage!.Select(row => (row.area, row.stage)));
        Assert.Equal(Enumerable.Range(1, 24), System.sysArea!.Select(row => row.area));
        Assert.All(System.sysArea!, row => Assert.Equal(row.counts.Length, row.rates.Length));
        Assert.All(System.sysStage!, row =>
        {
            Assert.Equal((int)eGoods.Gold, row.rewardsNormal[0].type);
            Assert.Equal((int)eGoods.Gold, row.rewardsBoss[0].type);
            Assert.All(row.rewardsBoss.Skip(1), reward => Assert.True(firstClearGoods.Contains((eGoods)reward.type) && reward.dropRate == dConst.RateMax));
        });
        Assert.All(System.sysDgGear!.diffs, level => Assert.InRange(level.monsterArea, 1, 24));
    }

    [Fact]
    public void ChancesAddUp()
    {
        var draws = Draws.Rates();
        IEnumerable<IEnumerable<int>> chances =
        [
            .. System.sysArea!.Select(row => row.rates),
            .. System.sysDgGear!.diffs.Select(level => level.starProbs.Select(star => star.prob)),
            .. draws.weaponRateLevels!.Concat(draws.costumeRateLevels!).SelectMany(level => new[] { level.rateGrades, level.rateStarsA, level.rateStarsB }),
            .. draws.comradeRateLevels!.Select(level => level.rateGrades),
            draws.relicRate!.rateGroups,
        ];

        Assert.All(chances, rates => Assert.Equal(dConst.RateMax, rates.Sum()));
        Assert.Equal(System.sysGachaGearCount!.Length, draws.weaponRateLevels!.Length);
        Assert.Equal(System.sysGachaComradeCount!.Length, draws.comradeRateLevels!.Length);
        for (var grade = 1; grade <= 6; grade++)
        {
            Assert.Equal(Enumerable.Range(1, 10), System.sysWeapon!.Where(row => row.grade == grade).Select(row => row.star));
            Assert.Equal(Enumerable.Range(1, 10), System.sysCostume!.Where(row => row.grade == grade).Select(row => row.star));
            Assert.Contains(System.sysComrade!, row => row.grade == grade);
        }

        Assert.Equal([1, 2, 3], System.sysRelic!.Select(row => row.group).Distinct());
    }

    [Fact]
    public void ShopHasARowForEachRankAndSkin()
    {
        int[] RanksOf(eShopType type) => [.. System.sysShop!.Where(row => row.shopType == type).OrderBy(row => row.id).Select(row => row.openPeerage)];
        int[] ranks = [.. System.sysPeerage!.Select(row => row.id)];

        Assert.Equal(ranks, RanksOf(eShopType.Peerage));
        Assert.Equal(ranks, RanksOf(eShopType.TaxBox));
        Assert.All(System.sysSkin!.Skip(1), skin => Assert.Contains(System.sysShop!, row =>
            row.id == skin.id && row.name == skin.name && row is { limitCond: eLimitCond.Times, limitCount: 1 } && row.rewards.Single().rewardType == skin.id));
        Assert.All(System.sysShop!, row => Assert.True(row.IsForSale && (row.priceType == eGoods.Cash) == row.productId.StartsWith("qz_", StringComparison.Ordinal)));
        Assert.DoesNotContain(System.sysShop!, row => row.priceType == eGoods.Cash && row.rewards.Any(reward => reward.rewardType == (int)eGoods.GoldRate));
    }

    [Fact]
    public void MissionsAskForWhatTheServerCounts()
    {
        var missions = System.sysQuestMission!;
        eCondition[] uncounted = [eCondition.AreaClear, eCondition.PveTry, eCondition.PvpTry, eCondition.ThemeDgTry, eCondition.QuestComplete];

        Assert.Equal((214001, 214003), (missions[0].id, missions[2].id));
        Assert.DoesNotContain(missions, row => uncounted.Contains(row.condType));
        var stages = missions.Where(row => row.condType == eCondition.StageClear).Select(row => row.condValue).ToArray();
        Assert.Equal(stages.Order(), stages);
        Assert.Equal(2420, stages[^1]);
    }

    [Fact]
    public void EveryNameHasItsText()
    {
        var texts = TextSheets.Read(Path.Combine(TestServer.ContentFolder, "texts")).Select(text => text.Key).ToHashSet();

        Assert.Equal([], Names().Distinct().Where(name => !texts.Contains(name)));
    }

    static IEnumerable<string> Missing(string what, HashSet<int> known, IEnumerable<int> used) =>
        used.Distinct().Where(id => !known.Contains(id)).Select(id => $"{what} {id}");

    static IEnumerable<int> Items() =>
        System.sysWeapon!.Select(row => row.id).Concat(System.sysCostume!.Select(row => row.id)).Concat(System.sysRelic!.Select(row => row.id))
            .Concat(System.sysComrade!.Select(row => row.id)).Concat(System.sysSkin!.Select(row => row.id));

    static IEnumerable<int> MonsterIds() =>
    [
        .. System.sysStage!.SelectMany(row => new[] { row.monsterNormal, row.monsterBoss }),
        .. System.sysDgPisa!.diffs.Select(level => level.monsterBoss),
        .. System.sysDgGold!.diffs.SelectMany(level => new[] { level.monsterNormal, level.monsterBoss }),
        .. System.sysDgDia!.diffs.Select(level => level.monsterBoss),
        .. System.sysDgProtein!.diffs.Select(level => level.monsterBoss),
        .. System.sysDgRelic!.diffs.Select(level => level.monsterBoss),
        .. System.sysRaidStage!.Select(level => level.monsterBoss),
        .. Theme.diffs.Select(level => level.monster),
    ];

    static IEnumerable<int> BackgroundIds() =>
    [
        .. System.sysArea!.Select(row => row.bgId),
        System.sysDgPisa!.bgId, System.sysDgGold!.bgId, System.sysDgDia!.bgId, System.sysDgGear!.bgId,
        System.sysDgSoulStone!.bgId, System.sysDgProtein!.bgId, System.sysDgRelic!.bgId,
        System.constValues!.raidBgId, Season.bgId, Theme.bgId, Versus.Bridge().bgId,
    ];

    static IEnumerable<string> Names() =>
    [
        .. System.sysMonster!.Select(row => row.name),
        .. System.sysCartoon!.Select(row => row.name),
        .. System.sysEvent!.SelectMany(row => new[] { row.title, row.description }),
        .. System.sysWeapon!.Select(row => row.name),
        .. System.sysCostume!.Select(row => row.name),
        .. System.sysRelic!.Select(row => row.name),
        .. System.sysComrade!.SelectMany(row => new[] { row.name, row.activeName, row.passiveName }),
        .. System.sysSkill!.Select(row => row.name),
        .. System.sysMuscle!.Select(row => row.name),
        .. System.sysAwake!.Select(row => row.name),
        .. System.sysSkin!.Select(row => row.name),
        .. System.sysPeerage!.Select(row => row.name),
        .. System.sysShop!.Select(row => row.name),
        .. System.sysQuestMission!.Select(row => $"cond_{(int)row.condType}"),
        .. System.sysQuestDaily!.Concat(System.sysQuestWeekly!).Concat(System.sysQuestAchieve!).Select(row => $"condtitle_{(int)row.condType}"),
        System.sysDgPisa!.name, System.sysDgGold!.name, System.sysDgDia!.name, System.sysDgGear!.name,
        System.sysDgSoulStone!.name, System.sysDgProtein!.name, System.sysDgRelic!.name,
        .. PassRows.Select(row => row.name),
        .. Season.tier.Select(row => row.name),
        Theme.name,
    ];

    static BigInteger Number(string text) => BigInteger.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
}
