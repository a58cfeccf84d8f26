namespace SpiltInk;

/// <summary>The gold earned while the player was away.</summary>
public class OfflineManager : Singleton<OfflineManager>
{
    public void Init()
    {
    }

    /// <summary>Opens the panel when a reward waits and no new day is being refreshed.</summary>
    public void CheckOfflineOpen()
    {
    }

    public void GetNormalReward()
    {
    }

    public void ShowAds()
    {
    }
}
