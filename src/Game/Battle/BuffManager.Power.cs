namespace SpiltInk;

/// <summary>Battle power, and what the skills are worth in it.</summary>
public partial class BuffManager
{
    const float CriticalWorth = 100;

    /// <summary>The battle power of given values; the critical chance counts as a power of 100.</summary>
    public BigInteger CalcBattlePower(BigInteger biatk, long peerageadd, long weapon, long costume, long relic, long criticalratetotal, long muscleadd, long muscle, BigInteger awaken, BigInteger skillexpect, int comradeleveltotal)
    {
        var critical = MathF.Pow(CriticalWorth, (float)criticalratetotal / Neutral) * Neutral;
        var power = biatk + peerageadd + muscleadd;
        power = factors.Times(power, weapon);
        power = factors.Times(power, costume);
        power = factors.Times(power, relic);
        power = factors.Times(power, muscle);
        power = factors.Times(power, long.CreateSaturating(MathF.Round(critical)));
        power = power * skillexpect / Neutral;
        power = power * awaken / Neutral;
        return power * (comradeleveltotal + 100) / 100;
    }

    /// <summary>Works the player's battle power out anew and lets it be shown.</summary>
    public void CalcBattlePower()
    {
        biBattlePower = BattlePowerWith(iWeaponAtk, iCostumeAtk);
        RankManager.Present?.UpdateBattlePower();
    }

    public BigInteger GetBattlePower() => biBattlePower;

    /// <summary>
    /// What an average blow is multiplied by: the hero uses the first skill of the list whose chance comes up, and
    /// otherwise strikes plainly.
    /// </summary>
    public BigInteger CalcSkillExpectValue(IReadOnlyList<cSkillInfo>? sortedlist)
    {
        BigInteger expected = 0;
        long used = 0;
        for (var i = 0; i < (sortedlist?.Count ?? 0); i++)
        {
            var skill = sortedlist![i];
            if (!DataHandler.GetSkillUnlock(skill.Key + IdPreset.Skill_SkillRateMod)
                && !DataHandler.GetSkillUnlock(skill.Key + IdPreset.Skill_SkillAtkMod))
            {
                continue;
            }

            var share = (Neutral - used) * skill.Rate / Neutral;
            used += share;
            expected += share * CalcAllSkillPowerExpect(skill.Key, skill.Value) / Neutral;
        }

        return expected + Neutral - used;
    }

    /// <summary>Applies the relics' bonuses on all skills and on this one.</summary>
    public BigInteger CalcAllSkillPowerExpect(int iskilltype, BigInteger bivalue) =>
        Raise(Raise(bivalue, relics[eEffectType.SkillAllPower]), relics[OwnPower(iskilltype)]);

    public void CalcCurSkillExpectValue()
    {
        biSkillExpect = CalcSkillExpectValue(CreatureHandler.SkillSortedList());
        CalcBattlePower();
    }

    public BigInteger GetSkillExpectValue() => biSkillExpect;

    BigInteger BattlePowerWith(long weapon, long costume) => CalcBattlePower(
        DataHandler.GetCharAtk(),
        ranks[eEffectType.BaseAtk],
        weapon,
        costume,
        Math.Max(Neutral, relics[eEffectType.AtkBuff]),
        CriticalRate(),
        muscles[eEffectType.BaseAtk],
        Math.Max(Neutral, muscles[eEffectType.AtkBuff]),
        awakening,
        biSkillExpect,
        DataHandler.ComradeTotalLevel);

    /// <summary>The effect that raises one skill's power, by the id of the skill or of its power.</summary>
    static eEffectType OwnPower(int skill) => skill switch
    {
        IdPreset.Skill_Skill1 or IdPreset.Skill_Skill1Atk => eEffectType.Skill1Power,
        IdPreset.Skill_Skill2 or IdPreset.Skill_Skill2Atk => eEffectType.Skill2Power,
        IdPreset.Skill_Skill3 or IdPreset.Skill_Skill3Atk => eEffectType.Skill3Power,
        IdPreset.Skill_Skill4 or IdPreset.Skill_Skill4Atk => eEffectType.Skill4Power,
        IdPreset.Skill_Skill5 or IdPreset.Skill_Skill5Atk => eEffectType.Skill5Power,
        _ => eEffectType.None,
    };
}
