namespace SpiltInk;

/// <summary>All skins as cards, those that stand highest in their table first.</summary>
public class RecycleVelmoraSkinViewController : CardList<dSkin, VelmoraSkinUIItem>
{
    dSkin[] sorted = [];

    protected override IReadOnlyList<dSkin> Rows => sorted;

    public void Open()
    {
        sorted = [.. DataHandler.GetSkins().OrderByDescending(static skin => skin.sortOrder)];
        Init();
    }

    protected override void Fill(VelmoraSkinUIItem card, int index, dSkin row) => card.SetData(row);
}
