/*
 * Checks how BuffManager combines relics, gear, companions and advertisement bonuses into attack,
 * gold, critical power and battle power. Rates are in millionths, so 1500000 turns 1000 into 1500.
 * The tests set bonuses on the one shared instance and read the totals from its Calc methods,
 * which also depend on the mode in BattleHandler.TypeNow and on the tables in DataHandler. Cast
 * buffs run out by engine time, and ControlBuffTime is what removes them.
 */
namespace SpiltInk.Tests;

public class BuffTests : HubTest
{
    const int Relic = IdPreset.Relic + 1;
    readonly BuffManager buffs = BuffManager.Instance;

    public BuffTests()
    {
        DataHandler.SkillPlay = new cSkillPlay();
        // The mode decides which bonuses count, so it is fixed here and does not depend on the
        // test before.
        BattleHandler.TypeNow = BattleType.Stage;
        buffs.Init();
    }

    [Fact]
    public void EveryThingGivesItsLatestValueOnce()
    {
        buffs.SetRelicBuff(Relic, eEffectType.AtkBuff, 1200000);
        // Setting the same relic again replaces its value: 1200000 and 300000 make 1500000, not
        // 2700000.
        buffs.SetRelicBuff(Relic, eEffectType.AtkBuff, 1200000);
        buffs.SetRelicBuff(Relic + 1, eEffectType.AtkBuff, 300000);
        buffs.SetRelicBuff(Relic + 2, eEffectType.BaseAtk, 7);
        Assert.Equal(1500, buffs.CalcAllAtk(1000));
        Assert.Equal(0, buffs.GetRelicBuffValue(eEffectType.BaseAtk));

        buffs.ResetAll();
        buffs.Init();
        Assert.Equal(1000, buffs.CalcAllAtk(1000));
        buffs.SetRelicBuff(Relic, eEffectType.AtkBuff, 900000);
        buffs.SetWeaponAtk(900000);
        // One of the two rates of 0.9 has no effect, as both multiplied would give 810.
        Assert.Equal(900, buffs.CalcAllAtk(1000));
    }

    [Fact]
    public void CastBuffsEndApart()
    {
        buffs.AddComradeBuff(eEffectType.AtkBuff, 1, 1500000, 1);
        buffs.AddComradeBuff(eEffectType.AtkBuff, 2, 1300000, 2);
        // A cast buff below one is left out: 1.5 and 1.3 add 0.5 and 0.3 to make 1.8, and 0.9
        // takes nothing away. Gold rates count in full on top of one, so 500000 gives 1500.
        buffs.AddComradeBuff(eEffectType.AtkBuff, 3, 900000, 2);
        buffs.AddComradeBuff(eEffectType.GoldBuff, 4, 500000, 2);
        buffs.AddComradeBuff(eEffectType.AtkSpeed, 5, 9000000, 2);
        Assert.Equal((1800, 1500), (buffs.CalcAllAtk(1000), buffs.CalcAllGold(1000)));

        // The first buff lasts one second and ends here; those of two seconds end after the next
        // 1.2.
        Pass(1.2f);
        Assert.Equal((1300, 1500), (buffs.CalcAllAtk(1000), buffs.CalcAllGold(1000)));
        Pass(1.2f);
        Assert.Equal((1000, 1000), (buffs.CalcAllAtk(1000), buffs.CalcAllGold(1000)));

        buffs.AddComradeBuff(eEffectType.AtkBuff, 1, 1500000, 1);
        buffs.ResetComradeBuffActive();
        Assert.Equal(1000, buffs.CalcAllAtk(1000));
    }

    [Fact]
    public void PartyGivesItsPassivesUntilItChanges()
    {
        // A passive adds its distance from one and may lower the sum: 0.5 less 0.1 gives 1.4. Zero
        // and negative values are ignored.
        foreach (var value in new[] { 1500000, 900000, 0, -5 })
        {
            buffs.AddComradePassive(eEffectType.AtkBuff, value);
        }

        Assert.Equal(1400, buffs.CalcAllAtk(1000));
        buffs.ResetComradePassive();
        Assert.Equal(1000, buffs.CalcAllAtk(1000));
    }

