namespace SpiltInk;

/// <summary>What the hero's blows do: computed whenever the player or his bonuses change, and only looked up at the blow.</summary>
public partial class Ostrel
{
    /// <summary>Damage of one hit, by skill.</summary>
    public Dictionary<int, BigInteger> skillAttackDic { get; } = [];

    /// <summary>Damage of one critical hit, by skill.</summary>
    public Dictionary<int, BigInteger> skillCriticalDic { get; } = [];

    /// <summary>Lists the skills anew; their damages stay.</summary>
    public void ResetSkillData()
    {
        skillList.Clear();
        foreach (var skill in OstSkill.All)
        {
            skillList.Add(new cSkillInfo(skill.State, skill.Key, skill.Count, DataHandler.GetSkillValue(skill.PowerKey, -1), CurrentRate(skill)));
        }
        SortSkills();
    }

    /// <summary>Takes over a reinforcement that the server confirmed.</summary>
    public void SetReinforceData(int key)
    {
        if (key == IdPreset.Skill_CharAtk)
        {
            CalcBaseDamage();
            CalcSkillDamages();
            return;
        }
        foreach (var skill in OstSkill.All)
        {
            if ((key != skill.RateKey && key != skill.PowerKey) || skillList.Find(entry => entry.Key == skill.Key) is not { } entry)
            {
                continue;
            }
            if (key == skill.RateKey)
            {
                entry.ChangeRate(CurrentRate(skill));
                return;
            }
            entry.ChangeValue(DataHandler.GetSkillValue(key, -1));
            SortSkills();
            CalcSkillDamages();
            return;
        }
    }

    public void CalcAttackDamage()
    {
        CalcBaseDamage();
        CalcSkillDamages();
    }

    public void CalcCriticalDamage()
    {
        var buffs = BuffManager.Instance;
        criticalDamage = buffs.CalcAllCriticalPower(attackDamage);
        criticalFeverDamage = buffs.CalcAllCriticalPower(feverDamage);
        CalcCriticalDamage(eEffectType.SkillAllPower);
    }

    /// <summary>Recomputes the critical hits of the skills that a bonus raises.</summary>
    public void CalcCriticalDamage(eEffectType bufftype)
    {
        foreach (var skill in OstSkill.All)
        {
            if (skill.IsRaisedBy(bufftype))
            {
                skillCriticalDic[skill.Key] = BuffManager.Instance.CalcAllCriticalPower(skillAttackDic.GetValueOrDefault(skill.Key));
            }
        }
    }

    /// <summary>Recomputes the skills that a bonus raises.</summary>
    public void CalcSkillDamage(eEffectType bufftype)
    {
        foreach (var skill in OstSkill.All)
        {
            if (skill.IsRaisedBy(bufftype))
            {
                skillAttackDic[skill.Key] = BuffManager.Instance.CalcAllSkillPower(skill.PowerKey, attackDamage);
            }
        }
        CalcCriticalDamage(bufftype);
    }

    public void CalcAttackSpeed() => SetSpeed(BuffManager.Instance.CalcAllSpeed());

    /// <summary>The attack that companions follow; figures without a side have none.</summary>
    public BigInteger GetOstAttackDamage() => IsFighting ? attackDamage : 0;

    void CalcBaseDamage()
    {
        var buffs = BuffManager.Instance;
        originAttackDamage = DataHandler.GetCharAtk();
        attackDamage = buffs.CalcAllAtk(originAttackDamage);
        criticalDamage = buffs.CalcAllCriticalPower(attackDamage);
        CalcFeverDamage();
    }

    void CalcFeverDamage()
    {
        var buffs = BuffManager.Instance;
        feverDamage = buffs.CalcAllFeverPower(buffs.biBattlePower);
        criticalFeverDamage = buffs.CalcAllCriticalPower(feverDamage);
    }

    void CalcSkillDamages() => CalcSkillDamage(eEffectType.SkillAllPower);

    /// <summary>The numbers of a duel come from a snapshot of the player. It is another player's data: what is missing counts as a skill without chance.</summary>
    void SetDuelDamage(cPvpSpec spec)
    {
        var buffs = BuffManager.Instance;
        originAttackDamage = attackDamage = feverDamage = spec.attack;
        criticalRate = spec.criticalRate;
        criticalDamage = criticalFeverDamage = buffs.CalcAllCriticalPowerPvp(attackDamage, spec.criticalPower);
        skillList.Clear();
        for (var i = 0; i < OstSkill.All.Length; i++)
        {
            var skill = OstSkill.All[i];
            var power = spec.skillPowers?.ElementAtOrDefault(i) ?? 0;
            skillList.Add(new cSkillInfo(skill.State, skill.Key, skill.Count, power, spec.skillRates?.ElementAtOrDefault(i) ?? 0));
            skillAttackDic[skill.Key] = buffs.CalcAllSkillPowerPvp(attackDamage, power);
            skillCriticalDic[skill.Key] = buffs.CalcAllCriticalPowerPvp(skillAttackDic[skill.Key], spec.criticalPower);
        }
        skillList.Sort(static (a, b) => b.biSortOrder.CompareTo(a.biSortOrder));
    }

    void SortSkills() => skillList.Sort(static (a, b) => b.SortOrder.CompareTo(a.SortOrder));

    static int CurrentRate(OstSkill skill) => (int)DataHandler.GetSkillValue(skill.RateKey, -1);
}
