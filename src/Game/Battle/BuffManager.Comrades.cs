/*
 * Holds two kinds of companion bonus: lasting ones, summed in a dictionary by effect, and timed
 * ones, kept in one list per effect until their seconds run out. CalcAllAtk, GetAllGoldAdd and
 * DuelAttack read the lasting sums, and the first two add the timed totals. Attack must be worked
 * out anew after a change, whereas gold is summed afresh whenever it is asked for.
 */
namespace SpiltInk;

/// <summary>What the companions give: always while they stand in the party, and for seconds when they cast.</summary>
public partial class BuffManager
{
    readonly TimedBuffs comradeAttack = new(eEffectType.AtkBuff, Neutral);
    readonly TimedBuffs comradeGold = new(eEffectType.GoldBuff, 0);
    readonly TimedBuffs comradeBossDamage = new(eEffectType.BossDamage, Neutral);

    /// <summary>
    /// These keys are also the list of accepted effects, as AddComradePassive ignores any other.
    /// Factors rest at Neutral, while gold rests at 0 because it is added to other gold bonuses.
    /// </summary>
    readonly Dictionary<eEffectType, long> comradePassives = new()
    {
        [eEffectType.AtkBuff] = Neutral,
        [eEffectType.GoldBuff] = 0,
        [eEffectType.NormalDamage] = Neutral,
        [eEffectType.BossDamage] = Neutral,
        [eEffectType.DgDamage] = Neutral,
    };

    public void ResetComradePassive()
    {
        ClearComradePassives();
        CreatureHandler.CalcOstAttack();
    }

    /// <summary>Adds what a companion of the party always gives.</summary>
    public void AddComradePassive(eEffectType bufftype, long value)
    {
        if (!comradePassives.TryGetValue(bufftype, out var total))
        {
            return;
        }

        if (bufftype == eEffectType.GoldBuff)
        {
            comradePassives[bufftype] = total + value;
            return;
        }

        // Each value is a whole factor, of which just the part above Neutral is added: 1200000 and
        // 1300000 make 1500000, not 1560000. Zero or less changes nothing.
        comradePassives[bufftype] = value > 0 ? total + value - Neutral : total;
        CreatureHandler.CalcOstAttack();
        if (bufftype == eEffectType.AtkBuff)
        {
            CalcBattlePower();
        }
    }

    /// <summary>Starts a companion's buff for so many seconds.</summary>
    public void AddComradeBuff(eEffectType bufftype, int skillid, long value, float duration)
    {
        if (ComradeBuffs(bufftype) is { } buffs)
        {
            buffs.Add(skillid, value, duration);
            BattleUIManager.Present?.GetBuffText(bufftype);
            RecalcAttackFor(buffs);
        }
    }

    /// <summary>Ends every companion's buff.</summary>
    public void ResetComradeBuffActive()
    {
        ClearComradeBuffs();
        CreatureHandler.ost?.TurnOffComradeBuff(eEffectType.AtkBuff);
        CreatureHandler.ost?.TurnOffComradeBuff(eEffectType.GoldBuff);
        CreatureHandler.ost?.TurnOffComradeBuff(eEffectType.BossDamage);
        CreatureHandler.CalcOstAttack();
    }

    /// <summary>Ends all that companions give, and lets them wait for their skills anew.</summary>
    public void ResetComradeBuffAll()
    {
        // No recalculation is needed here, because ResetComradeBuffActive ends with one that
        // covers the passives too.
        ClearComradePassives();
        CreatureHandler.ResetComradeCooltime();
        ResetComradeBuffActive();
    }

    /// <summary>Lets the companions' buffs run down; run every frame.</summary>
    public void ControlBuffTime()
    {
        Elapse(comradeAttack);
        Elapse(comradeGold);
        Elapse(comradeBossDamage);
    }

    static void RecalcAttackFor(TimedBuffs buffs)
    {
        if (buffs.Kind != eEffectType.GoldBuff)
        {
            CreatureHandler.CalcOstAttack();
        }
    }

    static void Elapse(TimedBuffs buffs)
    {
        // Runs from the end, so that a buff which drops out does not shift those still to be
        // visited.
        for (var i = buffs.Count - 1; i >= 0; i--)
        {
            if (buffs.Elapse(i, Time.Delta) is not { } skillId)
            {
                continue;
            }

            MainUIManager.Present?.StopActiveSkillID(skillId);
            RecalcAttackFor(buffs);
            // The hero's effect belongs to the kind, not to one skill: with buffs of 3 and 5
            // seconds it goes off after the fifth.
            if (buffs.Count == 0)
            {
                CreatureHandler.ost?.TurnOffComradeBuff(buffs.Kind);
            }
        }
    }

    TimedBuffs? ComradeBuffs(eEffectType kind) => kind switch
    {
        eEffectType.AtkBuff => comradeAttack,
        eEffectType.GoldBuff => comradeGold,
        eEffectType.BossDamage => comradeBossDamage,
        _ => null,
    };

    /// <summary>
    /// Recalculates nothing; that is left to the caller.
    /// </summary>
    void ClearComradeBuffs()
    {
        comradeAttack.Clear();
        comradeGold.Clear();
        comradeBossDamage.Clear();
    }

    void ClearComradePassives()
    {
        // Overwrites existing keys only; adding one inside this loop would break the enumeration.
        foreach (var kind in comradePassives.Keys)
        {
            comradePassives[kind] = kind == eEffectType.GoldBuff ? 0 : Neutral;
        }
    }
}
