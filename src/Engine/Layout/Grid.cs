namespace Inkwell;

/// <summary>Children in cells of one size, row after row.</summary>
public sealed class Grid : LayoutGroup
{
    /// <summary>Children in a row; 0 takes as many as there is room for.</summary>
    public int Columns { get; set; }

    public Vector2 CellSize { get; set; } = new(100, 100);

    public Vector2 Spacing { get; set; }

    private protected override Vector2 ContentSize(List<UiRect> items)
    {
        var columns = Math.Min(ColumnsNow(), Math.Max(1, items.Count));
        var rows = (items.Count + columns - 1) / columns;
        return new Vector2(columns, rows) * (CellSize + Spacing) - Spacing * new Vector2(1, rows > 0 ? 1 : 0);
    }

    private protected override void Place(List<UiRect> items, Vector2 start, Vector2 room)
    {
        var columns = ColumnsNow();
        for (var i = 0; i < items.Count; i++)
        {
            items[i].AnchorMin = items[i].AnchorMax = new(0, 1);
            items[i].Size = CellSize;
            PlaceAt(items[i], start + new Vector2(i % columns, i / columns) * (CellSize + Spacing));
        }
    }

    int ColumnsNow()
    {
        if (Columns > 0)
        {
            return Columns;
        }
        var room = Object.UseRect().Width - Padding.Left - Padding.Right + Spacing.X;
        return Math.Max(1, (int)(room / MathF.Max(1, CellSize.X + Spacing.X)));
    }
}
