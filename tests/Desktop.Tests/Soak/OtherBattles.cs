using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>Starts the battles that lead away from the stage road, each as a player would.</summary>
static class OtherBattles
{
    /// <summary>Every battle but those of the stage road, by what prepares and starts it.</summary>
    public static readonly (string Name, Action Start)[] All =
    [
        ("tower", () => Enter(BattleType.Tower)),
        ("gold", () => Enter(BattleType.GoldDg)),
        ("diamonds", () => Enter(BattleType.DiaDg)),
        ("gear", () => Enter(BattleType.EquipDg)),
        ("souls", () => Enter(BattleType.SoulDg)),
        ("protein", () => Enter(BattleType.ProteinDg)),
        ("relics", () => Enter(BattleType.RelicDg)),
        ("theme", EnterAdventure),
        ("duel", EnterDuel),
        ("raid", EnterRaid),
    ];

    /// <summary>Leaves a raid step by step; a fight that runs has to end first.</summary>
    public static void LeaveRaid()
    {
        if (PveManager.Instance.IsOpenPveMain())
        {
            PveManager.Instance.CloseMain();
        }
        else if (BattleHandler.TypeNow == BattleType.PVE && !Overlay.LeaveTopMost())
        {
            PveManager.Instance.CheckBackBtnBattle();
        }
    }

    /// <summary>The line of the rooms breaks.</summary>
    public static void CutRaidLine()
    {
        var listener = Service.Rooms.Listener;
        Service.Rooms.End();
        listener?.OnDisconnected(RoomDisconnect.Other);
    }

    /// <summary>By the buttons of the dungeons' own screens; some days there is no entry left.</summary>
    static void Enter(BattleType dungeon)
    {
        DungeonManager.Instance.OpenPanel(dungeon);
        DungeonManager.Instance.Try();
    }

    /// <summary>By the buttons: the list, the first adventure, and its fight. Anything may come between.</summary>
    static void EnterAdventure()
    {
        ThemeDgManager.Instance.OpenList();
        new Sequence()
            .Wait(2).Call(() => ThemeDgManager.Present?.OpenThemeDgDetail(DataHandler.GetThemeDgs().FirstOrDefault()?.id ?? 0), "the adventure")
            .Wait(1).Call(() =>
            {
                if (ThemeDgManager.Present is { } adventures && adventures.IsOpenDetail())
                {
                    adventures.BtnThemeDgTry();
                }
            }, "its fight");
    }

    /// <summary>By the buttons: the season, its rivals, and one of them. Anything may come between.</summary>
    static void EnterDuel()
    {
        PvpManager.Instance.OpenMain();
        new Sequence()
            .Wait(2).Call(() => Press(duels => duels.IsOpenPvpMain(), duels => duels.MainStart()), "the rivals")
            .Wait(1).Call(() => Press(duels => duels.IsOpenPvpMatch(), duels => duels.SelectMatchItem(Time.Random.Next(5))), "a rival");

        static void Press(Func<PvpManager, bool> isShown, Action<PvpManager> press)
        {
            if (PvpManager.Present is { } duels && isShown(duels) && !CoverCamera.IsCoverOn())
            {
                press(duels);
            }
        }
    }

    /// <summary>By the lobby's own buttons; each step finds what the line has brought by then.</summary>
    static void EnterRaid()
    {
        const float pause = 2;
        var raid = PveManager.Instance;
        raid.OpenMain();
        raid.CallIn(pause, raid.BtnCreateRoom);
        raid.CallIn(2 * pause, raid.StartBattle);
    }
}
