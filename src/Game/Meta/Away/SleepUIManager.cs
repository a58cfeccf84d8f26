namespace SpiltInk;

/// <summary>The dark screen that saves the battery while the battle goes on. A slide to the right wakes the game.</summary>
public partial class SleepUIManager : Singleton<SleepUIManager>
{
    const float WakingValue = 0.99f;
    const float StirringValue = 0.9f;

    /// <summary>How much of its way the slider goes back in a second.</summary>
    const float SlideBack = 1.5f;
    const float LitTime = 2;
    const float FadeTime = 2;

    [Scene] readonly SceneObject SleepPanel = null!;
    [Scene] readonly Image FadeOutImage = null!;
    [Scene] readonly Slider AwakeSlider = null!;
    [Scene] readonly Image SleepingOstrel = null!;

    /// <summary>What lies over the hero asleep, and waking.</summary>
    [Scene] readonly Sprite[] SleepImgs = [];
    [Scene] readonly SceneObject goAsleep = null!;
    [Scene] readonly SceneObject goHand = null!;
    [Scene] readonly SceneObject goWaking = null!;

    bool sliderPointer;
    Sequence? seqFade;

    /// <summary>Starts the counts anew.</summary>
    public void Init()
    {
        ResetCounts();
        AwakeSlider.Value = 0;
        sliderPointer = false;
        FadeOutImage.Object.SetActive(false);
    }

    public void OpenSleepUI()
    {
        Init();
        ShowBuffs();
        Refresh();
        SleepPanel.SetActive(true);
        var screen = MainUIManager.Instance;
        screen.JustMenuPanelOff();
        screen.HideCanvases();
        screen.OnOffCanvas_10(true);
        screen.UICamMove(true);
        BgmManager.Instance.BGMStop();
        VoiceManager.Instance.VoiceStop();
        SfxManager.Instance.SfxStop();
        ComradeSfxManager.Instance.SfxStop();
        PlaySeq();
    }

    public void CloseSleepUI()
    {
        Init();
        CancelCalls(Update1Sec);
        SleepPanel.SetActive(false);
        var screen = MainUIManager.Instance;
        screen.OnOffCanvas_5(true);
        screen.CheckCanvas_9();
        screen.OnOffCanvas_10(false);
        screen.UICamMove(false);
        BgmManager.Instance.BGMStart();
        VoiceManager.Instance.VoiceStart();
        SfxManager.Instance.SfxStart();
        ComradeSfxManager.Instance.SfxStart();
        seqFade?.Kill();
    }

    public bool IsSleeping() => SleepPanel.ActiveSelf;

    public void SliderPointerDown()
    {
        sliderPointer = true;
        Light();
    }

    public void SliderPointerUp()
    {
        sliderPointer = false;
        PlaySeq();
    }

    public void FadeImageTouch()
    {
        Light();
        PlaySeq();
    }

    protected override void Shown() => DataHandler.GoldGranted += KillMonster;

    protected override void Hidden() => DataHandler.GoldGranted -= KillMonster;

    protected override void EveryFrame()
    {
        if (!IsSleeping())
        {
            return;
        }
        timeSec += Time.Delta;
        if (!FadeOutImage.Object.ActiveSelf || FadeOutImage.Alpha < 1)
        {
            FollowSlider();
        }
    }

    void FollowSlider()
    {
        var isWaking = AwakeSlider.Value >= StirringValue;
        SleepingOstrel.Sprite = SleepImgs.At(isWaking ? 1 : 0);
        goAsleep.SetActive(!isWaking);
        goHand.SetActive(!isWaking);
        goWaking.SetActive(isWaking);
        if (sliderPointer)
        {
            return;
        }
        if (AwakeSlider.Value >= WakingValue)
        {
            CloseSleepUI();
        }
        else if (AwakeSlider.Value > 0)
        {
            AwakeSlider.Value -= SlideBack * Time.Delta;
        }
    }

    /// <summary>Ends the darkness, and what it had stopped goes on.</summary>
    void Light()
    {
        seqFade?.Kill();
        FadeOutImage.Object.SetActive(false);
        Refresh();
    }

    /// <summary>Fades to black after a moment without a touch. In the dark nothing is counted anew.</summary>
    void PlaySeq()
    {
        seqFade?.Kill();
        seqFade = new Sequence(this)
            .Wait(LitTime)
            .Call(() =>
            {
                FadeOutImage.Object.SetActive(true);
                FadeOutImage.Alpha = 0;
            })
            .Append(FadeOutImage.Fade(1, FadeTime))
            .Call(() => CancelCalls(Update1Sec));
    }
}
