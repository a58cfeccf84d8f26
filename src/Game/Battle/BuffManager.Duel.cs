/*
 * Takes a snapshot of the hero for duels, with either the worn or the best owned gear, and hands
 * it out only if it differs from the one the caller knows. The Pvp methods work the other way
 * round: they compute from figures passed in, not from this player's bonuses. Base critical values
 * are therefore left out of the snapshot and added when a blow is computed.
 */
namespace SpiltInk;

/// <summary>The hero's values as another player's game meets them.</summary>
public partial class BuffManager
{
    const int SpecSeconds = 3600;

    /// <summary>
    /// Skills stand in the same order here and in skillRateIds, so one index means the same skill
    /// in both lists of the snapshot.
    /// </summary>
    static readonly int[] skillPowerIds =
        [IdPreset.Skill_Skill1Atk, IdPreset.Skill_Skill2Atk, IdPreset.Skill_Skill3Atk, IdPreset.Skill_Skill4Atk, IdPreset.Skill_Skill5Atk];

    static readonly int[] skillRateIds =
        [IdPreset.Skill_Skill1Rate, IdPreset.Skill_Skill2Rate, IdPreset.Skill_Skill3Rate, IdPreset.Skill_Skill4Rate, IdPreset.Skill_Skill5Rate];

    /// <summary>The values with the best gear owned; none when they equal the given ones.</summary>
    public cPvpSpec? GetPvpSpecBest(cPvpSpec? spec)
    {
        // The best gear counts in attack and battle power only; the views in MakeSpec still come
        // from the gear worn.
        var weapon = DataHandler.BestWeaponAtk();
        var costume = DataHandler.BestCostumeAtk();
        return Unless(spec, MakeSpec(weapon, costume, BattlePowerWith(weapon, costume), TimeUtils.DT_Now.AddSeconds(SpecSeconds)));
    }

    /// <summary>The values with the gear worn; none when they equal the given ones.</summary>
    public cPvpSpec? GetPvpSpecCur(cPvpSpec? spec) =>
        Unless(spec, MakeSpec(iWeaponAtk, iCostumeAtk, biBattlePower, TimeUtils.DT_Now));

    /// <summary>
    /// Multiplies before dividing, to keep the fraction: a blow of 100 with a base of 500000 and a
    /// rate of 300000 gives 180.
    /// </summary>
    public BigInteger CalcAllCriticalPowerPvp(BigInteger bivalue, BigInteger bipowerrate) =>
        bivalue * (Neutral + DataHandler.Const.criticalPowerBase + bipowerrate) / Neutral;

    /// <summary>
    /// The draw runs from 0 to RateMax - 1, so a sum of 0 never hits and one of RateMax always
    /// does.
    /// </summary>
    public bool IsCriticalPvp(long criticalrate) =>
        Time.Random.Next(dConst.RateMax) < criticalrate + DataHandler.Const.criticalRateBase;

    /// <summary>
    /// MakeSpec has already put the relics' bonuses into the skill power, so they must not be
    /// applied again.
    /// </summary>
    public BigInteger CalcAllSkillPowerPvp(BigInteger bivalue, BigInteger skillpower) => bivalue * skillpower / Neutral;

    cPvpSpec MakeSpec(long weapon, long costume, BigInteger power, DateTime refreshAt) => new()
    {
        refreshAt = refreshAt,
        weaponView = DataHandler.CurWeaponView(),
        costumeView = DataHandler.CurCostumeView(),
        attack = DuelAttack(DataHandler.GetCharAtk(), weapon, costume),
        speed = CalcAllSpeed(),
        criticalPower = CriticalPower(),
        criticalRate = CriticalRate(),
        skillPowers = Array.ConvertAll(skillPowerIds, id => CalcAllSkillPowerExpect(id, DataHandler.GetSkillValue(id, 0))),
        skillRates = Array.ConvertAll(skillRateIds, id => (int)DataHandler.GetSkillValue(id, 0)),
        battlePower = power,
    };

    /// <summary>No mode's damage bonus, no video and no cast buff counts in a duel.</summary>
    BigInteger DuelAttack(BigInteger value, long weapon, long costume)
    {
        // Flat points come first, so that every later factor raises them too.
        var attack = value + ranks[eEffectType.BaseAtk] + muscles[eEffectType.BaseAtk];
        attack = Raise(attack, muscles[eEffectType.AtkBuff]);
        attack = factors.Times(attack, weapon);
        attack = factors.Times(attack, costume);
        attack = Raise(attack, relics[eEffectType.AtkBuff]);
        attack = Raise(attack, comradePassives[eEffectType.AtkBuff]);
        // An attack of 150 with an awakening of 1200000 becomes 180.
        return attack * awakening / Neutral;
    }

    static cPvpSpec? Unless(cPvpSpec? known, cPvpSpec spec)
    {
        // The refresh time is left out, since a new time alone is no change. Skill lists are
        // compared by their elements, because each snapshot builds new arrays.
        var isSame = known != null
            && known.weaponView == spec.weaponView
            && known.costumeView == spec.costumeView
            && known.attack == spec.attack
            && known.speed == spec.speed
            && known.criticalPower == spec.criticalPower
            && known.criticalRate == spec.criticalRate
            && known.battlePower == spec.battlePower
            && spec.skillPowers.AsSpan().SequenceEqual(known.skillPowers)
            && spec.skillRates.AsSpan().SequenceEqual(known.skillRates);
        return isSame ? null : spec;
    }
}
