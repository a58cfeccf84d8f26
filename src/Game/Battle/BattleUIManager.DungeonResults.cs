namespace SpiltInk;

/// <summary>Results of the tower and the dungeons. Rates are millionths.</summary>
public partial class BattleUIManager
{
    public void SetTowerResultUISet(bool win)
    {
    }

    public void SetGoldDgResultUISet(bool win, bool bskip)
    {
    }

    public void SetDiaDgResultUISet(int irate, bool bskip)
    {
    }

    public void SetEquipDgResultUISet(int istagewin, bool bskip)
    {
    }

    public void SetSoulDgResultUISet(bool bskip, bool bclear)
    {
    }

    public void SetProteinDgResultUISet(int irate, bool bskip)
    {
    }

    public void SetRelicDgResultUISet(int irate, bool bskip)
    {
    }

    public void SetThemeDgResultUISet(bool win)
    {
    }
}
