namespace SpiltInk;

/// <summary>All friends, five in a row: new ones first, those still to be met at the end.</summary>
public class RecycleComradeListViewController : CardList<dComrade[], ComradeItemsRow>
{
    const int numberOfCellsPerRow = 5;

    static readonly (string Name, Func<dComrade, int> Key)[] Orders =
    [
        ("comrade_sortgradedown", row => -row.grade),
        ("comrade_sortgradeup", row => row.grade),
        ("comrade_sortleveldown", row => -DataHandler.GetComradeLevel(row.id)),
        ("comrade_sortlevelup", row => DataHandler.GetComradeLevel(row.id)),
    ];

    dComrade[][] rows = [];

    /// <summary>Only grows: each order follows the one before.</summary>
    public int Order { get; set; }

    public string OrderName => Orders[Order % Orders.Length].Name;

    protected override IReadOnlyList<dComrade[]> Rows => rows;

    public void Sort()
    {
        rows =
        [
            .. DataHandler.Comrades
                .OrderByDescending(row => ComradeUIManager.Instance.IsNewComrade(row.id))
                .ThenByDescending(row => DataHandler.GetComradeHave(row.id))
                .ThenBy(Orders[Order % Orders.Length].Key)
                .Chunk(numberOfCellsPerRow),
        ];
        Reload();
    }

    protected override void Fill(ComradeItemsRow card, int index, dComrade[] row) => card.SetData(row);
}
