/*
 * Plays the stage road: waves walking in, hits, pay, fever and bosses. A wave's first monster is
 * the hero's target as soon as it sets out, but monsters join stageMonsterList only on arrival,
 * about 0.6 seconds later, which is why so many tests wait that long. Battle.iBattleCount holds
 * how many of the wave are left to beat. CreatureHandler, BattleHandler and DataHandler are
 * static, so tests set up modes and counts on them directly.
 */
namespace SpiltInk.Tests;

public class RoadTests : FieldTest
{
    [Fact]
    public void WaveWalksInAndIsFoughtFromTheFront()
    {
        Pass(0.02f);
        var first = Hero.monoTarget!;
        // Barely under way, the first monster is still far to the right, and the list stays empty
        // while the spawn flag is up.
        Assert.InRange(first.trfCreature.Position.X, 35, 43);
        Assert.Empty(CreatureHandler.stageMonsterList);
        Assert.True(CreatureHandler.onSpawnStageMonster);
        Assert.Equal(-650, ((Monster)first).sortSkeleton!.Order);

        Pass(0.6f);
        // The list runs from the front to the back, so when the monster at 3 dies, the hero turns
        // to the next entry, the one at (7, 15).
        Vector3[] places = [new(3, 16.5f, 0), new(7, 15, -1), new(7, 18, 1)];
        Assert.Equal(places, CreatureHandler.stageMonsterList.Select(monster => monster.trfCreature.Position));
        Assert.Same(first, Hero.monoTarget);
        Assert.False(CreatureHandler.onSpawnStageMonster);

        Hit(first, Hp);
        Pass(0.02f);
        Assert.Equal(new Vector3(7, 15, -1), Hero.monoTarget!.trfCreature.Position);
        Assert.Equal(2, Battle.iBattleCount);
    }

    [Fact]
    public void HeroMeetsWhoIsStillComingOnTheField()
    {
        Pass(0.1f);
        // The skill is asked for while the target is still far to the right; the hero must not run
        // out to it but stay between 0 and 2.
        Hero.CheckSkillAttack();
        Pass(0.17f);
        Assert.InRange(Hero.animator.Object.Position.X, 0, 2);
    }

    [Fact]
    public void RoadNeverRunsOutOfMonsters()
    {
        const int kills = 150;
        for (var killed = 0; killed < kills; killed++)
        {
            // Waits until a target has come as near as 10. The time waited starts anew for each
            // kill, so a road that has run dry fails after three seconds instead of looping for
            // ever.
            for (var waited = 0f; Hero.monoTarget is not { } target || target.trfCreature.Position.X > 10; waited += 0.1f)
            {
                Assert.True(waited < 3, $"nobody came after {killed} kills");
                Pass(0.1f);
            }

            // Each hit must be a kill for the totals to come out at 150, so it is strong enough
            // for monsters with up to three times the usual health.
            Hit(Hero.monoTarget, 3 * Hp);
        }

        Assert.Equal(kills * Gold, DataHandler.Gold);
        Assert.Equal(kills, DataHandler.PlayRecordTotal.killMonster);
    }

    [Fact]
    public void MonsterTakesHitsOnlyInItsModeOnTheFieldAndAlive()
    {
        Pass(0.02f);
        var monster = Hero.monoTarget!;
        // The monster is still on its way in, so the hit is lost although it is already the
        // target.
        Hit(monster, Hp);
        Assert.Equal(Hp, monster.healthPoint);

        Pass(0.6f);
        // The mode is wrong in two ways here: first a Tower hit while Stage is on, then a hit
        // after the handler itself has gone over to Tower. Neither costs any health.
        monster.Attacked(Hp, false, 0, 0, BattleType.Tower);
        BattleHandler.type = BattleType.Tower;
        Hit(monster, Hp);
        Assert.Equal(Hp, monster.healthPoint);

        BattleHandler.type = BattleType.Stage;
        Hit(monster, Hp - 1);
        Assert.Equal((1, false), (monster.healthPoint, monster.IsDead()));
        // The first hit takes the last point and health stops at 0; the second finds the monster
        // dead. One kill is paid, and the count goes from 3 to 2 only once.
        Hit(monster, Hp);
        Hit(monster, Hp);
        Assert.Equal((0, true), (monster.healthPoint, monster.bDead));
        Assert.Equal((Gold, 2), (DataHandler.Gold, Battle.iBattleCount));
    }

