/*
 * Checks that stages, daily gifts and a paid name count once when a request or its answer fails.
 * The tests share one pattern: start, set the fault, act, call Mend, then compare the server's
 * record with the device's. Breaks crosses both faults with going on or being cut off. The
 * expectations rest on one difference: a Lost request has taken effect on the server, a Refused
 * one has not.
 */
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    /// <summary>Longer than all tries of a request together.</summary>
    const double AllTries = 11;

    /// <summary>From the start of the tests to the game's next day.</summary>
    static readonly TimeSpan UntilMidnight = TimeSpan.FromHours(9);

    /// <summary>
    /// The second value tells Mend whether the game is cut off and started again or simply goes on.
    /// </summary>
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
        // Far shorter than AllTries, so the game can be cut off while the request is still being
        // tried.
        PlayedGame.Run(0.2);
        Mend(isCutOff);

        var kept = await AskServer();
        // The win is gone only if it was refused and the game then cut off: the server never heard
        // of it, and the place stays 1-1 with nothing cleared.
        var isWon = !isCutOff || fault == LineFault.Lost;
        Assert.Equal(isWon ? (1, 2, 1, 1) : (1, 1, 1, 0), Place(kept.playUser!));
        Assert.Equal(Place(kept.playUser!), Place(DataHandler.PlayData));
        Assert.Equal((isWon ? 1 : 0, isWon ? 1 : 0), (kept.playRecordTotal!.killEpic, DataHandler.PlayRecordTotal.killEpic));
    }

    /// <summary>
    /// An area has 20 stages, so 30 wins from 1-1 clear 1-20 and then 2-10, which leaves the player
    /// at 2-11. The device must get there alone, and the server must accept it afterwards.
    /// </summary>
    [Fact]
    public async Task Bosses_won_without_a_server_stay_won()
    {
        Start();
        line.Fault = LineFault.Refused;
        for (var i = 0; i < 30; i++)
        {
            BattleHandler.Instance.StageChange();
            PlayedGame.Run(3);
        }
        Assert.Equal((2, 11, 2, 10), Place(DataHandler.PlayData));
        line.Fault = LineFault.None;
        Settle();
        Assert.Equal((2, 11, 2, 10), Place((await AskServer()).playUser!));
        Assert.Equal((2, 11, 2, 10), Place(DataHandler.PlayData));
    }

    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_new_day_pays_once(LineFault fault, bool isCutOff)
    {
        // Starts five minutes before midnight; the sleep of ten minutes then ends five minutes
        // into the next day.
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

    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_new_name_is_paid_once(LineFault fault, bool isCutOff)
    {
        server.Options.Begin = new RoadPoint(2, 1);
        Start();
        var diamonds = DataHandler.Dia;
        SettingManager.Instance.OpenPlayerName();
        Find<InputField>("inputName").Value = "Orel";
        Find<Button>("btnNameCheck").Click();
        PlayedGame.Run(1);
        line.Fault = fault;
        Rename();
        PlayedGame.Run(AllTries);
        Mend(isCutOff);
        // A refused name is given up after all tries, so the player who goes on has to ask again.
        // After a lost answer the server has the name already, and asking again is not needed.
        if (!isCutOff && fault == LineFault.Refused)
        {
            Rename();
        }

        var kept = await AskServer();
        var isNamed = !isCutOff || fault == LineFault.Lost;
        Assert.Equal(isNamed, kept.playUser!.playerName == "Orel");
        // The price is gone exactly when the name is there.
        Assert.Equal(diamonds - (isNamed ? DataHandler.Const.playerNamePrice : 0), kept.playCurrency!.diaFree + kept.playCurrency.diaPaid);
        Assert.Equal((kept.playUser.playerName, kept.playCurrency.diaFree + kept.playCurrency.diaPaid), (DataHandler.PlayData.playerName, DataHandler.Dia));
    }

    static void Rename()
    {
        SettingManager.Instance.CheckChangeNamePopup();
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<XemPp2Button>()).Single(box => box.IsOpen()).BtnYesPressed();
        PlayedGame.Run(2);
    }

    static T Find<T>(string name)
        where T : class => Scenes.Find(name)!.Get<T>()!;

    static (int Area, int Stage, int ClearArea, int ClearStage) Place(cPlay play) => (play.area, play.stage, play.clearArea, play.clearStage);

    /// <summary>The line is good again, for this run of the game or for the next one.</summary>
    void Mend(bool isCutOff)
    {
        // The game ends while the line is still broken, so that the dying run can't get a last
        // request through. The line is repaired before the next start, which needs the server.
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
