/*
 * Plays the raid room and the duel on the field's shared CreatureHandler. The constructor clears
 * the road, switches to PVE and makes the raid pool from the only difficulty row, whose boss has
 * 100 health. Delays are checked from both sides: nothing has happened just before the time, and
 * everything has just after it.
 */
namespace SpiltInk.Tests;

public class RaidFieldTests : FieldTest
{
    public RaidFieldTests()
    {
        DataHandler.RaidDiff = [new() { diff = 1, monsterBoss = 700401, hpBoss = 100 }];
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        SetMode(BattleType.PVE);
        CreatureHandler.SetRaidMonsterPool(0);
    }

    [Fact]
    public void RoomStaysEmptyUntilItsBossIsSummoned()
    {
        Pass(0.5f);
        Assert.Null(Hero.monoTarget);
        Assert.Empty(CreatureHandler.stageMonsterList);

        CreatureHandler.SummonPveTarget();
        // The boss comes between 0.46 and 0.52 seconds after the summons.
        Pass(0.46f);
        Assert.Null(CreatureHandler.raidMonster);
        Pass(0.06f);
        Assert.NotNull(CreatureHandler.raidMonster);
        Assert.Same(CreatureHandler.raidMonster, Hero.monoTarget);
    }

    [Fact]
    public void BossFlinchesUntilTheRoomHasWon()
    {
        var boss = Summon();
        SetMode(BattleType.PVEBattle);
        // Ten times the boss's health takes nothing off; he only plays the flinch.
        Hit(boss, 1000);
        Assert.Equal((100, (int)MobAnimState.Damage), (boss.healthPoint, boss.animator.GetInt("AnimNum")));

        CreatureHandler.DiePveTarget();
        SetMode(BattleType.PVE);
        // DiePveTarget is what ends him, between 1.16 and 1.22 seconds later.
        Pass(1.16f);
        Assert.False(boss.IsDead());
        Pass(0.06f);
        Assert.Equal((true, false), (boss.bDead, boss.Object.ActiveSelf));
        Assert.Null(CreatureHandler.raidMonster);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void UnsummonedBossIsForgotten(bool isInFever)
    {
        var boss = Summon();
        Hero.onFeverMode = isInFever;
        CreatureHandler.UnSummonPveTarget();
        Pass(0.4f);
        Assert.Same(boss, CreatureHandler.raidMonster);
        Pass(0.12f);
        Assert.Null(CreatureHandler.raidMonster);
        Assert.False(boss.Object.ActiveSelf);
        // In a fever the hero keeps the boss as target even though the handler has forgotten him.
        Assert.Equal(isInFever, Hero.monoTarget == boss);
        // With no boss left, both calls must pass without harm.
        CreatureHandler.UnSummonPveTarget();
        CreatureHandler.DeactiveRaidMonster(null, false);

        // Brings the boss out again to check that he has his full size after the way he left.
        CreatureHandler.ActiveRaidMonster(CreatureHandler.raidMonsterPos, false);
        Assert.Equal(Vector3.One, boss.trfCreature.LocalScale);
    }

    [Fact]
    public void HeroesOfADuelFaceEachOther()
    {
        var enemy = Heroes.Make();
        // Switched off first, so that only the change to PVP can have brought the enemy back.
        enemy.Object.SetActive(false);
        CreatureHandler.SetOstrelEnemy(enemy);
        SetMode(BattleType.PVP);
        Pass(0.02f);
        Assert.Same(enemy, Hero.monoTarget);
        Assert.Same(Hero, enemy.monoTarget);
        Assert.True(enemy.Object.ActiveSelf);

        CreatureHandler.SetActiveOffAllMonster(BattleType.PVP);
        Assert.False(enemy.Object.ActiveSelf);
        Assert.Null(Hero.monoTarget);
    }

    static Creature Summon()
    {
        CreatureHandler.SummonPveTarget();
        // Longer than the half second or so that a summons takes; with less, the boss returned
        // would be null.
        Pass(0.6f);
        return CreatureHandler.raidMonster!;
    }
}
