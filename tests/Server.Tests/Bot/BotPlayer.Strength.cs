/*
 * Works out the bot's damage from his levels, gear, rank and companions. Recount gathers the
 * effects of rank, relics, muscles and party in a dictionary and two party numbers, and
 * DamageASecond reads them together with skill levels, gear and awakening, which it takes as they
 * are at that moment. After a change of rank, relics, muscles or companions the result is
 * therefore stale until Recount has run. MeanBlow supplies the average hit, so no luck enters the
 * figure.
 */
using XemDataFormat;
using static XemDataFormat.eEffectType;

namespace Server.Tests.Bot;

/// <content>How strong the bot is.</content>
internal sealed partial class BotPlayer
{
    /// <summary>
    /// Dividing by it turns the whole-number rates of the tables into plain fractions.
    /// </summary>
    const double Million = dConst.RateMax;
    const double NormalClip = 0.40;
    const double SkillClip = 0.95;
    const double Pause = 0.15;

    /// <summary>Seconds that a companion stays on the field for its blows.</summary>
    const double ComradeStay = 5;

    /// <summary>Effects that multiply; all others add up.</summary>
    static readonly HashSet<eEffectType> Factors =
        [AtkBuff, BossDamage, NormalDamage, DgDamage, Skill1Power, Skill2Power, Skill3Power, Skill4Power, Skill5Power, SkillAllPower];

    /// <summary>
    /// Place 0 is the hero's attack. Skill n has its power at 2n - 1 and its chance at 2n, so skill
    /// 5 uses places 9 and 10.
    /// </summary>
    readonly int[] skills = [1, .. new int[10]];
    readonly int[] muscles = [.. System.sysMuscle!.Select(_ => 1)];
    readonly int[] relics = new int[System.sysRelic!.Length];
    readonly int[] comrades = new int[System.sysComrade!.Length];
    readonly BotGear weapons;
    readonly BotGear costumes;
    readonly Dictionary<eEffectType, double> effects = [];
    int awake;
    long rankExperience;
    int rank;
    double partyAttack;
    double partyBlows;

    double GoldFactor => 1 + Bonus(GoldBuff) + GearRules.GoldBonus(System.sysCostume![costumes.Worn], GearKind.Costume(Constants), costumes.Level) / Million;

    double StageGold => (double)System.sysStage![Step].rewardsNormal[0].value * GoldFactor;

    double Speed => 1 + Bonus(AtkSpeed);

    double CriticalChance => Math.Min(1, Constants.criticalRateBase / Million + Bonus(CriticalRate));

    double CriticalFactor => 1 + Constants.criticalPowerBase / Million + Bonus(CriticalPower);

    double Awakening => awake == 0 ? 1 : (double)System.sysAwake![awake - 1].abilityValue / Million;

    /// <summary>The hero's own attack, without his companions and without what counts in one place only.</summary>
    double Attack => (SkillRules.Attack(System.sysCharacter!, skills[0]).attack + effects.GetValueOrDefault(BaseAtk))
        * weapons.Factor * costumes.Factor * Awakening * Factor(AtkBuff);

    /// <summary>Mean damage a second against something that stands long. The place names the factor that counts there.</summary>
    double DamageASecond(eEffectType place)
    {
        var (power, time) = MeanBlow();
        // Critical hits enter as a mean: a chance of 0.2 and a factor of 2.5 give 1 + 0.2 * 1.5 =
        // 1.3.
        var hero = Attack * partyAttack * Factor(place) * power / time * (1 + CriticalChance * (CriticalFactor - 1));
        // The companions' part leaves out partyAttack and the factor of the place. Their levels
        // count by the hundredth: a sum of 50 gives 150 / 100 = 1.5.
        var battlePower = Attack * power * Math.Pow(100, Bonus(CriticalRate)) * (100 + comrades.Sum()) / 100;
        return hero + battlePower * partyBlows;
    }

    double Bonus(eEffectType effect) => effects.GetValueOrDefault(effect) / Million;

    double Factor(eEffectType effect) => effects.GetValueOrDefault(effect, 1);

