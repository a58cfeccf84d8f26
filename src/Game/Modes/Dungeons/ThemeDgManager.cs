namespace SpiltInk;

/// <summary>Theme dungeons, open for a time.</summary>
public class ThemeDgManager : Singleton<ThemeDgManager>
{
    public void Init()
    {
    }

    public void OnBadge()
    {
    }

    public void OpenList() => MainUIManager.NotOpenYet();

    public void CheckList(bool bforce)
    {
    }

    public void CheckDetailTime()
    {
    }

    public bool CheckBackBtn() => false;

    public bool ActiveSelf() => false;

    public bool IsOpenDetail() => false;

    public void StartBattle()
    {
    }

    public virtual void FinishBattle(bool bwin)
    {
    }

    public void OpenResult()
    {
    }

    public void CloseResult()
    {
    }

    public void BtnBattleExit()
    {
    }
}
