/*
 * Builds the battlefield that the dungeon and fever tests share. The constructor resets the static
 * handlers, fills the tables for one stage and its monsters, loads the ground scene, adds the
 * battle steps and registers the hero; the monster factory comes last, since it needs the tables
 * and the scene. Tests then change the mode with SetMode, strike with Hit and move time with Pass.
 * Dispose resets the static state again for tests that do not derive from this class.
 */
using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>Gives each test a battlefield without a screen: the hero, the first stage's monsters in waves of three, and the steps of a battle.</summary>
public abstract class FieldTest : HubTest
{
    protected const int Gold = 7;
    protected const int Hp = 100;

    static FieldTest()
    {
        // Runs once for all derived test classes, before the first of them is built.
        Assembly.Load("Game");
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
    }

    protected FieldTest()
    {
        GameScenes.Use();
        // The handlers are static and may still hold monsters of an earlier test, so they are
        // cleared before anything new is built.
        CreatureHandler.ResetAll();
        MonsterFactory.ResetAll();
        BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = BattleType.Stage;
        DataHandler.SkillPlay = new cSkillPlay();
        BuffManager.Instance.Init();
        (DataHandler.PlayData.area, DataHandler.PlayData.stage, DataHandler.PlayGoods.gold) = (1, 1, 0);
        SetWaves(3);
        DataHandler.Stages[1] = new()
        {
            [1] = new dStage
            {
                monsterNormal = 700001,
                monsterBoss = 700101,
                hpNormal = Hp,
                hpBoss = Hp,
                rewardsNormal = [new() { value = Gold }],
                rewardsBoss = [new() { value = 10 * Gold }],
            },
        };
        // The id and the file name come from the same number: 1 gives 700001 and m001, 101 gives
        // 700101 and m101.
        foreach (var number in new[] { 1, 101, 201, 301, 302, 303, 401 })
        {
            DataHandler.Monsters[700000 + number] = new dMonster { id = 700000 + number, name = $"m{number:000}_name", path = $"m{number:000}" };
        }

        SceneFiles.Build("ground", null);
        Battle = Scenes.Find<BattleHandler>()!;
        // Without this component nothing would call the battle checks, and the hero would get no
        // targets.
        new SceneObject("steps").Add<Steps>();
        Hero = Heroes.Make();
        CreatureHandler.SetOstrel(Hero);
        CreatureHandler.InitMonsterFactory();
    }

    protected BattleHandler Battle { get; }

    protected Ostrel Hero { get; }

    public override void Dispose()
    {
        CreatureHandler.ResetAll();
        MonsterFactory.ResetAll();
        BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = BattleType.Stage;
        base.Dispose();
    }

    /// <summary>
    /// With a single size in the list, chance has nothing to choose, so each wave has exactly this
    /// many monsters.
    /// </summary>
    protected static void SetWaves(int size) =>
        DataHandler.Areas[1] = new dArea { area = 1, counts = [size], rates = [1000000] };

    protected static void Pass(float seconds)
    {
        // The quotient is rounded and not cut off, so that an inexact float division does not drop
        // a step.
        for (var i = 0; i < (int)MathF.Round(seconds / Time.FixedStep); i++)
        {
            Engine.Step(Time.FixedStep);
        }
    }

    /// <summary>
    /// The three fields are set together, so that code reading any of them sees the same mode and
    /// no change is pending.
    /// </summary>
    protected static void SetMode(BattleType mode) => BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = mode;

    /// <summary>
    /// Passes the current mode along, because it decides how a creature takes a blow; the hit is
    /// neither critical nor tied to a skill.
    /// </summary>
    protected static void Hit(Creature monster, BigInteger damage) => monster.Attacked(damage, false, 0, 0, BattleHandler.type);

    /// <summary>What the game does in every step of a battle.</summary>
    sealed class Steps : Component
    {
        protected override void FixedStep()
        {
            // Runs in every fixed step, so targets and drawing order follow the monsters while
            // Pass moves time on.
            CreatureHandler.CheckOstrelMonster();
            CreatureHandler.CheckMonsterSortingGroup();
        }
    }
}
