namespace SpiltInk;

/// <summary>Passes and their rewards.</summary>
public class PassManager : Singleton<PassManager>
{
    public void Init()
    {
    }

    public void OpenReward() => MainUIManager.NotOpenYet();

    public void CloseReward()
    {
    }

    public bool IsPassOpen() => false;

    public void CheckList(bool bforce, bool breset)
    {
    }

    public void PassRefreshSimple()
    {
    }

    public void SetBadge()
    {
    }

    public void SetPassPaid()
    {
    }
}
