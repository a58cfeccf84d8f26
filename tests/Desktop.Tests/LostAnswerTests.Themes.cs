/*
 * Plays adventures through the buttons while their reports are lost or refused, and checks tries,
 * rewards and the party afterwards. The fault is set during the fight, before the report begins,
 * and Await follows the game's own state instead of a fixed time. One test wins, gives up and
 * takes rewards in one long chain, so its numbers build on each other; the other looks at what is
 * left when no answer comes.
 */
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <content>Adventures, tap by tap from the tile of the main screen to the next start.</content>
public sealed partial class LostAnswerTests
{
    static cThemeDgPlay Adventure => DataHandler.ThemeDgPlays.Single();

    /// <summary>
    /// An empty place counts as IdPreset.None, so two parties are equal only if the same friends
    /// stand in the same places.
    /// </summary>
    static int[] Fighting => [.. CreatureHandler.comradeList.Select(friend => friend?.id ?? IdPreset.None)];

    [Fact]
    public void An_adventure_counts_once_though_its_answers_get_lost()
    {
        StartAt(new RoadPoint(8, 1));
        var diamonds = DataHandler.Dia;
        OpenAdventure();
        Tap("btnDgTry");
        PlayedGame.Run(1);
        Assert.Equal(BattleType.ThemeDg, BattleHandler.TypeChange);

        line.Fault = LineFault.Lost;
        Await(() => ThemeDgManager.Instance.IsReporting);
        PlayedGame.Run(1);
        line.Fault = LineFault.None;
        Await(() => Scenes.Find("ThemeDgManager.goPnResult") != null);
        PlayedGame.Run(1);
        // One of the three tries is used, though the report was sent more than once.
        Assert.Equal((2, 1), (Adventure.join, Adventure.clearDiff));

        // Once more from the result, but given up.
        Tap("ThemeDgManager.btnResultTry");
        Await(() => BattleHandler.type == BattleType.ThemeDg);
        Tap("btnThemeDgExit");
        PlayedGame.Run(0.5);
        // The first press must leave the fight running; only after the second is the question
        // answered with yes.
        Input.PressBack();
        PlayedGame.Run(0.5);
        Assert.Equal(BattleType.ThemeDg, BattleHandler.type);
        Input.PressBack();
        PlayedGame.Run(0.5);
        Tap("imgYes");
        Await(() => Scenes.Find("ThemeDgManager.goPnResult") != null);
        PlayedGame.Run(1);
        Assert.Equal((1, 1), (Adventure.join, Adventure.failCount));
        Input.PressBack();
        PlayedGame.Run(2);
        Assert.Equal((BattleType.Stage, true), (BattleHandler.TypeNow, Find<Button>("btnDgTry").IsUsable));

        // Points are set on the server alone, so the game has to start anew to learn of them.
        server.Server.Change(player => player.playThemeDg[0].point = 250);
        game.End();
        Start();
        OpenAdventure();
        Assert.Equal((1, 250), (Adventure.join, Adventure.point));
        Tap("txtDgPoint");
        PlayedGame.Run(1);
        line.Fault = LineFault.Lost;
        Tap("btnRewardGet");
        PlayedGame.Run(1);
        line.Fault = LineFault.None;
        Await(() => DataHandler.Dia > diamonds);
        PlayedGame.Run(1);
        // With 250 points two rewards are due, together 200 diamonds, and the repeated request
        // must not pay them again.
        Assert.Equal((diamonds + 200, 2), (DataHandler.Dia, Adventure.rewardGet!.Count(taken => taken)));
    }

    [Fact]
    public void Without_an_answer_the_adventurer_is_back_with_his_own_party()
    {
        StartAt(new RoadPoint(8, 1));
        var friends = Fighting;
        Tap("btnThemeDg");
        PlayedGame.Run(1.5);
        // Chooses another party for the adventure; the check for unequal parties below proves that
        // the two really differ.
        Adventure.partyPreset = 2;
        Tap("recycleList");
        PlayedGame.Run(1.5);
        Tap("btnDgTry");
        PlayedGame.Run(1);
        Assert.NotEqual(friends, Fighting);
        line.Fault = LineFault.Refused;
        Await(() => ThemeDgManager.Instance.IsReporting);
        // The report has to begin before its end can be awaited, otherwise this would be true at
        // once.
        Await(() => !ThemeDgManager.Instance.IsReporting);
        PlayedGame.Run(4);
        Input.PressBack();
        PlayedGame.Run(1);
        // Without an answer the device still shows all 3 tries; the used one is taken off once the
        // line is good again.
        Assert.Equal((BattleType.Stage, 3), (BattleHandler.TypeNow, Adventure.join));

        line.Fault = LineFault.None;
        Settle();
        Assert.Equal((2, true), (Adventure.join, Scenes.Find("ThemeDgManager.goPnResult") == null));
        Assert.True(Find<Button>("btnDgTry").IsUsable);
        Assert.Equal(friends, Fighting);
    }

    static void OpenAdventure()
    {
        Tap("btnThemeDg");
        PlayedGame.Run(1.5);
        Tap("recycleList");
        PlayedGame.Run(1.5);
    }
}
