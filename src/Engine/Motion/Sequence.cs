using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Inkwell;

/// <summary>A step that a sequence has begun, at its time in the sequence.</summary>
public readonly record struct SequenceStep(Sequence Sequence, double Time, string Name)
{
    public override string ToString() => FormattableString.Invariant($"{Time:0.00} {Name}");
}

/// <summary>A timeline of tweens, waits and calls. One frame may pass several steps: all run, in order.</summary>
public sealed class Sequence : Tween
{
    readonly List<Step> steps = [];
    readonly List<int> live = [];
    double length;
    double lastStart;
    int next;

    /// <summary>Makes a timeline; with an owner it ends when that object or component does.</summary>
    public Sequence(object? owner = null)
        : base(owner)
    {
    }

    /// <summary>Collects every step that any sequence begins, while set: for tests of timelines.</summary>
    public static List<SequenceStep>? Trace { get; set; }

    public override double Length => length;

    /// <summary>Adds a tween behind everything that the sequence holds.</summary>
    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Adds a tween that starts together with the item added just before.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    /// <summary>Adds a tween at a time of its own; nothing else moves.</summary>
    public Sequence Insert(double time, Tween tween)
    {
        if (tween.IsEndless)
        {
            throw new ArgumentException("A tween without end can't be part of a sequence.", nameof(tween));
        }
        tween.Owner = this;
        Add(new Step(time, time + tween.TotalLength, tween, null, ""));
        return this;
    }

    public Sequence Wait(double seconds)
    {
        lastStart = length;
        length += seconds;
        return this;
    }

    /// <summary>Adds a call behind everything that the sequence holds.</summary>
    public Sequence Call(Action work, [CallerArgumentExpression(nameof(work))] string name = "") =>
        InsertCall(length, work, name);

    /// <summary>Adds a call at a time of its own.</summary>
    public Sequence InsertCall(double time, Action work, [CallerArgumentExpression(nameof(work))] string name = "")
    {
        Add(new Step(time, time, null, work, name));
        return this;
    }

    internal override void Forget()
    {
        base.Forget();
        foreach (var step in steps)
        {
            step.Tween?.Forget();
        }
    }

    internal override bool HasLostTarget()
    {
        if (IsDestroyed(Target))
        {
            return true;
        }
        foreach (ref readonly var step in CollectionsMarshal.AsSpan(steps))
        {
            if (step.Tween?.HasLostTarget() ?? IsDestroyed(step.Work!.Target))
            {
                return true;
            }
        }
        return false;
    }

    private protected override void Run(double to, bool quiet)
    {
        while (next < steps.Count && steps[next].Start <= to + Slack)
        {
            var step = steps[next];
            RunParts(step.Start, quiet);
            if (IsHalted)
            {
                return;
            }
            PassTime = step.Start;
            next++;
            Trace?.Add(new SequenceStep(this, step.Start, step.ToString()));
            if (step.Tween != null)
            {
                live.Add(next - 1);
            }
            else if (!quiet)
            {
                Engine.Guard(step.Work!, step.Name);
                if (IsHalted)
                {
                    return;
                }
            }
        }
        RunParts(to, quiet);
    }

    private protected override void Show(double time)
    {
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var step = steps[i];
            if (step.Tween is { HasBegun: true } tween && step.End >= time)
            {
                tween.ShowTotal(time - step.Start);
            }
        }
    }

    private protected override void ResetParts()
    {
        next = 0;
        live.Clear();
        foreach (var step in steps)
        {
            step.Tween?.Reset();
        }
    }

    /// <summary>Brings the tweens under way to a time; those that end before it do so first, in the order of their ends.</summary>
    void RunParts(double to, bool quiet)
    {
        while (FirstEnd(to) is var ending and >= 0)
        {
            var index = live[ending];
            live.RemoveAt(ending);
            RunPart(index, steps[index].End + Slack, quiet);
            if (IsHalted)
            {
                return;
            }
        }
        for (var i = 0; i < live.Count && !IsHalted; i++)
        {
            RunPart(live[i], to, quiet);
        }
    }

    void RunPart(int index, double to, bool quiet)
    {
        ref var step = ref CollectionsMarshal.AsSpan(steps)[index];
        var seconds = to - step.Start - step.Tween!.Elapsed;
        step.Tween.Elapsed += seconds;
        step.Tween.Advance(seconds, quiet);
    }

    int FirstEnd(double to)
    {
        var found = -1;
        for (var i = 0; i < live.Count; i++)
        {
            var end = steps[live[i]].End;
            if (end <= to + Slack && (found < 0 || end < steps[live[found]].End))
            {
                found = i;
            }
        }
        return found;
    }

    void Add(Step step)
    {
        if (HasBegun)
        {
            throw new InvalidOperationException("A sequence that runs takes no more steps.");
        }
        var at = steps.Count;
        while (at > 0 && steps[at - 1].Start > step.Start)
        {
            at--;
        }
        steps.Insert(at, step);
        lastStart = step.Start;
        length = Math.Max(length, step.End);
    }

    readonly record struct Step(double Start, double End, Tween? Tween, Action? Work, string Name)
    {
        public override string ToString() => Tween?.ToString() ?? Name;
    }
}
