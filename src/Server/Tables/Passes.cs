namespace SpiltInk.Server;

/// <summary>The five passes: twenty levels, each with a free and a paid reward.</summary>
internal static class Passes
{
    const int Levels = 20;
    const int Day = 0;

    public static dPass[] All() =>
    [
        Pass(ePassType.Monster, eCondition.MonsterKill, PassRules.WholeRun, level => 1000 * level * level),
        Pass(ePassType.Dungeon, eCondition.DgSucc, Day, level => level),
        Pass(ePassType.Pve, eCondition.PveWin, PassRules.WholeRun, level => 2 * level),
        Pass(ePassType.Gold, eCondition.StageGold, PassRules.WholeRun, level => Curve.Gold(Curve.StagesPerArea * level) * 1000),
        Pass(ePassType.Pvp, eCondition.PvpWin, PassRules.WholeRun, level => 2 * level),
    ];

    static dPass Pass(ePassType type, eCondition condition, int period, Func<int, BigInteger> threshold) => new()
    {
        id = (int)type,
        name = $"pass_{type.ToString().ToLowerInvariant()}",
        passType = period,
        condType = condition,
        rewards = [.. Enumerable.Range(1, Levels).Select(level => new dPassReward
        {
            level = level,
            condValue = threshold(level),
            freeRewardType = eGoods.Dia,
            freeRewardValue = 50,
            paidRewardType = eGoods.Dia,
            paidRewardValue = 200,
        })],
    };
}