    [Fact]
    public void ReusedMonsterMovesAgain()
    {
        SetWaves(1);
        Pass(0.6f);
        var monster = Hero.monoTarget!;
        Hit(monster, Hp);
        Assert.Equal((int)MobAnimState.Death, monster.animator.GetInt("AnimNum"));

        Pass(0.5f);
        Assert.False(monster.Object.ActiveSelf);
        monster.Object.SetActive(true);
        // SetData must undo the death; otherwise the monster taken up again would not go over to
        // the Damage animation.
        monster.SetData();
        monster.ChangeAnimState((int)MobAnimState.Damage);
        Assert.Equal((int)MobAnimState.Damage, monster.animator.GetInt("AnimNum"));
    }

    [Fact]
    public void RoadGoesOnAfterMonstersVanishOnTheirWayIn()
    {
        Pass(0.1f);
        // Making the pool anew takes away the wave on its way in. The road must notice and send
        // another, which stands complete 0.7 seconds later.
        CreatureHandler.SetStageMonsterPool();
        Pass(0.7f);
        Assert.Equal(3, CreatureHandler.stageMonsterList.Count);

        MonsterFactory.SetStageMonsterPool("");
        CreatureHandler.stageMonsterList.Clear();
        (Hero.monoTarget, Battle.iBattleCount) = (null, 0);
        // With the pool left like this nobody sets out, so the spawn flag must come down and the
        // count stay at 0. A flag left up would keep the next wave away.
        Pass(0.1f);
        Assert.Equal((false, 0), (CreatureHandler.onSpawnStageMonster, Battle.iBattleCount));

        CreatureHandler.SetStageMonsterPool();
        Pass(0.7f);
        Assert.Equal(3, CreatureHandler.stageMonsterList.Count);
    }

    [Fact]
    public void MonstersSentInAnewForgetTheirFirstWay()
    {
        Pass(0.2f);
        // The first wave is called off 0.2 seconds in. After another 0.4 it would have arrived, so
        // the empty list shows that its way was forgotten; the new wave needs its own 0.6 seconds.
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        Battle.iBattleCount = 0;
        Pass(0.4f);
        Assert.Empty(CreatureHandler.stageMonsterList);
        Pass(0.2f);
        Assert.Equal(3, CreatureHandler.stageMonsterList.Count);
    }

    [Fact]
    public void FeverTakesTheFreePlacesFromTheLast()
    {
        Battle.iBattleCount = 3;
        Hero.onFeverMode = true;
        for (var i = 0; i < 5; i++)
        {
            CreatureHandler.SpawnFeverMonster();
        }

        Assert.Equal(0, Battle.iBattleCount);
        // Five monsters have taken the five places, so a sixth finds none. The count is set to 4
        // to show that the failed spawn leaves it alone.
        Battle.iBattleCount = 4;
        CreatureHandler.SpawnFeverMonster();
        Assert.Equal(4, Battle.iBattleCount);

        Pass(0.3f);
        // Rounded because the positions are floats, and 4.7 or 5.4 would not compare exactly
        // otherwise.
        float[] places = [3, 4.7f, 5.4f, 7, 7.2f];
        Assert.Equal(places, CreatureHandler.stageMonsterList.Select(monster => MathF.Round(monster.trfCreature.Position.X, 3)));
        Assert.Null(Hero.monoTarget);

        Hit(CreatureHandler.stageMonsterList[0], Hp);
        // A kill in the fever pays and frees its place, five taken becoming four, but does not
        // lower the battle count.
        Assert.Equal((Gold, 4, 4), (DataHandler.Gold, Battle.iBattleCount, CreatureHandler.dicMonsterEndPos.Count));
    }

