/*
 * Runs the battle's fever against the simulated clock: Battle starts and stops it, Pass lets time
 * go by. The outcome is read from the hero's fever flag, the animator's "Fever Num" and the list
 * of monsters. The constructor lowers the opening stage and sets the base time to 0.6, on which
 * the timings rest.
 */
namespace SpiltInk.Tests;

public sealed class FeverTests : FieldTest
{
    public FeverTests()
    {
        (DataHandler.Const.feverOpenArea, DataHandler.Const.feverOpenStage, DataHandler.Const.feverTimeBase) = (1, 1, 0.6f);
        Battle.onChangeStage = true;
    }

    private bool IsOver => Hero.animator.GetInt("Fever Num") == 1;

    [Fact]
    public void Fever_brings_a_monster_with_each_beat_of_its_time()
    {
        Battle.StartFeverMode();
        Pass(0.5f);
        // A second start during the first must not upset it: the checks fall 2.0 and 2.2 seconds
        // after the first.
        Battle.StartFeverMode();
        Pass(1.5f);
        Assert.Equal((true, false), (Hero.onFeverMode, IsOver));

        Pass(0.2f);
        Assert.True(IsOver);
        Assert.Equal(4, CreatureHandler.stageMonsterList.Count);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(1.2f)]
    [InlineData(3)]
    public void Fever_ends_with_a_change_of_mode(float seconds)
    {
        Battle.StartFeverMode();
        Pass(seconds);
        var wasOn = Hero.onFeverMode;
        Battle.StopFeverMode();
        // Set by hand, so that the checks below catch a leftover fever step that would overwrite
        // it.
        Hero.animator.SetInt("Fever Num", 1);
        Pass(0.3f);
        Assert.True(IsOver);
        Pass(2);
        Assert.True(IsOver);
        Assert.Equal(seconds > 1, wasOn);
    }

    [Fact]
    public void Fever_starts_on_the_road_only()
    {
        BattleHandler.TypeNow = BattleType.Ready;
        Battle.StartFeverMode();
        Pass(1.5f);
        Assert.False(Hero.onFeverMode);
    }
}
