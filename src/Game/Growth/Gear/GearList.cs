namespace SpiltInk;

/// <summary>The rows of all weapons or of all costumes, the weakest first.</summary>
public class GearList : CardList<GearRow, GearCard>
{
    /// <summary>Rows above the best item when the list opens: below it lies what there is to find next.</summary>
    const int RowsAbove = 2;

    GearRequests Requests => Object.GetAbove<GearScreen>()!.Requests;

    protected override IReadOnlyList<GearRow> Rows => Requests.Gear.Table;

    public void ShowBest() => Show(Requests.Gear.BestIndex);

    /// <summary>Brings a row of the table into view.</summary>
    public void Show(int index) => List.JumpTo(index - RowsAbove);

    protected override void Fill(GearCard card, int index, GearRow row)
    {
        card.SetData(Requests, row);
        if (row.id == DrawRules.FirstDrawn)
        {
            TutorialManager.Present?.firstweaponreinforce = card;
        }
    }
}
