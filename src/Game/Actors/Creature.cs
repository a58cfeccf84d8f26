namespace SpiltInk;

/// <summary>Somebody who fights: the hero, a monster or a companion.</summary>
public class Creature : Component
{
    /// <summary>Hit points are shared out in steps of this part of a full bar.</summary>
    const int HpSteps = 100000;

    public string creatureName { get; set; } = "";
    public BigInteger maxHealthPoint { get; set; }

    /// <summary>Attack before <see cref="SetData"/> takes it over.</summary>
    public BigInteger originAttackDamage { get; set; }
    public int id { get; set; }
    public BigInteger healthPoint { get; set; }
    public BigInteger attackDamage { get; set; }
    public BigInteger criticalDamage { get; set; }
    public BigInteger feverDamage { get; set; }
    public BigInteger criticalFeverDamage { get; set; }

    /// <summary>Set until <see cref="SetData"/> brings the creature to life.</summary>
    public bool bDead { get; set; } = true;

    /// <summary>A change of the animation is under way, and another one would be nested in it.</summary>
    public bool onChangeAnim { get; set; }
    public Creature? monoTarget { get; set; }

    /// <summary>The object that is moved and placed: the creature's own, unless its template names another.</summary>
    public SceneObject trfCreature { get => field ?? Object; set; }
    public FigureController animator { get; set; } = null!;
    public Skeleton skeleton { get; set; } = null!;

    /// <summary>Brings the creature to life with all its hit points.</summary>
    public virtual void SetData()
    {
        var buffs = BuffManager.Instance;
        bDead = false;
        healthPoint = maxHealthPoint;
        attackDamage = originAttackDamage;
        criticalDamage = buffs.CalcAllCriticalPower(attackDamage);
        feverDamage = buffs.CalcAllFeverPower(attackDamage);
        criticalFeverDamage = buffs.CalcAllCriticalPower(feverDamage);
        animator.Object.SetActive(true);
        onChangeAnim = false;
    }

    public virtual void ChangeAnimState(int nextAnimNum)
    {
    }

    public virtual void Death(int comradeskill) => bDead = true;

    public virtual void SetCurHp(BigInteger bihp, BattleType battleType) => healthPoint = BigInteger.Max(bihp, 0);

    /// <summary>Takes a hit: of a skill (its id, else 0) and perhaps of a companion (its id, else 0 or -1).</summary>
    public virtual void Attacked(BigInteger damage, bool bcritical, int skillid, int comradeskill, BattleType battleType)
    {
        healthPoint -= BuffManager.Instance.CalcAllGetDamage(battleType, damage);
        if (healthPoint > 0)
        {
            return;
        }

        healthPoint = 0;

        // A raid's boss falls when the room says so.
        if (battleType != BattleType.PVEBattle)
        {
            Death(comradeskill);
        }
    }

    /// <summary>Shows a hit that does no damage.</summary>
    public virtual void FakeAttacked(BigInteger damage, bool bcritical, int skillid)
    {
    }

    public virtual void NormalAttack()
    {
        Log.Warning(nameof(NormalAttack));
        Strike(0);
    }

    public virtual void SkillAttack(int skillnum)
    {
        Log.Warning(nameof(SkillAttack));
        Strike(SkillOf(skillnum));
    }

    public virtual int GetAttackNum() => -1;

    public virtual int GetAnimNum() => -1;

    /// <summary>True also while the creature is not active.</summary>
    public bool IsDead() => bDead || !IsActive;

    /// <summary>Hit points left, from 0 to 1.</summary>
    public float GetHp() => maxHealthPoint.IsZero ? 1 : (float)(long)(healthPoint * HpSteps / maxHealthPoint) / HpSteps;

    public void RepositionHpBar() => BattleUIManager.Present?.RepositionHPBar(this, GetBoneWorldPosByBoneName("hpbar").vec);

    public void ResetHpBar() => BattleUIManager.Present?.OffHpBar(this);

    public VecReturnResult GetBoneWorldPosByBoneName(string boneName) =>
        skeleton != null && skeleton.TryGetBoneInWorld(boneName, out var place) ? new(true, place) : default;

    public void SetCreatureId(int creatureId) => id = creatureId;

    public int GetCreatureId() => id;

    /// <summary>The skill whose clips hit with this number; those above 10 are only shown.</summary>
    protected static int SkillOf(int skillnum) => skillnum switch
    {
        1 or 11 => IdPreset.Skill_Skill1,
        2 or 12 => IdPreset.Skill_Skill2,
        3 => IdPreset.Skill_Skill3,
        4 or 14 => IdPreset.Skill_Skill4,
        5 or 15 => IdPreset.Skill_Skill5,
        _ => 0,
    };

    void Strike(int skill)
    {
        if (monoTarget != null)
        {
            var isCritical = BuffManager.Instance.IsCritical();
            monoTarget.Attacked(isCritical ? criticalDamage : attackDamage, isCritical, skill, 0, BattleHandler.type);
        }
    }
}
