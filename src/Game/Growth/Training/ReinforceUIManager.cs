namespace SpiltInk;

/// <summary>The hero's reinforcement: skills, muscles and awakening, a tab each.</summary>
public partial class ReinforceUIManager : Singleton<ReinforceUIManager>
{
    [Scene] readonly RecycleReinListViewController recycleReinListViewController = null!;

    bool bInitRein;

    public void Init() => CheckSkillUp();

    public void SetReinforceItem()
    {
        if (!bInitRein)
        {
            bInitRein = true;
            recycleReinListViewController.Init();
        }
    }

    public void OpenTraining()
    {
        OffBadge();
        SetLocks();
        recycleReinListViewController.ShowPayable(Payable().Contains);
    }

    /// <summary>Lets the tab in view follow the player's levels and balances.</summary>
    public void UpdateTabs()
    {
        UpdateReinforceItem();
        UpdateMuscleReinforceItem();
        UpdateAwakenItem();
    }

    public void UpdateReinforceItem() => recycleReinListViewController.Refresh();
}
