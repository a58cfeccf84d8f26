namespace SpiltInk;

/// <summary>
/// The hero's fever. Hits on the stage road fill its gauge; the battle starts and paces it. It is over when the clip
/// that ends it has cleared the field.
/// </summary>
public partial class Ostrel
{
    const string FeverNum = "Fever Num";

    /// <summary>Hits of the fever are shown in this skill's style.</summary>
    const int FeverSkill = 1;

    readonly List<Creature> feverTargets = [];

    public int maxFeverGauge { get; set; }
    public int feverGauge { get; set; }

    /// <summary>Blows since the last shake of the camera.</summary>
    public int feverVibeNum { get; set; }

    /// <summary>From the start of the fever to the end of its last clip.</summary>
    public bool onFeverMode { get; set; }

    public void AddFeverGauge() => FillFeverGauge(feverGauge + BuffManager.Instance.FeverStepUp);

    public void MaxFeverGauge()
    {
        if (FillFeverGauge(maxFeverGauge) && TutorialManager.Present is { bFeverTutoIng: true } tutorial)
        {
            tutorial.NextFeverTuto(2);
        }
    }

    public bool IsFeverMax() => feverGauge >= maxFeverGauge;

    public void PlayFeverMode()
    {
        if (team != eTeam.Friendly)
        {
            return;
        }
        CalcFeverDamage();
        onFeverMode = true;
        maxFeverGauge = BuffManager.Instance.FeverStepMax;
        feverGauge = 0;
        MainUIManager.Present?.FeverOnCheck(0);
        FeverModeAnimStart();
        BattleUIManager.Present?.ZoomInCam();
        MainUIManager.Present?.ResetComradeTransform();
        CreatureHandler.CheckOstrelMonster();
    }

    public void FeverModeAnimStart()
    {
        velmora.SetAnimation(0, "Fever", true);
        animator.SetInt(FeverNum, 0);
        ChangeAnimState(OstAnimState.Fever);
    }

    /// <summary>One blow of the fever at every monster; called by its clip.</summary>
    public void FeverAttack()
    {
        if (team != eTeam.Friendly)
        {
            return;
        }
        if (feverVibeNum == 2)
        {
            feverVibeNum = 0;
            BattleUIManager.Present?.AttackUIEffect(0);
        }
        // Those who fall leave the list.
        feverTargets.AddRange(CreatureHandler.stageMonsterList);
        foreach (var target in feverTargets)
        {
            if (Exists(target))
            {
                var isCritical = DrawCritical();
                target.Attacked(isCritical ? criticalFeverDamage : feverDamage, isCritical, FeverSkill, 0, BattleHandler.type);
            }
        }
        feverTargets.Clear();
        feverVibeNum++;
    }

    /// <summary>Clears the field with a last blow, which pays nothing; called by the clip that ends the fever.</summary>
    public void FeverMonsterDelete()
    {
        if (team != eTeam.Friendly)
        {
            return;
        }
        foreach (var monster in CreatureHandler.stageMonsterList.OfType<Monster>())
        {
            monster.PlayDeathEffect();
            MonsterShade.Fall(monster);
        }
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        if (onFeverMode)
        {
            onFeverMode = false;
            BattleUIManager.Present?.ZoomOutCam();
        }
    }

    /// <summary>Ends the fever, or only tidies up after it when there is none.</summary>
    public void EndFeverMode()
    {
        if (team != eTeam.Friendly)
        {
            return;
        }
        animator.SetInt(FeverNum, 1);
        if (onFeverMode)
        {
            velmora.SetAnimation(0, "Fever_end", false);
            if (!IsActive || !(GetAnimState("Fever Mode") || GetAnimState("Fever End")))
            {
                // The clip that would clear the field never began, or was cut off with the hero's figure.
                FeverMonsterDelete();
            }
        }
        CreatureHandler.ResetMonsterEndPos();
        MainUIManager.Present?.ResetComradeTransform();
        if (BattleUIManager.Present is { } battle)
        {
            battle.AllResetHPBar();
            battle.SetOffFeverFade();
            battle.RestoreAutoBattle();
            if (TutorialManager.Present is not { bFeverTutoIng: true })
            {
                battle.RestoreBossAuto();
            }
        }
        SfxManager.Present?.FeverSFXStop();
    }

    /// <summary>False when the gauge takes nothing at present.</summary>
    bool FillFeverGauge(int gauge)
    {
        if (onFeverMode || !DataHandler.IsOpenFeverBtn())
        {
            return false;
        }
        feverGauge = Math.Min(gauge, maxFeverGauge);
        MainUIManager.Present?.ApplyFeverGauge((float)feverGauge / Math.Max(1, maxFeverGauge));
        return true;
    }

    /// <summary>Tells whether a full gauge really starts the fever: otherwise the hero would wait for it in vain.</summary>
    bool MayStartFever() =>
        feverGauge == maxFeverGauge
        && BattleUIManager.Present is { bAutoFever: true }
        && BattleHandler.IsOnRoad
        && MainUIManager.Present is { bFeverOn: true }
        && DataHandler.IsOpenFeverBtn();
}
