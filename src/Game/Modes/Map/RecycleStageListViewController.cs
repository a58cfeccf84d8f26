namespace SpiltInk;

/// <summary>A card for each stage of the area that its book shows.</summary>
public class RecycleStageListViewController : CardList<int, StageUIItem>
{
    static readonly int[] stages = [.. Enumerable.Range(1, 20)];

    protected override IReadOnlyList<int> Rows => stages;

    public void CheckFirstScrollPos() => List.JumpTo(0);

    protected override void Fill(StageUIItem card, int index, int row) => card.SetData(Object.GetAbove<StageBook>()!, row);
}
