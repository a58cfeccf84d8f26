/*
 * Checks the gauges of a battle: the timer bar, the boss's alarm, the shares of a duel, the
 * protein dungeon's bar and the hero's fever gauge. Each test feeds values to Screen or Main, lets
 * Pass play the movement and reads the sliders, images and texts by name with Part. Some gauges
 * answer only in a certain battle mode, so the mode is set before the value is given.
 */
namespace SpiltInk.Tests;

public sealed class GaugeTests : ScreenTest
{
    static Dictionary<BattleType, BattleBar> Bars => Part<Dictionary<BattleType, BattleBar>>("bars");

    /// <summary>
    /// Half of the time left fills only a third of the bar, and a time below zero is shown as
    /// empty.
    /// </summary>
    [Theory]
    [InlineData(BattleType.DiaDg, 60, 1)]
    [InlineData(BattleType.ThemeDg, 30, 1 / 3f)]
    [InlineData(BattleType.BossStage, -1, 0)]
    public void Time_runs_faster_on_the_bar_than_on_the_clock(BattleType mode, float left, float shown)
    {
        Screen.SetBattleTimerText(mode, left, 60);
        Pass(0.05f);
        Assert.Equal(shown, Bars[mode].TimeLeft.Value, 3);
    }

    [Fact]
    public void The_boss_is_alarmed_once_when_time_runs_short()
    {
        var icon = Part<Image>("imgBossHpBarIcon").Object;
        Screen.SetBattleTimerText(BattleType.EpicStage, 27.8f, 60);
        Pass(0.1f);
        Assert.Equal(1, icon.LocalScale.X);
        Screen.SetBattleTimerText(BattleType.EpicStage, 27.6f, 60);
        Pass(0.15f);
        Screen.SetBattleTimerText(BattleType.EpicStage, 27.5f, 60);
        // Read right after the call with 27.5 and no Pass between: the swelling that 27.6 began
        // must still stand at 1.1, so a further call may not start it again.
        Assert.Equal(1.1f, icon.LocalScale.X, 3);
        Pass(7.5f);
        Assert.Equal(1, icon.LocalScale.X, 3);
    }

    /// <summary>
    /// The two shares must add up to 100 even from a half: 12.5 is rounded to the even 12, and the
    /// other side gets 88.
    /// </summary>
    [Theory]
    [InlineData(0.125f, "12%", "88%", false)]
    [InlineData(0.5f, "50%", "50%", true)]
    public void Both_shares_of_a_duel_are_told(float share, string mine, string theirs, bool isEven)
    {
        SetMode(BattleType.PVP);
        Part<SceneObject>("goPanelPvp").SetActive(true);
        Main.OnOffCanvas_7(true);
        // Starts the bar far from the target, so the slider has to travel to the new share within
        // half a second.
        Screen.SetPvpDamage(0.9f, 90);
        Screen.SetPvpDamage(share, (int)MathF.Round(share * 100));
        Pass(0.5f);

        Assert.Equal((mine, theirs), (Part<Text>("txtMyOstPercent").Value, Part<Text>("txtEnemyOstPercent").Value));
        Assert.Equal((isEven, isEven), (Part<SceneObject>("goBattleDamageRate").ActiveSelf, Part<ParticleSystem>("ptcBattleHpBarSpark").IsPlaying));
        Assert.Equal(share, Part<Slider>("sldBattleDamageRate").Value, 3);
    }

    [Fact]
    public void What_lies_behind_one_protein_level_comes_to_the_front_with_the_next()
    {
        // Level n pays n * 100, which makes the "200" below prove that level 2 was looked up.
        DataHandler.LoadProteinDg(new() { diffs = [.. Enumerable.Range(1, 10).Select(diff => new dProteinDgDiff { rewardValue = diff * 100 })] });
        var colours = Part<Color[]>("clrProteinDgRates");
        Screen.ResetProteinDgStep(1);
        var next = Part<Image>("imgProteinDgRateFg").Color;
        Screen.ResetProteinDgStep(2);
        Screen.SetProteinDgBar(424000);

        // The colour in front on step 1 is expected at the back on step 2, while the front takes
        // colours[2].
        Assert.Equal((next, colours[2]), (Part<Image>("imgProteinDgRateBg").Color, Part<Image>("imgProteinDgRateFg").Color));
        // 424000 reads as 42.4%, so 10000 points make one percent here.
        Assert.Equal(("200", "42.4%"), (Part<Text>("txtProteinDgRew").Value, Part<Text>("txtProteinDgRate").Value));
    }

    [Fact]
    public void The_fever_gauge_lights_when_it_is_full_on_the_road()
    {
        var hero = CreatureHandler.ost = new SceneObject("hero").Add<Ostrel>();
        (hero.feverGauge, hero.maxFeverGauge) = (400, 800);
        Main.ApplyFeverGauge(0.5f);
        Pass(0.25f);
        Assert.Equal((-19, -26.5f), (Part<SceneObject>("rtrfFeverVelmosa", Main).Rect!.AnchoredPosition.X, Part<SceneObject>("rtrfFeverTerevan", Main).Rect!.AnchoredPosition.X));
        Assert.Equal((0.5f, false), Fever());

        hero.feverGauge = 800;
        // Full, but not on the road: neither the flag nor the button may come on. Back in Stage
        // mode the same call lights it.
        BattleHandler.TypeNow = BattleType.Ready;
        Main.ApplyFeverGauge(1);
        Assert.Equal((false, false), (Main.bFeverOn, Fever().IsReady));
        SetMode(BattleType.Stage);
        Main.ApplyFeverGauge(1);
        Pass(0.25f);
        Assert.Equal((1f, true), Fever());

        // After a boss the full gauge is there at once, without another blow.
        (DataHandler.Const.feverOpenArea, DataHandler.Const.feverOpenStage) = (1, 1);
        // Switched off first, so that the second call has to restore the light by itself; the
        // check follows without a Pass.
        Main.FeverBtnOnOff(false);
        Main.FeverBtnOnOff();
        Assert.Equal((true, true, true), (Main.bFeverOn, Fever().IsReady, Part<UIGaugeFull>("lightFever", Main).Object.ActiveSelf));
        // Empties the display although the hero's own gauge still holds 800.
        Main.InitFeverUI();
        Pass(0.5f);
        Assert.Equal((0f, false), Fever());
    }

    static (float Fill, bool IsReady) Fever() =>
        (Part<Image>("imgFeverGauge", Main).FillAmount, Part<Button>("btnFever", Main).Interactable);
}
