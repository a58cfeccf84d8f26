/*
 * Turns what the bot has earned into strength. SpendGold weighs gear and skills by the damage they
 * add for their price and buys the best until it is too dear, while Spend uses up diamonds, relic
 * copies, soul stones and protein. Both change levels that the damage formula reads. Relics,
 * companions, muscles and rank reach it through stored sums, so Recount must follow when they
 * change. WorthOfRoads measures a road by taking its levels away for a moment and putting them
 * back.
 */
using XemDataFormat;

namespace Server.Tests.Bot;

/// <content>What the bot buys with gold, stones and protein.</content>
internal sealed partial class BotPlayer
{
    /// <summary>Levels are bought in steps of this part of the level.</summary>
    const int StepPart = 60;

    static readonly dShop[] TaxBoxes = [.. System.sysShop!.Where(row => row.shopType == eShopType.TaxBox)];

    double gold = 100;
    double soulStones;
    double relicStones;
    double protein;
    readonly int[] relicCopies = new int[System.sysRelic!.Length];
    readonly int[] relicFails = new int[System.sysRelic!.Length];

    bool HasMuscles => IsReached(Constants.muscleOpenArea, Constants.muscleOpenStage);

    /// <summary>Buys whatever brings the most strength for its gold, and saves up for it when it is too dear.</summary>
    void SpendGold()
    {
        while (true)
        {
            OpenSkills();
            var best = Offers().MaxBy(offer => offer.worth);
            if (best.price > gold)
            {
                return;
            }

            gold -= best.buy();
        }
    }

    IEnumerable<(double worth, double price, Func<double> buy)> Offers()
    {
        yield return Offer(weapons);
        yield return Offer(costumes);
        var before = Math.Log(DamageASecond(eEffectType.BossDamage));
        for (var i = 0; i < skills.Length; i++)
        {
            var row = System.sysSkill![i];
            // At level 120 this gives 1 + 120 / 60 = 3 steps, fewer if the maximum is nearer. The
            // loop has one i for its whole run, so the purchase needs its own copy of the index.
            var (skill, steps) = (i, Math.Min(1 + skills[i] / StepPart, row.maxLv - skills[i]));
            if (skills[i] > 0 && steps > 0)
            {
                var price = Enumerable.Range(skills[i], steps).Sum(level => SkillPrice(row, level));
                // Raised for a moment to read the damage, and put back before the yield, so that
                // the buyer sees the true levels. Skill levels enter the formula directly, without
                // a Recount.
                skills[i] += steps;
                var worth = (Math.Log(DamageASecond(eEffectType.BossDamage)) - before) / price;
                skills[i] -= steps;
                yield return (worth, price, () => Raise(skill, steps, price));
            }
        }
    }

    static (double worth, double price, Func<double> buy) Offer(BotGear gear)
    {
        // The logarithm makes factors comparable: a gain of 1.10 for 100 gold is worth 0.00095, a
        // gain of 1.05 for 40 gold 0.00122, so the second wins.
        var (price, gain) = gear.NextLevel;
        return (Math.Log(gain) / price, price, gear.Try);
    }

    static double SkillPrice(dSkill row, int level) => (double)(row.id == IdPreset.Skill_CharAtk
        ? SkillRules.Attack(System.sysCharacter!, level).costValue1
        : SkillRules.Price(row, level));

    /// <summary>Every level of the hero is a step towards his next rank.</summary>
    double Raise(int skill, int steps, double price)
    {
        skills[skill] += steps;
        rankExperience += steps;
        var reached = PeerageRules.IndexOf(System.sysPeerage!, rankExperience);
        if (reached > rank)
        {
            // A higher rank changes the stored effects and may open a place in the party, hence
            // the Recount.
            rank = reached;
            Recount();
        }

        return price;
    }

    /// <summary>The box of his rank, once a day.</summary>
    void TakeTaxBox()
    {
        diamonds += (double)TaxBoxes[rank].rewards[0].rewardValue;
        tickets++;
    }

