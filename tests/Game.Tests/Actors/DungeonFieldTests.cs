/*
 * Checks the monsters of each dungeon: where they stand, how strong they are, and what happens
 * when they fall. Each test fills the dungeon's table, then Enter clears the road, switches the
 * mode, sets the count and spawns the monsters. From there the tests strike with Hit and let time
 * run with Pass, watching the hero's target and the battle mode. Several dungeons must hand the
 * battle back to Stage once the last monster is down.
 */
namespace SpiltInk.Tests;

public class DungeonFieldTests : FieldTest
{
    [Fact]
    public void GoldIsGuardedByTwoAndTheirBoss()
    {
        DataHandler.GoldDg = new dGoldDg { diffs = [new() { diff = 1, monsterNormal = 700001, monsterBoss = 700101, hpNormal = 5, hpBoss = 9 }] };
        // The count of 3 makes two normal monsters with 5 hit points and a boss with 9.
        Enter(BattleType.GoldDg, 3, () => CreatureHandler.SetGoldDgMonsterPool(1, true));
        var monsters = CreatureHandler.goldDgMonsterList.Cast<Monster>().ToList();
        Assert.Equal([5, 5, 9], monsters.Select(monster => monster.healthPoint));
        Assert.Equal([false, false, true], monsters.Select(monster => monster.bBossCheck));
        Assert.Equal(["m001_000", "m001_001", "m101_002"], monsters.Select(monster => monster.Object.Name));
        Assert.Equal([new(3.3f, 18.2f, 0), new(4.7f, 15.5f, 0), new Vector3(7.7f, 16.5f, 0)], monsters.Select(monster => monster.trfCreature.Position));
        Assert.Same(monsters[0], Hero.monoTarget);

        // A blow of 9 is enough for the boss as well. The mode is checked before each blow,
        // because it may change only with the last fall.
        foreach (var monster in monsters)
        {
            Assert.Equal(BattleType.GoldDg, BattleHandler.type);
            Hit(monster, 9);
            Assert.False(monster.Object.ActiveSelf);
        }

        // Gold stays at 0, so monsters felled here pay nothing on the spot.
        Assert.Equal((BattleType.Stage, 0), (BattleHandler.type, DataHandler.Gold));
        // The shade of a fallen monster outlasts the return to the road but must be gone within a
        // second.
        Assert.NotNull(Scenes.Find<MonsterShade>());
        Pass(1);
        Assert.Null(Scenes.Find<MonsterShade>());
    }

    /// <summary>Hit points left of 100 after each hit, and how far the stone looks broken then.</summary>
    [Theory]
    [InlineData(BattleType.DiaDg, new[] { 76, 60, 55, 25, 0 }, new[] { 0, 1, 1, 3, 3 })]
    [InlineData(BattleType.RelicDg, new[] { 68, 67, 35, 34, 0 }, new[] { 0, 1, 1, 2, 3 })]
    public void StoneBreaksInSteps(BattleType mode, int[] left, int[] steps)
    {
        DataHandler.DiaDg = new dDiaDg { diffs = [new() { diff = 1, monsterBoss = 700302, hpBoss = 100 }] };
        DataHandler.RelicDg = new dRelicDg { diffs = [new() { diff = 1, monsterBoss = 700301, hpBoss = 100 }] };
        // Both pools are made before the mode changes, so Enter has nothing left to prepare.
        CreatureHandler.SetDiaDgMonsterPool(1);
        CreatureHandler.SetRelicDgMonsterPool(1);
        Enter(mode, 1, () => { });
        var stone = (Monster)Hero.monoTarget!;
        List<int> seen = [];
        foreach (var hp in left)
        {
            // Strikes exactly the difference, so that the stone is left with hp: from 100 to 76 is
            // a blow of 24. The relic stone changes its look between 68 and 67 and again between
            // 35 and 34, while the other goes from step 1 at 55 straight to step 3 at 25.
            Hit(stone, stone.healthPoint - hp);
            seen.Add(mode == BattleType.DiaDg ? (int)stone.DIaStoneStep : (int)stone.RelicStoneStep);
            Pass(0.5f);
        }

        Assert.Equal(steps, seen);
        Assert.True(stone.bDead);
    }

