/*
 * Checks how companions fight beside the hero: how often and whom they hit, how they take a slot,
 * and how their cooldowns run. The constructor fills the companion tables, registers the hero and
 * lays out four living sandbags, which each test sorts into the monster lists it needs. Appear
 * copies a companion from his template and starts him; his hits then show up in the bags. The
 * tables must be filled before a companion gets his data, since his skill rows are found through
 * them.
 */
namespace SpiltInk.Tests;

public class CompanionTests : FightTest
{
    const int Full = cSkillInfo.FullRate;
    const int Key = IdPreset.Comrade + 1;

    readonly List<Sandbag> bags;

    public CompanionTests()
    {
        DataHandler.Comrades =
        [
            new dComrade { id = Key, path = "f001", activeSkill = 1, passiveSkill = 2 },
            new dComrade { id = Key + 1, path = "f006", activeSkill = 3, passiveSkill = 2 },
        ];
        Index(DataHandler.ComradeIds, DataHandler.Comrades.Select(row => row.id));
        // Skill 1 strikes three times for half the attack, so 500 at a power of 1000. Skills 1 and
        // 3 differ in reuse time, 20 against 10, which lets the slot test tell the companions
        // apart.
        DataHandler.ComradeSkills =
        [
            new dComradeSkill { id = 1, type = eSkillType.Active, abilityId = eEffectType.ComradeAtk, value1 = Full / 2, attackRepeat = 3, attackRange = 7, reuseTime = 20 },
            new dComradeSkill { id = 2, type = eSkillType.Passive, abilityId = eEffectType.AtkBuff, value1 = 2 * Full },
            new dComradeSkill { id = 3, type = eSkillType.Active, abilityId = eEffectType.ComradeAtk, value1 = Full, attackRepeat = 1, attackRange = 1, reuseTime = 10 },
        ];
        Index(DataHandler.ComradeSkillIds, DataHandler.ComradeSkills.Select(row => row.id));
        DataHandler.ComradePlay = new cComradePlay([new(Key, true, 1, 0), new(Key + 1, true, 1, 0)]);
        BuffManager.Instance.biBattlePower = 1000;
        PictureTables.Provide();
        new SceneObject("battle").Add<BattleHandler>();
        CreatureHandler.SetOstrel(Ost);
        bags = [.. Enumerable.Range(0, 4).Select(i => new SceneObject($"bag{i}").Add<Sandbag>())];
        // Companions pass over a dead bag, as the first test shows with bags[1], so the bags must
        // start alive.
        bags.ForEach(bag => bag.bDead = false);
    }

    [Fact]
    public void CompanionComesHitsAsOftenAsHisSkillSaysAndLeaves()
    {
        CreatureHandler.stageMonsterList.AddRange(bags);
        Ost.monoTarget = bags[2];
        bags[1].bDead = true;
        var comrade = Appear("f001", Key);
        Assert.Equal(5, comrade.attackRange);
        // A range of 2 lets him reach two living bags. Of the four, bags[1] is dead and bags[3]
        // comes too late in the list, which leaves bags[0] and bags[2] with three hits each.
        comrade.attackRange = 2;

        Pass(5);

        Assert.Equal([3, 0, 3, 0], bags.Select(bag => bag.Hits.Count));
        // Half of 1000 is 500, and the last field carries the companion's id, which tells his hits
        // from the hero's.
        Assert.Equal((500, false, 0, Key), bags[2].Hits[0]);
        Assert.Equal((true, false), (comrade.isEnd, comrade.Object.ActiveSelf));

        // The end state is cleared before he is shown again; the second visit adds three hits to
        // the first three.
        comrade.ResetEndState();
        comrade.Object.SetActive(true);
        Pass(5);
        Assert.Equal(6, bags[0].Hits.Count);
    }

