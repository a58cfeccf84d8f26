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

    public bool IsOpenDetail() => false;

    public void StartBattle()
    {
    }

    public virtual void FinishBattle(bool bwin) => BattleUIManager.Present?.SetThemeDgResultUISet(bwin);

    /// <summary>As long as there is no result to be closed, the battle goes on at once.</summary>
    public void OpenResult() => BattleHandler.Present?.ReturnStage();

    public void CloseResult()
    {
    }

    public void BtnBattleExit()
    {
        if (BattleHandler.type == BattleType.ThemeDg)
        {
            FinishBattle(false);
        }
    }
}
