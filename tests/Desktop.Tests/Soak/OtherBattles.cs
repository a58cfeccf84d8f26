using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>Starts the battles that have no screen of their own yet.</summary>
static class OtherBattles
{
    /// <summary>Every battle but those of the stage road, by what prepares and starts it.</summary>
    public static readonly (string Name, Action Start)[] All =
    [
        ("tower", () => Enter(() => CreatureHandler.SetTowerMonsterPool(1), BattleHandler.Instance.TowerStageChange)),
        ("gold", () => Enter(() => CreatureHandler.SetGoldDgMonsterPool(1, true), () => BattleHandler.Instance.GoldDgStageChange(1))),
        ("diamonds", () => Enter(() => CreatureHandler.SetDiaDgMonsterPool(1), BattleHandler.Instance.DiaDgStageChange)),
        ("gear", () => Enter(BattleHandler.Instance.EquipDgStageChange, () => CreatureHandler.SetEquipDgMonsterPool(1, 1, 1, 3, true))),
        ("souls", () => Enter(() => CreatureHandler.SetSoulDgMonsterPool(true, 1, [.. DataHandler.Comrades.Take(5).Select(row => row.id)]), () => BattleHandler.Instance.SoulDgStageChange(5))),
        ("protein", () => Enter(() => CreatureHandler.SetProteinDgMonsterPool(1), BattleHandler.Instance.ProteinDgStageChange)),
        ("relics", () => Enter(() => CreatureHandler.SetRelicDgMonsterPool(1), BattleHandler.Instance.RelicDgStageChange)),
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
