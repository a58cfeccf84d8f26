using System.Collections;

namespace SpiltInk;

/// <summary>
/// The cycle of the hero's attacks. It lives in his clips: their blows call <see cref="NormalAttack"/> and
/// <see cref="SkillAttack"/>, their ends ask for the next state, and a moment later he chooses his next attack.
/// </summary>
public partial class Ostrel
{
    const float PauseBetweenAttacks = 0.15f;
    const string AnimNum = "AnimNum";
    const string AttackNum = "Normal Attack Num";

    /// <summary>The clips of normal attacks, each with the draw from 1 to 100 up to which it is chosen.</summary>
    static readonly (int UpTo, int Clip)[] normalAttacks = [(10, 2), (25, 3), (40, 1), (55, 4), (70, 5), (80, 6), (90, 7), (100, 0)];

    bool IsFighting => team is eTeam.Friendly or eTeam.Enemy;

    /// <summary>What the hits of his present attack show, and how far off the spot; none between attacks.</summary>
    public (EffectTemplateKey Kind, float Spread)? HitEffect => (OstAnimState)GetAnimNum() switch
    {
        OstAnimState.NormalAttack => (GetAttackNum() is 2 or 4 or 5 ? EffectTemplateKey.OstKickHit : EffectTemplateKey.OstPunchHit, 0),
        OstAnimState.Skill1 => (EffectTemplateKey.OstSkill1Hit, 0),
        OstAnimState.Skill2 => (EffectTemplateKey.OstKickHit, 0),
        OstAnimState.Skill4 => (EffectTemplateKey.OstSkill4Hit, 1),
        OstAnimState.Skill5 => (EffectTemplateKey.OstSkill5Hit, 1.4f),
        _ => null,
    };

    /// <summary>Asks for a state; nothing follows from it.</summary>
    public void ChangeAnimState(OstAnimState animState)
    {
        if (TryChangeState((int)animState) && animState == OstAnimState.Move)
        {
            CreatureHandler.MoveComrade();
        }
    }

    /// <summary>Asks for a state and schedules what comes after it; called by the end of each clip.</summary>
    public override void ChangeAnimState(int nextAnimNum)
    {
        if (TryChangeState(nextAnimNum))
        {
            GoOn();
        }
    }

    /// <summary>Chooses the next attack and begins it: the first skill whose chance comes up, else a plain blow.</summary>
    public void CheckSkillAttack()
    {
        if (IsFighting)
        {
            foreach (var skill in skillList)
            {
                if (skill.IsWithInBound())
                {
                    ChangeAnimState(skill.SkillType);
                    return;
                }
            }
        }
        ChangeAnimState(OstAnimState.NormalAttack);
    }

    public override void NormalAttack()
    {
        if (!IsFighting || FindTarget() is not { } target)
        {
            return;
        }
        var isCritical = DrawCritical();
        target.Attacked(isCritical ? criticalDamage : attackDamage, isCritical, 0, -1, BattleHandler.type);
        FeedFever();
    }

    /// <summary>A blow of skill 1 to 5, or one of 11 to 15 that only shows what such a blow would do.</summary>
    public override void SkillAttack(int skillnum)
    {
        if (!IsFighting || FindTarget() is not { } target)
        {
            return;
        }
        var isCritical = DrawCritical();
        var damages = isCritical ? skillCriticalDic : skillAttackDic;
        if (skillnum is >= 1 and <= 5)
        {
            var key = OstSkill.All[skillnum - 1].Key;
            target.Attacked(damages.GetValueOrDefault(key), isCritical, key, 0, BattleHandler.type);
            FeedFever();
        }
        else if (skillnum is 11 or 12 or 14 or 15)
        {
            var key = OstSkill.All[skillnum - 11].Key;
            target.FakeAttacked(damages.GetValueOrDefault(key), isCritical, key);
        }
        if (team == eTeam.Friendly)
        {
            BattleUIManager.Present?.AttackUIEffect(skillnum is 5 or 15 ? 3 : 0);
        }
    }

    public override int GetAttackNum() => animator.GetInt(AttackNum);

    public override int GetAnimNum() => animator.GetInt(AnimNum);

    public bool GetAnimState(string state) => animator.IsInState(state);

    public int GetAnimIntParameterToString(string parameter) => animator.GetInt(parameter);

    public Creature? GetMonoTarget() => Exists(monoTarget) ? monoTarget : null;

    public void SetMonoTarget(Creature? target) => monoTarget = target;

    public FigureController? GetMonoTargetAnim() => GetMonoTarget()?.animator;

    bool TryChangeState(int state)
    {
        if (onChangeAnim || GetAnimNum() == state)
        {
            return false;
        }
        onChangeAnim = true;
        animator.SetInt(AnimNum, state);
        if (state == (int)OstAnimState.NormalAttack)
        {
            var draw = Time.Random.Next(100) + 1;
            animator.SetInt(AttackNum, Array.Find(normalAttacks, attack => draw <= attack.UpTo).Clip);
        }
        onChangeAnim = false;
        return true;
    }

    /// <summary>Decides what follows a clip: the next attack, fever, or nothing until the player taps.</summary>
    void GoOn()
    {
        var mode = BattleHandler.TypeNow;
        if (onFeverMode || BattleUIManager.Present is not { bAutoBattle: true })
        {
            if (mode is < BattleType.Tower or > BattleType.RelicDg)
            {
                return;
            }
            if (BattleHandler.TypeChange != BattleType.Stage)
            {
                StartRoutine(AutoAttackDelay());
                return;
            }
        }
        else if (mode == BattleType.Ready)
        {
            return;
        }

        if (mode == BattleType.Stage && MayStartFever())
        {
            BattleHandler.Present?.StartFeverMode();
        }
        else
        {
            StartRoutine(AutoAttackDelay());
        }
    }

    IEnumerator AutoAttackDelay()
    {
        yield return YieldInstructionCache.WaitForSeconds(PauseBetweenAttacks);
        // A tap or the end of the wave may have set him going meanwhile: the end of that clip brings the next attack.
        if (GetAnimNum() == (int)OstAnimState.Idle)
        {
            CheckSkillAttack();
        }
    }

    public Creature? FindTarget()
    {
        if (GetMonoTarget() == null)
        {
            CreatureHandler.CheckOstrelMonster();
        }
        return GetMonoTarget();
    }

    bool DrawCritical() => BattleHandler.type == BattleType.PVP
        ? BuffManager.Instance.IsCriticalPvp(criticalRate)
        : BuffManager.Instance.IsCritical();

    void FeedFever()
    {
        if (BattleHandler.type == BattleType.Stage)
        {
            AddFeverGauge();
        }
    }
}
