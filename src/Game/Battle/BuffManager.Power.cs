namespace SpiltInk;

/// <summary>Battle power, and what the skills are worth in it.</summary>
public partial class BuffManager
{
    public BigInteger CalcBattlePower(BigInteger biatk, long peerageadd, long weapon, long costume, long relic, long criticalratetotal, long muscleadd, long muscle, BigInteger awaken, BigInteger skillexpect, int comradeleveltotal) =>
        PowerRules.Power(biatk, peerageadd, weapon, costume, relic, criticalratetotal, muscleadd, muscle, awaken, skillexpect, comradeleveltotal);

    /// <summary>Works the player's battle power out anew and lets it be shown.</summary>
    public void CalcBattlePower()
    {
        biBattlePower = BattlePowerWith(iWeaponAtk, iCostumeAtk);
        RankManager.Present?.UpdateBattlePower();
    }

    public BigInteger GetBattlePower() => biBattlePower;

    /// <summary>What the skills make of an average blow; those of which the player has no part are left out.</summary>
    public BigInteger CalcSkillExpectValue(IReadOnlyList<cSkillInfo>? sortedlist) => PowerRules.SkillWorth(
        from skill in sortedlist ?? []
        where DataHandler.GetSkillUnlock(skill.Key + IdPreset.Skill_SkillRateMod) || DataHandler.GetSkillUnlock(skill.Key + IdPreset.Skill_SkillAtkMod)
        select ((long)skill.Rate, CalcAllSkillPowerExpect(skill.Key, skill.Value)));

    /// <summary>Applies the relics' bonuses on all skills and on this one.</summary>
    public BigInteger CalcAllSkillPowerExpect(int iskilltype, BigInteger bivalue) =>
        PowerRules.SkillPower(iskilltype, bivalue, GetRelicBuffValue);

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
}
