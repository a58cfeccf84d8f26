/*
 * Keeps track of whether a rewarded video is ready or playing and passes its outcome on to AdsMgr.
 * Init subscribes to the video service and must run before anything can be shown; ShowRewardVideo
 * then clears the flags of the last showing, and the handlers set them as events arrive.
 * CheckPause1 and CheckPause2 revive a service that has no video, after a pause or a closed video.
 */
namespace SpiltInk;

/// <summary>Follows the events of the video service, each once a showing, and wakes it after a pause.</summary>
public class RewardVideoMgr : LastingSingleton<RewardVideoMgr>
{
    const float WakeDelay = 0.3f;
    const float CloseDelay = 0.4f;

    bool B_INIT;
    bool B_Ready;
    bool B_PLAYING;
    bool B_OPEN;
    bool B_CLOSE;
    bool B_REWARD;

    public void Init()
    {
        // A second run would subscribe the handlers twice and start the service again.
        if (B_INIT)
        {
            return;
        }
        B_INIT = true;
        var videos = Service.Videos;
        videos.Initialized += onSdkInitializationCompletedEvent;
        videos.AvailabilityChanged += onRewardedVideoAvailabilityChangedEvent;
        videos.Opened += onRewardedVideoAdOpenedEvent;
        videos.Clicked += onRewardedVideoAdClickedEvent;
        videos.Rewarded += onRewardedVideoAdRewardedEvent;
        videos.Closed += onRewardedVideoAdClosedEvent;
        videos.ShowFailed += onRewardedVideoAdShowFailedEvent;
        videos.Start(Service.VideoKey);
    }

    public static bool GetAdsAvailable() => !IsNull() && Instance.HasVideo();

    public void ShowRewardVideo()
    {
        if (HasVideo())
        {
            (B_PLAYING, B_OPEN, B_CLOSE, B_REWARD) = (true, false, false, false);
            // The flags are set before this call because Show can raise ShowFailed before it
            // returns; set afterwards, B_PLAYING would stay true and block the wake-up checks.
            Service.Videos.Show();
        }
    }

    public void CheckIntegration() => Service.Videos.ValidateIntegration();

    protected override void Paused(bool paused)
    {
        Service.Videos.SetPaused(paused);
        if (!paused && B_INIT)
        {
            CallIn(WakeDelay, CheckPause1);
        }
    }

    bool HasVideo()
    {
        // Asking has a side effect: with nothing ready or playing, it nudges the service, yet
        // still answers false this time unless the nudge brings a video at once.
        if (B_INIT && !B_Ready && !B_PLAYING)
        {
            // A nudge to look for one.
            Service.Videos.SetPaused(false);
        }
        return B_INIT && B_Ready;
    }

    /// <summary>
    /// First step of waking: a nudge, and 0.3 seconds later a full restart if there is still no
    /// video. After a resume that makes 0.6 seconds in all, after a close 0.7. It ends there and
    /// doesn't repeat.
    /// </summary>
    void CheckPause1()
    {
        if (!B_Ready && !B_PLAYING)
        {
            Service.Videos.SetPaused(false);
            CallIn(WakeDelay, CheckPause2);
        }
    }

    void CheckPause2()
    {
        if (!B_Ready && !B_PLAYING)
        {
            Service.Videos.Start(Service.VideoKey);
        }
    }

    void onSdkInitializationCompletedEvent() => Log.Info("the video service is ready");

    void onRewardedVideoAvailabilityChangedEvent(bool available) => B_Ready = available;

    void onRewardedVideoAdOpenedEvent()
    {
        if (!B_OPEN)
        {
            (B_OPEN, B_PLAYING, B_CLOSE, B_REWARD) = (true, true, false, false);
        }
    }

    void onRewardedVideoAdClickedEvent() => AdsMgr.Instance.B_ADS_CLICK = true;

    /// <summary>
    /// B_REWARD lets one reward through per showing; only a new showing clears it.
    /// </summary>
    void onRewardedVideoAdRewardedEvent()
    {
        if (!B_REWARD)
        {
            (B_REWARD, B_PLAYING) = (true, false);
            AdsMgr.Instance.InvokeAdsRew();
        }
    }

    void onRewardedVideoAdClosedEvent()
    {
        if (!B_CLOSE)
        {
            (B_CLOSE, B_PLAYING) = (true, false);
            AdsMgr.Instance.InvokeAdsClose();
            CallIn(CloseDelay, CheckPause1);
        }
    }

    /// <summary>
    /// No flag guards this one, so each failure reported reaches AdsMgr.
    /// </summary>
    void onRewardedVideoAdShowFailedEvent()
    {
        B_PLAYING = false;
        AdsMgr.Instance.InvokeAdsFinishFail();
    }
}
