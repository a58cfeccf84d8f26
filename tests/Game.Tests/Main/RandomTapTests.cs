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
        var errors = new List<string>();
        Log.Written += Listen;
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
        Log.Written -= Listen;
        Assert.Empty(errors);

        // Who has got into a dungeon gives up: no way leads home from a fight.
        Pass(8);
        BattleHandler.Instance.ExitBattleNow();
        Pass(8);
        for (var i = 0; i < 20 && Main.GetOpenPopup2Button() < 0; i++)
        {
            PressBack();
            if (Scenes.Find<XemPp2ButtonNotice>() is { } leaving)
            {
                // The taps have led into another fight.
                leaving.BtnYesPressed();
                Pass(8);
            }
        }
        Assert.True(Main.GetOpenPopup2Button() >= 0);
        PressBack();
        Assert.False(Main.AnyUIOpenCheck());
        Assert.True(Part<SceneObject>("goLeftTopBar", Main).ActiveInScene);

        void Listen(string line)
        {
            if (line.Contains(" ERROR ", StringComparison.Ordinal))
            {
                errors.Add(line);
            }
        }
    }
}
