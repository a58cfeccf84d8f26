namespace SpiltInk;

/// <summary>A companion, who appears, deals the hits of his skill and leaves.</summary>
public class Comrade : Creature
{
    public ComradeBullet? bullet { get; set; }

    /// <summary>Fights close to the monsters.</summary>
    public bool isClose { get; set; } = true;

    /// <summary>The appearance is over.</summary>
    public bool isEnd { get; set; }
    public int attackCount { get; set; }
    public int attackCountMax { get; set; }

    /// <summary>Number of monsters hit at once.</summary>
    public int attackRange { get; set; }

    public void SetComradeData(int comradeId, int index)
    {
    }

    public void ResetEndState()
    {
    }

    public void SetLayer(int order)
    {
    }

    /// <summary>The next three are called by the companion's clips.</summary>
    public virtual void CheckTarget()
    {
    }

    public virtual void Move()
    {
    }

    public virtual void End()
    {
    }

    public void OnlyAttackMotion()
    {
    }

    public void SetRealTarget()
    {
    }

    public void SetRealTarget(Creature? target)
    {
    }

    public void SetRealTargets(Creature? target, IReadOnlyList<Creature> targets)
    {
    }

    public void SetMonoTarget(Creature? target)
    {
    }
}
