namespace XemDataFormat;

/// <summary>Points and point rewards of the theme dungeons.</summary>
public static class ThemeRules
{
    public static bool IsOpen(dThemeDg dungeon, DateTime now) => now >= dungeon.startAt && now < dungeon.endAt;

    /// <summary>Points that a party's bonus companions add to a won run. An empty place has no id.</summary>
    public static int PartyBonus(dThemeDg dungeon, dConst constants, IEnumerable<int> party, Func<int, int> levelOf) =>
        party.Where(dungeon.bonusComrades.Contains)
            .Sum(id => levelOf(id) < constants.themeDgBonusLv ? constants.themeDgBonusPoint : constants.themeDgBonusPointLv);

    public static dItemCount Reward(dThemeDgReward reward) => new(reward.rewardType, reward.rewardValue);

    public static bool IsTaken(cThemeDgPlay play, int index) => play.rewardGet?.ElementAtOrDefault(index) == true;

    /// <summary>The rewards that are reached and not taken yet, by their places.</summary>
    public static IEnumerable<int> Waiting(dThemeDg dungeon, cThemeDgPlay play) =>
        Enumerable.Range(0, dungeon.rewards.Length).Where(index => play.point >= dungeon.rewards[index].point && !IsTaken(play, index));
}
