namespace Inkwell;

/// <summary>A list of any length that keeps only the cells that can be seen, and uses them again for other rows.</summary>
/// <remarks>The content's first and last child are spacers that stand for the rows before and behind the cells.</remarks>
public class RecycledList : Scroller
{
    readonly List<ListCell> cells = [];
    readonly List<ListCell> spare = [];
    IListSource? source;
    SceneObject? pool;
    SceneObject? before;
    SceneObject? behind;
    float[] ends = [];
    float? awaited;
    float shownLength;

    /// <summary>Gives the rows; setting it reloads the list in the first frame in which it is active.</summary>
    public IListSource? Source
    {
        get => source;
        set
        {
            source = value;
            awaited = value == null ? null : 0;
        }
    }

    public float Spacing { get; set; }

    /// <summary>Rows that don't fill the list stand in its middle.</summary>
    public bool Centered { get; set; }

    /// <summary>The cells in use, in the order of the list.</summary>
    public IReadOnlyList<ListCell> Cells => cells;

    public override float Position
    {
        get => awaited ?? base.Position;
        set
        {
            if (awaited == null)
            {
                base.Position = value;
            }
            else
            {
                awaited = value;
            }
        }
    }

    public override float Length => ends.Length == 0 ? 0 : ends[^1];

    /// <summary>Asks the source for everything anew and shows it from a position; works while the list is hidden.</summary>
    public void Reload(float position = 0)
    {
        if (source == null)
        {
            return;
        }
        awaited = null;
        Free(cells.Count, 0);
        Measure(source.GetNumberOfCells(this));
        Stop();
        Position = position;
        Park();
    }

