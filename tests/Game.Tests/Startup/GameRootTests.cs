namespace SpiltInk.Tests;

public sealed class GameRootTests : LinkTest
{
    static GameManager Root => GameManager.Instance;

    static float Cover => Scenes.Find("imgCoverBlack")?.Get<Image>()?.Alpha ?? 0;

    [Fact]
    public void The_battles_work_begins_when_all_managers_stand_and_the_cover_goes_after_it()
    {
        Scenes.LoadNow("ZEL Scene");
        for (var frame = 0; frame < 6; frame++)
        {
            Engine.Step(0.1f);
            Assert.Equal((0, 0, 1), (Root.updateFunc.Count, Root.fixedUpdateFunc.Count, Cover));
        }
        Run(0.1);
        Assert.Equal((3, 4), (Root.updateFunc.Count, Root.fixedUpdateFunc.Count));
        Run(0.6);
        Assert.InRange(Cover, 0.01f, 0.99f);
        Run(0.8);
        Assert.False(IsShown("imgCoverBlack"));
    }

    [Theory]
    [InlineData(0.5f, 0.1f)]
    [InlineData(0.6f, 0.35f)]
    [InlineData(1f, 0.35f)]
    public void The_cover_of_a_transition_is_gone_in_time_and_a_long_one_holds_first(float seconds, float begun)
    {
        OpenGame();
        Root.DoCoverFadeIn(seconds);
        Run(begun - 0.06, 0.02f);
        Assert.Equal(seconds <= 0.5f, Cover < 1);
        Run(0.08, 0.02f);
        Assert.True(Cover < 1);
        Run(seconds - begun - 0.06, 0.02f);
        Assert.True(IsShown("imgCoverBlack"));
        Run(0.1, 0.02f);
        Assert.False(IsShown("imgCoverBlack"));
    }
    /// <summary>Of two transitions the later one counts: the first one's end doesn't uncover it.</summary>
    [Fact]
    public void What_comes_out_of_the_dark_can_be_pressed()
    {
        OpenGame();
        Root.DoCoverFadeIn(1);
        Run(0.2, 0.02f);
        Assert.False(OpensMenu());
        Run(0.2, 0.02f);
        Assert.True(OpensMenu());
        Root.DoCoverFadeIn(2);
        Run(0.28, 0.02f);
        Assert.Equal(1, Cover);
        Run(1, 0.02f);
        Assert.True(IsShown("imgCoverBlack"));

        static bool OpensMenu()
        {
            Input.Tap(Find<Button>("btnMenu").Object);
            Run(0.06, 0.02f);
            return IsShown("goMenuPanel");
        }
    }
}
