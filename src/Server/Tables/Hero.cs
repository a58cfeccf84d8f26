namespace SpiltInk.Server;

/// <summary>The hero's own growth: attack, skills, muscles, awakenings, ranks and the looks of his companion in fever.</summary>
internal static class Hero
{
    const int AttackLevels = 5000;
    const int Ranks = 40;
    const double Million = dConst.RateMax;

    /// <summary>Each special skill: its power and the gain a level, the first prices of power and chance, the first chance, and the attack level that opens it.</summary>
    static readonly (double power, double gain, double powerPrice, int chance, double chancePrice, int opensAt)[] SkillRows =
    [
        (2.0, 0.05, 100, 50000, 200, 20),
        (3.0, 0.08, 5000, 40000, 1e4, 100),
        (4.5, 0.12, 1e6, 30000, 2e6, 300),
        (7.0, 0.20, 1e9, 20000, 2e9, 700),
        (12.0, 0.35, 1e13, 10000, 2e13, 1300),
    ];

    static readonly eEffectType[] MuscleEffects =
    [
        eEffectType.AtkBuff, eEffectType.BaseAtk, eEffectType.GoldBuff, eEffectType.CriticalPower,
        eEffectType.NormalDamage, eEffectType.BossDamage, eEffectType.DgDamage,
    ];

    /// <summary>Attack factor of each awakening in place of the one before, the sum of muscle levels it asks for, and its area.</summary>
    static readonly (int factor, int muscles, int area)[] AwakeningRows =
        [(2, 100, 5), (6, 350, 8), (24, 800, 12), (120, 1500, 16), (720, 2500, 20)];

    public static int Rank(int number) => IdPreset.Peerage + number;

    public static dCharAttack[] Attacks() => [.. Enumerable.Range(1, AttackLevels).Select(level => new dCharAttack
    {
        level = level,
        attack = (long)(10 * Math.Pow(1.008, level - 1)) + level - 1,
        costType1 = eGoods.Gold,
        costValue1 = Curve.Round(10 * Math.Pow(1.014, level - 1)),
    })];

    /// <summary>The attack, then power and chance of each special skill: the order of the cards.</summary>
    public static dSkill[] Skills() =>
    [
        Skill(IdPreset.Skill_CharAtk, maxLv: AttackLevels),
        .. SkillRows.SelectMany((row, i) => SpecialSkill(IdPreset.Skill_Skill1 + 10 * i, row)),
    ];

    public static dMuscle[] Muscles() => [.. MuscleEffects.Select((effect, i) => new dMuscle
    {
        id = IdPreset.Muscle + i + 1,
        name = $"muscle{i + 1}",
        path = $"{IdPreset.Muscle + i + 1}",
        abilityId = effect,
        maxLv = 1000,
        initValue = effect is eEffectType.BaseAtk or eEffectType.GoldBuff or eEffectType.CriticalPower ? 0 : dConst.RateMax,
        incValue = effect == eEffectType.BaseAtk ? 10 : 10000,
        costType = eGoods.Protein,
        costValue = 10,
        costInc = 1,
    })];

    public static dAwaken[] Awakenings() => [.. AwakeningRows.Select((row, i) => new dAwaken
    {
        id = IdPreset.Awaken + i + 1,
        name = $"awaken{i + 1}",
        path = $"{IdPreset.Awaken + i + 1}",
        abilityId = eEffectType.AtkBuff,
        abilityValue = row.factor * dConst.RateMax,
        muscleValue = row.muscles,
        openArea = row.area,
        openStage = 1,
    })];

    /// <summary>Five effects take turns.</summary>
    public static dPeerage[] Peerages() => [.. Enumerable.Range(1, Ranks).Select(number =>
    {
        var (effect, value) = (number % 5) switch
        {
            1 => (eEffectType.BaseAtk, 5 * number * number),
            2 => (eEffectType.GoldBuff, 50000),
            3 => (eEffectType.CriticalPower, 100000),
            4 => (eEffectType.OfflineReward, 3600),
            _ => (eEffectType.CriticalRate, 5000),
        };
        return new dPeerage
        {
            id = Rank(number),
            name = $"peerage_{Rank(number)}",
            path = $"p{number:000}",
            minExp = (long)Math.Ceiling(2 * Math.Pow(number - 1, 2.4)),
            abilityId = effect,
            value = value,
        };
    })];

    public static dSkin[] Skins()
    {
        const int count = 5;
        return [.. Enumerable.Range(1, count).Select(number => new dSkin
        {
            id = IdPreset.Skin + number,
            path = $"s{number:000}",
            name = $"s{number:000}",
            sortOrder = count + 1 - number,
        })];
    }

    static IEnumerable<dSkill> SpecialSkill(int id, (double power, double gain, double powerPrice, int chance, double chancePrice, int opensAt) row)
    {
        var power = Skill(id + IdPreset.Skill_SkillAtkMod, maxLv: 2000);
        power.initValue = (long)Math.Round(row.power * Million);
        power.incValue = (long)Math.Round(row.gain * Million);
        power.costValue1 = new BigInteger(row.powerPrice);
        power.incCost1Per = 1030000;

        var chance = Skill(id + IdPreset.Skill_SkillRateMod, maxLv: 101);
        chance.isProb = true;
        chance.initValue = row.chance;
        chance.incValue = 1000;
        chance.costValue1 = new BigInteger(row.chancePrice);
        chance.incCost1Per = 1090000;

        power.openSkill1 = chance.openSkill1 = IdPreset.Skill_CharAtk;
        power.openSkillLv1 = chance.openSkillLv1 = row.opensAt;
        return [power, chance];
    }

    static dSkill Skill(int id, int maxLv) =>
        new() { id = id, name = $"skill_{id}", path = $"{id}", maxLv = maxLv, costType1 = eGoods.Gold };
}
