/*
 * Drives the engine by hand through Engine.Step, with chosen lengths of time, and checks the order
 * of hooks, scenes, copies, routines, timed calls and layout. The small components at the end are
 * the instruments: Probe writes down each hook it receives, while others such as Meddler and Mover
 * disturb the scene from inside a hook. Engine and Scenes are static, so each test starts from a
 * reset engine with an empty scene, and Dispose resets it again. Tests therefore must not run in
 * parallel, which the shared collection ensures.
 */
using System.Collections;
using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class CoreTests : IDisposable
{
    public CoreTests()
    {
        Inkwell.Engine.Reset();
        // Objects made by a test need a scene to live in, so this follows the reset.
        Scenes.StartEmpty();
    }

    public void Dispose() => Inkwell.Engine.Reset();

    /// <summary>
    /// An inactive object holds back even "created". The 0.02 steps are long enough for a fixed
    /// step and the 0.001 steps are not, hence a single "fixed" in the list.
    /// </summary>
    [Fact]
    public void Hooks_come_in_order_and_follow_activity()
    {
        var thing = new SceneObject("thing");
        thing.SetActive(false);
        var probe = thing.Add<Probe>();
        Inkwell.Engine.Step(0.02f);
        Assert.Empty(probe.Calls);

        thing.SetActive(true);
        Inkwell.Engine.Step(0.02f);
        thing.SetActive(false);
        Inkwell.Engine.Step(0.02f);
        thing.SetActive(true);
        Inkwell.Engine.Step(0.001f);
        thing.Destroy();
        // Destroy only marks the object: it still gets the frame of the next step, and is hidden
        // and destroyed after that.
        Assert.True(Life.Exists(probe));
        Inkwell.Engine.Step(0.001f);

        Assert.Equal(
            ["created", "shown", "started", "fixed", "frame", "hidden", "shown", "frame", "frame", "hidden", "destroyed"],
            probe.Calls);
        Assert.False(Life.Exists(probe));
    }

    /// <summary>
    /// Seeker looks for a Probe in its Created hook, though the Probe is built after it. Found can
    /// be true only if hooks wait until the whole scene has been built.
    /// </summary>
    [Fact]
    public void A_scene_exists_whole_before_its_first_hook_runs()
    {
        Scenes.Register("pair", () =>
        {
            new SceneObject("first").Add<Seeker>();
            new SceneObject("second").Add<Probe>();
        });
        var load = Scenes.Load("pair");
        load.MayActivate = false;
        Inkwell.Engine.Step(0.02f);
        Inkwell.Engine.Step(0.02f);
        // Progress stops at 0.9 while activation is forbidden, however many steps pass, and the
        // scene's objects cannot be found yet.
        Assert.Equal(0.9f, load.Progress);
        Assert.Null(Scenes.Find<Seeker>());
        load.MayActivate = true;
        Inkwell.Engine.Step(0.02f);
        Assert.True(load.IsDone);
        Assert.True(Scenes.Find<Seeker>()!.Found);
    }

    [Fact]
    public void Start_hooks_come_before_the_replies_to_what_creation_asked_for()
    {
        var probe = new SceneObject("thing").Add<Probe>();
        // Posted before the first step, the reply still has to come after "started", so that a
        // component is ready when its answers arrive.
        Inkwell.Engine.Post(() => probe.Calls.Add("reply"));
        Inkwell.Engine.Step(0.001f);
        Assert.Equal(["created", "shown", "started", "reply", "frame"], probe.Calls);
    }

    [Fact]
    public void What_is_made_while_a_scene_ends_never_lives()
    {
        var probe = new Probe();
        // Mourner adds the probe to a new object from its Hidden hook, which runs while StartEmpty
        // takes the old scene down. Not even "created" may reach the probe.
        new SceneObject("last words").Add<Mourner>().Late = probe;
        Scenes.StartEmpty();
        Inkwell.Engine.Step(0.02f);
        Assert.Empty(probe.Calls);
    }

    /// <summary>
    /// References to anything inside the template must point to the matching part of the copy,
    /// through plain fields, lists, queues, rectangles, fields typed as object and the targets of
    /// delegates.
    /// </summary>
    [Fact]
    public void A_copy_refers_to_its_own_parts_and_keeps_links_outside()
    {
        var outside = new SceneObject("outside");
        var template = new SceneObject("template");
        var part = new SceneObject("part");
        part.SetParent(template);
        var links = template.Add<Links>();
        links.Part = part;
        links.Outside = outside;
        links.Many.Add(part);
        links.Waiting.Enqueue(part);
        links.Box = part.UseRect();
        links.Anything = links;
        links.Act = links.Mark;

        var copy = template.Copy().Get<Links>()!;
        copy.Act!();

        Assert.Same(copy.Object.Child(0), copy.Part);
        Assert.Same(copy.Part, copy.Many[0]);
        Assert.Same(copy.Part, copy.Waiting.Dequeue());
        // One item left in the template's queue shows that the copy has a queue of its own.
        Assert.Single(links.Waiting);
        Assert.Same(copy.Part!.Rect, copy.Box);
        Assert.Same(copy, copy.Anything);
        Assert.Same(outside, copy.Outside);
        // The copied delegate must be bound to the copy; were it still bound to the template,
        // links would be marked instead.
        Assert.True(copy.Marked);
        Assert.False(links.Marked);
    }

    [Fact]
    public void Routines_wait_end_with_their_object_and_clean_up()
    {
        var probe = new SceneObject("thing").Add<Probe>();
        var routine = probe.StartRoutine(probe.Work());
        // StartRoutine runs the routine up to its first wait before it returns.
        Assert.Equal(1, probe.Stage);
        Inkwell.Engine.Step(0.06f);
        Assert.Equal(1, probe.Stage);
        // The first 0.06 seconds fall short of the wait of 0.1; the second bring the sum to 0.12
        // and let it go on.
        Inkwell.Engine.Step(0.06f);
        Assert.Equal(2, probe.Stage);
        probe.Object.SetActive(false);
        Assert.True(routine.IsDone);
        // Stage 9 comes from the finally block, so hiding the object must dispose the routine and
        // not just forget it.
        Assert.Equal(9, probe.Stage);
    }

    /// <summary>
    /// The object is hidden while the routine is still running inside StartRoutine. It must end as
    /// soon as it reaches its first yield, with its finally block run.
    /// </summary>
    [Fact]
    public void A_routine_that_hides_its_own_object_before_its_first_wait_ends_there()
    {
        var probe = new SceneObject("thing").Add<Probe>();
        var routine = probe.StartRoutine(probe.HideAndWait());
        Assert.True(routine.IsDone);
        Inkwell.Engine.Step(0.02f);
        Assert.Equal(9, probe.Stage);
    }

    [Fact]
    public void A_condition_that_fails_ends_its_routine_alone()
    {
        var probe = new SceneObject("thing").Add<Probe>();
        // The condition throws inside Step. The exception must not reach the caller, and the
        // routine started after it must still be served.
        var broken = probe.StartRoutine(probe.WaitFor(() => throw new InvalidOperationException("a broken condition")));
        var other = probe.StartRoutine(probe.WaitFor(() => true));
        Inkwell.Engine.Step(0.02f);
        Assert.True(broken.IsDone);
        Assert.True(other.IsDone);
    }

    [Fact]
    public void Timed_calls_go_on_while_hidden_and_can_be_cancelled_by_operation()
    {
        var probe = new SceneObject("thing").Add<Probe>();
        probe.CallIn(0.05f, probe.Tick);
        probe.CallEvery(0.02f, 0.02f, probe.Tock);
        probe.Object.SetActive(false);
        for (var i = 0; i < 5; i++)
        {
            Inkwell.Engine.Step(0.02f);
        }
        // Five steps of 0.02 make 0.1 seconds: the single call at 0.05 has come once, the repeated
        // one five times, although the object was hidden throughout.
        Assert.Equal((1, 5), (probe.Ticks, probe.Tocks));
        // This makes a new delegate, which equals the scheduled one because target and method are
        // the same.
        probe.CancelCalls(probe.Tock);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(5, probe.Tocks);
    }

    /// <summary>
    /// Waker enables the probe from its own Created hook, in the middle of the activation of both
    /// objects. The probe must still be created before it is shown, and each just once.
    /// </summary>
    [Fact]
    public void Whoever_is_switched_on_by_the_creation_of_another_is_created_first()
    {
        var probe = new Probe { Enabled = false };
        var waker = new SceneObject("waker");
        waker.SetActive(false);
        waker.Add<Waker>().Sleeper = probe;
        var sleeper = new SceneObject("sleeper");
        sleeper.SetParent(waker);
        sleeper.Add(probe);
        waker.SetActive(true);
        Assert.Equal(["created", "shown"], probe.Calls);
    }

    /// <summary>
    /// The meddler is added before the probe, so its hook runs first and disturbs the walk over the
    /// remaining components. In the last case it shows the object again before the probe's turn, so
    /// the probe must see no "hidden" at all. Only the start of the list is compared, since more
    /// frames may follow.
    /// </summary>
    [Theory]
    [InlineData("created", false, "created shown started frame")]
    [InlineData("hidden", false, "created shown started frame hidden")]
    [InlineData("hidden", true, "created shown started frame frame")]
    public void A_hook_may_take_its_component_away_or_show_its_object_again(string hook, bool shows, string expected)
    {
        var thing = new SceneObject("thing");
        thing.SetActive(false);
        var meddler = thing.Add<Meddler>();
        meddler.Hook = hook;
        meddler.Work = () =>
        {
            if (shows)
            {
                thing.SetActive(true);
            }
            else
            {
                thing.Remove(meddler);
            }
        };
        var probe = thing.Add<Probe>();
        thing.SetActive(true);
        Inkwell.Engine.Step(0.001f);
        thing.SetActive(hook != "hidden");
        Inkwell.Engine.Step(0.001f);
        Assert.StartsWith(expected, string.Join(' ', probe.Calls));
    }

    /// <summary>
    /// Part 0 leaves the branch while the branch is being walked, and its siblings must not be
    /// skipped for that. If it leaves when hidden, it is active again under the pool and outlives
    /// the branch; if it leaves only when destroyed, that is too late to save it.
    /// </summary>
    [Theory]
    [InlineData("hidden")]
    [InlineData("destroyed")]
    public void A_part_that_leaves_for_its_pool_hides_and_ends_no_less_of_the_others(string hook)
    {
        var (pool, branch) = (new SceneObject("pool"), new SceneObject("branch"));
        // ToArray fixes the three objects; a lazy query would make new ones each time it was read.
        var parts = Enumerable.Range(0, 3).Select(_ => SceneObjectUnder(branch)).ToArray();
        parts[0].Add(new Meddler { Hook = hook, Work = () => parts[0].SetParent(pool) });
        if (hook == "hidden")
        {
            branch.SetActive(false);
            Assert.Equal([true, false, false], parts.Select(part => part.ActiveInScene));
        }
        branch.Destroy();
        Inkwell.Engine.Step(0.02f);
        Assert.Equal([hook != "hidden", true, true], parts.Select(part => part.IsDestroyed));
    }

    static SceneObject SceneObjectUnder(SceneObject parent)
    {
        var thing = new SceneObject("part");
        thing.SetParent(parent);
        return thing;
    }

    /// <summary>
    /// The object goes inactive during Add itself, before the component's first frame.
    /// </summary>
    [Fact]
    public void Whoever_hides_its_object_when_it_is_added_gets_no_frame()
    {
        var thing = new SceneObject("thing");
        var meddler = new Meddler { Hook = "created", Work = () => thing.SetActive(false) };
        thing.Add(meddler);
        Inkwell.Engine.Step(0.001f);
        Assert.Equal(0, meddler.Frames);
    }

    [Fact]
    public void An_end_that_moves_other_parts_spoils_neither_the_branch_nor_the_frame()
    {
        var branch = new SceneObject("branch");
        var parts = Enumerable.Range(0, 3).Select(_ => SceneObjectUnder(branch)).ToArray();
        // Part 0 carries part 1 out of the branch from its Destroyed hook. Part 1 must survive and
        // stay active, while part 2 is still destroyed.
        parts[0].Add<Mover>().Moved = parts[1];
        branch.Destroy();
        Inkwell.Engine.Step(0.02f);
        Assert.Equal([true, false, true], parts.Select(part => part.IsDestroyed));
        Assert.True(parts[1].ActiveInScene);
    }

    [Fact]
    public void A_part_of_the_engine_may_begin_its_work_in_the_middle_of_a_phase()
    {
        // JoinPhase adds another system to the phase that is running at that moment. The second
        // step allows for a newcomer that is first called a step later.
        Inkwell.Engine.AddSystem(Phase.Particles, JoinPhase);
        Inkwell.Engine.Step(0.02f);
        Inkwell.Engine.Step(0.02f);
        Assert.True(hasJoined);
    }

    /// <summary>
    /// The builder throws after its first object. The load must still finish, and the object
    /// already made must be kept.
    /// </summary>
    [Fact]
    public void A_scene_that_fails_on_its_way_is_shown_as_far_as_it_came()
    {
        Scenes.Register("half", () =>
        {
            new SceneObject("first half");
            throw new InvalidOperationException("the second half is missing");
        });
        var load = Scenes.Load("half");
        Inkwell.Engine.Step(0.02f);
        Inkwell.Engine.Step(0.02f);
        Assert.True(load.IsDone);
        Assert.NotNull(Scenes.Find("first half"));
    }

    [Fact]
    public void Anchors_pivots_and_parents_place_a_rectangle()
    {
        var canvas = new SceneObject("canvas");
        canvas.UseRect().Size = new(1920, 1080);
        var corner = new SceneObject("corner");
        corner.SetParent(canvas, keepWorld: false);
        var rect = corner.UseRect();
        // Anchors and pivot at (1, 1) tie the rectangle's upper right corner to that of its
        // parent.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(1, 1);
        rect.AnchoredPosition = new(-10, -20);
        rect.Size = new(100, 50);
        // The canvas is centred on the origin, so its upper right corner is at (960, 540); the
        // offset of (-10, -20) leads to (950, 520). The rectangle spans 850 to 950 across and 470
        // to 520 up, which decides the two points below.
        Assert.Equal(new System.Numerics.Vector3(950, 520, 0), corner.Position);
        Assert.True(rect.Contains(new(900, 500)));
        Assert.False(rect.Contains(new(955, 500)));
        rect.Stretch(5, 5, 5, 5);
        // Margins of 5 on each side take 10 from both 1920 and 1080.
        Assert.Equal(new System.Numerics.Vector2(1910, 1070), rect.Size);
    }

    /// <summary>
    /// Set only by the system that JoinPhase adds, so it tells that the newcomer has really run.
    /// </summary>
    static bool hasJoined;

    static void JoinPhase(float seconds)
    {
        if (!hasJoined)
        {
            Inkwell.Engine.AddSystem(Phase.Particles, static _ => hasJoined = true);
        }
    }

    sealed class Waker : Component
    {
        public Component Sleeper { get; set; } = null!;

        protected override void Created() => Sleeper.Enabled = true;
    }

    /// <summary>
    /// Runs Work inside the one hook whose name equals Hook, "created", "hidden" or "destroyed";
    /// with any other name it does nothing but count frames.
    /// </summary>
    sealed class Meddler : Component
    {
        public string Hook { get; set; } = "";

        public Action Work { get; set; } = () => { };

        public int Frames { get; private set; }

        protected override void Created() => Do("created");

        protected override void EveryFrame() => Frames++;

        protected override void Hidden() => Do("hidden");

        protected override void Destroyed() => Do("destroyed");

        void Do(string hook)
        {
            if (hook == Hook)
            {
                Work();
            }
        }
    }

    sealed class Mover : Component
    {
        public SceneObject Moved { get; set; } = null!;

        /// <summary>
        /// A null parent puts the object at the top of the scene, outside the branch that is
        /// ending.
        /// </summary>
        protected override void Destroyed() => Moved.SetParent(null);
    }

    sealed class Probe : Component
    {
        public List<string> Calls { get; } = [];

        public int Stage { get; private set; }

        public int Ticks { get; private set; }

        public int Tocks { get; private set; }

        public void Tick() => Ticks++;

        public void Tock() => Tocks++;

        public IEnumerator Work()
        {
            try
            {
                Stage = 1;
                yield return new WaitForSeconds(0.1f);
                Stage = 2;
                // This condition is never met, so the routine can leave here only by being
                // stopped.
                yield return new WaitUntil(() => false);
            }
            finally
            {
                Stage = 9;
            }
        }

        public IEnumerator HideAndWait()
        {
            try
            {
                Object.SetActive(false);
                yield return null;
                // Reached only if the routine wrongly outlives the hiding of its object.
                Stage = 2;
                yield return null;
            }
            finally
            {
                Stage = 9;
            }
        }

        public IEnumerator WaitFor(Func<bool> condition)
        {
            yield return new WaitUntil(condition);
        }

        protected override void Created() => Calls.Add("created");

        protected override void Shown() => Calls.Add("shown");

        protected override void Started() => Calls.Add("started");

        protected override void EveryFrame() => Calls.Add("frame");

        protected override void FixedStep() => Calls.Add("fixed");

        protected override void Hidden() => Calls.Add("hidden");

        protected override void Destroyed() => Calls.Add("destroyed");
    }

    sealed class Mourner : Component
    {
        public Component Late { get; set; } = null!;

        protected override void Hidden() => new SceneObject("late").Add(Late);
    }

    sealed class Seeker : Component
    {
        public bool Found { get; private set; }

        protected override void Created() => Found = Scenes.Find<Probe>() != null;
    }

    /// <summary>
    /// Holds one reference of each shape that copying has to deal with. Marked shows on which
    /// instance a copied Act was really called.
    /// </summary>
    sealed class Links : Component
    {
        public SceneObject? Part;
        public SceneObject? Outside;
        public List<SceneObject> Many = [];
        public Queue<SceneObject> Waiting = [];
        public UiRect? Box;
        public object? Anything;
        public Action? Act;

        public bool Marked { get; private set; }

        public void Mark() => Marked = true;
    }
}