    /// <summary>Lets every cell in use show its row again; the list stays where it is.</summary>
    public void Refresh()
    {
        if (awaited != null)
        {
            // The cells still show the rows of an earlier source, which may be gone.
            return;
        }
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].RefreshCellView();
        }
    }

    /// <summary>Moves at once so that a row comes first.</summary>
    public void JumpTo(int dataIndex)
    {
        if (awaited != null)
        {
            Reload();
        }
        Stop();
        Position = StartOf(Math.Clamp(dataIndex, 0, Math.Max(0, ends.Length - 1)));
    }

    /// <summary>A cell made from a template: one that has become free, or a new copy.</summary>
    public T GetCell<T>(SceneObject template)
        where T : ListCell
    {
        var index = spare.FindLastIndex(cell => cell.Template == template && cell is T);
        if (index >= 0)
        {
            var free = (T)spare[index];
            spare.RemoveAt(index);
            if (free.Object.Parent != Content)
            {
                free.Object.SetParent(Content, keepWorld: false);
                free.Object.SetActive(true);
            }
            return free;
        }
        var copy = template.Copy(Content);
        var cell = copy.Get<T>() ?? throw new InvalidOperationException($"the template '{template}' has no {typeof(T).Name}");
        cell.Template = template;
        copy.SetActive(true);
        return cell;
    }

    public T GetCell<T>(T template)
        where T : ListCell => GetCell<T>(template.Object);

    protected internal override void EveryFrame()
    {
        if (awaited is { } position)
        {
            Reload(position);
        }
        base.EveryFrame();
    }

    protected internal override void AfterFrame()
    {
        base.AfterFrame();
        if (shownLength != ViewLength)
        {
            Moved();
        }
    }

    /// <summary>Cards that lie side by side come one by one.</summary>
    protected override float WheelTarget(float from, float notches)
    {
        if (Direction == ScrollDirection.Down || ends.Length == 0)
        {
            return base.WheelTarget(from, notches);
        }
        // A list that rests at its end may begin in the midst of a card.
        var first = Math.Min(FirstEndingAfter(from + 1), ends.Length - 1);
        var isWhole = MathF.Abs(StartOf(first) - from) < 1;
        var next = first - (int)notches + (notches > 0 && !isWhole ? 1 : 0);
        return StartOf(Math.Clamp(next, 0, ends.Length - 1));
    }

    protected override void Moved()
    {
        if (awaited != null)
        {
            return;
        }
        if (Centered && Length < ViewLength)
        {
            var (rect, room) = (Content.UseRect(), (ViewLength - Length) / 2);
            rect.AnchoredPosition = Direction == ScrollDirection.Down ? new(0, -room) : new(room, 0);
        }
        ShowCells();
    }

    /// <summary>Keeps the cells that can still be seen, frees the others and asks for those that came into view.</summary>
    void ShowCells()
    {
        shownLength = ViewLength;
        var count = source == null ? 0 : ends.Length;
        var first = FirstEndingAfter(Position);
        var last = first;
        while (last < count && StartOf(last) < Position + shownLength)
        {
            last++;
        }
        var inUse = cells.Count == 0 ? 0 : cells[0].DataIndex;
        if (cells.Count > 0 && first == inUse && last == inUse + cells.Count)
        {
            return;
        }
        Free(Math.Clamp(first - inUse, 0, cells.Count), Math.Clamp(inUse + cells.Count - last, 0, cells.Count));
        inUse = cells.Count == 0 ? first : cells[0].DataIndex;
        for (var i = inUse - 1; i >= first; i--)
        {
            cells.Insert(0, Take(i));
        }
        for (var i = first + cells.Count; i < last; i++)
        {
            cells.Add(Take(i));
        }
        Order(first, last);
    }

    ListCell Take(int index)
    {
        var cell = source!.GetCellView(this, index, index);
        cell.DataIndex = cell.CellIndex = index;
        PlaceAlong(cell.Object.UseRect(), StartOf(index), SizeOf(index));
        return cell;
    }

    void Order(int first, int last)
    {
        if (before == null || behind == null)
        {
            before = MakeSpacer("before");
            behind = MakeSpacer("behind");
        }
        before.SetFirst();
        for (var i = 0; i < cells.Count; i++)
        {
            if (Content.Children[i + 1] != cells[i].Object)
            {
                cells[i].Object.SetChildIndex(i + 1);
            }
        }
        behind.SetLast();
        PlaceAlong(before.UseRect(), 0, first < ends.Length ? StartOf(first) : 0);
        var end = last == 0 ? 0 : ends[last - 1];
        PlaceAlong(behind.UseRect(), end, Length - end);
        Park();
    }

    /// <summary>Frees cells at both ends; whoever is held down in one of them is let go first.</summary>
    void Free(int atStart, int atEnd)
    {
        for (var i = cells.Count - 1; i >= 0; i--)
        {
            if (i < atStart || i >= cells.Count - atEnd)
            {
                if (Input.IsTouching)
                {
                    Input.ReleaseUnder(cells[i].Object);
                }
                spare.Add(cells[i]);
            }
        }
        cells.RemoveRange(cells.Count - Math.Min(atEnd, cells.Count - atStart), Math.Min(atEnd, cells.Count - atStart));
        cells.RemoveRange(0, atStart);
    }

    /// <summary>Hides the cells that found no new use.</summary>
    void Park()
    {
        foreach (var cell in spare)
        {
            if (cell.DataIndex >= 0)
            {
                pool ??= MakePool();
                cell.DataIndex = cell.CellIndex = -1;
                cell.Object.SetActive(false);
                cell.Object.SetParent(pool, keepWorld: false);
            }
        }
    }

    void Measure(int count)
    {
        ends = new float[count];
        var at = 0f;
        for (var i = 0; i < count; i++)
        {
            at += source!.GetCellViewSize(this, i) + (i == 0 ? 0 : Spacing);
            ends[i] = at;
        }
        var rect = Content.UseRect();
        rect.Size = Direction == ScrollDirection.Down ? new(rect.Width, Length) : new(Length, rect.Height);
    }

    int FirstEndingAfter(float position)
    {
        var found = Array.BinarySearch(ends, position);
        return found >= 0 ? found + 1 : ~found;
    }

    float StartOf(int index) => index == 0 ? 0 : ends[index - 1] + Spacing;

    float SizeOf(int index) => ends[index] - StartOf(index);

    void PlaceAlong(UiRect rect, float start, float length)
    {
        var (min, max, size, place) = (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta, rect.AnchoredPosition);
        if (Direction == ScrollDirection.Down)
        {
            min.Y = max.Y = 1;
            size.Y = length;
            place.Y = -start - (1 - rect.Pivot.Y) * length;
        }
        else
        {
            min.X = max.X = 0;
            size.X = length;
            place.X = start + rect.Pivot.X * length;
        }
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta, rect.AnchoredPosition) = (min, max, size, place);
    }

    SceneObject MakeSpacer(string name)
    {
        var spacer = SceneObject.Make(name, Content);
        var rect = spacer.UseRect();
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        return spacer;
    }

    SceneObject MakePool()
    {
        var made = SceneObject.Make("pool", Object);
        made.UseRect();
        made.SetActive(false);
        return made;
    }
}
