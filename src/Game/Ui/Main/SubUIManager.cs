namespace SpiltInk;

/// <summary>The side panel: buffs, the gold box and free draws, each for a watched video.</summary>
public partial class SubUIManager : Singleton<SubUIManager>
{
    /// <summary>Buttons wait while a request of the panel is under way.</summary>
    int iLoading;

    /// <summary>The clock stands until the player's data are there.</summary>
    bool bInitNeed = true;

    public void Init()
    {
        goMainGoldBox.SetActive(false);
        txtGoldBoxValue.Value = FormatString.Fill("x {0:#,0}", DataHandler.Const.goldBoxRewardAds / Math.Max(1, DataHandler.Const.goldBoxReward));
        CheckBuffOpen();
        RestoreBuffs();
        bInitNeed = false;
        CheckTime();
    }

    /// <summary>The panel's work of every second.</summary>
    public void CheckTime()
    {
        if (!bInitNeed)
        {
            CheckBuffs();
            CheckGoldBoxTime();
        }
    }

    /// <summary>Asks for a video; its answer frees the panel before the reward is given.</summary>
    void AskVideo(eGoodsGet kind, Action reward)
    {
        if (iLoading > 0)
        {
            return;
        }
        iLoading++;
        AdsMgr.Instance.ShowRewardAds(
            kind,
            () =>
            {
                iLoading--;
                reward();
            },
            () => iLoading--);
    }
}
