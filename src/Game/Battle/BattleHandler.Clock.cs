namespace SpiltInk;

/// <summary>The battle clock, wins and losses, and the report of cleared stages.</summary>
public partial class BattleHandler
{
    public static void SetBattleTime(float ftick, bool bupdateui)
    {
    }

    /// <summary>One fixed step of the clock.</summary>
    public static void ControlBattleTime()
    {
    }

    /// <summary>A monster has died; in the soul dungeon the one of that place, else -1.</summary>
    public void CheckBattleWin(int index)
    {
        if (type == BattleType.Stage && CreatureHandler.ost is { onFeverMode: true })
        {
            return;
        }

        if (type == BattleType.SoulDg && (index < 0 || index >= iBattleCountTotal))
        {
            return;
        }

        if (type is not (BattleType.Stage or BattleType.GoldDg or BattleType.EquipDg or BattleType.SoulDg or BattleType.ThemeDg))
        {
            return;
        }

        iBattleCount--;
        if (iBattleCount <= 0)
        {
            EndWave();
        }
        else if (type == BattleType.SoulDg)
        {
            CreatureHandler.ShowNextSoulDgMonster(iBattleCountTotal - iBattleCount);
        }
    }

    /// <summary>Draws the size of the next wave; a negative number ends the counting, as fever does.</summary>
    public int SetStageMonsterCount(int i)
    {
        if (i < 0)
        {
            iBattleCount = 0;
        }
        else
        {
            iBattleCount = iBattleCountTotal = DataHandler.GetAreaMonsterCount(DataHandler.PlayData.area);
        }

        return iBattleCountTotal;
    }

    public int GetStageMonsterCount() => iBattleCount;

    public void CheckShopPopStage(int ivalue)
    {
    }

    /// <summary>Asks the player whether to leave the battle; false when there is nothing to leave.</summary>
    public bool ExitBattleTry() => false;

    public void ExitBattleNow()
    {
    }

    public void ExitPvpBattle()
    {
    }

    public void FailedBossStage()
    {
    }

    private void EndWave()
    {
        switch (type)
        {
            case BattleType.Stage:
                PlayWholeBGBeltAction();
                CreatureHandler.ost?.ChangeAnimState(OstAnimState.Move);
                break;
            case BattleType.EquipDg when ++iBattleStep < iBattleStepTotal:
                iBattleCount = iBattleCountTotal;
                SendEquipDgStep();
                break;
            default:
                FinishWonDungeon();
                break;
        }
    }

    private void SendEquipDgStep()
    {
        var dungeons = DungeonManager.Instance;
        CreatureHandler.SetEquipDgMonsterPool(
            dungeons.GetSelectedEquipDgLevel(), dungeons.GetSelectedEquipDgArea(), iBattleStep + 1, dungeons.GetSelectedEquipDgCount(), true);
    }

    /// <summary>Leaves the mode before the report, so that the clock can't run out on a won dungeon.</summary>
    private void FinishWonDungeon()
    {
        var won = type;
        TypeNow = type = BattleType.Stage;
        switch (won)
        {
            case BattleType.GoldDg:
                DungeonManager.Present?.FinishGoldDg(true);
                break;
            case BattleType.EquipDg:
                DungeonManager.Present?.FinishEquipDg(iBattleStep);
                break;
            case BattleType.SoulDg:
                DungeonManager.Present?.FinishSoulDg(true, 0);
                break;
            case BattleType.ThemeDg:
                ThemeDgManager.Present?.FinishBattle(true);
                break;
        }
    }
}
