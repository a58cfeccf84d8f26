using System.Globalization;

namespace SpiltInk.Tests;

public sealed class ClockTests : HubTest
{
    readonly SingleManager core;

    public ClockTests()
    {
        core = SingleManager.Instance;
        SingleManager.SetPlay(true);
    }

    public override void Dispose()
    {
        core.ResetAll();
        base.Dispose();
    }

    [Fact]
    public void A_long_frame_moves_the_clock_by_whole_seconds_and_keeps_the_rest()
    {
        Engine.Step(3.7f);
        Assert.Equal(Noon.AddSeconds(3), TimeUtils.DT_Now);
        Engine.Step(0.35f);
        Assert.Equal(Noon.AddSeconds(4), TimeUtils.DT_Now);
    }

    [Fact]
    public void Each_full_minute_is_counted_once_and_its_overrun_dropped()
    {
        Engine.Step(58);
        Engine.Step(5);
        Assert.Equal(1, DataHandler.PlayRecordTotal.playTime);
        Engine.Step(59);
        Assert.Equal(1, DataHandler.PlayRecordTotal.playTime);
        Engine.Step(1);
        Assert.Equal(2, DataHandler.PlayRecordTotal.playTime);
    }

    [Fact]
    public void Minutes_during_a_video_or_outside_the_game_are_lost_but_the_clock_goes_on()
    {
        core.SetAdsPause(true);
        Engine.Step(60);
        core.SetAdsPause(false);
        SingleManager.SetPlay(false);
        Engine.Step(60);
        SingleManager.SetPlay(true);
        Engine.Step(59);

        Assert.Equal(0, DataHandler.PlayRecordTotal.playTime);
        Assert.Equal(Noon.AddSeconds(179), TimeUtils.DT_Now);
    }

    [Theory]
    [InlineData("ko-KR", 23, "KO")]
    [InlineData("zh-CN", 40, "CN")]
    [InlineData("zh", 40, "CN")]
    [InlineData("zh-Hant-HK", 41, "TW")]
    [InlineData("zh-TW", 41, "TW")]
    [InlineData("fr-CA", 14, "FR")]
    [InlineData("it-IT", 10, "EN")]
    public void The_systems_language_is_taken_where_the_game_speaks_it(string system, int number, string code)
    {
        Assert.Equal(number, TextLanguage.NumberOf(CultureInfo.GetCultureInfo(system)));
        Assert.Equal(code, TextLanguage.CodeOf(number));
    }

    [Fact]
    public void A_stored_language_stays_also_when_nobody_speaks_it()
    {
        Storage.Saves.Set(Global.SAVE_Language, 0);
        Assert.Equal((0, "EN"), (SingleManager.GetSavedLanguage(), TextLanguage.CodeOf(0)));
    }
}
