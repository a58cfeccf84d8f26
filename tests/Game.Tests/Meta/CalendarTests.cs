namespace SpiltInk.Tests;

/// <summary>The calendar in the running game scene, after a day that the server has begun.</summary>
public sealed class CalendarTests : LinkTest
{
    public CalendarTests()
    {
        OpenGame();
        Run(1);
    }

    static bool IsOpen => IsShown("goPnAttend");

    [Theory]
    [InlineData(31, true)]
    [InlineData(20, false)]
    public void A_new_day_opens_it_once_and_never_over_the_guide(int step, bool opens)
    {
        Begin(day: 3, step);
        Run(2);
        Assert.Equal((opens, !opens), (IsOpen, SingleManager.B_AttendShow));
        Assert.Equal(opens ? 3 : 0, Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<AttendItem>()).Count(IsStamped));

        Input.PressBack();
        Run(1);
        News.Tell(Topic.Attendance);
        Run(2);
        Assert.False(IsOpen);
    }

    /// <summary>However long he reads, nothing opens below them.</summary>
    [Fact]
    public void It_waits_for_the_news()
    {
        Storage.Saves.Set(Global.SAVE_Notice, false);
        Begin(day: 3, step: 31);
        Run(20);
        Assert.Equal((true, false), (IsShown("txtPage"), IsOpen));
        Input.PressBack();
        Run(1);
        Assert.Equal((false, true), (IsShown("txtPage"), IsOpen));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_reward_of_an_absence_follows_however_it_goes(bool byPlayer)
    {
        Begin(day: 28, step: 31);
        OfflineManager.Instance.ActionCheckTime(new dTime { serverTime = Noon.AddSeconds(3600) });
        Run(2);
        Assert.Equal((true, false), (IsOpen, IsShown("btnOfflineRewardGet")));

        if (byPlayer)
        {
            Input.PressBack();
        }
        else
        {
            MainUIManager.Instance.AllOffCanvasEnable();
        }
        Run(1);
        Assert.Equal((false, true), (IsOpen, IsShown("btnOfflineRewardGet")));
    }

    static void Begin(int day, int step)
    {
        (DataHandler.PlayData.tutorial, DataHandler.PlayAttend.day, SingleManager.B_AttendShow) = (step, day, true);
        News.Tell(Topic.Attendance);
    }

    static bool IsStamped(AttendItem door) => door.Object.GetAllBelow<Image>().Any(image => image.Object.Name == "rtrfStamp" && image.Object.ActiveInScene);
}
