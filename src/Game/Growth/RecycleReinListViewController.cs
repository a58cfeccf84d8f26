namespace SpiltInk;

/// <summary>Fills the list of the hero's skills with their cards. It stands on the list.</summary>
public class RecycleReinListViewController : Component, IListSource
{
    const float CardWidth = 388;

    [Scene] readonly OstrelReinforceItem template = null!;

    RecycledList List => Get<RecycledList>()!;

    public void Init() => List.Source = this;

    /// <summary>Lets the cards in view follow the data; hidden ones do so by themselves when they are shown.</summary>
    public void Refresh()
    {
        if (IsActive)
        {
            List.Refresh();
        }
    }

    /// <summary>The way out of the screen.</summary>
    public void HandAnimation()
    {
        List.Stop();
        MainUIManager.Instance.ReinforceOnOff(false);
    }

    int IListSource.GetNumberOfCells(RecycledList list) => DataHandler.Skills.Length;

    float IListSource.GetCellViewSize(RecycledList list, int dataIndex) => CardWidth;

    ListCell IListSource.GetCellView(RecycledList list, int dataIndex, int cellIndex)
    {
        var card = list.GetCell(template);
        card.SetData(cellIndex, dataIndex, DataHandler.Skills[dataIndex]);
        if (dataIndex == 0 && TutorialManager.Present is { } tutorial)
        {
            tutorial.firstreinforce = card;
        }
        return card;
    }
}
