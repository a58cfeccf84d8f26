namespace XemDataFormat;

/// <summary>Battle power, the one number that stands for a player's strength. Factors and chances are in millionths.</summary>
public static class PowerRules
{
    const int Neutral = dConst.RateMax;
    const float CriticalWorth = 100;

    /// <summary>The hero's five skills, each with the effect that raises it alone.</summary>
    static readonly (int skill, eEffectType power)[] Skills =
    [
        (IdPreset.Skill_Skill1, eEffectType.Skill1Power),
        (IdPreset.Skill_Skill2, eEffectType.Skill2Power),
        (IdPreset.Skill_Skill3, eEffectType.Skill3Power),
        (IdPreset.Skill_Skill4, eEffectType.Skill4Power),
        (IdPreset.Skill_Skill5, eEffectType.Skill5Power),
    ];

    /// <summary>The battle power of given values; the critical chance counts as a power of 100.</summary>
    public static BigInteger Power(
        BigInteger attack, long rankAttack, long weapon, long costume, long relics, long criticalRate, long muscleAttack, long muscles, BigInteger awakening, BigInteger skillWorth, int comradeLevels)
    {
        var critical = MathF.Pow(CriticalWorth, (float)criticalRate / Neutral) * Neutral;
        BigInteger[] factors = [weapon, costume, relics, muscles, long.CreateSaturating(MathF.Round(critical)), skillWorth, awakening];
        var power = factors.Aggregate(attack + rankAttack + muscleAttack, static (power, factor) => power * factor / Neutral);
        return power * (comradeLevels + 100) / 100;
    }

    /// <summary>
    /// What an average blow is multiplied by: the hero uses the first skill of the list whose chance comes up, and
    /// otherwise strikes plainly.
    /// </summary>
    public static BigInteger SkillWorth(IEnumerable<(long rate, BigInteger power)> skills)
    {
        BigInteger expected = 0;
        long used = 0;
        foreach (var (rate, power) in skills)
        {
            var share = (Neutral - used) * rate / Neutral;
            used += share;
            expected += share * power / Neutral;
        }

        return expected + Neutral - used;
    }

    /// <summary>A skill's damage with the relics' bonuses on all skills and on this one, which never lower it.</summary>
    public static BigInteger SkillPower(int skill, BigInteger value, Func<eEffectType, long> relics) =>
        value * Math.Max(Neutral, relics(eEffectType.SkillAllPower)) / Neutral * Math.Max(Neutral, relics(OwnPower(skill))) / Neutral;

    /// <summary>The battle power of a player as his records say, which may lack what he never touched.</summary>
    public static BigInteger Power(dPlayData player, dSystemData tables)
    {
        var (user, constants) = (player.playUser!, tables.constValues!);
        var ranks = PeerageRules.Effects(tables.sysPeerage!, Array.FindIndex(tables.sysPeerage!, row => row.id == user.peerage));
        var relics = Total(
            from play in player.playRelic!
            where play.have
            join row in tables.sysRelic! on play.relicId equals row.id
            select (row.abilityId, RelicRules.Effect(row, play.level)));
        var muscles = Total(
            from row in StageRules.IsReached(user, constants, constants.muscleOpenArea, constants.muscleOpenStage) ? tables.sysMuscle! : []
            select (row.abilityId, MuscleRules.Value(row, Array.Find(player.playMuscle!, play => play.muscleId == row.id)?.level ?? 1)));
        var skills = player.playSkill!.ToDictionary(play => play.skillId);
        return Power(
            SkillRules.Attack(tables.sysCharacter!, skills.GetValueOrDefault(IdPreset.Skill_CharAtk)?.level ?? 1).attack,
            ranks.GetValueOrDefault(eEffectType.BaseAtk),
            Gear(tables.sysWeapon!, player.playWeapon!, GearKind.Weapon(constants), user.weapon),
            Gear(tables.sysCostume!, player.playCostume!, GearKind.Costume(constants), user.costume),
            Math.Max(Neutral, relics(eEffectType.AtkBuff)),
            ranks.GetValueOrDefault(eEffectType.CriticalRate) + relics(eEffectType.CriticalRate),
            muscles(eEffectType.BaseAtk),
            Math.Max(Neutral, muscles(eEffectType.AtkBuff)),
            Array.Find(tables.sysAwake!, row => row.id == user.awake)?.abilityValue ?? Neutral,
            SkillWorth(Blows(skills, tables.sysSkill!, relics)),
            player.playComrade!.Where(play => play.have).Sum(play => play.level));
    }

    /// <summary>The effect that raises one skill's power, by the id of the skill or of its power.</summary>
    public static eEffectType OwnPower(int skill) =>
        Array.Find(Skills, entry => skill == entry.skill || skill == entry.skill + IdPreset.Skill_SkillAtkMod).power;

    /// <summary>The skills that the player has any part of, the strongest first, as the hero tries them.</summary>
    static IEnumerable<(long rate, BigInteger power)> Blows(Dictionary<int, cSkillPlaySub> plays, dSkill[] rows, Func<eEffectType, long> relics)
    {
        return from entry in Skills
               let rateKey = entry.skill + IdPreset.Skill_SkillRateMod
               let powerKey = entry.skill + IdPreset.Skill_SkillAtkMod
               where Has(rateKey) || Has(powerKey)
               let power = Value(powerKey)
               orderby power descending
               select (Value(rateKey), SkillPower(entry.skill, power, relics));

        bool Has(int key) => plays.GetValueOrDefault(key) is { have: true };

        long Value(int key) => Array.Find(rows, row => row.id == key) is { } row ? SkillRules.Value(row, Has(key), plays.GetValueOrDefault(key)?.level ?? 1) : 0;
    }

    static long Gear<TPlay>(GearRow[] rows, TPlay[] plays, in GearKind kind, int worn)
        where TPlay : GearPlaySub, IIdEntry
    {
        var row = Array.Find(rows, row => row.id == worn);
        return row == null ? Neutral : GearRules.Attack(row, kind, Array.Find(plays, play => play.Id == worn)?.level ?? 1);
    }

    static Func<eEffectType, long> Total(IEnumerable<(eEffectType kind, long value)> effects)
    {
        var totals = effects.GroupBy(effect => effect.kind).ToDictionary(group => group.Key, group => group.Sum(effect => effect.value));
        return kind => totals.GetValueOrDefault(kind);
    }
}