    /// <summary>Mean power and time of a blow. The strongest skill tries its chance first.</summary>
    (double power, double time) MeanBlow()
    {
        var (left, power, time) = (1.0, 0.0, 0.0);
        for (var number = dConst.SkillCount; number > 0; number--)
        {
            // A skill gets its chance of what the stronger ones left: 0.2 for skill 5 and 0.5 for
            // skill 4 give shares of 0.2 and 0.4. The rest at the end is a plain hit of power 1.
            var share = left * SkillChance(number);
            left -= share;
            power += share * SkillPower(number);
            time += share * (SkillClip / Speed + Pause);
        }

        return (power + left, time + left * (NormalClip / Speed + Pause));
    }

    double SkillChance(int number) => SkillRules.Value(System.sysSkill![2 * number], skills[2 * number] > 0, skills[2 * number]) / Million;

    double SkillPower(int number) => SkillRules.Value(System.sysSkill![2 * number - 1], skills[2 * number - 1] > 0, skills[2 * number - 1]) / Million
        * Factor(SkillAllPower) * Factor(Skill1Power + number - 1);

    /// <summary>Sums up the effects of everything but the hero's own levels and his gear.</summary>
    void Recount()
    {
        effects.Clear();
        foreach (var (effect, value) in PeerageRules.Effects(System.sysPeerage!, rank))
        {
            Add(effect, value);
        }

        foreach (var (relic, level) in System.sysRelic!.Zip(relics).Where(owned => owned.Second > 0))
        {
            Add(relic.abilityId, RelicRules.Effect(relic, level));
        }

        foreach (var (muscle, level) in System.sysMuscle!.Zip(muscles).Where(_ => HasMuscles))
        {
            Add(muscle.abilityId, MuscleRules.Value(muscle, level));
        }

        (partyAttack, partyBlows) = (1, 0);
        // Companions come last, because Join reads the ComradePower bonus that the sources above
        // may have raised.
        foreach (var i in Party())
        {
            Join(System.sysComrade![i], comrades[i]);
        }
    }

    void Add(eEffectType effect, double value)
    {
        if (Factors.Contains(effect))
        {
            // A missing factor starts at 1, a missing sum at 0. Max keeps a value below one whole
            // from weakening him.
            effects[effect] = Factor(effect) * Math.Max(1, value / Million);
        }
        else
        {
            effects[effect] = effects.GetValueOrDefault(effect) + value;
        }
    }

    /// <summary>The places of the party open with areas and ranks. Those who strike fill them first, the highest grades before others.</summary>
    IEnumerable<int> Party()
    {
        var places = Enumerable.Range(0, 3).Count(i => area >= Constants.partyOpenAreas[i] && System.sysPeerage![rank].id >= Constants.partyOpenPeerages[i]);
        return Enumerable.Range(0, comrades.Length)
            .Where(i => comrades[i] > 0)
            .OrderByDescending(i => Skill(System.sysComrade![i].activeSkill).abilityId == ComradeAtk)
            .ThenByDescending(i => System.sysComrade![i].grade)
            .Take(places);
    }

    static dComradeSkill Skill(int id) => Array.Find(System.sysComradeSkill!, row => row.id == id)!;

    void Join(dComrade comrade, int level)
    {
        var (active, passive) = (Skill(comrade.activeSkill), Skill(comrade.passiveSkill));
        var value = ComradeRules.Value(comrade, active, level) / Million;
        if (active.abilityId == ComradeAtk)
        {
            // A value of 2 with 3 blows and a reuse time of 10 gives 2 * 3 / (10 + 5) = 0.4,
            // before the bonus.
            partyBlows += value * active.attackRepeat / (active.reuseTime + ComradeStay) * (1 + Bonus(ComradePower));
        }
        else
        {
            // The buff is spread over the time it is off. With a share of 0.25 a factor of 1.8
            // becomes 1 + 0.8 * 0.25 = 1.2, while GoldBuff is a sum and simply shrinks from 0.4 to
            // 0.1.
            var share = active.duration / (active.duration + active.reuseTime);
            Support(active.abilityId, active.abilityId == GoldBuff ? value * share : 1 + (value - 1) * share);
        }

        Support(passive.abilityId, ComradeRules.Value(comrade, passive, level) / Million);
    }

    void Support(eEffectType effect, double value)
    {
        if (effect == AtkBuff)
        {
            // Kept apart from the effects, so that Attack, and with it the companions' own blows,
            // stays free of it.
            partyAttack *= value;
        }
        else
        {
            // Add expects the scale of the tables, so the division made in Join is undone.
            Add(effect, value * Million);
        }
    }
}
