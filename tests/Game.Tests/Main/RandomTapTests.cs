namespace SpiltInk.Tests;

public sealed class RandomTapTests : MainScreenTest
{
    /// <summary>Whatever a child presses, nothing fails and the back key still leads home.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Any_taps_leave_a_main_screen_that_works(int seed)
    {
        using var link = new FakeLink();
        DataHandler.InitDataHandler();
        DataHandler.InitPlayData();
        (DataHandler.PlayData.clearArea, DataHandler.Const.isOpenPvp, DataHandler.Const.raidEnable) = (50, true, true);
        Main.Init();
        SubUIManager.Instance.Init();
        var errors = Log.Errors;
        var dice = new Random(seed);
        for (var i = 0; i < 1500; i++)
        {
            var isAskedToLeave = Main.GetOpenPopup2Button() >= 0;
            if (isAskedToLeave || dice.Next(8) == 0)
            {
                Input.PressBack();
            }
            else
            {
                Input.Tap(dice.Next(-960, 960), dice.Next(-540, 540));
            }
            Engine.Step(0.05f);
            Engine.Step(0.05f);
        }
        Assert.Equal(errors, Log.Errors);

        for (var i = 0; i < 40 && Main.GetOpenPopup2Button() < 0; i++)
        {
            PressBack();

            // Out of a dungeon it asks first.
            Array.Find(Part<XemPp2ButtonNotice[]>("arPopup2ButtonNotice", Main), box => box.IsOpen())?.BtnYesPressed();
            Pass(0.3f);
        }
        Assert.True(Main.GetOpenPopup2Button() >= 0);
        PressBack();
        Assert.False(Main.AnyUIOpenCheck());
        Assert.True(Part<SceneObject>("goLeftTopBar", Main).ActiveInScene);
    }
}
