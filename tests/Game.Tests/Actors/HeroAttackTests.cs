/*
 * Checks the hero's attacks on a sandbag: when he strikes again, which blow or skill he picks, how
 * often each one lands, and where his figure stands meanwhile. The constructor opens five skills
 * whose chance is 0, so a test that wants a skill sets its state directly or raises its rate. Draw
 * fixes the outcome of chance, and Pass lets the clips run so that their hits reach the bag. After
 * SetSkills changes the tables, the hero keeps his old numbers until ResetSkillData or
 * SetReinforceData is called.
 */
namespace SpiltInk.Tests;

public class HeroAttackTests : FightTest
{
    const int Full = cSkillInfo.FullRate;

    readonly BattleUIManager screen;

    public HeroAttackTests()
    {
        screen = new SceneObject("screen").Add<BattleUIManager>();
        DataHandler.Const.criticalPowerBase = DataHandler.Const.criticalRateBase = 0;
        // The powers rise from 2 to 6 times the attack of 1000, so the damage alone names the
        // skill, and skill 5 is the strongest.
        SetSkills((1, 0, 2 * Full), (2, 0, 3 * Full), (3, 0, 4 * Full), (4, 0, 5 * Full), (5, 0, 6 * Full));
        Ost.SetData();
        Ost.monoTarget = Bag;
        Draw(Full - 1);
    }

    [Fact]
    public void AutomaticBattleStrikesAgainAfterEachClip()
    {
        screen.bAutoBattle = true;

        Ost.ChangeAnimState(OstAnimState.NormalAttack);
        // The blow lands before 0.39 seconds, the hero is idle at 0.53 and strikes again by 0.57.
        // At about 0.55 seconds a round, the 6 seconds in all allow 10 or 11 hits.
        Pass(0.39f);
        Assert.Single(Bag.Hits);
        Pass(0.14f);
        Assert.Equal((int)OstAnimState.Idle, Ost.GetAnimNum());
        Pass(0.04f);
        Assert.Equal((int)OstAnimState.NormalAttack, Ost.GetAnimNum());
        Pass(5.5f);
        Assert.InRange(Bag.Hits.Count, 10, 11);
        Assert.All(Bag.Hits, hit => Assert.Equal((1000, false, 0, -1), hit));
    }

    /// <summary>On the road the player's taps lead; in the tower and the dungeons the hero goes on by himself.</summary>
    [Theory]
    [InlineData(BattleType.Stage, false, 1)]
    [InlineData(BattleType.BossStage, false, 1)]
    [InlineData(BattleType.Ready, false, 1)]
    [InlineData(BattleType.ThemeDg, false, 1)]
    [InlineData(BattleType.Tower, false, 2)]
    [InlineData(BattleType.RelicDg, false, 2)]
    [InlineData(BattleType.Stage, true, 2)]
    [InlineData(BattleType.BossStage, true, 2)]
    [InlineData(BattleType.Ready, true, 1)]
    [InlineData(BattleType.PVP, true, 2)]
    [InlineData(BattleType.ThemeDg, true, 2)]
    public void ModeDecidesWhetherTheHeroGoesOn(BattleType mode, bool isAutomatic, int hits)
    {
        SetMode(mode);
        screen.bAutoBattle = isAutomatic;

        Ost.CheckSkillAttack();
        // 0.9 seconds are enough for a second blow but not for a third, so 1 means that he waits
        // for the player and 2 that he went on.
        Pass(0.9f);

        Assert.Equal(hits, Bag.Hits.Count);
    }

