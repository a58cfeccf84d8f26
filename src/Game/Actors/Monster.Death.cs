/*
 * Settles what happens when a monster is beaten, by the mode it belongs to. Death is the way in:
 * it marks the monster dead and picks one branch, which starts the fall, reports to the battle or
 * dungeon and, in most modes, takes the monster off the field through CreatureHandler. Gold is
 * paid here only on the road and for stage bosses. The order inside a branch matters, as the
 * reports can bring in the next monsters or change the mode.
 */
namespace SpiltInk;

/// <summary>A monster's death and what it pays.</summary>
public partial class Monster
{
    /// <summary>A boss who was beaten before pays this part of his gold.</summary>
    const int RepeatedBossShare = 10;

    const float ThrowTime = 0.2f;

    public override void Death(int comradeskill)
    {
        // The punching target never falls, and a mode that is over pays nothing.
        if (battleType == BattleType.ProteinDg || battleType != BattleHandler.type)
        {
            return;
        }

        // Set before the branches run, so that whatever they call finds the monster dead already;
        // FindSingle also relies on it not to target a beaten one again.
        bDead = true;
        switch (battleType)
        {
            case BattleType.EpicStage or BattleType.BossStage:
                FallAsBoss();
                break;
            case BattleType.Tower:
                DungeonManager.Present?.FinishTower(true);
                Fall(-1);
                CreatureHandler.DeactiveTowerMonster(this);
                break;
            case BattleType.GoldDg or BattleType.EquipDg or BattleType.ThemeDg:
                FallInAGroup();
                break;
            // The dungeon is told, but the monster isn't taken off the field here; bDead keeps the
            // hero from turning to it again.
            case BattleType.DiaDg:
                psDieEffect?.Play();
                DungeonManager.Present?.FinishDiaDg(1);
                break;
            case BattleType.RelicDg:
                psDieEffect?.Play();
                RelicStoneStep = RelicStoneStep.Step3;
                ChangeAnimState(MobAnimState.Death, -1);
                DungeonManager.Present?.FinishRelicDg(true, 1);
                break;
            // The win check is left to ThrowAway, which makes it after the flight.
            case BattleType.SoulDg:
                Fall(-1);
                CreatureHandler.DeactiveSoulDgMonster(this);
                ThrowAway();
                break;
            case BattleType.PVE or BattleType.PVEBattle:
                Fall(comradeskill);
                CreatureHandler.DeactiveRaidMonster(this, false);
                break;
            // Takes the modes not named above, such as Stage.
            default:
                FallOnTheRoad(comradeskill);
                break;
        }
    }

    void Fall(int comradeskill)
    {
        ChangeAnimState(MobAnimState.Death, comradeskill);
        BattleUIManager.Present?.OffHpBar(this);
    }

    /// <summary>Makes room at once: the next ones may come in the same moment.</summary>
    void FallInAGroup()
    {
        MonsterShade.Fall(this);
        BattleHandler.Present?.CheckBattleWin(-1);
        Fall(-1);
        switch (battleType)
        {
            case BattleType.GoldDg:
                CreatureHandler.DeactiveGoldDgMonster(this);
                break;
            case BattleType.EquipDg:
                CreatureHandler.DeactiveEquipDgMonster(this);
                break;
            // Only ThemeDg can get here, as Death calls this method for three modes and two are
            // handled above.
            default:
                CreatureHandler.DeactiveThemeDgMonster(this);
                break;
        }

        // Follows at once, without waiting for the death animation that Fall has started.
        ObjectOff();
    }

    void FallOnTheRoad(int comradeskill)
    {
        ChangeAnimState(MobAnimState.Death, comradeskill);
        // Read at the moment of death, so the pay follows the stage data of now and replaces what
        // dropGold held.
        dropGold = CreatureHandler.data.dropGold;
        DataHandler.AddGold(eGoodsGet.Stage, dropGold);
        BattleHandler.Present?.CheckBattleWin(-1);
        BattleUIManager.Present?.OffHpBar(this);
        // FindOnRoad counts on this call to take the monster out of the list; its loop over the
        // dead would not end otherwise.
        CreatureHandler.DeactiveStageMonster(this);
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 1);
        SubUIManager.Present?.CheckGoldBox();
        BattleUIManager.Present?.AddAutoBossCount();
    }

    void FallAsBoss()
    {
        ChangeAnimState(MobAnimState.Death, -1);
        // Asked before the win is counted; it decides the pay and is handed to the result screen.
        var wasBeaten = DataHandler.IsClearAreaStage(DataHandler.PlayData.area, DataHandler.PlayData.stage);
        if (wasBeaten)
        {
            // Changes the field itself: 5000 becomes 500, and that is what is paid below.
            dropGold /= RepeatedBossShare;
        }

        DataHandler.AddGold(eGoodsGet.Boss, dropGold);
        // Death lets only a monster of the present mode through, so false means an EpicStage boss
        // here.
        var isAreaBoss = BattleHandler.type == BattleType.BossStage;
        if (isAreaBoss)
        {
            DataHandler.AddBossGoodsP();
        }

        BattleHandler.Present?.CountWin();
        if (isAreaBoss)
        {
            BattleUIManager.Present?.SetBossStageResultUIFade(true, wasBeaten);
        }
        else
        {
            BattleUIManager.Present?.SetEpicStageResultUISet(true, wasBeaten);
        }

        // Also true when there is no hero at all; only a hero in fever mode holds the belt back.
        if (CreatureHandler.ost is not { onFeverMode: true })
        {
            BattleHandler.Present?.PlayWholeBGBeltAction();
        }

        // Comes after the mode has been read for pay and result screen. From here on
        // TouchOstAttack refuses taps.
        BattleHandler.TypeNow = BattleType.Ready;
        CreatureHandler.DeactiveBossStageMonster(this);
    }

    /// <summary>A beaten soul flies off; only then does the next one come.</summary>
    void ThrowAway() => new Sequence(this)
        .Append(trfCreature.Move(new Vector3(18, 38, 0), ThrowTime).Ease(Ease.InSine))
        .Join(trfCreature.Turn(new Vector3(0, 0, 150), ThrowTime))
        .Join(trfCreature.ScaleTo(2, ThrowTime))
        .Wait(0.2)
        .Call(() =>
        {
            // Runs about 0.4 after the throw begins: 0.2 of flight, with move, turn and growth
            // side by side, then 0.2 of waiting.
            BattleHandler.Present?.CheckBattleWin(iMobIndex);
            ObjectOff();
        });
}
