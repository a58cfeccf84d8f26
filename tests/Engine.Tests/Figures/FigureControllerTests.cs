using System.Numerics;
using Inkwell;

namespace Engine.Tests.Figures;

[Collection("engine")]
public sealed class FigureControllerTests : IDisposable
{
    const string Brawler = """
        <figure scale="1">
          <bone name="body"><bone name="fist" at="10 0"/></bone>
          <clip name="idle" length="1" loop="true"/>
          <clip name="hit" length="0.4">
            <key at="0.4" fist.at="50 0" ease="linear"/>
            <call at="0.1" do="Note(1)"/>
            <call at="0.1" do="Note(2)"/>
            <call at="0.2" do="Where"/>
            <call at="0.4" do="Note(3)"/>
            <call at="0.4" do="Rest"/>
          </clip>
          <clip name="beats" length="0.1" loop="true"><call at="0.05" do="Note(7)"/></clip>
          <clip name="again" length="0.1"><call at="0.05" do="Again"/></clip>
          <clip name="rage" length="1" loop="true"/>
          <clip name="calm" length="0.5"><call at="0.5" do="Note(9)"/></clip>
          <clip name="fall" length="0.4"><call at="0.2" do="Leave"/><call at="0.3" do="Note(5)"/></clip>
          <controller>
            <int name="Act"/><int name="Calm"/>
            <state name="Idle" clip="idle" when="Act = 0"/>
            <state name="Hit" clip="hit" when="Act = 1"/>
            <state name="Rage" clip="rage" when="Act = 2" hold="always"><exit to="Calm" when="Calm = 1"/></state>
            <state name="Calm" clip="calm" hold="end"/>
            <state name="Fall" clip="fall" when="Act = 3"/>
            <state name="Beats" clip="beats" when="Act = 4"/>
          </controller>
        </figure>
        """;

    readonly string folder = Directory.CreateTempSubdirectory("figures").FullName;
    readonly Actor actor;
    readonly FigureController controller;

    public FigureControllerTests()
    {
        File.WriteAllText(Path.Combine(folder, "brawler.xml"), Brawler);
        Inkwell.Engine.Reset();
        Inkwell.Figures.Open(folder);
        Scenes.StartEmpty();
        var root = new SceneObject("root");
        actor = root.Add<Actor>();
        var figure = new SceneObject("figure");
        figure.SetParent(root);
        figure.Add(new Skeleton { Source = "brawler" });
        controller = figure.Add<FigureController>();
        actor.Figure = controller;
    }

    public void Dispose()
    {
        Inkwell.Engine.Reset();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(1, 0.02f)]
    [InlineData(1, 1f)]
    [InlineData(30, 0.1f)]
    public void Every_event_passed_fires_once_and_in_order_at_any_speed(float speed, float frame)
    {
        controller.Speed = speed;
        controller.SetInt("Act", 1);
        for (var passed = 0f; passed < 1; passed += frame)
        {
            Inkwell.Engine.Step(frame);
        }
        Assert.Equal([1, 2, 3], actor.Notes);
        Assert.Equal("Idle", controller.State);
    }

    [Fact]
    public void A_loop_calls_its_events_in_every_round_even_when_one_frame_holds_several()
    {
        controller.SetInt("Act", 4);
        Inkwell.Engine.Step(0.36f);
        Assert.Equal([7, 7, 7, 7], actor.Notes);
    }

    [Fact]
    public void Bones_stand_right_when_an_event_runs()
    {
        controller.SetInt("Act", 1);
        for (var i = 0; i < 21; i++)
        {
            Inkwell.Engine.Step(0.01f);
        }
        Assert.InRange(actor.FistAtEvent.X, 28, 32);
        Assert.False(controller.Get<Skeleton>()!.TryGetBone("tail", out var missing));
        Assert.Equal(Vector2.Zero, missing);
    }

    [Fact]
    public void Showing_a_hidden_figure_starts_it_anew_with_default_parameters()
    {
        controller.SetInt("Act", 3);
        Inkwell.Engine.Step(0.35f);
        Assert.False(actor.Object.ActiveSelf);
        Assert.DoesNotContain(5, actor.Notes);

        actor.Object.SetActive(true);
        Assert.Equal("Idle", controller.State);
        Assert.Equal(0, controller.GetInt("Act"));
        Inkwell.Engine.Step(0.5f);
        Assert.Equal("Idle", controller.State);
    }

