namespace Inkwell;

/// <summary>A cell of a recycled list. Derived classes show a row of data.</summary>
public abstract class ListCell : Component
{
    /// <summary>The row of data that the cell shows; -1 while it waits in the pool.</summary>
    public int DataIndex { get; internal set; } = -1;

    /// <summary>The cell's place in the list.</summary>
    public int CellIndex { get; internal set; } = -1;

    internal SceneObject? Template { get; set; }

    /// <summary>Shows the row again, after its data changed.</summary>
    public virtual void RefreshCellView()
    {
    }
}

/// <summary>Tells a recycled list what it shows.</summary>
public interface IListSource
{
    int GetNumberOfCells(RecycledList list);

    /// <summary>The length of a cell in the direction of the list.</summary>
    float GetCellViewSize(RecycledList list, int dataIndex);

    /// <summary>A cell from the list's pool (<see cref="RecycledList.GetCell{T}"/>), filled with the row.</summary>
    ListCell GetCellView(RecycledList list, int dataIndex, int cellIndex);
}
