using Inkwell;
using Server.Tests;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>Whatever the player fights: the main screen he comes back to is the one he left.</summary>
public sealed class RoundTripTests() : PlayedGameTest(Morning, options => options.Begin = new RoadPoint(8, 3))
{
    /// <summary>What changes by itself: the storm and the boss fill up, and a monster may leave a gold box.</summary>
    static readonly string[] Living = ["medallion", "btnBossChall", "SubUIManager.goMainGoldBox"];

    [Fact]
    public void Every_battle_gives_the_main_screen_back_as_it_was()
    {
        game.Start();
        Storage.Saves.Set(Global.SAVE_Notice, true);
        PlayedGame.Run(20);
        BattleUIManager.Instance.OffBossAutoToggle();
        CloseAll();
        var before = Look();
        Assert.Contains("btnReinforce True", before);
        foreach (var (name, start) in OtherBattles.All.Where(static battle => battle.Name != "raid").Append(("boss", BattleHandler.Instance.BossStageChange)))
        {
            var fights = new HashSet<BattleType>();
            start();
            for (var seconds = 0; seconds < 20 || !BattleHandler.IsOnRoad; seconds++)
            {
                Assert.True(seconds < 120, $"{name} never ends");
                PlayedGame.Run(1);
                fights.Add(BattleHandler.type);
                if (BattleHandler.type == BattleType.Stage && seconds > 30)
                {
                    // A duel's result waits for its button.
                    Overlay.LeaveTopMost();
                }
            }
            CloseAll();
            Assert.True(fights.Count > 1, $"{name} never began");
            Assert.Equal((name, before), (name, Look()));
        }
    }

    /// <summary>Presses the back key until nothing lies over the road.</summary>
    static void CloseAll()
    {
        for (var presses = 0; presses < 12; presses++)
        {
            if (Overlay.IsAnyOpen || MainUIManager.Instance.IsBoxHeld())
            {
                Input.PressBack();
            }
            PlayedGame.Run(1);
        }
    }

    /// <summary>The controls that the player sees, and whether he can use them.</summary>
    static string Look() => string.Join(", ",
        from control in Scenes.Find("canvas5")!.GetAllBelow<Control>()
        where control.Object.ActiveInScene && !Living.Contains(control.Object.Name)
        select $"{control.Object.Name} {control.Interactable}");
}
