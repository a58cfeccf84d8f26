namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    /// <summary>Longer than all tries of a request together.</summary>
    const double AllTries = 11;

    /// <summary>From the start of the tests to the game's next day.</summary>
    static readonly TimeSpan UntilMidnight = TimeSpan.FromHours(9);

    public static object[][] Breaks =>
    [
        [LineFault.Refused, false],
        [LineFault.Refused, true],
        [LineFault.Lost, false],
        [LineFault.Lost, true],
    ];

    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_stage_is_won_once(LineFault fault, bool isCutOff)
    {
        Start();
        line.Fault = fault;
        BattleHandler.Instance.StageChange();
        PlayedGame.Run(0.2);
        Mend(isCutOff);

        var kept = await AskServer();
        var isWon = !isCutOff || fault == LineFault.Lost;
        Assert.Equal(isWon ? (1, 2, 1, 1) : (1, 1, 1, 0), Place(kept.playUser!));
        Assert.Equal(Place(kept.playUser!), Place(DataHandler.PlayData));
        Assert.Equal((isWon ? 1 : 0, isWon ? 1 : 0), (kept.playRecordTotal!.killEpic, DataHandler.PlayRecordTotal.killEpic));
    }

    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_new_day_pays_once(LineFault fault, bool isCutOff)
    {
        Start(after: UntilMidnight - TimeSpan.FromMinutes(5));
        Assert.Equal((1, 200), (DataHandler.PlayAttend.day, DataHandler.Dia));
        line.Fault = fault;
        game.Sleep(TimeSpan.FromMinutes(10));
        PlayedGame.Run(AllTries);
        Mend(isCutOff);

        var kept = await AskServer();
        Assert.Equal((2, 400L), (kept.playAttend!.day, kept.playCurrency!.diaFree));
        Assert.Equal((2, 400), (DataHandler.PlayAttend.day, DataHandler.Dia));
    }

    static (int Area, int Stage, int ClearArea, int ClearStage) Place(cPlay play) => (play.area, play.stage, play.clearArea, play.clearStage);

    /// <summary>The line is good again, for this run of the game or for the next one.</summary>
    void Mend(bool isCutOff)
    {
        if (isCutOff)
        {
            game.End(isCutOff: true);
        }
        line.Fault = LineFault.None;
        if (isCutOff)
        {
            Start();
        }
        PlayedGame.Run(40);
    }
}
