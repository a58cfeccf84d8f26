namespace SpiltInk;

/// <summary>The way through the first area.</summary>
public partial class TutorialManager
{
    /// <summary>The number must be seen to grow before its screen goes.</summary>
    const float LookTime = 1.1f;

    /// <summary>The step after each of the first missions.</summary>
    static readonly int[] stepsAfterMission = [2, 5, 6, 8, 11, 14, 17, 20];

    static GearPlaySub? FirstDrawn => DataHandler.GearOf(IdPreset.Weapon).Play(DrawRules.FirstDrawn);

    /// <summary>The reward of one of the first missions leads on to the next step, and needs no box that tells of it.</summary>
    public bool TakesReward(int mission) => mission < stepsAfterMission.Length && nowTutoGrade < TutorialForce - 1;

    /// <summary>
    /// Where the player stands by what he has done, asked for or not. So nobody is asked for what he has done already, and a step
    /// whose save was lost is made up for.
    /// </summary>
    static int StepReached(int step)
    {
        if (step >= TutorialForce)
        {
            return step == TutorialForce && !Overlay.IsAnyOpen ? TutorialForce + 1 : step;
        }
        var missions = Math.Min(DataHandler.GetMissonLv(), stepsAfterMission.Length);
        if (missions > 0)
        {
            step = Math.Max(step, stepsAfterMission[missions - 1]);
        }
        return step switch
        {
            0 when DataHandler.PlayRecordTotal.killMonster > 0 => 1,
            2 when DataHandler.GetReinLevel(IdPreset.Skill_CharAtk) > 1 => 4,
            < 7 when DataHandler.IsEnterAreaStage(1, 2) => 7,
            8 when Storage.Saves.Get(Global.SAVE_AutoBattle, false) && Storage.Saves.Get(Global.SAVE_AutoBoss, false) => KnowsSwitches,
            KnowsSwitches when DataHandler.IsEnterAreaStage(1, 3) => 10,
            11 when DataHandler.GetWeaponHave(DrawRules.FirstDrawn) => 12,
            12 when !Overlay.IsAnyOpen => 13,
            14 when !DataHandler.GetWeaponHave(DrawRules.FirstDrawn) || DataHandler.CurWeapon() != IdPreset.Weapon + 1 => 16,
            17 when FirstDrawn is not { level: 1, failCount: 0 } => 19,
            TutorialForce - 1 when MainUIManager.Instance.IsGachaOpen() && DataHandler.IsEnterAreaStage(1, 5) => TutorialForce,
            _ => step,
        };
    }

    /// <summary>Nobody is led to what he can't pay: he earns on.</summary>
    bool CanPay() => nowTutoGrade switch
    {
        2 => DataHandler.Gold >= DataHandler.GetCharSkillCost(IdPreset.Skill_CharAtk, 1),
        17 => DataHandler.Gold >= DataHandler.GearOf(IdPreset.Weapon).Price1(DrawRules.FirstDrawn, 1),
        _ => true,
    };

    /// <summary>What else a new step brings.</summary>
    void GoOn(int step)
    {
        switch (step)
        {
            case 4 or 16 or 19:
                CallIn(LookTime, CloseScreen);
                break;
            case TutorialForce + 1:
                SingleManager.CheckSaveDataAttend();

                // His first day, also if he has started anew since it began.
                SingleManager.B_AttendShow = true;
                AttendUIManager.Present?.CheckAttendOpen();
                break;
        }
    }

    static void CloseScreen()
    {
        var main = MainUIManager.Instance;
        if (main.IsReinforceOpen())
        {
            main.ReinforceOnOff(false);
        }
        if (main.IsWeaponOpen())
        {
            main.WeaponOnOff(false);
        }
    }

    /// <summary>After the dark: the player's own choice holds again, unless the road has gone meanwhile.</summary>
    public void LetFight()
    {
        if (BattleHandler.IsOnRoad)
        {
            BattleUIManager.Present?.RestoreAutoBattle();
        }
    }

    /// <summary>The story is told, and the first punch is the player's own.</summary>
    public void TutorialFirstPunch()
    {
        ClearTutorial(1);
        CreatureHandler.TouchOstAttack();
    }

    public void TutorialAttackReinforce() => firstreinforce?.PointClickReinforceBtn();

    public void TutorialFirstGacha() => GachaUIManager.Instance.TutorialFirstGacha();

    public void TutorialFirstEquip() => EquipUIManager.Instance.SetOstWeaponTutorial();

    public void TutorialFirstCompose()
    {
        TurnPage();
        Find(GuidePlace.MergeAll)?.Get<Button>()?.Click();
    }

    public void TutorialFirstWeaponReinforce() => firstweaponreinforce?.PointClickReinforceBtn();
}
