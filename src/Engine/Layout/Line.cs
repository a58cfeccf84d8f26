namespace Inkwell;

/// <summary>Children in one line.</summary>
public abstract class Line : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>1 for the direction of the line, 0 for the other.</summary>
    private protected abstract Vector2 Along { get; }

    private protected override Vector2 ContentSize(List<UiRect> items)
    {
        var length = Math.Max(0, items.Count - 1) * Spacing;
        var across = 0f;
        foreach (var item in items)
        {
            length += Vector2.Dot(item.Size, Along);
            across = MathF.Max(across, IsStretched(item) ? 0 : Vector2.Dot(item.Size, Vector2.One - Along));
        }
        return Along * length + (Vector2.One - Along) * across;
    }

    private protected override void Place(List<UiRect> items, Vector2 start, Vector2 room)
    {
        start = Shrink(items, start, room);
        var at = start * Along;
        var across = Vector2.One - Along;
        var padding = new Vector2(Padding.Left, Padding.Top);
        foreach (var item in items)
        {
            PlaceAt(item, at + (padding + (room - item.Size) * Share) * across);
            at += (item.Size + new Vector2(Spacing)) * Along;
        }
    }

    /// <summary>Writing that would reach over the end gets less room; its letters become smaller.</summary>
    Vector2 Shrink(List<UiRect> items, Vector2 start, Vector2 room)
    {
        var excess = Vector2.Dot(ContentSize(items) - room, Along);
        if (excess <= 0.5f || Along.X == 0 || FitWidth)
        {
            return start;
        }
        foreach (var item in items)
        {
            if (item.Owner.Get<TextFit>() != null)
            {
                item.Width = MathF.Max(20, item.Width - excess);
                return start with { X = Padding.Left };
            }
        }
        return start;
    }

    bool IsStretched(UiRect item) => Vector2.Dot(item.AnchorMax - item.AnchorMin, Vector2.One - Along) > 0;
}

/// <summary>Children side by side, from left to right.</summary>
public sealed class Row : Line
{
    private protected override Vector2 Along => Vector2.UnitX;
}

/// <summary>Children one below the other.</summary>
public sealed class Column : Line
{
    private protected override Vector2 Along => Vector2.UnitY;
}