    [Fact]
    public void SoulsComeOneByOneAndStronger()
    {
        DataHandler.SoulDg = new dSoulDg { diffs = [new() { diff = 1, baseHp = 50 }] };
        DataHandler.Comrades = [new() { id = 340001, path = "f001" }, new() { id = 340006, path = "f006" }];
        Index(DataHandler.ComradeIds, [340001, 340006]);
        int[] party = [340001, 340006];
        // The party has two members, and the count must match it, for the battle ends when the
        // count runs out.
        Enter(BattleType.SoulDg, 2, () => CreatureHandler.SetSoulDgMonsterPool(true, 1, party));
        var first = (Monster)Hero.monoTarget!;
        Assert.Equal((50, new Vector3(3, 16.5f, 0)), (first.healthPoint, first.trfCreature.Position));

        Hit(first, 60);
        Pass(0.3f);
        // The fallen soul stays visible and counted for a while: still there after 0.3 seconds,
        // gone after 0.42.
        Assert.Equal((2, true), (Battle.iBattleCount, first.Object.ActiveSelf));
        Pass(0.12f);
        Assert.Equal((1, false), (Battle.iBattleCount, first.Object.ActiveSelf));

        Pass(0.5f);
        var second = (Monster)Hero.monoTarget!;
        // The second soul has twice the base of 50, and its index counts from 0.
        Assert.Equal((100, 1, 1f), (second.healthPoint, second.iMobIndex, second.fMobRemainHp));
        Hit(second, 100);
        Pass(0.5f);
        Assert.Equal(BattleType.Stage, BattleHandler.type);
    }

    [Fact]
    public void NextStepIsFoughtWhenTheLastOneFellOnItsWayIn()
    {
        new SceneObject("dungeons").Add<DungeonManager>();
        Battle.iBattleStepTotal = 3;
        // The short wait catches the monster while it still walks in. It is already the hero's
        // target but is not yet in the dungeon's list, which is the state this test is about.
        Enter(BattleType.EquipDg, 1, () => CreatureHandler.SetEquipDgMonsterPool(1, 1, 1, 1, true), 0.3f);
        var early = Hero.monoTarget!;
        Assert.InRange(early.trfCreature.Position.X, 3.1f, 14);
        Assert.Empty(CreatureHandler.equipDgMonsterList);

        Hit(early, Hp);
        Pass(0.7f);
        // The fall of a monster that never reached the list must still move the battle on by one
        // step and bring the next one to its place at 3.
        Assert.Equal(1, Battle.iBattleStep);
        Assert.NotNull(Hero.monoTarget);
        Assert.NotSame(early, Hero.monoTarget);
        Assert.Equal(3, Hero.monoTarget.trfCreature.Position.X, 0.001f);
    }

    [Fact]
    public void ThemeMonstersStandThereAtOnce()
    {
        // Such a short wait leaves no time to walk in, so the positions show that the monsters are
        // placed directly: two at 3 and three at 7.
        Enter(BattleType.ThemeDg, 5, () => CreatureHandler.SetThemeDgMonsterPool(5, 700001, 40), 0.02f);
        Assert.False(CreatureHandler.onSpawnStageMonster);
        Assert.Equal([3, 3, 7, 7, 7], CreatureHandler.themeDgMonsterList.Select(monster => monster.trfCreature.Position.X));
        Assert.All(CreatureHandler.themeDgMonsterList, monster => Assert.Equal(40, monster.healthPoint));
    }

    [Fact]
    public void PunchingTargetNeverFallsAndServesEveryLevel()
    {
        // The second level names no monster of its own, so it has to go on with the one made for
        // the first.
        DataHandler.ProteinDg = new dProteinDg { diffs = [new() { diff = 1, monsterBoss = 700303, hpBoss = 10 }, new() { diff = 2, hpBoss = 20 }] };
        CreatureHandler.SetProteinDgMonsterPool(1);
        Enter(BattleType.ProteinDg, 1, () => { });
        var target = CreatureHandler.proteinDgMonster!;
        Hit(target, 1000);
        Assert.False(target.IsDead());

        var place = target.trfCreature.Position;
        // Only the hit points change, from the first level's to 20; the place and the hero's
        // target stay.
        CreatureHandler.SetProteinDgMonsterStep(2);
        Assert.Equal((20, place), (target.healthPoint, target.trfCreature.Position));
        Assert.Same(target, Hero.monoTarget);
    }

    /// <summary>Changes the mode as the dungeons do: their monsters come when those of the road are gone.</summary>
    void Enter(BattleType mode, int count, Action prepare, float wait = 0.6f)
    {
        // Names Stage explicitly and runs before the mode changes, so it is the road's monsters
        // that are put away.
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        SetMode(mode);
        // The count is set before prepare runs, so that the battle knows how many must fall when
        // the first monsters appear.
        Battle.iBattleCount = Battle.iBattleCountTotal = count;
        prepare();
        Pass(wait);
    }
}
