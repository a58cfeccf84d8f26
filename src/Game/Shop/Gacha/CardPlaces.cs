namespace SpiltInk;

/// <summary>Where the cards of a draw lie, seen from the middle of them all. Few cards lie larger.</summary>
static class CardPlaces
{
    /// <summary>From so many cards on they lie closer.</summary>
    const int Many = 25;

    public static float SizeOf(int count) => count switch
    {
        1 => 2,
        < Many => 1.35f,
        _ => 0.85f,
    };

    public static Vector2 Of(int card, int count)
    {
        var columns = count switch
        {
            <= 5 => count,
            < Many => 6,
            _ => 11,
        };
        var step = count < Many ? new Vector2(185, 182) * SizeOf(count) : new Vector2(155, 150);
        var (row, column) = Math.DivRem(card, columns);
        var rows = (count + columns - 1) / columns;
        var inRow = Math.Min(columns, count - row * columns);
        return new Vector2(column - (inRow - 1) / 2f, (rows - 1) / 2f - row) * step;
    }
}
