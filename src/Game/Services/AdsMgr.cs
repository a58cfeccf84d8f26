namespace SpiltInk;

/// <summary>Rewarded videos: one request at a time, each ended by one of its two actions.</summary>
public class AdsMgr : LastingSingleton<AdsMgr>
{
    public void Init()
    {
    }

    public void ShowRewardAds(eGoodsGet gettype, Action? actionsucc, Action? actionfail)
    {
    }

    public static bool GetAdsAvailable() => false;

    /// <summary>Counts a watched video without showing one.</summary>
    public void AddRewardAdsCountOnly()
    {
    }
}