    [Fact]
    public void A_held_state_is_left_only_by_its_own_exit()
    {
        controller.SetInt("Calm", 1);
        controller.SetInt("Act", 1);
        Inkwell.Engine.Step(0.02f);
        Assert.Equal("Hit", controller.State);

        controller.SetInt("Calm", 0);
        controller.SetInt("Act", 2);
        Inkwell.Engine.Step(0.02f);
        controller.SetInt("Act", 1);
        Inkwell.Engine.Step(3);
        Assert.Equal("Rage", controller.State);

        controller.SetInt("Act", 0);
        controller.SetInt("Calm", 1);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal("Calm", controller.State);
        controller.SetInt("Act", 1);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal("Calm", controller.State);
        Inkwell.Engine.Step(0.4f);
        Assert.Contains(9, actor.Notes);
        Assert.Equal("Hit", controller.State);
    }

    [Fact]
    public void Another_skeleton_keeps_the_parameters_and_a_copy_lives_on_its_own()
    {
        File.WriteAllText(Path.Combine(folder, "taller.xml"), """<figure base="brawler" scale="2"/>""");
        Inkwell.Figures.Open(folder);
        controller.SetInt("Act", 2);
        Inkwell.Engine.Step(0.02f);
        controller.Get<Skeleton>()!.Source = "taller";
        Inkwell.Engine.Step(0.02f);
        Assert.Equal(2, controller.GetInt("Act"));
        Assert.Equal("Rage", controller.State);

        var copy = actor.Object.Copy();
        var other = copy.GetBelow<FigureController>()!;
        Assert.Equal("Idle", other.State);
        other.SetInt("Act", 1);
        Inkwell.Engine.Step(0.15f);
        Assert.Equal([1, 2], copy.Get<Actor>()!.Notes);
        Assert.Empty(actor.Notes);
    }

    [Fact]
    public void A_figure_taken_away_while_hidden_leaves_nothing_to_move()
    {
        Inkwell.Engine.Step(0.02f);
        actor.Object.SetActive(false);
        controller.Get<Skeleton>()!.Source = "";
        var errors = Log.Errors;
        actor.Object.SetActive(true);
        Inkwell.Engine.Step(0.02f);
        Assert.Equal("", controller.State);
        Assert.Equal(errors, Log.Errors);
    }

    [Fact]
    public void A_clip_begun_anew_by_its_own_event_takes_nothing_from_the_other_tracks()
    {
        var thing = new SceneObject();
        thing.Add(new Skeleton { Source = "brawler" });
        var animation = thing.Add<FigureAnimation>();
        animation.SetAnimation(0, "again", loop: false);
        Inkwell.Engine.Step(0.06f);

        // Whoever takes the calls has come only now.
        thing.SetActive(false);
        var looper = thing.Add<Looper>();
        thing.SetActive(true);
        animation.SetAnimation(1, "beats", loop: true);
        for (var i = 0; i < 10; i++)
        {
            Inkwell.Engine.Step(0.06f);
        }
        Assert.Equal((10, 6), (looper.Rounds, looper.Beats));
    }

    [Fact]
    public void A_hundred_figures_move_without_allocating()
    {
        for (var i = 0; i < 100; i++)
        {
            actor.Object.Copy().GetBelow<FigureController>()!.SetInt("Act", 2);
        }
        for (var i = 0; i < 20; i++)
        {
            Inkwell.Engine.Step(0.02f);
        }
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 50; i++)
        {
            Inkwell.Engine.Step(0.02f);
        }
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 2000);
    }

    public sealed class Looper : Component
    {
        public int Rounds { get; private set; }

        public int Beats { get; private set; }

        public void Note(int number) => Beats++;

        public void Again()
        {
            Rounds++;
            Get<FigureAnimation>()!.SetAnimation(0, "again", loop: false);
        }
    }

    public sealed class Actor : Component
    {
        public FigureController Figure { get; set; } = null!;

        public List<int> Notes { get; } = [];

        public Vector2 FistAtEvent { get; private set; }

        public void Note(int number) => Notes.Add(number);

        public void Rest() => Figure.SetInt("Act", 0);

        public void Leave() => Object.SetActive(false);

        public void Where()
        {
            Figure.Get<Skeleton>()!.TryGetBone("fist", out var place);
            FistAtEvent = place;
        }
    }
}
