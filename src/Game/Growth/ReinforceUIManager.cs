namespace SpiltInk;

/// <summary>The hero's reinforcement: skills, muscles and awakening, a tab each.</summary>
public partial class ReinforceUIManager : Singleton<ReinforceUIManager>
{
    [Scene] readonly RecycleReinListViewController recycleReinListViewController = null!;

    bool bInitRein;

    public void Init()
    {
        outbox.Restore();
        CheckSkillUp();
    }

    public void SetReinforceItem()
    {
        if (!bInitRein)
        {
            bInitRein = true;
            recycleReinListViewController.Init();
        }
    }

    // Muscles and awakening have no lists yet: their tabs stay locked.
    public void SetMuscleReinforceItem()
    {
    }

    public void SetAwakenItem()
    {
    }

    public void OpenTraining()
    {
        OffBadge();
        SetLocks();
        recycleReinListViewController.ShowPayable(Payable().Contains);
    }

    /// <summary>Refreshes the cards in view; prices and buttons follow the balances.</summary>
    public void UpdateReinforceItem() => recycleReinListViewController.Refresh();

    public void UpdateMuscleReinforceItem()
    {
    }

    public void UpdateAwakenItem()
    {
    }
}
