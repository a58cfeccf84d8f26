namespace SpiltInk.Server;

/// <summary>The theme dungeons: one a month, all year round.</summary>
internal static class ThemeDungeons
{
    const int Levels = 21;
    const int Rewards = 20;

    /// <summary>Companions that bring more points; the first gives the dungeon its picture.</summary>
    static readonly int[][] Bonuses = [[1, 14, 46], [6, 22, 47], [8, 11, 51]];

    /// <summary>The dungeon of the month in which a moment lies.</summary>
    public static dThemeDg Of(DateTime utc) => With(GameMonth.Of(utc).Id);

    /// <summary>The dungeon with an id, which is that of its month.</summary>
    public static dThemeDg With(int id)
    {
        var month = new GameMonth(id);
        return new dThemeDg
        {
            id = id,
            name = $"themedg{1 + month.Number % Bonuses.Length:00}_name",
            bgId = World.Background("theme"),
            joinMax = 3,
            startAt = month.Start,
            endAt = month.End,
            bonusComrades = [.. Bonuses[month.Number % Bonuses.Length].Select(Comrades.Id)],
            diffs = [.. Enumerable.Range(1, Levels).Select(level => new dThemeDgDiff
            {
                diff = level,
                monster = Monsters.Stage(level),
                hp = Curve.Hp(25 + 20 * (level - 1), 4),
                rewardPoint = 10 * level,
            })],
            rewards = [.. Enumerable.Range(1, Rewards).Select(level => new dThemeDgReward
            {
                level = level,
                point = 100 * level,
                rewardType = eGoods.Dia,
                rewardValue = 100,
            })],
        };
    }
}
