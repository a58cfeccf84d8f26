namespace SpiltInk;

/// <summary>Somebody who fights: the hero, a monster or a companion.</summary>
public class Creature : Component
{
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
    public SceneObject trfCreature { get; set; } = null!;
    public FigureController animator { get; set; } = null!;
    public Skeleton skeleton { get; set; } = null!;

    public virtual void SetData()
    {
    }

    public virtual void ChangeAnimState(int nextAnimNum)
    {
    }

    public virtual void Death(int comradeskill)
    {
    }

    public virtual void SetCurHp(BigInteger bihp, BattleType battleType)
    {
    }

    /// <summary>Takes a hit: of a skill (its id, else 0) and perhaps of a companion (its id, else 0 or -1).</summary>
    public virtual void Attacked(BigInteger damage, bool bcritical, int skillid, int comradeskill, BattleType battleType)
    {
    }

    /// <summary>Shows a hit that does no damage.</summary>
    public virtual void FakeAttacked(BigInteger damage, bool bcritical, int skillid)
    {
    }

    public virtual void NormalAttack()
    {
    }

    public virtual void SkillAttack(int skillnum)
    {
    }

    public virtual int GetAttackNum() => -1;

    public virtual int GetAnimNum() => -1;

    /// <summary>True also while the creature is not active.</summary>
    public bool IsDead() => bDead || !IsActive;

    /// <summary>Hit points left, from 0 to 1.</summary>
    public float GetHp() => 0;

    public void RepositionHpBar()
    {
    }

    public void ResetHpBar()
    {
    }

    public VecReturnResult GetBoneWorldPosByBoneName(string boneName) => default;

    public void SetCreatureId(int creatureId) => id = creatureId;

    public int GetCreatureId() => id;
}
