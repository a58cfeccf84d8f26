namespace SpiltInk;

/// <summary>The rows of all relics, in the order of their table.</summary>
public class RecycleRelicListViewController : CardList<dRelic, RelicUIItem>
{
    protected override IReadOnlyList<dRelic> Rows => DataHandler.Relics;

    /// <summary>Brings a row of the table into view.</summary>
    public void Show(int index) => List.JumpTo(index);

    protected override void Fill(RelicUIItem card, int index, dRelic row) => card.SetData(row);
}
