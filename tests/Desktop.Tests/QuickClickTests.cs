using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>Ten clicks on "Train", five a second, while each answer takes its time.</summary>
public sealed class QuickClickTests() : PlayedGameTest(Morning, static options => (options.Begin, options.BeginsRich) = (new RoadPoint(7, 1), true))
{
    /// <summary>One with ten copies to try.</summary>
    const int Relic = IdPreset.Relic + 6;

    /// <summary>Where each kind is trained, and how many steps of it the server knows.</summary>
    static readonly Dictionary<string, (Action Open, Func<HoldButton> Button, Func<PlayerState, long> Steps)> Trained = new()
    {
        ["attack"] = (
            static () => MainUIManager.Instance.ReinforceOnOff(true),
            static () => Scenes.Find<OstrelReinforceItem>()!.TrainButton.Get<HoldButton>()!,
            static player => player.playSkill.datas[IdPreset.Skill_CharAtk].level),
        ["muscle"] = (
            static () =>
            {
                MainUIManager.Instance.ReinforceOnOff(true);
                ReinforceUIManager.Instance.OpenMuscleReinforceUI();
            },
            static () => ReinforceUIManager.Instance.MuscleCards[0].Object.GetBelow<HoldButton>()!,
            static player => player.playMuscle.datas[IdPreset.Muscle + 1].level),
        ["relic"] = (
            static () =>
            {
                MainUIManager.Instance.RelicOnOff(true);
                Scenes.Find<RecycleRelicListViewController>()!.Show(Relic - IdPreset.Relic - 1);
            },
            static () => Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<RelicUIItem>()).Single(row => row.Key == Relic).Object.GetBelow<HoldButton>()!,
            static player => -player.playRelic.datas[Relic].count),
        ["friend"] = (
            static () => MainUIManager.Instance.ComradeOnOff(true),
            static () => Scenes.Find<ComradePanel>()!.Object.GetBelow<HoldButton>()!,
            static player => player.playRecordTotal.reinComrade),
    };

    public static IEnumerable<object[]> Cases =>
        from what in Trained.Keys
        from line in new (double Seconds, bool IsLeaving)[] { (0.1, false), (0.3, false), (0.3, true) }
        select new object[] { what, line.Seconds, line.IsLeaving };

    [Theory]
    [MemberData(nameof(Cases))]
    public async Task Each_click_counts_however_far_the_server_is_and_also_right_before_a_logout(string what, double seconds, bool isLeaving)
    {
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        while (Overlay.LeaveTopMost())
        {
            PlayedGame.Run(1);
        }
        var (open, find, steps) = Trained[what];
        open();
        PlayedGame.Run(2);
        var (button, before) = (find().Object, Ask(steps));
        (line.SlowSeconds, line.Fault) = (seconds, LineFault.Slow);
        for (var click = 0; click < 10; click++)
        {
            Input.Press(button);
            Run(5);
            Input.Release();
            Run(7);
        }
        if (isLeaving)
        {
            MainUIManager.Instance.Logout();
        }
        Run(600);

        Assert.Equal(before + 10, Ask(steps));
        Assert.Equal(isLeaving ? eUserState.Logout : eUserState.Login, SingleManager.UserState);
        if (!isLeaving)
        {
            line.Fault = LineFault.None;
            var client = new GameClient(server.Http, server.Server.Address, SvConnectManager.DeviceID) { Token = SingleManager.UserToken! };
            Assert.Null(Holdings.FindDifference(await client.Get<dPlayData>(UrlApi.Play)));
        }
    }

    long Ask(Func<PlayerState, long> steps)
    {
        var known = 0L;
        server.Server.Change(player => known = steps(player));
        return known;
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
