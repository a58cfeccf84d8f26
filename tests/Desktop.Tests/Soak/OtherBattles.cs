using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>Starts the battles that have no screen of their own yet, and ends them as their screens are to.</summary>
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

    /// <summary>Puts the managers that end these battles before those of the scene.</summary>
    public static void TakeOver()
    {
        var thing = new SceneObject(nameof(OtherBattles));
        Scenes.Keep(thing);
        thing.Add<Dungeons>();
        thing.Add<Themes>();
        thing.Add<Duels>();
        DungeonManager.RemoveInstance();
        ThemeDgManager.RemoveInstance();
        PvpManager.RemoveInstance();
    }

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

    sealed class Dungeons : DungeonManager
    {
        static BattleUIManager Screen => BattleUIManager.Instance;

        public override void FinishTower(bool bwin) => Screen.SetTowerResultUISet(bwin);

        public override void FinishGoldDg(bool bwin) => Screen.SetGoldDgResultUISet(bwin, false);

        public override void FinishDiaDg(float fdec) => Screen.SetDiaDgResultUISet((int)(fdec * dConst.RateMax), false);

        public override void FinishEquipDg(int istagewin) => Screen.SetEquipDgResultUISet(istagewin, false);

        public override void FinishSoulDg(bool bclear, int ileftcnt) => Screen.SetSoulDgResultUISet(false, bclear);

        public override void FinishProteinDg(int diffindex, int irate, BigInteger sumvalue, BigInteger bestvalue) => Screen.SetProteinDgResultUISet(irate, false);

        public override void FinishRelicDg(bool bwin, float fdec) => Screen.SetRelicDgResultUISet((int)(fdec * dConst.RateMax), false);
    }

    sealed class Themes : ThemeDgManager
    {
        public override void FinishBattle(bool bwin)
        {
            BattleUIManager.Instance.SetThemeDgResultUISet(bwin);
            CallIn(5, BattleHandler.Instance.ReturnStage);
        }
    }

    sealed class Duels : PvpManager
    {
        public override void FinishBattle(eBattleResult result, BigInteger mydam, BigInteger enemydam, int myrate) =>
            BattleUIManager.Instance.SetPvpResultUISet(result);

        public override void OpenPvpResult() => CallIn(2, BattleHandler.Instance.ReturnStage);
    }
}