    [Theory]
    [InlineData(BattleType.Stage, OstAnimState.Idle, true)]
    [InlineData(BattleType.RelicDg, OstAnimState.Idle, true)]
    [InlineData(BattleType.Stage, OstAnimState.Skill3, false)]
    [InlineData(BattleType.Tower, OstAnimState.Idle, false)]
    public void TapBringsTheNextAttack(BattleType mode, OstAnimState state, bool strikes)
    {
        SetMode(mode);
        Hero.ChangeAnimState(state);
        Pass(0.02f);
        // A tap only strikes from standing, and only in modes that allow it; in Skill3 or in the
        // Tower the state stays as it was.
        CreatureHandler.TouchOstAttack();
        Assert.Equal(strikes ? OstAnimState.NormalAttack : state, (OstAnimState)Hero.GetAnimNum());
    }

    [Fact]
    public void FullFieldMakesNoGarbage()
    {
        for (var i = 0; i < 30; i++)
        {
            // The ends run over eight columns and five rows, a pattern that repeats only after 40,
            // so no two of the 30 monsters share a place.
            CreatureHandler.ActiveStageMonster(new(20, 15, 0), new(3 + i % 8, 14.5f + i % 5, 0), i == 29, false);
        }

        // The first two seconds let everybody arrive and first-time allocations happen; only the
        // two after that are measured.
        Pass(2);
        Assert.Equal(30, CreatureHandler.stageMonsterList.Count);
        Assert.Equal(0, GarbageOf(() => Pass(2)));
    }

    [Theory]
    [InlineData(BattleType.EpicStage, false, 10 * Gold)]
    [InlineData(BattleType.BossStage, true, Gold)]
    public void BossPaysAndStaysDown(BattleType mode, bool wasBeaten, int gold)
    {
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = wasBeaten ? (1, 1) : (0, 0);
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        SetMode(mode);
        Pass(0.1f);
        var boss = (Monster)Hero.monoTarget!;
        Assert.Same(CreatureHandler.stageBossMonster, boss);
        Assert.Equal((CreatureHandler.bossdata.name, new Vector3(3, 16.5f, 0)), (boss.creatureName, boss.trfCreature.Position));

        // An unbeaten epic boss pays ten times the gold, the boss of a stage already cleared just
        // once. The battle goes to Ready at once, and the dead boss stays known to the handler.
        Hit(boss, 2 * Hp);
        Assert.Equal((gold, BattleType.Ready), (DataHandler.Gold, BattleHandler.TypeNow));
        Pass(2);
        Assert.Null(Hero.monoTarget);
        Assert.True(boss.bDead);
        Assert.Same(boss, CreatureHandler.stageBossMonster);

        SetMode(BattleType.Stage);
        CreatureHandler.SetActiveOffAllMonster(BattleType.BossStage);
        Pass(0.6f);
        Assert.False(boss.Object.ActiveSelf);
        Assert.Equal(3, CreatureHandler.stageMonsterList.Count);
    }

    [Fact]
    public void BossWhoHasWonTrotsOff()
    {
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        SetMode(BattleType.EpicStage);
        Pass(0.1f);
        // The boss leaves undefeated, so a shade takes his place at once and is gone within 0.6
        // seconds.
        CreatureHandler.SetActiveOffAllMonster(BattleType.EpicStage);
        SetMode(BattleType.Stage);
        Assert.NotNull(Scenes.Find<MonsterShade>());
        Pass(0.6f);
        Assert.Null(Scenes.Find<MonsterShade>());
    }

    [Theory]
    [InlineData(19, 30)]
    [InlineData(20, 60)]
    public void AreaBossIsGivenMoreTime(int stage, float seconds)
    {
        (DataHandler.Const.maxStage, DataHandler.Const.battleTimeBoss, DataHandler.Const.battleTimeAreaBoss) = (20, 30, 60);
        // The limit is worked out while loading, so the constants must be set before. With 20 as
        // the last stage, stage 19 gets 30 seconds and stage 20 gets 60.
        CreatureHandler.LoadStageBossMonsterData(1, stage, 700101);
        Assert.Equal(seconds, CreatureHandler.bossdata.fLimitTime);
    }
}
