/*
 * Stores what relics, ranks, muscles, gear, awakening and videos give, and is where these bonuses
 * are set. Each setter stores first and then has those figures worked out anew that were computed
 * from the bonus: the hero's values through CreatureHandler, battle power, or the fever steps.
 * Bonuses that are read afresh at each use, such as gold, are just stored. Init needs the
 * constants loaded and should run before relics are set, as it puts the fever steps and companion
 * power back to their base.
 */
namespace SpiltInk;

/// <summary>
/// Every bonus that the player's things give, in millionths: 1000000 is once. This file stores them and tells
/// those who computed with them.
/// </summary>
public partial class BuffManager : LastingSingleton<BuffManager>
{
    internal const int Neutral = 1000000;

    /// <summary>
    /// What a total means depends on its reader. AtkBuff and the damage kinds are whole factors,
    /// and Raise takes Neutral or less as once. AtkSpeed, BossTime and the fever effects are shares
    /// added to or taken from Neutral, so an AtkSpeed of 200000 gives a speed of 1.2.
    /// </summary>
    readonly EffectTotals relics = new(
        eEffectType.AtkBuff, eEffectType.GoldBuff, eEffectType.CriticalPower, eEffectType.CriticalRate, eEffectType.AtkSpeed,
        eEffectType.Skill1Power, eEffectType.Skill2Power, eEffectType.Skill3Power, eEffectType.Skill4Power, eEffectType.Skill5Power,
        eEffectType.SkillAllPower, eEffectType.BossDamage, eEffectType.NormalDamage, eEffectType.DgDamage, eEffectType.BossTime,
        eEffectType.ComradePower, eEffectType.FeverTime, eEffectType.FeverPower, eEffectType.FeverMaxDec, eEffectType.FeverUpInc,
        eEffectType.TargetAllPower, eEffectType.Target1Power, eEffectType.Target2Power, eEffectType.Target3Power);

    /// <summary>
    /// BaseAtk is in plain attack points and OfflineReward in seconds; neither is in millionths.
    /// </summary>
    readonly EffectTotals ranks = new(
        eEffectType.BaseAtk, eEffectType.GoldBuff, eEffectType.CriticalPower, eEffectType.CriticalRate, eEffectType.OfflineReward);

    readonly EffectTotals muscles = new(
        eEffectType.AtkBuff, eEffectType.BaseAtk, eEffectType.GoldBuff, eEffectType.CriticalPower, eEffectType.NormalDamage,
        eEffectType.BossDamage, eEffectType.DgDamage);

    bool isReady;
    BigInteger awakening = Neutral;
    /// <summary>
    /// The attack value is a factor and rests at Neutral; the other two are added to sums and rest
    /// at 0.
    /// </summary>
    long adsAttack = Neutral;
    long adsGold;
    long adsCriticalPower;

    /// <summary>
    /// CalcComradeDamage multiplies by this, so companions' hits follow it as well.
    /// </summary>
    public BigInteger biBattlePower { get; set; } = 1;

    /// <summary>What the hero's skills make of an average blow.</summary>
    public BigInteger biSkillExpect { get; set; } = Neutral;

    /// <summary>Points of a full fever gauge.</summary>
    public int FeverStepMax { get; set; }

    /// <summary>Points that one step adds to it.</summary>
    public int FeverStepUp { get; set; }
    /// <summary>
    /// A whole factor, Neutral plus the relics' share. It is 0 until Init, a reset or a relic sets
    /// it.
    /// </summary>
    public long ComradePowerUp { get; set; }
    /// <summary>
    /// The gear attack values are whole factors that replace the former ones, while the costume's
    /// gold is an addition.
    /// </summary>
    public long iWeaponAtk { get; set; } = Neutral;
    public long iCostumeAtk { get; set; } = Neutral;
    public long iCostumeGold { get; set; }

    /// <summary>Takes the starting values from the constants, once until the next reset.</summary>
    public void Init()
    {
        // A second call must not overwrite fever steps that relics have changed since.
        if (!isReady)
        {
            isReady = true;
            ResetSteps();
        }
    }

    /// <summary>Forgets every bonus. The power stays as it was until it is next worked out.</summary>
    public void ResetAll()
    {
        relics.Reset();
        ranks.Reset();
        muscles.Reset();
        ClearComradePassives();
        ClearComradeBuffs();
        // The hero's computed values are not refreshed here; they follow when a later setter
        // recalculates them.
        awakening = adsAttack = iWeaponAtk = iCostumeAtk = Neutral;
        adsGold = adsCriticalPower = iCostumeGold = 0;
        isReady = false;
        // A reset may come before the constants are loaded; the steps then wait for Init, which
        // isReady has just allowed again.
        if (DataHandler.Const is not null)
        {
            ResetSteps();
        }
    }

    public void SetWeaponAtk(long ivalue)
    {
        iWeaponAtk = ivalue;
        RecalcAttackAndPower();
    }

