using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    const int Biceps = IdPreset.Muscle + 1;

    /// <summary>A relic with copies.</summary>
    const int Windmill = IdPreset.Relic + 4;

    static (int Muscle, long Protein, int Relic, int Fails, int Copies, long Stones, int Awake) Growth =>
        (DataHandler.GetMuscleReinLevel(Biceps), DataHandler.Protein, DataHandler.GetRelicLevel(Windmill), DataHandler.GetRelicPlay(Windmill)!.failCount,
            DataHandler.GetRelicCount(Windmill), DataHandler.RelicStone, DataHandler.PlayData.awake);

    /// <summary>All of it is paid with goods that the server keeps, so after a cut its state counts: the levels are there, or what they cost.</summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task Levels_of_muscles_and_relics_are_paid_once(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(7, 1);
        Start();
        var before = Growth;
        line.Fault = fault;
        MainUIManager.Instance.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenMuscleReinforceUI();
        ReinforceUIManager.Instance.MuscleCards[0].PointClickMuscleReinforceBtn();
        MainUIManager.Instance.RelicOnOff(true);
        PlayedGame.Run(1);
        var relic = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<RelicUIItem>()).Single(card => card.Key == Windmill);
        relic.PointDownRelicRein2Btn();
        relic.Release();
        var pressed = Growth;
        Assert.True(pressed.Muscle > before.Muscle && pressed.Protein < before.Protein && pressed.Relic > before.Relic && pressed.Stones < before.Stones && pressed.Copies < before.Copies);
        PlayedGame.Run(AllTries);
        Mend(isCutOff);

        Assert.True(SvConnectManager.Instance.IsSettled);
        var muscle = fault == LineFault.Lost ? before with { Muscle = pressed.Muscle, Protein = pressed.Protein } : before;
        Assert.Equal(isCutOff ? muscle : pressed, Growth);
        Assert.Equal(Growth, GrowthOf(await AskServer()));
    }

    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task Copies_of_a_relic_are_broken_once(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(7, 1);
        Start();
        var before = Growth;
        PressAgain(Break, fault, isCutOff);

        var isBroken = !isCutOff || fault == LineFault.Lost;
        Assert.Equal(isBroken ? before with { Copies = before.Copies - 1, Stones = before.Stones + DataHandler.Const.relicDecomposeStone } : before, Growth);
        Assert.Equal(Growth, GrowthOf(await AskServer()));
    }

    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task An_awakening_happens_once(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(5, 1);
        Start();
        MainUIManager.Instance.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenMuscleReinforceUI();
        ReinforceUIManager.Instance.MuscleCards[0].PointDownMuscleReinforceBtn();
        PlayedGame.Run(10);
        ReinforceUIManager.Instance.MuscleCards[0].PointUpMuscleReinforceBtn();
        PlayedGame.Run(1);
        PressAgain(Awaken, fault, isCutOff);
        Assert.Equal(!isCutOff || fault == LineFault.Lost ? IdPreset.Awaken + 1 : IdPreset.Awaken, DataHandler.PlayData.awake);
        Assert.Equal(Growth, GrowthOf(await AskServer()));
    }

    /// <summary>Presses while the line is broken, and once more when it is good again and nothing has come of the first press.</summary>
    void PressAgain(Action press, LineFault fault, bool isCutOff)
    {
        line.Fault = fault;
        press();
        PlayedGame.Run(AllTries);
        Mend(isCutOff);
        if (!isCutOff && fault == LineFault.Refused)
        {
            press();
        }
    }

    static void Awaken()
    {
        MainUIManager.Instance.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenAwakenUI();
        ReinforceUIManager.Instance.AwakenCards[0].PointClickAwakenOnBtn();
        PlayedGame.Run(2);
    }

    static void Break()
    {
        MainUIManager.Instance.RelicOnOff(true);
        RelicUIManager.Instance.OpenDecomposeRelic(Windmill);
        PlayedGame.Run(0.5);
        Find<RelicDecompose>("decompose").Confirm();
        PlayedGame.Run(2);
    }

    static (int Muscle, long Protein, int Relic, int Fails, int Copies, long Stones, int Awake) GrowthOf(dPlayData kept)
    {
        var relic = kept.playRelic!.Single(relic => relic.relicId == Windmill);
        return (kept.playMuscle!.Single(muscle => muscle.muscleId == Biceps).level, kept.playCurrency!.protein, relic.level, relic.failCount, relic.count, kept.playCurrency.relicStone, kept.playUser!.awake);
    }
}
