namespace SpiltInk;

/// <summary>The card of the hero's attack or of one of his skills.</summary>
public class OstrelReinforceItem : ListCell
{
    public int ItemIndex { get; set; } = -1;
    public int Index { get; set; } = -1;
    public int Key { get; set; } = -1;

    public void SetData(int itemindex, int index, dSkill data)
    {
    }

    public void PointDownReinforceBtn()
    {
    }

    public void PointUpReinforceBtn()
    {
    }

    public void PointClickReinforceBtn()
    {
    }

    public void UnlockFrame()
    {
    }
}