    /// <summary>Each kind of bonus has a prime factor of its own, so that the product tells which ones count.</summary>
    [Theory]
    [InlineData(BattleType.Stage, 2 * 17, 1 + 2 + 4, 1 + 1 + 8)]
    [InlineData(BattleType.EpicStage, 3 * 5 * 17, 1 + 2 + 4, 1 + 1 + 8)]
    [InlineData(BattleType.BossStage, 3 * 5 * 17, 1 + 2 + 4, 1 + 1 + 8)]
    [InlineData(BattleType.Tower, 7 * 17, 1, 1 + 1 + 8)]
    [InlineData(BattleType.GoldDg, 7 * 17, 1 + 2 + 4, 1 + 1 + 8)]
    [InlineData(BattleType.DiaDg, 7 * 17, 1, 1 + 1 + 8)]
    [InlineData(BattleType.RelicDg, 7 * 17, 1 + 2 + 4, 1 + 1 + 8)]
    [InlineData(BattleType.Ready, 1, 1 + 2 + 4, 1 + 1)]
    [InlineData(BattleType.PVP, 1, 1 + 2 + 4, 1 + 1)]
    public void ModeDecidesWhichBonusesCount(BattleType mode, int attack, int gold, int critical)
    {
        const int once = 1000000;
        // Critical power adds up instead: 1 for the hit, 1 for this base and 8 from the
        // advertisement, which Ready and PVP leave out although they keep the advertisement's
        // gold. On a boss stage the attack is 3 * 5 * 17 = 255, without the 2 for normal monsters
        // and the 7 for dungeons.
        DataHandler.Const.criticalPowerBase = once;
        buffs.SetRelicBuff(Relic, eEffectType.NormalDamage, 2 * once);
        buffs.SetMuscleReinforceBuffValue(1, eEffectType.BossDamage, 3 * once);
        buffs.AddComradeBuff(eEffectType.BossDamage, 1, 5 * once, 9);
        buffs.AddComradePassive(eEffectType.DgDamage, 7 * once);
        buffs.AddComradePassive(eEffectType.GoldBuff, 2 * once);
        buffs.SetAdsBuff(eEffectType.GoldBuff, 4 * once);
        buffs.SetAdsBuff(eEffectType.AtkBuff, 17 * once);
        buffs.SetAdsBuff(eEffectType.CriticalPower, 8 * once);

        // The mode changes after the bonuses are set, so it has to be consulted when a total is
        // calculated.
        BattleHandler.TypeNow = mode;

        Assert.Equal((attack, gold, critical), (buffs.CalcAllAtk(1), buffs.CalcAllGold(1), buffs.CalcAllCriticalPower(1)));
    }

    [Fact]
    public void FeverAndTimesFollowTheRelics()
    {
        DataHandler.Const.feverPowerBase = 5;
        buffs.SetRelicBuff(1, eEffectType.FeverMaxDec, 200000);
        buffs.SetRelicBuff(2, eEffectType.FeverUpInc, 500000);
        buffs.SetRelicBuff(3, eEffectType.FeverPower, 1000000);
        buffs.SetRelicBuff(4, eEffectType.BossTime, 500000);
        buffs.SetRelicBuff(5, eEffectType.ComradePower, 1000000);

        // The fever needs a fifth less, 800, and fills half as fast again, 15.
        Assert.Equal((800, 15), (buffs.FeverStepMax, buffs.FeverStepUp));
        // Fever power is 10 * 5, doubled by the relic to 100; a boss time of 30 grows by half to
        // 45.
        Assert.Equal((100, 45f), (buffs.CalcAllFeverPower(10), buffs.CalcAllBossTime(30)));
        buffs.biBattlePower = 1000;
        // A companion's rate of 0.3 on a battle power of 1000 gives 300, which the relic doubles.
        Assert.Equal(600, buffs.CalcComradeDamage(300000));
    }

    [Theory]
    [InlineData(999999, 999999, false)]
    [InlineData(999999, 999998, true)]
    [InlineData(1000000, 999999, true)]
    public void HitIsCriticalByChance(int chance, int draw, bool isCritical)
    {
        DataHandler.Const.criticalRateBase = chance;
        // A hit is critical when the draw lies below the chance, so an equal draw fails and a
        // chance of 1000000 beats even the draw of 999999.
        Draw(draw);

        Assert.Equal((isCritical, isCritical), (buffs.IsCritical(), buffs.IsCriticalPvp(0)));
    }

