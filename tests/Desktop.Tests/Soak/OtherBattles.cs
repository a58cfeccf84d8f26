using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>Starts the battles that have no screen of their own yet.</summary>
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
        ("theme", () => Enter(() => CreatureHandler.SetThemeDgMonsterPool(5, DataHandler.GetMonsterKey(1, 1, false), 100), () => BattleHandler.Instance.ThemeDgStageChange(5))),
        ("duel", EnterDuel),
        ("raid", EnterRaid),
    ];

    /// <summary>Leaves a raid, whose room never ends by itself.</summary>
    public static void LeaveRaid()
    {
        if (BattleHandler.TypeNow is BattleType.PVE or BattleType.PVEBattle)
        {
            BattleHandler.Instance.ReturnStage();
        }
    }

    /// <summary>By the buttons of the dungeons' own screens; some days there is no entry left.</summary>
    static void Enter(BattleType dungeon)
    {
        DungeonManager.Instance.OpenPanel(dungeon);
        DungeonManager.Instance.Try();
    }

    static void Enter(Action first, Action second)
    {
        first();
        second();
        CreatureHandler.CheckOstrelMonster();
    }

    static void EnterDuel()
    {
        DataHandler.PvpSys ??= new dPvpSystem { battleTime = 30 };
        var hero = BuffManager.Instance.GetPvpSpecCur(null)!;
        BattleHandler.Instance.PvpStageChange(hero, hero);
    }

    static void EnterRaid()
    {
        CreatureHandler.SetRaidMonsterPool(0);
        BattleHandler.Instance.PveStageRoomChange();
        BattleHandler.Instance.PveStageChangeFunc();
    }
}
