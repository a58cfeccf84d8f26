/*
 * Ends a battle early, in a way that depends on its mode. ExitBattleTry reports a lost boss
 * directly, but sends dungeons and duels through a popup whose button calls back later.
 * ExitBattleNow is the dungeons' callback: it reports the poorest result and then stops the clock.
 */
namespace SpiltInk;

/// <summary>Ways out of a battle before its end.</summary>
public partial class BattleHandler
{
    /// <summary>Leaves a boss at once, asks before any other battle; false when there is nothing to leave.</summary>
    public bool ExitBattleTry()
    {
        // The clock stands at 0 once time has run out or the battle was given up, so a result that
        // was already reported isn't reported again.
        if (fBattleTick <= 0)
        {
            return false;
        }
        switch (type)
        {
            case BattleType.EpicStage:
                Screen?.SetEpicStageResultUISet(false, false);
                return true;
            case BattleType.BossStage:
                Screen?.SetBossStageResultUIFade(false, false);
                return true;
            // Relies on the order of the enum: the modes from Tower to RelicDg must stay together,
            // here and in ExitBattleNow.
            case >= BattleType.Tower and <= BattleType.RelicDg:
                AskToGiveUp(ExitBattleNow);
                return true;
            case BattleType.PVP:
                ExitPvpBattle();
                return true;
            case BattleType.ThemeDg:
                ThemeDgManager.Present?.BtnBattleExit();
                return true;
            default:
                return false;
        }
    }

    /// <summary>The back key's way out of a boss fight, which is easily pressed by mistake.</summary>
    public void AskToLeaveBoss()
    {
        if (fBattleTick > 0 && type is BattleType.EpicStage or BattleType.BossStage)
        {
            AskToGiveUp(() => ExitBattleTry());
        }
    }

    /// <summary>Gives a dungeon up: nothing that was reached in it counts.</summary>
    public void ExitBattleNow()
    {
        // Tested again because the popup's answer comes later than its question, and the battle
        // may have ended in between.
        if (type is < BattleType.Tower or > BattleType.RelicDg || fBattleTick <= 0)
        {
            return;
        }
        var dungeons = DungeonManager.Present;
        switch (type)
        {
            case BattleType.Tower:
                dungeons?.FinishTower(false);
                break;
            case BattleType.GoldDg:
                dungeons?.FinishGoldDg(false);
                break;
            case BattleType.DiaDg:
                // Running out of time reports the share of hit points taken from the target;
                // giving up reports 0 instead.
                dungeons?.FinishDiaDg(0);
                break;
            case BattleType.EquipDg:
                dungeons?.FinishEquipDg(0);
                break;
            case BattleType.SoulDg:
                // The second argument is the number of monsters left, so the full wave means that
                // none was beaten.
                dungeons?.FinishSoulDg(false, iBattleCountTotal);
                break;
            case BattleType.ProteinDg:
                dungeons?.FinishProteinDg(0, 0, 0, 0);
                RefillPunches();
                break;
            case BattleType.RelicDg:
                dungeons?.FinishRelicDg(false, 0);
                break;
        }
        // Without this, ControlBattleTime would count on and could report the same battle again
        // through RunOutOfTime.
        SetBattleTime(0, false);
    }

    public void ExitPvpBattle()
    {
        if (type == BattleType.PVP)
        {
            // The text before the first line break becomes the first argument and the rest the
            // second; without a break, both are the whole text.
            var lines = LocalizationText.GetText("msg_pvpexit").Split('\n', 2);
            Main?.OpenPopup2ButtonNotice(lines[0], lines[^1], ActionExitPvpBattle, null, bgrave: true);
        }
    }

    public void FailedBossStage() => ReturnStage();

    public static void AskToGiveUp(Action leave)
    {
        Main?.OpenPopup2ButtonNotice(
            LocalizationText.GetText("msg_confirmgiveup"),
            LocalizationText.GetText("msg_subgiveup"),
            leave,
            null,
            LocalizationText.GetText("all_giveup"),
            bgrave: true);
    }
}
