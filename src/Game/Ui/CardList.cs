namespace SpiltInk;

/// <summary>A list with one card for each row of a table. It stands on the list, and its template is as long as each card shall be.</summary>
public abstract class CardList<TRow, TCard> : Component, IListSource
    where TCard : ListCell
{
    [Scene] protected readonly TCard template = null!;

    protected RecycledList List => Get<RecycledList>()!;

    /// <summary>The rows in the order in which they are shown.</summary>
    protected abstract IReadOnlyList<TRow> Rows { get; }

    public void Init() => List.Source = this;

    /// <summary>Lets the cards in view follow the data; hidden ones do so by themselves when they are shown.</summary>
    public void Refresh()
    {
        if (IsActive)
        {
            List.Refresh();
        }
    }

    /// <summary>Shows the rows anew after their number or order has changed.</summary>
    public void Reload() => List.Reload(List.Position);

    /// <summary>Begins with the card of a row.</summary>
    public void JumpTo(int index) => List.JumpTo(index);

    protected abstract void Fill(TCard card, int index, TRow row);

    int IListSource.GetNumberOfCells(RecycledList list) => Rows.Count;

    float IListSource.GetCellViewSize(RecycledList list, int dataIndex)
    {
        var size = template.Object.UseRect().Size;
        return list.Direction == ScrollDirection.Down ? size.Y : size.X;
    }

    ListCell IListSource.GetCellView(RecycledList list, int dataIndex, int cellIndex)
    {
        var card = list.GetCell(template);
        Fill(card, dataIndex, Rows[dataIndex]);
        return card;
    }
}