    void OpenSkills()
    {
        for (var i = 1; i < skills.Length; i++)
        {
            if (skills[i] == 0 && skills[0] >= System.sysSkill![i].openSkillLv1)
            {
                skills[i] = 1;
            }
        }
    }

    /// <summary>Spends everything but gold, cheapest first.</summary>
    void Spend()
    {
        if (isCollector)
        {
            ClaimAchievements();
        }

        DrawForDiamonds();
        RaiseRelics();
        // A companion he lacks has level 0 and gets the highest price an int can hold, which keeps
        // the stones for those he owns.
        RaiseLowest(comrades, ref soulStones, i => comrades[i] > 0 ? ComradeRules.Need(System.sysComrade![i], comrades[i]) : int.MaxValue, i => System.sysComrade![i].maxLv);
        if (HasMuscles)
        {
            RaiseLowest(muscles, ref protein, i => MuscleRules.Price(System.sysMuscle![i], muscles[i]), i => System.sysMuscle![i].maxLv);
            while (awake < System.sysAwake!.Length && muscles.Sum() >= System.sysAwake[awake].muscleValue && area >= System.sysAwake[awake].openArea)
            {
                awake++;
            }
        }

        weapons.ComposeAndWear();
        costumes.ComposeAndWear();
        Recount();
    }

    static void RaiseLowest(int[] levels, ref double balance, Func<int, int> price, Func<int, int> maxLevel)
    {
        while (true)
        {
            // Finished levels count as the dearest. If everything is finished, MinBy still returns
            // an index, so the level is checked again before paying.
            var cheapest = Enumerable.Range(0, levels.Length).MinBy(i => levels[i] < maxLevel(i) ? price(i) : int.MaxValue);
            if (levels[cheapest] >= maxLevel(cheapest) || price(cheapest) > balance)
            {
                return;
            }

            balance -= price(cheapest);
            levels[cheapest]++;
        }
    }

    /// <summary>Uses every copy: for a certain level while there are stones, else for a try.</summary>
    void RaiseRelics()
    {
        for (var i = 0; i < relics.Length; i++)
        {
            var row = System.sysRelic![i];
            for (; relicCopies[i] > 0 && relics[i] < row.maxLv; relicCopies[i]--)
            {
                var price = RelicRules.StonePrice(Constants, row, relics[i]);
                // With 100 stones and a price of 30 the level is certain and 70 stones stay. With
                // 20 stones none are spent and the roll decides. The failures since the last
                // success go into its rate. Copies of a finished relic are kept.
                var isCertain = price <= relicStones;
                relicStones -= isCertain ? price : 0;
                var isRaised = isCertain || random.Next(dConst.RateMax) < GearRules.Rate(GearKind.Relic(Constants), relics[i], relicFails[i]);
                relics[i] += isRaised ? 1 : 0;
                relicFails[i] = isRaised ? 0 : relicFails[i] + 1;
            }
        }
    }

    /// <summary>What each road of growth multiplies his strength by.</summary>
    Dictionary<string, double> WorthOfRoads()
    {
        var held = rank;
        return new()
        {
            ["hero"] = Worth(skills, 0),
            ["gear"] = weapons.Factor * costumes.Factor,
            ["relics"] = Worth(relics, 0),
            ["companions"] = Worth(comrades, 0),
            ["muscles"] = Worth(muscles, 1),
            ["awakening"] = Awakening,
            ["ranks"] = Worth(() => rank = 0, () => rank = held),
        };
    }

    double Worth(int[] levels, int none)
    {
        // Array.Fill overwrites the levels in place, so a copy is needed to bring them back.
        int[] held = [.. levels];
        return Worth(() => Array.Fill(levels, none), () => held.CopyTo(levels, 0));
    }

    double Worth(Action takeAway, Action giveBack)
    {
        var strong = DamageASecond(eEffectType.BossDamage);
        takeAway();
        // The first Recount lets the loss show in the damage, the second brings the effects back
        // for whatever is measured next.
        Recount();
        var weak = DamageASecond(eEffectType.BossDamage);
        giveBack();
        Recount();
        return strong / weak;
    }
}
