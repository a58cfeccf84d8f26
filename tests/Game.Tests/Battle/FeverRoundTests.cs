/*
 * Checks when the fever of a battle begins, ends and changes the sky. The constructor opens the
 * fever from the first stage with a base time of 0.6 seconds and gives the hero to CreatureHandler
 * before it builds the ground. The tests start or stop the fever on battle, let time pass, and
 * read Ost.onFeverMode and the animator's number, which is 1 once the fever is over.
 */
namespace SpiltInk.Tests;

public sealed class FeverRoundTests : FightTest
{
    readonly BattleHandler battle;

    public FeverRoundTests()
    {
        (DataHandler.Const.feverOpenArea, DataHandler.Const.feverOpenStage, DataHandler.Const.feverTimeBase) = (1, 1, 0.6f);
        CreatureHandler.SetOstrel(Ost);
        SceneFiles.Build("ground", null);
        battle = Scenes.Find<BattleHandler>()!;
    }

    bool IsOver => Ost.animator.GetInt("Fever Num") == 1;

    [Fact]
    public void Fever_begins_late_and_lasts_whole_beats()
    {
        battle.StartFeverMode();
        Pass(0.5f);
        // A second start while the first is pending must not upset it: the fever is still off at
        // 0.9 seconds, on at 2.0 and over by 2.1.
        battle.StartFeverMode();
        Pass(0.4f);
        Assert.False(Ost.onFeverMode);
        Pass(1.1f);
        Assert.Equal((true, false), (Ost.onFeverMode, IsOver));
        Pass(0.1f);
        Assert.True(IsOver);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(1.2f)]
    [InlineData(1.5f)]
    [InlineData(3)]
    public void A_stopped_fever_does_not_come_back(float seconds)
    {
        battle.StartFeverMode();
        Pass(seconds);
        // The stop comes before the beginning at 0.5 seconds and after the end at 3. In both cases
        // the animator must show the end and no delayed start may follow.
        battle.StopFeverMode();
        Pass(2);
        Assert.Equal((false, true), (Ost.onFeverMode, IsOver));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_sky_darkens_for_the_fever_and_rains_unless_the_player_wants_fewer_effects(bool wantsFewer)
    {
        // Has to be saved before the fever starts. Fewer effects take away the rain, while the
        // ground and sky darken all the same.
        Storage.Saves.Set(Global.SAVE_LowSystemMode, wantsFewer);
        battle.StartFeverMode();
        Pass(1);
        var storm = Scenes.Find<StormSky>()!.Object;
        var (ground, sky) = (storm.GetBelow<SpriteRenderer>()!, storm.GetBelow<CanvasGroup>()!);
        Assert.Equal((false, 1, !wantsFewer), (ground.Color == Color.White, sky.Alpha, sky.Object.GetBelow<ParticleSystem>()!.IsAlive()));
        battle.StopFeverMode();
        Pass(1);
        Assert.Equal((true, false), (ground.Color == Color.White, sky.Object.ActiveSelf));
    }

    [Fact]
    public void Fever_starts_on_the_road_only()
    {
        // Ready stands for a change under way, in which a start must be ignored and not held back
        // for later.
        BattleHandler.TypeNow = BattleType.Ready;
        battle.StartFeverMode();
        Pass(1.5f);
        Assert.False(Ost.onFeverMode);
    }
}
