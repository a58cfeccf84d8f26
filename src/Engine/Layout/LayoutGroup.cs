namespace Inkwell;

/// <summary>Places its object's active children one after another.</summary>
public abstract class LayoutGroup : LayoutPart
{
    readonly List<UiRect> items = [];

    /// <summary>Free room along the four sides.</summary>
    public Edges Padding { get; set; }

    /// <summary>Where the children stand when there is more room than they need.</summary>
    public TextAlign Align { get; set; } = TextAlign.TopLeft;

    /// <summary>The share of free room to the left of and above the children.</summary>
    private protected Vector2 Share => new((int)Align % 3 / 2f, (int)Align / 3 / 2f);

    protected internal override void Arrange()
    {
        items.Clear();
        var children = Object.ChildList;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is { ActiveSelf: true, Rect: { } rect })
            {
                items.Add(rect);
            }
        }
        var padding = new Vector2(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom);
        var content = ContentSize(items);
        Fit(content + padding);
        var free = Object.UseRect().Size - padding - content;
        Place(items, new Vector2(Padding.Left, Padding.Top) + free * Share, Object.UseRect().Size - padding);
    }

    private protected abstract Vector2 ContentSize(List<UiRect> items);

    private protected abstract void Place(List<UiRect> items, Vector2 start, Vector2 room);

    /// <summary>Puts a child's upper left corner at a point, measured from the group's; a side that follows the group keeps doing so.</summary>
    private protected static void PlaceAt(UiRect rect, Vector2 corner)
    {
        var size = rect.Size;
        var (min, max, position) = (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition);
        if (min.X == max.X)
        {
            min.X = max.X = 0;
            position.X = corner.X + rect.Pivot.X * size.X;
        }
        if (min.Y == max.Y)
        {
            min.Y = max.Y = 1;
            position.Y = -corner.Y - (1 - rect.Pivot.Y) * size.Y;
        }
        (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition) = (min, max, position);
    }
}
