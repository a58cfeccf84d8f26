/*
 * Jumps back to an earlier stage through the map's own buttons while the answer is lost, then
 * restarts. Taps and waits alternate, because each tap needs the screen that the one before it
 * opened. The place is checked before and after the restart.
 */
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <content>The map, tap by tap from its button to the next start.</content>
public sealed partial class LostAnswerTests
{
    [Fact]
    public void A_jump_on_the_map_outlives_a_lost_answer_and_a_restart()
    {
        StartAt(new RoadPoint(2, 1));
        Tap("btnMap");
        PlayedGame.Run(1.5);
        Tap(Shown<MapArea>().First().Object);
        PlayedGame.Run(2);

        line.Fault = LineFault.Lost;
        // ElementAt counts from zero, so 2 is the third stage shown, and the jump is expected to
        // end at 1-3.
        Tap(Shown<StageUIItem>().ElementAt(2).Object.GetAllBelow<Button>().Single(button => button.Object.ActiveInScene).Object);
        PlayedGame.Run(1);
        line.Fault = LineFault.None;
        PlayedGame.Run(8);
        Assert.Equal((1, 3, BattleType.Stage, false), (DataHandler.GetArea(), DataHandler.GetStage(), BattleHandler.TypeNow, Overlay.IsAnyOpen));

        game.End();
        StartAt(new RoadPoint(2, 1));
        // Beginning at 2-1 means that 1-20 is cleared; jumping back to 1-3 must not lower that.
        Assert.Equal((1, 3, 1, 20), (DataHandler.GetArea(), DataHandler.GetStage(), DataHandler.GetClearArea(), DataHandler.GetClearStage()));
    }

    static IEnumerable<T> Shown<T>()
        where T : Component => Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<T>()).Where(part => part.Object.ActiveInScene);
}
