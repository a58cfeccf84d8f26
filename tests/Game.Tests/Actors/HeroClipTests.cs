/*
 * Plays the hero's animation clips and checks which methods they call and in which state they end.
 * The constructor puts Fighter, a Skeleton and a FigureController on one object; a test then sets
 * the controller's numbers, steps the engine through Run and reads Fighter.Calls. Fighter's attack
 * methods have no caller here: the clips reach them by name, so their names and parameters must
 * stay in step with the clips.
 */
namespace SpiltInk.Tests;

/// <summary>The battle hangs on what the hero's clips call, so the clips themselves are tried out here.</summary>
public sealed class HeroClipTests : GameTest
{
    readonly Fighter fighter;
    readonly FigureController controller;

    public HeroClipTests()
    {
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        var thing = new SceneObject("hero");
        fighter = thing.Add<Fighter>();
        thing.Add(new Skeleton { Source = "hero" });
        controller = thing.Add<FigureController>();
        fighter.Controller = controller;
    }

    [Theory]
    [InlineData(1, 0, "NormalAttack")]
    [InlineData(1, 1, "NormalAttack")]
    [InlineData(1, 2, "NormalAttack")]
    [InlineData(1, 3, "NormalAttack")]
    [InlineData(1, 4, "NormalAttack")]
    [InlineData(1, 5, "NormalAttack")]
    [InlineData(1, 6, "NormalAttack")]
    [InlineData(1, 7, "NormalAttack")]
    [InlineData(3, 0, "")]
    [InlineData(4, 0, "11 11 1")]
    [InlineData(5, 0, "12 12 12 2")]
    [InlineData(6, 0, "3")]
    [InlineData(7, 0, "4 14 14 14")]
    [InlineData(8, 0, "5 15 15")]
    public void Each_blow_lands_as_often_as_it_should_and_ends_standing(int animNum, int attackNum, string hits)
    {
        controller.SetInt("Normal Attack Num", attackNum);
        controller.SetInt("AnimNum", animNum);
        Run(2);
        Assert.Equal(hits, string.Join(' ', fighter.Calls));
        Assert.Equal("Idle", controller.State);
    }

    [Fact]
    public void Fever_ends_only_through_its_own_end()
    {
        controller.SetInt("AnimNum", 2);
        Run(1);
        // The range leaves room for step timing: one second of fever gives seven to nine attacks.
        Assert.InRange(fighter.Calls.Count(call => call == "FeverAttack"), 7, 9);
        // AnimNum 1 would start a normal blow from standing, but half a second later the fever
        // must still be running.
        controller.SetInt("AnimNum", 1);
        Run(0.5f);
        Assert.True(controller.IsInState("Fever Mode"));

        // Emptied so that the delete call counted below can only come from the fever's end.
        fighter.Calls.Clear();
        controller.SetInt("Fever Num", 1);
        controller.SetInt("AnimNum", 0);
        Run(0.1f);
        Assert.True(controller.IsInState("Fever End"));
        Run(1);
        Assert.Single(fighter.Calls, "FeverMonsterDelete");
        Assert.Equal("Idle", controller.State);
    }

    static void Run(float seconds)
    {
        // Goes on until at least the given time has passed, in steps of a thirtieth; half a second
        // takes about 15 steps.
        for (var passed = 0f; passed < seconds; passed += 1 / 30f)
        {
            Engine.Step(1 / 30f);
        }
    }

    sealed class Fighter : Component
    {
        /// <summary>
        /// Null until the constructor sets it, which must happen before a clip can call
        /// ChangeAnimState.
        /// </summary>
        public FigureController Controller { get; set; } = null!;

        public List<string> Calls { get; } = [];

        public void NormalAttack() => Calls.Add("NormalAttack");

        public void SkillAttack(int number) => Calls.Add(number.ToString());

        public void FeverAttack() => Calls.Add("FeverAttack");

        public void FeverMonsterDelete() => Calls.Add("FeverMonsterDelete");

        /// <summary>
        /// The tests never put AnimNum back after a blow, yet expect Idle; this is the way back
        /// that does not go through them.
        /// </summary>
        public void ChangeAnimState(int next) => Controller.SetInt("AnimNum", next);
    }
}
