namespace SpiltInk;

/// <summary>The hero's reinforcement: skills, muscles and awakening, a tab each.</summary>
public partial class ReinforceUIManager : Singleton<ReinforceUIManager>
{
    public void Init()
    {
    }

    public void SetReinforceItem()
    {
    }

    public void SetMuscleReinforceItem()
    {
    }

    public void SetAwakenItem()
    {
    }

    /// <summary>Refreshes the cards in view; prices and buttons follow the balances.</summary>
    public void UpdateReinforceItem()
    {
    }

    public void UpdateMuscleReinforceItem()
    {
    }

    public void UpdateAwakenItem()
    {
    }

    public void RefreshScroll()
    {
    }

    public void OpenReinforceUI()
    {
    }

    public void OpenMuscleReinforceUI()
    {
    }

    public void OpenAwakenUI()
    {
    }

    public void CloseReinforceUI()
    {
    }

    public void CloseMuscleReinforceUI()
    {
    }

    public void CloseAwakenUI()
    {
    }

    public void LockMuscleReinforceUI()
    {
    }

    public void LockAwakenUI()
    {
    }

    /// <summary>Lights the badge when a skill can be unlocked or reinforced.</summary>
    public void CheckSkillUp()
    {
    }

    public void CheckSkillRein()
    {
    }

    public void SetBadge()
    {
    }

    public void OnBadge()
    {
    }

    public void OffBadge()
    {
    }
}
