using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed class QuickClickTests() : PlayedGameTest(Morning)
{
    /// <summary>Ten clicks on "Train", five a second, while each answer takes so many seconds.</summary>
    [Theory]
    [InlineData(0.1)]
    [InlineData(0.3)]
    public async Task Each_click_trains_however_far_the_server_is(double seconds)
    {
        server.Options.Begin = new RoadPoint(7, 1);
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        while (Overlay.LeaveTopMost())
        {
            PlayedGame.Run(1);
        }
        MainUIManager.Instance.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenMuscleReinforceUI();
        PlayedGame.Run(2);
        var button = ReinforceUIManager.Instance.MuscleCards[0].Object.GetBelow<HoldButton>()!.Object;
        var before = DataHandler.GetMuscleReinLevel(IdPreset.Muscle + 1);
        (line.SlowSeconds, line.Fault) = (seconds, LineFault.Slow);
        for (var click = 0; click < 10; click++)
        {
            Input.Press(button);
            Run(5);
            Input.Release();
            Run(7);
        }
        Run(600);
        line.Fault = LineFault.None;

        Assert.Equal(before + 10, DataHandler.GetMuscleReinLevel(IdPreset.Muscle + 1));
        var client = new GameClient(server.Http, server.Server.Address, SvConnectManager.DeviceID) { Token = SingleManager.UserToken! };
        Assert.Null(Holdings.FindDifference(await client.Get<dPlayData>(UrlApi.Play)));
    }

    void Run(int frames)
    {
        for (; frames > 0; frames--)
        {
            line.Settle();
            Engine.Step(1 / 60f);
        }
    }
}
