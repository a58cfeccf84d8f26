namespace SpiltInk.Server;

/// <summary>How far a steady player has grown at a point of the road: levels, the place of his gear in its tables, and counts.</summary>
internal readonly record struct Growth(int Attack, int Gear, int Relic, int Comrade, int Muscle, int Draws, int Kills)
{
    /// <summary>The growth at the end of an area. Area 0 is where everybody begins.</summary>
    static readonly (int area, Growth growth)[] Rows =
    [
        (0, new(1, 0, 1, 1, 1, 0, 0)),
        (1, new(160, 12, 1, 1, 1, 20, 230)),
        (2, new(360, 16, 1, 2, 1, 60, 900)),
        (3, new(740, 22, 1, 3, 1, 120, 2700)),
        (4, new(820, 23, 2, 4, 1, 170, 4600)),
        (6, new(1250, 28, 4, 7, 15, 470, 10800)),
        (9, new(1790, 31, 10, 9, 33, 820, 20500)),
        (12, new(2300, 33, 19, 16, 70, 1630, 41400)),
        (16, new(2860, 42, 34, 26, 145, 3450, 93700)),
        (20, new(3550, 46, 43, 34, 242, 5150, 154000)),
        (24, new(4060, 53, 50, 43, 362, 7110, 225000)),
    ];

    public static Growth At(RoadPoint point)
    {
        var next = Array.FindIndex(Rows, row => row.area * Curve.StagesPerArea > point.Step);
        var (from, to) = (Rows[next - 1], Rows[next]);
        var share = ((double)point.Step / Curve.StagesPerArea - from.area) / (to.area - from.area);
        return new Growth(
            Between(from.growth.Attack, to.growth.Attack),
            Between(from.growth.Gear, to.growth.Gear),
            Between(from.growth.Relic, to.growth.Relic),
            Between(from.growth.Comrade, to.growth.Comrade),
            Between(from.growth.Muscle, to.growth.Muscle),
            Between(from.growth.Draws, to.growth.Draws),
            Between(from.growth.Kills, to.growth.Kills));

        int Between(int low, int high) => (int)Math.Round(low + share * (high - low));
    }
}
