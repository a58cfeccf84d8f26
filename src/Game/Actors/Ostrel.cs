namespace SpiltInk;

/// <summary>The hero: his numbers, his skills and the cycle of his attacks. Other players' heroes are the same.</summary>
public partial class Ostrel : Creature
{
    public eTeam team { get; set; }

    /// <summary>The skills in the order in which they are tried.</summary>
    public List<cSkillInfo> skillList { get; } = [];

    /// <summary>Recomputes the player's numbers alone.</summary>
    public void SetDataOnly()
    {
    }

    /// <summary>Makes this a duel's hero.</summary>
    public void SetData(cPvpSpec spec)
    {
    }

    /// <summary>Dresses a figure of the raid room.</summary>
    public void SetData(int weaponView, int costumeView)
    {
    }

    public void SetTeam(eTeam dteam) => team = dteam;

    public List<cSkillInfo> SkillSortedList() => skillList;

    public void ResetSkillData()
    {
    }

    /// <summary>Takes over a reinforcement that the server confirmed.</summary>
    public void SetReinforceData(int key)
    {
    }

    public void CalcAttackDamage()
    {
    }

    public void CalcCriticalDamage()
    {
    }

    public void CalcCriticalDamage(eEffectType bufftype)
    {
    }

    public void CalcSkillDamage(eEffectType bufftype)
    {
    }

    public void CalcAttackSpeed()
    {
    }

    public void ChangeAnimState(OstAnimState animState)
    {
    }

    /// <summary>Chooses the next attack and begins it.</summary>
    public void CheckSkillAttack()
    {
    }

    public BigInteger GetOstAttackDamage() => 0;

    public Creature? GetMonoTarget() => null;

    public void SetMonoTarget(Creature? target) => monoTarget = target;

    public FigureController? GetMonoTargetAnim() => null;

    public bool GetAnimState(string state) => false;

    public int GetAnimIntParameterToString(string parameter) => 0;

    public void TurnOnBuff(eEffectType bufftype)
    {
    }

    public void TurnOffComradeBuff(eEffectType bufftype)
    {
    }

    /// <summary>Moves an effect onto the bone that a skill is done with.</summary>
    public void SkillEffect(SceneObject skilleffect, int skillnum)
    {
    }
}
