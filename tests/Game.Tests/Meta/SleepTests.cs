namespace SpiltInk.Tests;

public sealed class SleepTests : LinkTest
{
    const float KnobAtStart = -334;
    const float KnobWay = 668;
    const float SliderHeight = -442;

    public SleepTests()
    {
        OpenGame();
        LocalizationText.CreateContent("<a><b><TextKey name=\"sleep_time\"><EN>{0} h {1}</EN></TextKey></b></a>");
        Give(SleepUIManager.Instance, "SleepImgs", new[] { Picture("asleep"), Picture("awake") });
        SleepUIManager.Instance.OpenSleepUI();
        Run(0.2);
    }

    static bool IsSleeping => SleepUIManager.Instance.IsSleeping();

    [Fact]
    public void Only_a_slide_to_the_end_wakes_the_game()
    {
        Slide(0.97f);
        Assert.Equal("awake", Hero());
        Input.Release();
        Run(0.2, 0.05f);
        Assert.InRange(Find<Slider>("AwakeSlider").Value, 0.5f, 0.9f);
        Run(1);
        Assert.Equal((0, "asleep", true), (Find<Slider>("AwakeSlider").Value, Hero(), IsSleeping));

        Slide(1);
        Assert.True(IsSleeping);
        Input.Release();
        Run(0.2);
        Assert.Equal((false, true), (IsSleeping, MainUIManager.Instance.GetEnableCanvas_5()));
    }

    [Fact]
    public void After_two_seconds_it_grows_dark_for_two_more_and_counts_no_time_until_a_touch()
    {
        Run(1.6);
        Assert.False(IsShown("FadeOutImage"));
        Run(1.8);
        Assert.InRange(Find<Image>("FadeOutImage").Alpha, 0.5f, 0.99f);
        Run(70);
        Assert.Equal((1, "0 h 0"), (Find<Image>("FadeOutImage").Alpha, Find<Text>("TimeText").Value));

        Input.Tap(0, 0);
        Run(0.3);
        Assert.Equal((false, "0 h 1"), (IsShown("FadeOutImage"), Find<Text>("TimeText").Value));
        Run(4.2);
        Assert.Equal(1, Find<Image>("FadeOutImage").Alpha);
    }

    [Fact]
    public void A_slide_begun_in_the_dark_holds_the_knob_too()
    {
        Run(5);
        Slide(1);
        Run(0.5);
        Assert.Equal((1, true), (Find<Slider>("AwakeSlider").Value, IsSleeping));
        Input.Release();
        Run(0.2);
        Assert.False(IsSleeping);
    }

    [Fact]
    public void Each_grant_of_gold_counts_from_the_opening_on()
    {
        SleepUIManager.Instance.OpenSleepUI();
        DataHandler.AddGold(eGoodsGet.Shop, 7);
        DataHandler.AddGold(eGoodsGet.None, 8);
        Assert.Equal(("2", "15"), (Find<Text>("KillText").Value, Find<Text>("CoinText").Value));
    }

    [Fact]
    public void A_battle_that_goes_on_stays_silent()
    {
        using var clips = new Clips("AreaBGM", "AreaBossBGM", "PunchSFX", "VoicePunch", "GunSFX");
        Fight();
        Assert.Empty(Clips.Heard());

        SleepUIManager.Instance.CloseSleepUI();
        Fight();
        Assert.Equal(["AreaBGM", "GunSFX", "PunchSFX", "VoicePunch"], Clips.Heard().Order());
    }

    static void Fight()
    {
        BgmManager.Instance.AreaBossBGMStart();
        BgmManager.Instance.AreaBGMStart();
        SfxManager.Instance.PunchSFXStart();
        for (var blow = 0; blow < 3; blow++)
        {
            VoiceManager.Instance.VoicePunchStart();
        }
        ComradeSfxManager.Instance.GunSFXStart();
    }

    static string Hero() => Find<Image>("SleepingOstrel").Sprite!.Address;

    /// <summary>Drags the knob so far and holds it there.</summary>
    static void Slide(float share)
    {
        Input.Press(KnobAtStart, SliderHeight);
        Run(0.1);
        Input.Move(KnobAtStart + share * KnobWay, SliderHeight);
        Run(0.2);
    }
}
