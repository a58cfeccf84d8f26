/*
 * Prepares a battle away from the stage road and starts its transition. The dungeon methods set
 * their counters first, then hand ChangeToDungeon the time limit, the transition and whether
 * comrades start with full cooldowns. Duels follow a similar path of their own, while the raid
 * takes effect without a transition. All of them stop a running fever and lock the stage road's
 * buttons.
 */
namespace SpiltInk;

/// <summary>Changes into the tower, the dungeons, duels and the raid.</summary>
public partial class BattleHandler
{
    public void TowerStageChange() =>
        ChangeToDungeon(BattleType.Tower, DataHandler.Tower.timeOut, false, static screen => screen.TowerChangeFadeInAndOut());

    public void GoldDgStageChange(int diff)
    {
        // Falls back to 1 rather than 0, because CheckBattleWin counts down first and tests for
        // exactly 0: a wave of 0 would go to -1 and never be won.
        SetWave(DataHandler.GetGoldDgDiff(diff)?.monsterCount ?? 1);
        ChangeToDungeon(BattleType.GoldDg, DataHandler.GoldDg.timeOut, true, static screen => screen.GoldDgChangeFadeInAndOut());
    }

    public void DiaDgStageChange() =>
        ChangeToDungeon(BattleType.DiaDg, DataHandler.DiaDg.timeOut, false, static screen => screen.DiaDgChangeFadeInAndOut());

    public void EquipDgStageChange()
    {
        // Counts finished steps from 0, while the monster pools and the screen take the step's
        // number from 1. FinishEquipStep refills the wave from its total, so 3 monsters and 5
        // steps make 15 kills.
        iBattleStep = 0;
        iBattleStepTotal = DataHandler.Const.maxStage;
        SetWave(DungeonManager.Present?.GetSelectedEquipDgCount() ?? 1);
        ChangeToDungeon(BattleType.EquipDg, DataHandler.EquipDg.timeOut, true, static screen => screen.EquipDgChangeFadeInAndOut());
    }

    public void SoulDgStageChange(int enemycnt)
    {
        // The total also picks the next monster: with 5 enemies, the first kill leaves 4, and 5 -
        // 4 shows the one at place 1.
        SetWave(enemycnt);
        ChangeToDungeon(BattleType.SoulDg, DataHandler.SoulDg.timeOut, false, static screen => screen.SoulDgChangeFadeInAndOut());
    }

    public void ProteinDgStageChange()
    {
        // Sets no wave, because this dungeon uses iBattleCount for the punches still allowed in
        // the current second.
        StartProteinGoals();
        ChangeToDungeon(BattleType.ProteinDg, DataHandler.ProteinDg.timeOut, false, static screen => screen.ProteinDgChangeFadeInAndOut());
    }

    public void RelicDgStageChange() =>
        ChangeToDungeon(BattleType.RelicDg, DataHandler.RelicDg.timeOut, true, static screen => screen.RelicDgChangeFadeInAndOut());

    public void ThemeDgStageChange(int icount)
    {
        SetWave(icount);
        ChangeToDungeon(BattleType.ThemeDg, DataHandler.Const.themeDgBattleTime, true, static screen => screen.ThemeDgChangeFadeInAndOut());
    }

    public void PvpStageChange(cPvpSpec specmy, cPvpSpec specenemy)
    {
        BeginChange(BattleType.PVP, BattleType.Ready, false);
        StartClock(DataHandler.PvpSys?.battleTime ?? 0);
        StopFeverMode();
        StopAutomatics();
        LockForMode();
        StopComrades();
        CreatureHandler.SetOstrelPvp(specmy, specenemy);
        // The sums are static and outlive a duel; left alone, the last one's damage would count
        // towards this one's result.
        biFriendlyDamage = biEnemyDamage = 0;
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        Screen?.SetBattleTimerText(BattleType.PVP, fBattleTick, fBattleTime);
        Screen?.PvpChangeFadeInAndOut();
    }

    /// <summary>Into the raid's room, or back to it after a fight.</summary>
    public void PveStageRoomChange()
    {
        ChangeToRaid(BattleType.PVE, DataHandler.Const.raidTimeRemain);
        StopAutomatics();
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        Screen?.SetBattleTimerText(BattleType.PVE, fBattleTick, fBattleTime);
    }

    /// <summary>
    /// RunOutOfTime has no case for the raid's modes, so the end of this clock reports no result
    /// from there.
    /// </summary>
    public void PveBattleChange() => ChangeToRaid(BattleType.PVEBattle, DataHandler.Const.raidTimePlay);

    void ChangeToDungeon(BattleType target, float seconds, bool areCooldownsReady, Action<BattleUIManager> transition)
    {
        BeginChange(target, BattleType.Ready, false);
        StartClock(seconds);
        StopFeverMode();
        StopAutomatics();
        StopComrades();
        if (areCooldownsReady)
        {
            CreatureHandler.FullComradeCooltime();
        }
        CalcHero();
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        if (Screen is { } screen)
        {
            transition(screen);
        }
        LockForMode();
    }

    /// <summary>The raid has no transition of this screen: its mode is in force at once.</summary>
    void ChangeToRaid(BattleType mode, float seconds)
    {
        BeginChange(mode, mode, false);
        // ControlBattleTime ignores the clock while the type is Stage, so the mode is set before
        // the clock starts.
        type = mode;
        StartClock(seconds);
        StopFeverMode();
        LockForMode();
        StopComrades();
        biFriendlyDamage = biEnemyDamage = 0;
    }

    /// <summary>
    /// The count falls with each kill, while the total stays as the measure for refills and for how
    /// many are beaten.
    /// </summary>
    void SetWave(int count) => iBattleCount = iBattleCountTotal = count;

    /// <summary>
    /// May run while the buttons are already locked, as when the raid goes from its room into the
    /// fight.
    /// </summary>
    static void LockForMode()
    {
        Main?.FeverBtnOnOff(false);
        LockMenus();
        Main?.ComradeBtnOnOff(false);
        QuestManager.Present?.UpdateMissionUI();
    }
}
