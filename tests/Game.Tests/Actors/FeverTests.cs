/*
 * Checks the hero's fever from the filling gauge to the return to normal battle. Blows on the road
 * fill the gauge, PlayFeverMode empties it and starts the fever, and EndFeverMode leads back. The
 * tests follow this path at different moments and look at the gauge, the gold, the field, the next
 * target and the automatic boss challenge. The battlefield and its monsters come from FieldTest.
 */
namespace SpiltInk.Tests;

public class FeverTests : FieldTest
{
    /// <summary>No lesson has more.</summary>
    const int MostPages = 40;

    readonly Ostrel ost;

    public FeverTests()
    {
        DataHandler.Const.feverStepMax = 100;
        DataHandler.Const.feverStepUp = 10;
        (DataHandler.Const.feverOpenArea, DataHandler.Const.feverOpenStage) = (1, 1);
        BuffManager.Instance.ResetAll();
        // A power equal to the monsters' hit points lets one normal blow fell one. It is set after
        // ResetAll, which would clear it, and before SetData, which takes the hero's numbers from
        // it.
        BuffManager.Instance.biBattlePower = Hp;
        ost = Hero;
        ost.SetData();
    }

    /// <summary>
    /// A blow adds 10, but the gauge stops at its maximum: 95 becomes 100 and not 105. The epic
    /// stage and the gold dungeon leave it as it was.
    /// </summary>
    [Theory]
    [InlineData(BattleType.Stage, 95, 100)]
    [InlineData(BattleType.Stage, 20, 30)]
    [InlineData(BattleType.EpicStage, 20, 20)]
    [InlineData(BattleType.GoldDg, 20, 20)]
    public void HitsOnTheRoadFillTheGauge(BattleType mode, int before, int after)
    {
        SetMode(mode);
        ost.monoTarget = new SceneObject("bag").Add<Creature>();
        // Far more than a blow can take, so the target does not fall and only the gauge changes.
        ost.monoTarget.maxHealthPoint = BigInteger.Pow(10, 30);
        ost.monoTarget.healthPoint = ost.monoTarget.maxHealthPoint;
        ost.feverGauge = before;

        ost.NormalAttack();

        Assert.Equal((after, after == 100), (ost.feverGauge, ost.IsFeverMax()));
    }

    [Fact]
    public void GaugeStandsStillWhileFeverIsLockedOrRuns()
    {
        // The player stands in area 1, so fever is locked and neither way of filling may move the
        // gauge.
        DataHandler.Const.feverOpenArea = 2;
        ost.AddFeverGauge();
        ost.MaxFeverGauge();
        Assert.Equal(0, ost.feverGauge);

        DataHandler.Const.feverOpenArea = 1;
        ost.MaxFeverGauge();
        Assert.True(ost.IsFeverMax());
        ost.PlayFeverMode();
        // The start has already emptied the gauge; a blow during the fever must not begin to fill
        // it again.
        ost.AddFeverGauge();
        Assert.Equal(0, ost.feverGauge);
    }

    [Fact]
    public void OneBlowThatFellsFiveIsPaidFiveTimes()
    {
        SetWaves(5);
        Pass(0.7f);
        ost.PlayFeverMode();

        ost.FeverAttack();

        // Five monsters at 7 gold each make 35, although they fell to one blow.
        Assert.Equal((5 * Gold, 0), (DataHandler.Gold, CreatureHandler.stageMonsterList.Count));
    }

    [Fact]
    public void LastBlowClearsTheFieldForNothing()
    {
        Pass(0.7f);
        ost.PlayFeverMode();
        var monsters = CreatureHandler.stageMonsterList.ToList();

        // Removes the monsters without a blow of the hero: no gold is paid, but each of the three
        // still leaves a shade.
        ost.FeverMonsterDelete();
        Assert.All(monsters, monster => Assert.False(monster.Object.ActiveSelf));
        Assert.Equal((0, 0), (DataHandler.Gold, CreatureHandler.stageMonsterList.Count));
        Assert.Equal(3, Scenes.Current!.Roots.Count(root => root.Get<MonsterShade>() != null));
    }

    /// <summary>The hero is led through his fever as the battle does it, and must fight on afterwards in whatever comes next.</summary>
    [Theory]
    [InlineData(0, BattleType.Stage)]
    [InlineData(0.02f, BattleType.Stage)]
    [InlineData(0.6f, BattleType.Stage)]
    [InlineData(0.6f, BattleType.EpicStage)]
    public void FeverIsLeftForGoodHoweverShortItWas(float seconds, BattleType next)
    {
        // With these hit points no monster falls, so a later drop below the full value proves that
        // the hero is striking again.
        var endless = BigInteger.Pow(10, 30);
        CreatureHandler.data = CreatureHandler.data with { hp = endless };
        CreatureHandler.bossdata = CreatureHandler.bossdata with { hp = endless };
        BareGameScene.Build();
        BattleUIManager.Instance.bAutoBattle = true;
        Pass(0.6f);
        CreatureHandler.SpawnFeverMonster();
        ost.PlayFeverMode();
        // The same wait runs before and after the attack, so that fever ends at once, after about
        // a step, or well into a clip.
        Pass(seconds);
        ost.CheckSkillAttack();
        Pass(seconds);
        ost.EndFeverMode();
        ost.ChangeAnimState(OstAnimState.NormalAttack);
        // The mode changes right after the hero was told to attack, so he must drop the old target
        // and find one of the new mode.
        SetMode(next);

        Pass(2);

        Assert.Equal((false, next), (ost.onFeverMode, (ost.monoTarget as Monster)?.battleType));
        // Ending a fever that is already over must have no effect, or the closing clip would
        // interrupt the fight.
        ost.EndFeverMode();
        ost.EndFeverMode();
        Pass(1);
        Assert.NotEqual("Fever End", ost.animator.State);
        Assert.True(ost.monoTarget!.healthPoint < endless);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BossIsChallengedAgainAfterAFeverUnlessItWasALesson(bool isLesson)
    {
        BareGameScene.Build();
        Scenes.Find("tgBossAuto")!.Get<Toggle>()!.IsOn = true;
        TutorialManager.Instance.bFeverTutoIng = isLesson;
        // Switches the automatic challenge off; ending the fever brings it back, except in a
        // lesson, which keeps it off until its last page.
        BattleUIManager.Instance.PauseBossAuto();
        ost.PlayFeverMode();
        ost.EndFeverMode();
        Assert.Equal(!isLesson, BattleUIManager.Instance.bAutoBossBattle);

        // The lesson's last words may go while the storm's last clip still runs.
        ost.onFeverMode = true;
        // Turns more pages than a lesson has, so the end is reached whatever the number; further
        // turns must do no harm.
        for (var page = 0; page < MostPages; page++)
        {
            TutorialManager.Instance.TurnPage();
        }
        Assert.True(BattleUIManager.Instance.bAutoBossBattle);
    }
}
