namespace SpiltInk;

/// <summary>The battle clock, and the monsters of a wave that are still to be beaten.</summary>
public partial class BattleHandler
{
    const float RaidSpell = 20;

    /// <summary>One-second clock of the protein dungeon's punches.</summary>
    static float fSubTick;

    /// <summary>Seconds of a raid's last spell of fighting that are over.</summary>
    public static float fPVEBattlePlayTime { get; private set; }

    public static void SetPVEBattleRemainTime(float time) => fPVEBattlePlayTime = RaidSpell - time;

    public static void SetBattleTime(float ftick, bool bupdateui)
    {
        fBattleTick = ftick;
        if (bupdateui)
        {
            Screen?.SetBattleTimerText(type, fBattleTick, fBattleTime);
        }
    }

    /// <summary>One fixed step of the clock. A battle runs out of time once: the clock then stands until the next change.</summary>
    public static void ControlBattleTime()
    {
        if (type == BattleType.Stage || fBattleTick <= 0)
        {
            return;
        }
        fSubTick -= Time.FixedStep;
        SetBattleTime(fBattleTick - Time.FixedStep, true);
        var isProtein = type == BattleType.ProteinDg;
        if (fBattleTick <= 0)
        {
            Present?.RunOutOfTime();
        }
        if (isProtein && fSubTick <= 0)
        {
            Present?.RefillPunches();
        }
    }

    /// <summary>A monster has died; in the soul dungeon the one of that place, else -1.</summary>
    public void CheckBattleWin(int index)
    {
        switch (type)
        {
            case BattleType.Stage:
                if (CreatureHandler.ost?.onFeverMode != true && --iBattleCount <= 0)
                {
                    PlayWholeBGBeltAction();
                    CreatureHandler.ost?.ChangeAnimState(OstAnimState.Move);
                }
                break;
            case BattleType.GoldDg when --iBattleCount == 0:
                StandDown();
                DungeonManager.Present?.FinishGoldDg(true);
                break;
            case BattleType.EquipDg when --iBattleCount == 0:
                FinishEquipStep();
                break;
            case BattleType.SoulDg when index >= 0 && index < iBattleCountTotal:
                if (--iBattleCount > 0)
                {
                    CreatureHandler.ShowNextSoulDgMonster(iBattleCountTotal - iBattleCount);
                }
                else
                {
                    StandDown();
                    DungeonManager.Present?.FinishSoulDg(true, 0);
                }
                break;
            case BattleType.ThemeDg when --iBattleCount == 0:
                StandDown();
                ThemeDgManager.Present?.FinishBattle(true);
                break;
        }
    }

    /// <summary>Draws the size of the stage road's next wave; below 0 no wave counts, as in fever.</summary>
    public int SetStageMonsterCount(int i)
    {
        if (i < 0)
        {
            iBattleCount = 0;
        }
        else
        {
            SetWave(DataHandler.GetAreaMonsterCount(DataHandler.GetArea()));
        }
        return iBattleCountTotal;
    }

    public int GetStageMonsterCount() => iBattleCount;

    void RunOutOfTime()
    {
        switch (type)
        {
            case BattleType.EpicStage:
                Screen?.SetEpicStageResultUISet(false, false);
                break;
            case BattleType.BossStage:
                Screen?.SetBossStageResultUIFade(false, false);
                break;
            case BattleType.Tower:
                DungeonManager.Present?.FinishTower(false);
                break;
            case BattleType.GoldDg:
                DungeonManager.Present?.FinishGoldDg(false);
                break;
            case BattleType.DiaDg:
                DungeonManager.Present?.FinishDiaDg(1 - CreatureHandler.GetOstMonoTargetHp());
                break;
            case BattleType.EquipDg:
                DungeonManager.Present?.FinishEquipDg(iBattleStep);
                break;
            case BattleType.SoulDg:
                DungeonManager.Present?.FinishSoulDg(false, iBattleCount);
                break;
            case BattleType.ProteinDg:
                DungeonManager.Present?.FinishProteinDg(iBattleStep, Share(biCurValue, biMaxValue), biSumValue, biBestValue);
                break;
            case BattleType.RelicDg:
                DungeonManager.Present?.FinishRelicDg(false, 1 - CreatureHandler.GetOstMonoTargetHp());
                break;
            case BattleType.PVP:
                FinishDuel(isGivenUp: false);
                break;
            case BattleType.ThemeDg:
                ThemeDgManager.Present?.FinishBattle(false);
                break;
        }
    }

    void FinishEquipStep()
    {
        iBattleStep++;
        var dungeons = DungeonManager.Present;
        if (iBattleStep >= iBattleStepTotal)
        {
            StandDown();
            dungeons?.FinishEquipDg(iBattleStep);
        }
        else if (dungeons != null)
        {
            CreatureHandler.SetEquipDgMonsterPool(
                dungeons.GetSelectedEquipDgLevel(), dungeons.GetSelectedEquipDgArea(), iBattleStep + 1, dungeons.GetSelectedEquipDgCount(), true);
            iBattleCount = iBattleCountTotal;
        }
    }

    /// <summary>Ends a won battle's rules before it is reported, so that its clock can't end it a second time.</summary>
    static void StandDown() => type = TypeNow = BattleType.Stage;
}
