using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    /// <summary>The season's load, both cards, and thirty seconds of blows.</summary>
    const double UntilNearTheEnd = 32;

    /// <summary>By clicks: the season, a rival, the fight, its result, the next rival; and all of it is still there after a restart.</summary>
    [Fact]
    public async Task Duels_are_fought_one_after_another_and_outlive_a_restart()
    {
        ComeFar();
        OpenRivals();
        Assert.Equal(5, Rivals().Count(rival => rival.IsActive));
        for (var duel = 0; duel < 2; duel++)
        {
            Join(duel);
            Assert.Equal(BattleType.PVP, BattleHandler.TypeNow);
            PlayedGame.Run(UntilNearTheEnd);
            Click("btnResultOk", 2);
            Assert.True(PvpManager.Instance.IsOpenPvpMatch());
        }

        var before = State();
        Assert.Equal((3, 2), (before.Free, before.Fought));
        game.End();
        Start();
        OpenRivals();
        Assert.Equal(before, State());
        Assert.Equal((await AskServer()).playCurrency!.battleCoin, DataHandler.BattleCoin);
    }

    /// <summary>The duel closes; its result counts when the line is good again, also in a later run of the game.</summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task A_duel_whose_result_gets_lost_counts_once(LineFault fault, bool isCutOff)
    {
        ComeFar();
        OpenRivals();
        Join(1);
        PlayedGame.Run(UntilNearTheEnd - 6);
        Assert.Equal(BattleType.PVP, BattleHandler.TypeNow);
        line.Fault = fault;
        PlayedGame.Run(6 + AllTries + 4);
        Assert.Equal((BattleType.Stage, false), (BattleHandler.TypeNow, Overlay.IsAnyOpen));
        Mend(isCutOff);

        OpenRivals();

        var kept = await AskServer();
        Assert.Equal((4, 1), (State().Free, State().Fought));
        Assert.Equal(1, kept.playPvpRecord!.winCount + kept.playPvpRecord.drawCount + kept.playPvpRecord.loseCount);
        Assert.Equal((kept.playCurrency!.battleCoin, kept.playPvpRecord.joinFree), (DataHandler.BattleCoin, DataHandler.PvpRecord!.joinFree));
    }

    /// <summary>The player has gone away before he hears whether the duel was joined.</summary>
    [Theory]
    [InlineData(LineFault.Lost)]
    [InlineData(LineFault.Refused)]
    internal async Task An_entry_is_paid_for_one_duel_whoever_it_is_fought_against(LineFault fault)
    {
        ComeFar();
        OpenRivals();
        line.Fault = fault;
        Join(1);
        PlayedGame.Run(AllTries);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeNow);
        while (Overlay.LeaveTopMost())
        {
            PlayedGame.Run(1);
        }
        line.Fault = LineFault.None;
        Settle();
        Assert.Equal(BattleType.Stage, BattleHandler.TypeNow);

        OpenRivals();
        Join(2);
        Assert.Equal(BattleType.PVP, BattleHandler.TypeNow);
        Assert.Equal(4, (await AskServer()).playPvpRecord!.joinFree);
    }

    /// <summary>The new day brings other rivals, but the result is reported against the one who was fought.</summary>
    [Fact]
    public async Task A_new_day_in_the_middle_of_a_duel()
    {
        ComeFar(after: UntilMidnight - TimeSpan.FromMinutes(5));
        OpenRivals();
        var yesterday = DataHandler.PvpMatches;
        Join(0);
        game.Sleep(TimeSpan.FromMinutes(10));
        PlayedGame.Run(10);
        Assert.Equal((BattleType.PVP, false), (BattleHandler.TypeNow, DataHandler.PvpMatches == yesterday));
        PlayedGame.Run(UntilNearTheEnd);
        Click("btnResultOk", 2);

        var record = (await AskServer()).playPvpRecord!;
        Assert.Equal((1, 5), (record.winCount + record.drawCount + record.loseCount, record.joinFree));
        Assert.Equal((5, 0), (State().Free, State().Fought));
    }

    void ComeFar(TimeSpan after = default)
    {
        server.Options.Begin = new RoadPoint(6, 1);
        Start(after);
    }

    static void OpenRivals()
    {
        Click("btnPvp", 2);
        Click("btnMainStart", 1);
    }

    static void Join(int rival)
    {
        Rivals()[rival].Object.GetAllBelow<Button>().Single(button => button.Object.Name == "btnJoin").Click();
        PlayedGame.Run(9);
    }

    static PvpMatchItem[] Rivals() => [.. Find<Overlay>("goPnMatch").Object.GetAllBelow<PvpMatchItem>()];

    /// <summary>Free entries left, rivals fought, points and coins.</summary>
    static (int Free, int Fought, int Points, long Coins) State() => (
        DataHandler.PvpRecord!.joinFree,
        DataHandler.PvpMatches!.matches.Count(match => match.battleResult != eBattleResult.None),
        DataHandler.RankPVP!.myPoint,
        DataHandler.BattleCoin);

    static void Click(string button, double seconds)
    {
        Find<Button>(button).Click();
        PlayedGame.Run(seconds);
    }
}
