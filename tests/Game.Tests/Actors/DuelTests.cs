/*
 * Checks the hero in a duel, where a cPvpSpec snapshot supplies his numbers in place of the
 * player's own tables. The tests load snapshots into one or two heroes, let them strike, and read
 * the sandbag's hits, the damage totals of both sides or the distance between the figures.
 */
namespace SpiltInk.Tests;

public class DuelTests : FightTest
{
    const int Full = cSkillInfo.FullRate;

    public DuelTests()
    {
        // With no base values, criticals depend on the snapshot alone. The draw Full - 1 lies
        // above the small rates used here, so they do not come up by chance.
        DataHandler.Const.criticalPowerBase = DataHandler.Const.criticalRateBase = 0;
        Draw(Full - 1);
    }

    [Fact]
    public void DuelTakesItsNumbersFromTheSnapshotHoweverBrokenItIs()
    {
        // Skill 1 has a rate but skill 2 has none, and the speed is no number. The hero must still
        // get five skills, a rate of 0 for the missing one and a speed of 1. Skill 2 does 500 * 3
        // = 1500, doubled to 3000 when critical.
        var spec = new cPvpSpec { attack = 500, speed = float.NaN, criticalPower = Full, criticalRate = 40, skillPowers = [Full, 3 * Full], skillRates = [7] };

        Ost.SetData(spec);

        Assert.Equal((500, 1000, 1500, 3000), (Ost.attackDamage, Ost.criticalDamage, Ost.skillAttackDic[201120], Ost.skillCriticalDic[201120]));
        Assert.Equal([(201120, 0), (201110, 7)], Ost.skillList.Take(2).Select(skill => (skill.Key, skill.Rate)));
        Assert.Equal((5, 1f), (Ost.skillList.Count, Ost.animator.Speed));

        SetMode(BattleType.PVP);
        Ost.monoTarget = Bag;
        // A rate of 40 covers the draws 0 to 39, so 39 is critical and 40 is not.
        foreach (var (draw, damage) in new[] { (39, 1000), (40, 500) })
        {
            Draw(draw);
            Ost.NormalAttack();
            Assert.Equal(damage, Bag.Hits[^1].Damage);
        }
    }

    [Fact]
    public void HitsCountForWhoStruckThem()
    {
        (BattleHandler.biFriendlyDamage, BattleHandler.biEnemyDamage) = (0, 0);
        var enemy = Heroes.Make();
        enemy.team = eTeam.Enemy;
        Ost.SetData(new cPvpSpec { attack = 1000, skillPowers = [0, 3 * Full] });
        enemy.SetData(new cPvpSpec { attack = 30 });
        (Ost.monoTarget, enemy.monoTarget) = (enemy, Ost);
        // The field starts in Stage mode, where blows between heroes must leave both totals at
        // zero.
        Ost.NormalAttack();
        Assert.Equal((0, 0), (BattleHandler.biFriendlyDamage, BattleHandler.biEnemyDamage));

        SetMode(BattleType.PVP);
        Ost.NormalAttack();
        Ost.SkillAttack(2);
        Ost.SkillAttack(12);
        enemy.NormalAttack();
        // 4000 is the normal blow of 1000 plus a single skill blow of 3000, so only one of the two
        // SkillAttack calls may count.
        Assert.Equal((4000, 30), (BattleHandler.biFriendlyDamage, BattleHandler.biEnemyDamage));
    }

    [Fact]
    public void HeroesWhoStrikeTogetherMeetHalfWay()
    {
        var enemy = Heroes.Make();
        CreatureHandler.SetOstrel(Ost);
        CreatureHandler.SetOstrelEnemy(enemy);
        CreatureHandler.SetOstPosReset();
        CreatureHandler.SetOstEnemyPosReset();
        (Ost.monoTarget, enemy.monoTarget) = (enemy, Ost);

        Ost.ChangeAnimState(OstAnimState.NormalAttack);
        enemy.ChangeAnimState(OstAnimState.NormalAttack);
        Pass(0.2f);

        // The figures are measured, not the heroes' own objects, since it is the figure that runs
        // up to its target.
        Assert.InRange(enemy.animator.Object.Position.X - Ost.animator.Object.Position.X, 2.5f, 4);
    }
}
