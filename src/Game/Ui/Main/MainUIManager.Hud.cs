namespace SpiltInk;

/// <summary>Counters, stage texts, the currency bar and the locks of the buttons.</summary>
public partial class MainUIManager
{
    public void Init()
    {
    }

    public void UpdateGold(BigInteger val)
    {
    }

    public void UpdateDia(long val)
    {
    }

    public void UpdateSoulStone(long val)
    {
    }

    public void UpdateRelicStone(long val)
    {
    }

    public void UpdateProtein(long val)
    {
    }

    public void UpdateDgTicket(long val)
    {
    }

    public void UpdateStageNumText()
    {
    }

    public void UpdateBossStageNumText()
    {
    }

    public void OnAllGoodsPanel()
    {
    }

    public void OnProteinGoodsPanel()
    {
    }

    public void OnRelicStoneGoodsPanel()
    {
    }

    public void OnSoulStoneGoodsPanel()
    {
    }

    public void OnlyDiaGoodsPanel()
    {
    }

    public void PanelDgTicketOnOff(bool bonoff)
    {
    }
}