    /// <summary>Whom a companion hits: the modes with several monsters, those with one, and those that are the hero's alone.</summary>
    [Theory]
    [InlineData(BattleType.Stage, "0 1 2 3")]
    [InlineData(BattleType.GoldDg, "0 1")]
    [InlineData(BattleType.EquipDg, "1 2")]
    [InlineData(BattleType.ThemeDg, "2 3")]
    [InlineData(BattleType.BossStage, "0")]
    [InlineData(BattleType.Tower, "1")]
    [InlineData(BattleType.DiaDg, "2")]
    [InlineData(BattleType.RelicDg, "3")]
    [InlineData(BattleType.SoulDg, "")]
    [InlineData(BattleType.ProteinDg, "")]
    [InlineData(BattleType.PVEBattle, "")]
    [InlineData(BattleType.PVP, "")]
    public void ModeDecidesWhomCompanionsHit(BattleType mode, string hit)
    {
        // The lists overlap on purpose: each holds a different set of bags, so the digits of the
        // bags that were hit reveal which list or single monster the mode used.
        CreatureHandler.stageMonsterList.AddRange(bags);
        CreatureHandler.goldDgMonsterList.AddRange(bags[..2]);
        CreatureHandler.equipDgMonsterList.AddRange(bags[1..3]);
        CreatureHandler.themeDgMonsterList.AddRange(bags[2..]);
        (CreatureHandler.stageBossMonster, CreatureHandler.towerMonster) = (bags[0], bags[1]);
        (CreatureHandler.diaDgMonster, CreatureHandler.relicDgMonster) = (bags[2], bags[3]);
        SetMode(mode);

        Appear("f001", Key).NormalAttack();

        Assert.Equal(hit, string.Join(' ', Enumerable.Range(0, 4).Where(i => bags[i].Hits.Count > 0)));
    }

    [Fact]
    public void InFeverCompanionsFollowTheHerosTarget()
    {
        CreatureHandler.stageMonsterList.AddRange(bags);
        Ost.monoTarget = bags[3];
        // All four bags stand in the stage list, yet during fever only the hero's target may be
        // hit, and a direct NormalAttack lands once although the skill repeats three times.
        Ost.onFeverMode = true;

        Appear("f001", Key).NormalAttack();

        Assert.Equal([0, 0, 0, 1], bags.Select(bag => bag.Hits.Count));
    }

    [Fact]
    public void EachCompanionStandsInOneSlotAndBringsHisBonus()
    {
        var comrade = new Comrade { id = Key };
        var other = new Comrade { id = Key + 1 };

        CreatureHandler.SetComrade(comrade, 0);
        CreatureHandler.SetComrade(other, 1);
        Assert.Equal([20, 10, 0], CreatureHandler.comradeCooltimeList);
        // Both companions name passive skill 2, worth twice the attack, but the expected sum is
        // 1000 + 2000 = 3000 and not 5000.
        Assert.Equal(3000, Ost.attackDamage);

        CreatureHandler.FullComradeCooltime();
        Assert.True(CreatureHandler.ComradesCooltimeCheck());
        // Taking slot 2 must empty slot 0, as a companion stands in one slot only. His cooldown
        // starts afresh at 20 while the other's stays at 0.
        CreatureHandler.SetComrade(comrade, 2);
        Assert.Equal([null, other, comrade], CreatureHandler.comradeList);
        Assert.Equal([0, 0, 20], CreatureHandler.comradeCooltimeList);

        // Fifty calls take one second off the cooldown, 0.02 for each call; the tolerance absorbs
        // the summed rounding.
        for (var i = 0; i < 50; i++)
        {
            CreatureHandler.ControlComradeCooltime();
        }
        Assert.Equal(19, CreatureHandler.comradeCooltimeList[2], 0.01f);
        CreatureHandler.ComradeUseActive(Key + 1, 1);
        Assert.Equal(10, CreatureHandler.comradeCooltimeList[1]);
    }

    /// <summary>
    /// Starts a copy so that the shared template stays unused. Data and end state are set while he
    /// is being prepared, before SetActive lets him act.
    /// </summary>
    static Comrade Appear(string path, int key)
    {
        var comrade = Global.GetComradeSTO(path)!.Object.Copy().Get<Comrade>()!;
        comrade.SetComradeData(key, 0);
        comrade.ResetEndState();
        comrade.Object.SetActive(true);
        return comrade;
    }
}