    /// <summary>Whatever he does, it ends, counts once and leads on.</summary>
    [Theory]
    [InlineData(OstAnimState.Skill1, 201110, 2000, 2)]
    [InlineData(OstAnimState.Skill2, 201120, 3000, 3)]
    [InlineData(OstAnimState.Skill3, 201130, 4000, 0)]
    [InlineData(OstAnimState.Skill4, 201140, 5000, 3)]
    [InlineData(OstAnimState.Skill5, 201150, 6000, 2)]
    public void SkillHitsOnceAndShowsMore(OstAnimState state, int key, int damage, int shown)
    {
        Ost.ChangeAnimState(state);
        Pass(1.2f);

        // The skill counts once with its full damage. The blows that are only shown repeat the
        // same damage and key, and there may be none, as with skill 3.
        Assert.Equal([(damage, false, key, 0)], Bag.Hits);
        Assert.Equal(Enumerable.Repeat(((BigInteger)damage, false, key), shown), Bag.ShownHits);
        Assert.Equal(("Idle", 0), (Ost.animator.State, Ost.GetAnimNum()));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(10, 2)]
    [InlineData(11, 3)]
    [InlineData(40, 1)]
    [InlineData(55, 4)]
    [InlineData(70, 5)]
    [InlineData(80, 6)]
    [InlineData(90, 7)]
    [InlineData(91, 0)]
    [InlineData(100, 0)]
    public void DrawChoosesTheBlowAndEachLandsOnce(int draw, int clip)
    {
        // The cases count from 1 and the draw from 0, so case 10 is the draw 9, the last that
        // leads to clip 2, and case 11 is the first for clip 3.
        Draw(draw - 1);

        Ost.CheckSkillAttack();
        Pass(0.03f);
        Assert.Equal((clip, $"Attack_{clip}"), (Ost.GetAttackNum(), Ost.animator.State));
        Pass(0.5f);

        Assert.Single(Bag.Hits);
    }

    [Fact]
    public void StrongestSkillWhoseChanceComesUpIsUsed()
    {
        // Skill 2 is the strongest but has no chance, so the choice must pass on to skill 1, whose
        // rate of Full comes up at any draw.
        SetSkills((1, Full, 9 * Full), (2, 0, 10 * Full), (3, Full, 8 * Full));
        Ost.ResetSkillData();
        Assert.Equal([201120, 201110, 201130], Ost.SkillSortedList().Take(3).Select(skill => skill.Key));

        Ost.CheckSkillAttack();
        Assert.Equal((int)OstAnimState.Skill1, Ost.GetAnimNum());

        // Going idle at once stops skill 1 before it lands, so the bag is still empty when the
        // extra hero attacks and must stay so.
        Ost.ChangeAnimState(OstAnimState.Idle);
        Ost.team = eTeam.Extra;
        Ost.CheckSkillAttack();
        Pass(0.5f);
        Assert.Empty(Bag.Hits);
    }

    [Fact]
    public void ReinforcementChangesOnlyWhatItNames()
    {
        // The tables now hold new values for two skills, but the hero still works with the old
        // ones until a row is named to him.
        SetSkills((1, 300, 7 * Full), (2, 400, 3 * Full));

        Ost.SetReinforceData(201111);
        // The id 201113 belongs to no row and must change nothing.
        Ost.SetReinforceData(201112 + 1);
        Assert.Equal((300, 0), (Skill(201110).Rate, Skill(201120).Rate));
        // The new rate of skill 1 is in use, but its power is still the old 2 * 1000, so skill 5
        // with 6000 leads the list.
        Assert.Equal((2000, 201150), (Ost.skillAttackDic[201110], Ost.skillList[0].Key));

        Ost.SetReinforceData(201112);
        // The power row lifts skill 1 to 7000, above skill 5, so the list must be sorted again.
        // Critical damage is the same, as the base for criticals is 0.
        Assert.Equal((7000, 7000, 201110), (Ost.skillAttackDic[201110], Ost.skillCriticalDic[201110], Ost.skillList[0].Key));

        DataHandler.CharAttacks = [new dCharAttack { attack = 10 }];
        Ost.SetReinforceData(IdPreset.Skill_CharAtk);
        // A new attack value also reaches the skills: 10 * 7 = 70.
        Assert.Equal((10, 70), (Ost.attackDamage, Ost.skillAttackDic[201110]));
    }

    [Fact]
    public void WalkIsNotCutShortByAnAttackThatWaited()
    {
        screen.bAutoBattle = true;
        Ost.CheckSkillAttack();
        // The first blow has landed and the next attack is waiting; it must not break into the
        // walk that starts now.
        Pass(0.45f);
        Ost.ChangeAnimState(OstAnimState.Move);

        Pass(0.5f);
        Assert.Equal("Move", Ost.animator.State);
        Pass(0.5f);
        // The waiting attack is put off and not lost: it lands once the walk is over.
        Assert.Equal(2, Bag.Hits.Count);
    }

