using System.Numerics;
using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class TweenTests : IDisposable
{
    readonly List<string> log = [];
    readonly SceneObject thing;

    public TweenTests()
    {
        Inkwell.Engine.Reset();
        Scenes.StartEmpty();
        thing = new SceneObject("thing");
    }

    public void Dispose() => Inkwell.Engine.Reset();

    [Fact]
    public void A_timeline_runs_its_steps_in_order_at_their_times()
    {
        Sequence.Trace = [];
        new Sequence()
            .Call(() => log.Add("start"), "start")
            .Append(thing.MoveLocalX(10, 0.4f))
            .Join(thing.MoveLocalY(10, 0.1f))
            .Call(() => log.Add($"x {thing.LocalPosition.X}"), "half")
            .Join(thing.ScaleTo(2, 0.2f))
            .Insert(0.1, thing.Turn(new Vector3(0, 0, 350), 0.1f))
            .Wait(0.2)
            .Append(thing.MoveLocalX(0, 0.2f).Ease(Ease.Linear))
            .InsertCall(0.5, () => log.Add("inserted"), "inserted")
            .OnComplete(() => log.Add("done"));
        Assert.Empty(log);
        Assert.Equal(0, thing.LocalPosition.X);

        Inkwell.Engine.Step(0.2f);
        Assert.Equal(["start"], log);
        Assert.Equal(7.5f, thing.LocalPosition.X, 3);
        Assert.Equal(-10, thing.LocalAngles.Z, 3);
        Inkwell.Engine.Step(0.7f);
        Assert.Equal(["start", "x 10", "inserted"], log);
        Assert.Equal(5, thing.LocalPosition.X, 3);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal("done", log[^1]);
        Assert.Equal(0, thing.LocalPosition.X);
        Assert.Equal(
            [0, 0, 0, 0.1, 0.4, 0.4, 0.5, 0.8],
            Sequence.Trace.Select(step => Math.Round(step.Time, 3)));
        Assert.Equal("0.40 half", Sequence.Trace[4].ToString());
    }

    [Fact]
    public void A_tween_reads_its_start_when_it_begins_and_the_last_writer_wins()
    {
        thing.MoveLocalX(100, 1).Ease(Ease.Linear).Delay(0.5f);
        thing.LocalPosition = new Vector3(50, 0, 0);
        Inkwell.Engine.Step(0.5f);
        Inkwell.Engine.Step(0.5f);
        Assert.Equal(75, thing.LocalPosition.X, 3);
        thing.MoveLocalX(0, 1).Ease(Ease.Linear);
        Inkwell.Engine.Step(0.25f);
        Assert.Equal(87.5f * 0.75f, thing.LocalPosition.X, 3);
    }

    [Fact]
    public void It_goes_on_while_hidden_and_ends_silently_with_its_target()
    {
        var panel = new SceneObject("panel");
        var sequence = new Sequence()
            .Append(panel.MoveLocalX(1, 0.2f))
            .Call(() => log.Add("hidden"))
            .Append(thing.MoveLocalX(1, 0.2f))
            .Call(() => log.Add("never"))
            .OnComplete(() => log.Add("never"));
        panel.SetActive(false);
        Inkwell.Engine.Step(0.2f);
        thing.Destroy();
        Inkwell.Engine.Step(0.01f);
        Inkwell.Engine.Step(1);
        Assert.Equal(["hidden"], log);
        Assert.False(sequence.IsActive);
        Assert.Equal(0, Tweens.Count);
        sequence.TimeScale = 10;
        sequence.Complete();
        Assert.Equal(["hidden"], log);
    }

    [Fact]
    public void Loops_carry_time_over_and_start_from_the_same_place()
    {
        new Sequence()
            .Append(thing.MoveLocalX(10, 1).Ease(Ease.Linear))
            .Call(() => log.Add("pass"))
            .Loops(-1);
        var swing = thing.MoveLocalY(10, 1).Ease(Ease.Linear).Loops(2, LoopKind.BackAndForth);
        Inkwell.Engine.Step(1.25f);
        Assert.Equal(new Vector3(2.5f, 7.5f, 0), thing.LocalPosition);
        Inkwell.Engine.Step(1.5f);
        Assert.Equal(new Vector3(7.5f, 0, 0), thing.LocalPosition);
        Assert.Equal(2, log.Count);
        Assert.True(swing.IsComplete);
    }

    [Fact]
    public void It_can_be_sped_up_paused_completed_and_killed()
    {
        Sequence Build() => new Sequence()
            .Append(thing.MoveLocalX(10, 1).Ease(Ease.Linear))
            .Call(() => log.Add("call"))
            .Append(thing.MoveLocalX(20, 1).Ease(Ease.Linear))
            .OnComplete(() => log.Add("end"))
            .Id("ride");

        var first = Build();
        Time.Scale = 0;
        Inkwell.Engine.Step(1);
        Assert.Equal(0, thing.LocalPosition.X);
        Time.Scale = 1;
        first.TimeScale = 10;
        Inkwell.Engine.Step(0.15f);
        Assert.Equal(15, thing.LocalPosition.X, 3);
        first.Pause();
        Inkwell.Engine.Step(1);
        Assert.Equal(15, thing.LocalPosition.X, 3);
        first.TimeScale = 1;
        first.Play();
        Inkwell.Engine.Step(0.25f);
        Assert.Equal(17.5f, thing.LocalPosition.X, 3);
        log.Clear();
        Tweens.Complete("ride");
        Assert.Equal(20, thing.LocalPosition.X);
        Assert.Equal(["end"], log);

        thing.LocalPosition = default;
        Build();
        Inkwell.Engine.Step(0.5f);
        Tweens.Kill("ride");
        Inkwell.Engine.Step(5);
        Assert.Equal(5, thing.LocalPosition.X, 3);
        Assert.Equal(["end"], log);
    }

    [Fact]
    public void A_step_may_kill_its_sequence_or_fail_without_stopping_the_frame()
    {
        Sequence? own = null;
        own = new Sequence().Call(() => own!.Kill()).Call(() => log.Add("never"));
        new Sequence().Call(() => throw new InvalidOperationException("broken step")).Call(() => log.Add("next step"));
        new Sequence().Call(() => new Sequence().Call(() => log.Add("next frame")));
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(["next step"], log);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(["next step", "next frame"], log);
    }

    [Fact]
    public void A_shake_and_a_path_end_where_they_should()
    {
        var shake = thing.ShakeLocal(new Vector3(70, 0, 0), 0.25f, new Shake(60));
        Inkwell.Engine.Step(0.03f);
        Assert.InRange(Math.Abs(thing.LocalPosition.X), 0.01f, 70);
        Assert.Equal(0, thing.LocalPosition.Y);
        Inkwell.Engine.Step(0.3f);
        Assert.Equal(Vector3.Zero, thing.LocalPosition);
        Assert.True(shake.IsComplete);

        thing.MoveAlong(
            [new(new(5, 5, 0), new(0, 1, 0), new(3, 5, 0)), new(new(10, 0, 0), new(7, 5, 0), new(10, 1, 0))], 0.2f).Ease(Ease.Linear);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(5, thing.LocalPosition.Y, 3);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(new Vector3(10, 0, 0), thing.LocalPosition);
    }

    [Fact]
    public void A_finished_timeline_runs_again_from_where_its_target_stands_and_costs_nothing()
    {
        var way = thing.MoveLocalX(10, 0.2f).Ease(Ease.Linear);
        var timeline = new Sequence(thing).Append(way).Call(() => log.Add($"{thing.LocalPosition.X}"));
        Inkwell.Engine.Step(0.3f);
        thing.LocalPosition = new Vector3(50, 0, 0);
        way.LeadTo(70);
        timeline.Restart();
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(60, thing.LocalPosition.X, 3);
        timeline.Restart();
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(65, thing.LocalPosition.X, 3);
        Inkwell.Engine.Step(0.1f);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(["10", "70"], log);

        var silent = new Sequence(thing).Append(thing.MoveLocalX(10, 0.1f));
        Inkwell.Engine.Step(0.2f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            silent.Restart();
            Inkwell.Engine.Step(0.06f);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_timeline_that_starts_itself_again_does_so_once_a_frame()
    {
        var runs = 0;
        Sequence again = null!;
        again = new Sequence().Append(thing.MoveLocalX(10, 0.1f)).Call(() =>
        {
            if (++runs < 5)
            {
                again.Restart();
            }
        });
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(1, runs);
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(2, runs);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        for (var i = 0; i < 50; i++)
        {
            new Sequence().Append(thing.MoveLocalX(10, 1000)).Join(thing.ScaleTo(3, 1)).Loops(-1);
        }
        for (var i = 0; i < 100; i++)
        {
            Inkwell.Engine.Step(0.02f);
        }
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            Inkwell.Engine.Step(0.02f);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
