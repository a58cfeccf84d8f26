using System.Collections;

namespace SpiltInk;

/// <summary>Rewarded videos: one request at a time, each ended by one of its two actions.</summary>
public class AdsMgr : LastingSingleton<AdsMgr>
{
    /// <summary>A reward may be told a moment after the video was closed.</summary>
    const float RewardDelay = 0.3f;

    Action? actionRVSucc;
    Action? actionRVFail;

    enum eAdsFinish
    {
        Fail = 0,

        /// <summary>Closed before the reward.</summary>
        Skip = 1,
        Success = 2,
    }

    /// <summary>The player followed the video's link.</summary>
    public bool B_ADS_CLICK { get; set; }

    public bool B_ADS_REWARD { get; set; }

    public bool B_ADS_CLOSE { get; set; }

    /// <summary>Somebody waits for the outcome of a video.</summary>
    bool IsAwaited => actionRVSucc != null || actionRVFail != null;

    public void Init() => RewardVideoMgr.Instance.Init();

    /// <summary>Forgets who asked for a video. One that still runs frees the game at its end, but pays nobody.</summary>
    public void ResetAll() => (actionRVSucc, actionRVFail) = (null, null);

    public virtual void ShowRewardAds(eGoodsGet gettype, Action? actionsucc, Action? actionfail)
    {
        if (IsAwaited)
        {
            actionfail?.Invoke();
            return;
        }
        (B_ADS_CLICK, B_ADS_REWARD, B_ADS_CLOSE) = (false, false, false);
        (actionRVSucc, actionRVFail) = (actionsucc, actionfail);
        TimeUtils.SaveDeviceTime();
        CoverCamera.CoverHold();
        if (!SvConnectManager.HasNetwork)
        {
            StartRoutine(OnAdsFinished(eAdsFinish.Fail, false));
            SingleManager.OpenPopup1Button(LocalizationText.GetText("error_checknetwork"), "OK");
        }
        else if (IsFree(gettype))
        {
            StartRoutine(OnAdsFinished(eAdsFinish.Success, true));
        }
        else if (!GetAdsAvailable())
        {
            StartRoutine(OnAdsFinished(eAdsFinish.Fail, false));
        }
        else
        {
            SingleManager.Instance.SetAdsPause(true);
            BgmManager.Present?.BGMStop();
            VoiceManager.Present?.VoiceStop();
            SfxManager.Present?.SfxStop();
            ComradeSfxManager.Present?.SfxStop();
            RewardVideoMgr.Instance.ShowRewardVideo();
        }
    }

    public static bool GetAdsAvailable() => SvConnectManager.HasNetwork && RewardVideoMgr.GetAdsAvailable();

    /// <summary>Counts a watched video without showing one.</summary>
    public virtual void AddRewardAdsCountOnly() => DataHandler.AddPlayRecord(eCondition.AdsShow, 1);

    public void InvokeAdsRew() => B_ADS_REWARD = true;

    public void InvokeAdsClose()
    {
        B_ADS_CLOSE = true;
        CallIn(RewardDelay * Time.Scale, CheckAdsFinished);
    }

    public void InvokeAdsFinishFail()
    {
        (B_ADS_REWARD, B_ADS_CLOSE) = (false, false);
        CallIn(RewardDelay * Time.Scale, OnAdsFinishedFail);
    }

    void CheckAdsFinished()
    {
        if (B_ADS_CLOSE)
        {
            var outcome = B_ADS_REWARD ? eAdsFinish.Success : eAdsFinish.Skip;
            (B_ADS_REWARD, B_ADS_CLOSE) = (false, false);
            StartRoutine(OnAdsFinished(outcome, true));
        }
    }

    /// <summary>Ends the request as if its video had been seen.</summary>
    public void ActionAdsFinishedSucc() => StartRoutine(OnAdsFinished(eAdsFinish.Success, true));

    void OnAdsFinishedFail() => StartRoutine(OnAdsFinished(eAdsFinish.Fail, true));

    /// <summary>Players who bought a package without videos get the reward at once.</summary>
    static bool IsFree(eGoodsGet kind)
    {
        var player = DataHandler.PlayData;
        return player.ad || kind switch
        {
            eGoodsGet.Shop or eGoodsGet.Offline or eGoodsGet.Gacha or eGoodsGet.GoldBox => player.adB,
            eGoodsGet.Buff => player.adA,
            _ => false,
        };
    }

    IEnumerator OnAdsFinished(eAdsFinish eads, bool bshowreal)
    {
        yield return null;
        if (IsAwaited)
        {
            // Whatever throws must not leave the game silent under its cover, nor keep later videos away.
            Engine.Guard(() => TellOutcome(eads), "after a video");
        }
        ResetAll();
        yield return null;
        SingleManager.Instance.SetAdsPause(false);
        if (bshowreal)
        {
            BgmManager.Present?.BGMStart();
            VoiceManager.Present?.VoiceStart();
            SfxManager.Present?.SfxStart();
            ComradeSfxManager.Present?.SfxStart();
        }
        CoverCamera.CoverRelease();
    }

    void TellOutcome(eAdsFinish eads)
    {
        switch (eads)
        {
            case eAdsFinish.Fail:
                actionRVFail?.Invoke();
                SingleManager.OpenPopup1Button(LocalizationText.GetText("msg_failads"), "OK");
                break;
            case eAdsFinish.Skip:
                actionRVFail?.Invoke();
                break;
            case eAdsFinish.Success:
                AddRewardAdsCountOnly();
                actionRVSucc?.Invoke();
                TellWatched();

                // Only the server remembers how many were watched, and a daily quest asks for them.
                SingleManager.CheckSaveData();
                break;
        }
    }

    void TellWatched()
    {
        AnalyticsMgr.EventCompAds();
        AnalyticsMgr.EventCompAdsCount(DataHandler.PlayRecordTotal.showAds);
        if (B_ADS_CLICK)
        {
            AnalyticsMgr.EventClickAds();
        }
    }
}