    [Fact]
    public void BlowOfATapIsNotCutShortByASkillThatWaited()
    {
        screen.bAutoBattle = true;
        Ost.CheckSkillAttack();
        Pass(0.45f);
        // Skill 1 would now be chosen for certain when the waiting attack is due, in the middle of
        // the blow that the tap starts.
        SetSkills((1, Full, Full));
        Ost.ResetSkillData();

        Ost.ChangeAnimState(OstAnimState.NormalAttack);
        Pass(0.2f);
        // The tap's blow lands as the second hit; had the skill cut in, the blow would be missing.
        Assert.Equal(2, Bag.Hits.Count);
    }

    [Fact]
    public void HeroineEndsHerRideWhileTheHeroWalksOn()
    {
        var heroine = Ost.Object.Find("velmoraSkill")!;
        Ost.ChangeAnimState(OstAnimState.Skill3);
        Pass(0.6f);
        Ost.ChangeAnimState(OstAnimState.Move);
        // Her ride goes on after the hero has left the skill: she is visible at 0.9 seconds and
        // gone at 1.0.
        Pass(0.3f);
        Assert.True(heroine.ActiveSelf);
        Pass(0.1f);
        Assert.False(heroine.ActiveSelf);

        Ost.ChangeAnimState(OstAnimState.Skill3);
        Pass(0.1f);
        // Hiding the hero ends the ride at once, without waiting for its clip.
        Ost.Object.SetActive(false);
        Assert.False(heroine.ActiveSelf);
    }

    /// <summary>The figure runs up to whom it strikes, also when he falls at once, while the hero himself stays.</summary>
    [Theory]
    [InlineData(3, 16.5f)]
    [InlineData(7, 18)]
    public void BlowIsStruckWhereTheTargetStands(float x, float y)
    {
        var home = Ost.Object.Position;
        var figure = Ost.animator.Object;
        Bag.Object.Position = new Vector3(x, y, 0);
        Ost.CheckSkillAttack();
        Pass(0.2f);
        // The figure stops 2 in front of its target, so a target at 3 puts it at 1 and one at 7
        // puts it at 5.
        Assert.Equal(x - 2, figure.Position.X, 0.05f);
        Assert.Equal(y, figure.Position.Y, 0.3f);

        // Losing the target in mid-blow must not pull the figure back early; it goes home only
        // when the blow is over.
        Ost.monoTarget = null;
        Pass(0.02f);
        Assert.Equal(x - 2, figure.Position.X, 0.05f);
        Pass(0.3f);
        Assert.Equal((home, home), (figure.Position, Ost.Object.Position));
    }

    cSkillInfo Skill(int key) => Ost.skillList.Find(skill => skill.Key == key)!;

    /// <summary>Opens skills with a chance and a power; the others stay locked.</summary>
    static void SetSkills(params (int Number, int Rate, int Power)[] skills)
    {
        // Each skill gets two rows: for skill 2, id 201121 holds the chance and 201122 the power.
        var rows = skills.SelectMany(skill => new dSkill[]
        {
            new() { id = IdPreset.Skill_SkillStart + skill.Number * 10 + 1, maxLv = 9, initValue = skill.Rate, isProb = true },
            new() { id = IdPreset.Skill_SkillStart + skill.Number * 10 + 2, maxLv = 9, initValue = skill.Power },
        }).ToArray();
        DataHandler.Skills = rows;
        // The index must be emptied first, or ids of the earlier rows would still point into the
        // new array.
        DataHandler.SkillIds.Clear();
        Index(DataHandler.SkillIds, rows.Select(row => row.id));
        // Only the rows given here are opened, so skills left out of the call stay locked.
        DataHandler.SkillPlay = new cSkillPlay([.. rows.Select(row => new cSkillPlaySub(row.id, true, 1))]);
    }
}