    [Theory]
    [InlineData(0, 0, 1000)]
    [InlineData(500000, 0, 10000)]
    [InlineData(1000000, 0, 100000)]
    [InlineData(0, 50, 1500)]
    public void BattlePowerGrowsWithCriticalChanceAndCompanions(int critical, int comradeLevels, int power)
    {
        // Fifty companion levels add half to the power, one percent a level. A critical chance of
        // one half multiplies it by 10 and a certain one by 100.
        DataHandler.ComradeTotalLevel = comradeLevels;
        buffs.SetRelicBuff(1, eEffectType.CriticalRate, critical);
        buffs.CalcBattlePower();

        Assert.Equal(power, buffs.GetBattlePower());
        // A chance 900 times beyond certainty must not make the power overflow to zero or below.
        buffs.SetRelicBuff(1, eEffectType.CriticalRate, 900000000);
        Assert.True(buffs.GetBattlePower() > 0);
    }

    [Fact]
    public void LaterSkillsGetTheRestOfTheChance()
    {
        DataHandler.SkillPlay = new cSkillPlay([new(IdPreset.Skill_Skill1Rate, true, 1), new(IdPreset.Skill_Skill2Atk, true, 1)]);
        buffs.SetRelicBuff(1, eEffectType.Skill2Power, 2000000);

        var worth = buffs.CalcSkillExpectValue(
        [
            new(OstAnimState.Skill3, IdPreset.Skill_Skill3, 1, 9000000L, 1000000),
            new(OstAnimState.Skill1, IdPreset.Skill_Skill1, 1, 3000000L, 500000),
            new(OstAnimState.Skill2, IdPreset.Skill_Skill2, 1, 4000000L, 500000),
        ]);

        // Skill 1 comes half the time: 0.5 * 3000000. Skill 2 gets half of the remaining half, and
        // its relic doubles it: 0.25 * 8000000. The last quarter is worth a plain hit, 250000;
        // Skill 3 adds nothing, and the order of the list does not matter.
        Assert.Equal(1500000 + 2000000 + 250000, worth);
        // Without skills a hit is worth exactly one.
        Assert.Equal(1000000, buffs.CalcSkillExpectValue(null));
    }

    [Fact]
    public void DuelTakesTheBestGearOwned()
    {
        DataHandler.Weapons = [new() { id = 1, attack = 2000000 }, new() { id = 2, attack = 3000000 }];
        DataHandler.WeaponPlay = new cWeaponPlay([new(1, true, 0, 1), new(2, true, 0, 1)]);
        DataHandler.Costumes = [new() { id = 1, attack = 1000000 }];
        DataHandler.CostumePlay = new cCostumePlay([new(1, true, 0, 1)]);
        buffs.SetWeaponAtk(2000000);

        var spec = buffs.GetPvpSpecBest(null)!;
        // The best spec uses weapon 2, with a rate of 3, although weapon 1 is worn; the player's
        // own battle power stays at 2000.
        Assert.Equal((3000, 3000, 2000), (spec.attack, spec.battlePower, buffs.GetBattlePower()));
        // Null means that the given spec is already the best, so there is nothing to replace.
        Assert.Null(buffs.GetPvpSpecBest(spec));
        Assert.Equal(2000, buffs.GetPvpSpecCur(spec)!.attack);

        // A changed look alone is enough to make a new spec, even with the same gear.
        DataHandler.PlayData.weaponView = IdPreset.None;
        Assert.Equal(IdPreset.None, buffs.GetPvpSpecBest(spec)!.weaponView);
    }

    [Fact]
    public void SteadyPlayAllocatesNothing()
    {
        // This value does not fit into 64 bits, so the sums must stay free of garbage for very
        // large numbers too.
        var gold = BigInteger.Pow(10, 30);
        buffs.biBattlePower = gold;
        buffs.iCostumeGold = 500000;
        Assert.Equal(0, GarbageOf(Play));

        void Play()
        {
            buffs.CalcAllGold(gold);
            buffs.CalcAllCriticalPower(gold);
            buffs.CalcComradeDamage(1500000);
            buffs.CalcComradeDamage(2500000);
            buffs.IsCritical();
            buffs.ControlBuffTime();
        }
    }

    /// <summary>
    /// Time has to move before ControlBuffTime runs, as that call ends the buffs whose time is up.
    /// </summary>
    void Pass(float seconds)
    {
        Engine.Step(seconds);
        buffs.ControlBuffTime();
    }
}