    public void SetCostumeAtk(long ivalue)
    {
        iCostumeAtk = ivalue;
        RecalcAttackAndPower();
    }

    /// <summary>
    /// GetAllGoldAdd reads this at each call, so nothing needs recalculating.
    /// </summary>
    public void SetCostumeGold(long ivalue) => iCostumeGold = ivalue;

    public void SetAwakenBuff(int key)
    {
        awakening = DataHandler.GetAwankenAbilityValue(key);
        RecalcAttackAndPower();
    }

    /// <summary>Sets what one relic gives to an effect; what it gave before is taken back.</summary>
    public void SetRelicBuff(int key, eEffectType bufftype, long value)
    {
        if (!relics.Set(key, bufftype, value))
        {
            return;
        }

        // The case follows from which stored figures use the effect. Gold, boss time, fever time
        // and fever power have none, because their methods read the total at each call. A new
        // effect that feeds a stored figure needs a case here, or that figure goes stale.
        switch (bufftype)
        {
            case eEffectType.AtkBuff:
                RecalcAttackAndPower();
                break;
            case eEffectType.BossDamage or eEffectType.NormalDamage or eEffectType.DgDamage:
                CreatureHandler.CalcOstAttack();
                break;
            case eEffectType.CriticalRate:
                // Battle power contains the rate, whereas IsCritical reads it anew for each blow.
                CalcBattlePower();
                break;
            case eEffectType.CriticalPower:
                CreatureHandler.CalcOstCritical();
                break;
            case (>= eEffectType.Skill1Power and <= eEffectType.Skill5Power) or eEffectType.SkillAllPower:
                CreatureHandler.CalcOstSkill(bufftype);
                // Ends by working out battle power, so no further call is needed.
                CalcCurSkillExpectValue();
                break;
            case eEffectType.AtkSpeed:
                CreatureHandler.CalcOstSpeed();
                break;
            case eEffectType.FeverMaxDec:
                // With a base of 50 steps, a decrease of 200000 leaves 40.
                CalcAllFeverMax();
                break;
            case eEffectType.FeverUpInc:
                CalcAllFeverUp();
                break;
            case eEffectType.ComradePower:
                CalcComradePower();
                break;
        }
    }

    /// <summary>Sets what one rank gives; the caller works out the battle power when all are set.</summary>
    public void SetPeerageBuff(int key, eEffectType bufftype, long value)
    {
        if (!ranks.Set(key, bufftype, value))
        {
            return;
        }

        // A critical rate also changes battle power, but that is left to the caller along with the
        // rest.
        if (bufftype == eEffectType.BaseAtk)
        {
            CreatureHandler.CalcOstAttack();
        }
        else if (bufftype == eEffectType.CriticalPower)
        {
            CreatureHandler.CalcOstCritical();
        }
    }

    public void SetMuscleReinforceBuffValue(int key, eEffectType bufftype, long value)
    {
        // Set must stand first: gold is stored by it and then leaves, as no stored figure depends
        // on gold.
        if (!muscles.Set(key, bufftype, value) || bufftype == eEffectType.GoldBuff)
        {
            return;
        }

        if (bufftype == eEffectType.CriticalPower)
        {
            CreatureHandler.CalcOstCritical();
            CalcBattlePower();
        }
        else
        {
            RecalcAttackAndPower();
        }
    }

    /// <summary>Sets what a watched video gives for a while.</summary>
    public void SetAdsBuff(eEffectType bufftype, int value)
    {
        // Battle power takes no account of videos, so it is not worked out here.
        switch (bufftype)
        {
            case eEffectType.AtkBuff:
                adsAttack = value;
                CreatureHandler.CalcOstAttack();
                break;
            case eEffectType.GoldBuff:
                adsGold = value;
                break;
            case eEffectType.CriticalPower:
                adsCriticalPower = value;
                CreatureHandler.CalcOstCritical();
                break;
        }
    }

    /// <summary>
    /// An attack factor of 0 would wipe out the hero's attack, because CalcAllAtk applies it
    /// without the lower limit of Raise.
    /// </summary>
    public void ResetAdsBuff(eEffectType bufftype) => SetAdsBuff(bufftype, bufftype == eEffectType.AtkBuff ? Neutral : 0);

    public long GetRelicBuffValue(eEffectType bufftype) => relics[bufftype];

    public long GetPeerageBuffValue(eEffectType bufftype) => ranks[bufftype];

    /// <summary>
    /// Ignores the relics' totals, so it fits only while none are set; ResetAll clears them first.
    /// </summary>
    void ResetSteps()
    {
        FeverStepMax = DataHandler.Const.feverStepMax;
        FeverStepUp = DataHandler.Const.feverStepUp;
        ComradePowerUp = Neutral;
    }

    /// <summary>
    /// For bonuses that enter both the hero's attack and BattlePowerWith.
    /// </summary>
    void RecalcAttackAndPower()
    {
        CreatureHandler.CalcOstAttack();
        CalcBattlePower();
    }
}
