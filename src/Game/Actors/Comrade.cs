namespace SpiltInk;

/// <summary>A companion, who appears, deals the hits of his skill and leaves. His clips lead him through it.</summary>
public class Comrade : Creature
{
    const int MostTargets = 5;

    /// <summary>Where shots go while there is nobody to hit: high up into the sky.</summary>
    static readonly Vector3 nowhere = new(20, 20, 0);

    readonly Creature?[] realTargets = new Creature?[MostTargets];

    /// <summary>A ray that he holds on his target.</summary>
    public Beam? beam { get; set; }
    public ComradeBullet? bullet { get; set; }

    /// <summary>Fights close to the monsters.</summary>
    public bool isClose { get; set; } = true;

    /// <summary>The appearance is over.</summary>
    public bool isEnd { get; set; }
    public int attackCount { get; set; }
    public int attackCountMax { get; set; }

    /// <summary>A second figure that does whatever the first one does.</summary>
    public Skeleton? secondSkeleton { get; set; }
    public FigureController? secondAnimator { get; set; }

    /// <summary>Number of monsters hit at once.</summary>
    public int attackRange { get; set; }

    /// <summary>The state that plays a walk, and the one that leaves.</summary>
    protected virtual (int Move, int End) States => (2, 3);

    public override void SetData()
    {
        attackDamage = CreatureHandler.ost?.GetOstAttackDamage() ?? 0;
        attackCount = 0;
    }

    /// <summary>Takes over how often and how widely his skill hits.</summary>
    public void SetComradeData(int comradeId, int index)
    {
        var skill = DataHandler.GetComradeSkill(comradeId);
        attackCountMax = skill?.attackRepeat ?? 0;
        attackRange = Math.Min(skill?.attackRange ?? 0, MostTargets);
    }

    /// <summary>Makes him ready for his next appearance.</summary>
    public void ResetEndState()
    {
        attackCount = 0;
        isEnd = false;
    }

    public void SetLayer(int order)
    {
        skeleton.Order = order;
        if (secondSkeleton != null)
        {
            secondSkeleton.Order = order;
        }
    }

    public override void ChangeAnimState(int nextAnimNum)
    {
        if (!Object.ActiveInScene || onChangeAnim || animator.GetInt("AnimNum") == nextAnimNum)
        {
            return;
        }
        onChangeAnim = true;
        animator.SetInt("AnimNum", nextAnimNum);
        secondAnimator?.SetInt("AnimNum", nextAnimNum);
        onChangeAnim = false;
    }

    /// <summary>Begins a round of attack, or leaves; called by his clips.</summary>
    public void CheckTarget()
    {
        if (isEnd)
        {
            End();
            return;
        }
        SetRealTarget();
        ChooseAttack();
    }

    /// <summary>One hit at everybody within reach; called by his clips.</summary>
    public override void NormalAttack()
    {
        if (isEnd)
        {
            End();
            return;
        }
        SetRealTarget();
        attackDamage = BuffManager.Instance.CalcComradeDamage(DataHandler.GetComradeActive1(id, -1));
        if (realTargets[0] != null && BattleHandler.TypeNow != BattleType.Ready)
        {
            for (var i = 0; i < attackRange; i++)
            {
                realTargets[i]?.Attacked(attackDamage, false, 0, id, BattleHandler.type);
            }
        }
        bullet?.Shoot();
        attackCount++;
        if (attackCount >= attackCountMax)
        {
            End();
        }
    }

    /// <summary>A shot without a hit; called by his clips.</summary>
    public void OnlyAttackMotion()
    {
        SetRealTarget();
        bullet?.Shoot();
    }

    public void Move() => ChangeAnimState(States.Move);

    /// <summary>Ends the appearance: the clip that follows hides him.</summary>
    public void End()
    {
        attackCount = 0;
        isEnd = true;
        ChangeAnimState(States.End);
    }

    public void SetRealTarget() => CreatureHandler.SetComradeRealTarget(this);

    /// <summary>Aims at one monster.</summary>
    public void SetRealTarget(Creature? target)
    {
        Array.Clear(realTargets);
        realTargets[0] = IsAlive(target) ? target : null;
        SetMonoTarget(realTargets[0]);
    }

    /// <summary>Aims at one monster first and then at the others in their order.</summary>
    public void SetRealTargets(Creature? target, IReadOnlyList<Creature> targets)
    {
        Array.Clear(realTargets);
        var count = 0;
        if (IsAlive(target))
        {
            realTargets[count++] = target;
        }
        for (var i = 0; i < targets.Count && count < MostTargets; i++)
        {
            if (targets[i] != target && IsAlive(targets[i]))
            {
                realTargets[count++] = targets[i];
            }
        }
        SetMonoTarget(realTargets[0]);
    }

    /// <summary>Points ray and shot at a target.</summary>
    public void SetMonoTarget(Creature? target)
    {
        monoTarget = target;
        var aim = target?.GetBoneWorldPosByBoneName("damage") ?? new VecReturnResult(true, nowhere);
        if (target == null)
        {
            beam?.Off();
        }
        else if (aim.onSucces)
        {
            beam?.Aim(aim.vec);
        }
        if (bullet != null && aim.onSucces)
        {
            bullet.UpdateBullet(aim.vec + new Vector3(EffectHandler.Scatter(0.5f), EffectHandler.Scatter(0.5f), 0));
        }
    }

    public void AwakeSound() => ComradeSfxManager.Present?.AwakeSFXStart();

    public void StillSound() => ComradeSfxManager.Present?.StillSFXStart();

    public void GunSound() => ComradeSfxManager.Present?.GunSFXStart();

    public void LightSound() => ComradeSfxManager.Present?.LightSFXStart();

    public void HeavySound() => ComradeSfxManager.Present?.HeavySFXStart();

    public void TabriskSound() => ComradeSfxManager.Present?.TabriskSFXStart();

    protected virtual void ChooseAttack() => ChangeAnimState(1);

    static bool IsAlive(Creature? target) => Exists(target) && !target.IsDead();
}
