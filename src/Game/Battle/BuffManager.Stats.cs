namespace SpiltInk;

/// <summary>What the bonuses make of the hero's numbers, the gold and the times.</summary>
public partial class BuffManager
{
    readonly FactorCache factors = new();

    /// <summary>The hero's attack from its base value, by the mode in force.</summary>
    public BigInteger CalcAllAtk(BigInteger bivalue)
    {
        var attack = bivalue + ranks[eEffectType.BaseAtk] + muscles[eEffectType.BaseAtk];
        attack = Raise(attack, muscles[eEffectType.AtkBuff]);
        attack = factors.Times(attack, iWeaponAtk);
        attack = factors.Times(attack, iCostumeAtk);
        attack = Raise(attack, relics[eEffectType.AtkBuff]);
        attack = attack * awakening / Neutral;
        attack = Raise(attack, comradePassives[eEffectType.AtkBuff]);
        attack = Raise(attack, comradeAttack.Total);

        var damage = DamageKind(BattleHandler.TypeNow);
        if (damage == eEffectType.None)
        {
            return attack;
        }

        attack = Raise(attack, relics[damage]);
        attack = Raise(attack, muscles[damage]);
        attack = Raise(attack, comradePassives[damage]);
        attack = factors.Times(attack, adsAttack);
        return damage == eEffectType.BossDamage ? Raise(attack, comradeBossDamage.Total) : attack;
    }

    public float CalcAllSpeed() => 1 + ((float)relics[eEffectType.AtkSpeed] / Neutral);

    /// <summary>The bonus on gold in a mode; some dungeons take none from companions and videos.</summary>
    public long GetAllGoldAdd(BattleType type)
    {
        var bonus = iCostumeGold + ranks[eEffectType.GoldBuff] + relics[eEffectType.GoldBuff] + muscles[eEffectType.GoldBuff];
        return type is BattleType.Tower or BattleType.DiaDg or BattleType.SoulDg or BattleType.ProteinDg
            ? bonus
            : bonus + comradePassives[eEffectType.GoldBuff] + comradeGold.Total + adsGold;
    }

    public BigInteger CalcAllGold(BigInteger bivalue) => factors.Times(bivalue, Neutral + GetAllGoldAdd(BattleHandler.TypeNow));

    public BigInteger CalcAllCriticalPower(BigInteger bivalue)
    {
        var power = Neutral + DataHandler.Const.criticalPowerBase + CriticalPower();
        return factors.Times(bivalue, BattleHandler.TypeNow <= BattleType.RelicDg ? power + adsCriticalPower : power);
    }

    public long CalcAllCriticalRate() => DataHandler.Const.criticalRateBase + CriticalRate();

    public bool IsCritical() => Time.Random.Next(dConst.RateMax) < CalcAllCriticalRate();

    /// <summary>Seconds that a boss may take.</summary>
    public float CalcAllBossTime(float fvalue) => (float)(relics[eEffectType.BossTime] + Neutral) * fvalue / Neutral;

    public float CalcAllFeverTime() => DataHandler.Const.feverTimeBase * (relics[eEffectType.FeverTime] + Neutral) / Neutral;

    /// <summary>The base power of the fever is a plain multiple, not millionths.</summary>
    public BigInteger CalcAllFeverPower(BigInteger bivalue) =>
        factors.Times(bivalue, DataHandler.Const.feverPowerBase * (relics[eEffectType.FeverPower] + Neutral));

    public void CalcAllFeverMax() =>
        FeverStepMax = (int)((Neutral - relics[eEffectType.FeverMaxDec]) * DataHandler.Const.feverStepMax / Neutral);

    public void CalcAllFeverUp() =>
        FeverStepUp = (int)((Neutral + relics[eEffectType.FeverUpInc]) * DataHandler.Const.feverStepUp / Neutral);

    /// <summary>A skill's damage from the hero's attack.</summary>
    public BigInteger CalcAllSkillPower(int iskilltype, BigInteger bivalue) =>
        CalcAllSkillPowerExpect(iskilltype, factors.Times(bivalue, DataHandler.GetSkillValue(iskilltype, 0)));

    public void CalcComradePower() => ComradePowerUp = relics[eEffectType.ComradePower] + Neutral;

    /// <summary>A companion's hit, which follows the hero's battle power.</summary>
    public BigInteger CalcComradeDamage(long damrate) => factors.Times(factors.Times(biBattlePower, damrate), ComradePowerUp);

    /// <summary>What a creature takes of a hit; nothing changes it at present.</summary>
    public BigInteger CalcAllGetDamage(BattleType battletype, BigInteger bivalue) => bivalue;

    /// <summary>Seconds of absence that are paid for.</summary>
    public long CalcOfflineRewardBuff(long bivalue) => bivalue + ranks[eEffectType.OfflineReward];

    /// <summary>The damage bonuses that count in a mode.</summary>
    static eEffectType DamageKind(BattleType type) => type switch
    {
        BattleType.Stage => eEffectType.NormalDamage,
        BattleType.EpicStage or BattleType.BossStage => eEffectType.BossDamage,
        >= BattleType.Tower and <= BattleType.RelicDg => eEffectType.DgDamage,
        _ => eEffectType.None,
    };

    /// <summary>Applies a factor that never lowers the value.</summary>
    BigInteger Raise(BigInteger value, long factor) => factor > Neutral ? factors.Times(value, factor) : value;

    long CriticalPower() => ranks[eEffectType.CriticalPower] + relics[eEffectType.CriticalPower] + muscles[eEffectType.CriticalPower];

    long CriticalRate() => ranks[eEffectType.CriticalRate] + relics[eEffectType.CriticalRate];
}
