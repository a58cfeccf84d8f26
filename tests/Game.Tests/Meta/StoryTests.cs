using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>The story's viewer over the running battle.</summary>
public sealed class StoryTests : TimelineTest
{
    static readonly dCartoon Short = new() { theme = 1, num = 0, count = 2, name = "short" };
    static readonly dCartoon Long = new() { theme = 1, num = 1, count = 9, name = "long" };

    static CartoonManager Story => CartoonManager.Instance;

    [Fact]
    public void A_new_theme_waits_for_its_cartoon_which_ends_by_itself()
    {
        DataHandler.LoadCartoon([Short]);
        DataHandler.GoToStage(0, 20, 0, 19);
        Screen.Init();
        Battle.StageChange();
        TimeUntil(() => BattleHandler.IsOnRoad);
        Assert.True(Story.IsCartoonPlaying());
        Screen.OffAutoBattle();
        Assert.InRange(TimeUntil(() => !Story.IsCartoonPlaying()), 8, 12.6f);
        Assert.True(Screen.bAutoBattle);
    }

    [Theory]
    [InlineData("key")]
    [InlineData("boss")]
    public void The_battle_goes_on_however_the_viewer_is_left(string way)
    {
        Give("bCartoonStart", true);
        Screen.OffAutoBattle();
        Story.OpenCartoon(Long, true);
        Pass(1);
        if (way == "key")
        {
            Assert.True(Overlay.LeaveTopMost());
        }
        else
        {
            Main.AllOffCanvasEnable();
        }
        Assert.Equal((false, true), (Story.IsCartoonPlaying(), Screen.bAutoBattle));
    }

    [Fact]
    public void Without_a_cartoon_the_battle_goes_on_at_once()
    {
        Give("bCartoonStart", true);
        Screen.OffAutoBattle();
        Story.OpenCartoon(null, true);
        Assert.Equal((false, true), (Story.IsCartoonPlaying(), Screen.bAutoBattle));
    }

    /// <summary>A page that still loads and the fade of the last one belong to the cartoon that was closed.</summary>
    [Theory]
    [InlineData(0.6f, 1)]
    [InlineData(0.6f, 3)]
    public void Nothing_of_a_closed_cartoon_falls_into_the_next_one(float seconds, int turns)
    {
        Story.OpenCartoon(Short, false);
        for (var i = 0; i < turns; i++)
        {
            Pass(seconds + 0.2f);
            Story.NextCartoon();
        }
        Story.SkipCartoon();
        Story.OpenCartoon(Long, false);
        Story.OpenCartoon(Short, false);
        Pass(2);
        Assert.Equal((true, 0, 1f), (Story.IsCartoonPlaying(), Story.iPage, Title.Alpha));
        Assert.Equal("long", Title.Value);
        Assert.Equal(0, Story.GetType().GetField("imgCartoon", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(Story) is StoryPage page ? page.Picture.Alpha : 1);
    }

    [Fact]
    public void Taps_wait_for_the_page_and_a_slow_page_does_not_stop_the_story()
    {
        Story.OpenCartoon(Long, true);
        Story.NextCartoon();
        Assert.Equal(0, Story.iPage);
        Pass(5);
        Assert.Equal(1, Story.iPage);
        var mayTurn = typeof(CartoonManager).GetProperty("bNext", BindingFlags.Instance | BindingFlags.NonPublic)!;
        mayTurn.SetValue(Story, false);
        Pass(6);
        Assert.Equal(1, Story.iPage);
        mayTurn.SetValue(Story, true);
        Pass(0.6f);
        Assert.Equal(2, Story.iPage);
    }

    static Text Title => Scenes.Find("txtCartoonArea")!.Get<Text>()!;

    static void Give(string field, object value) =>
        typeof(BattleUIManager).GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(BattleUIManager.Instance, value);
}
