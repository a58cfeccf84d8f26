namespace Inkwell;

/// <summary>What a tween does when a pass is over and another one follows.</summary>
public enum LoopKind
{
    /// <summary>Jumps back to the start values and runs again.</summary>
    Restart,

    /// <summary>Runs backwards every other time; a sequence's calls run on the forward passes only.</summary>
    BackAndForth,
}

/// <summary>Something that changes over time by itself: a single value or a whole sequence.</summary>
/// <remarks>It starts at the next tween update after it was made, and ends when its target is destroyed.</remarks>
public abstract class Tween
{
    /// <summary>Frame lengths are sums of rounded numbers: a step this close counts as reached.</summary>
    internal const double Slack = 1e-5;

    Action? completed;
    LoopKind loopKind;
    int loops = 1;
    int pass;
    double delay;
    double waited;
    bool isPaused;
    bool wasReset;

    private protected Tween(object? target)
    {
        Target = target;
        Tweens.Add(this);
    }

    /// <summary>Own speed on top of the game's: 10 plays what is left ten times faster. Changes nothing once it is over.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>True until the tween completed or was killed.</summary>
    public bool IsActive => !IsOver;

    public bool IsPlaying => !IsOver && !isPaused;

    public bool IsComplete { get; private set; }

    /// <summary>Seconds of one pass.</summary>
    public abstract double Length { get; }

    internal object? Target { get; set; }

    internal object? Tag { get; set; }

    internal bool IsUnscaled { get; set; }

    internal bool IsOver { get; private set; }

    internal Sequence? Owner { get; set; }

    internal bool IsEndless => loops < 0;

    internal double TotalLength => delay + Length * loops;

    internal bool HasBegun { get; private set; }

    /// <summary>Seconds that the owning sequence has given to this part.</summary>
    internal double Elapsed { get; set; }

    /// <summary>Seconds since the pass began.</summary>
    private protected double PassTime { get; set; }

    /// <summary>True when a call made by a step killed, paused or restarted what runs.</summary>
    private protected bool IsHalted => IsOver || isPaused || wasReset || Owner is { IsHalted: true };

    bool IsBackward => loopKind == LoopKind.BackAndForth && pass % 2 == 1;

    /// <summary>Goes on after a pause.</summary>
    public void Play() => isPaused = false;

    public void Pause() => isPaused = true;

    /// <summary>Runs it from the beginning with the values found then, also after its end: so that what moves often needs no new tweens.</summary>
    public void Restart()
    {
        Reset();
        Forget();
        IsOver = isPaused = false;
        Tweens.AddAgain(this);
    }

    /// <summary>Ends it where it stands, without any callback.</summary>
    public void Kill() => IsOver = true;

    /// <summary>Puts everything to its final state now. The completion callback runs; a sequence's calls only when asked for.</summary>
    public void Complete(bool withCalls = false)
    {
        if (IsOver)
        {
            return;
        }
        if (HasLostTarget())
        {
            Kill();
            return;
        }
        isPaused = false;
        if (loops < 0)
        {
            loops = pass + 1;
        }
        Advance(delay - waited + Length * (loops - pass) - PassTime + Slack, !withCalls);
        if (IsComplete && !withCalls)
        {
            TellCompletion();
        }
    }

    internal void SetLoops(int count, LoopKind kind)
    {
        loops = count == 0 ? 1 : count;
        loopKind = kind;
    }

    internal void SetDelay(double seconds) => delay = seconds;

    internal void AddCompletion(Action work) => completed += work;

    internal virtual bool HasLostTarget() => IsDestroyed(Target);

    /// <summary>Goes on by some seconds; quiet runs no callbacks.</summary>
    internal void Advance(double seconds, bool quiet = false)
    {
        if (IsComplete)
        {
            return;
        }
        wasReset = false;
        if (waited < delay - Slack)
        {
            waited += seconds;
            if (waited < delay - Slack)
            {
                return;
            }
            seconds = Math.Max(0, waited - delay);
            waited = delay;
        }
        HasBegun = true;
        while (true)
        {
            var length = Length;
            var to = PassTime + seconds;
            var isPassOver = to >= length - Slack;
            seconds = Math.Max(0, to - length);
            to = Math.Min(to, length);
            if (IsBackward)
            {
                Show(length - to);
            }
            else
            {
                Run(to, quiet);
            }
            if (IsHalted)
            {
                return;
            }
            PassTime = to;
            if (!isPassOver)
            {
                return;
            }
            pass++;
            if (loops >= 0 ? pass >= loops : length <= Slack)
            {
                IsComplete = true;
                IsOver = Owner == null;
                if (!quiet)
                {
                    TellCompletion();
                }
                return;
            }
            if (loopKind == LoopKind.Restart)
            {
                Show(0);
            }
            PassTime = 0;
            ResetParts();
        }
    }

    /// <summary>Shows the state at a time that counts delay and loops too.</summary>
    internal void ShowTotal(double time)
    {
        var length = Length;
        time = Math.Clamp(time - delay, 0, length * loops);
        var at = length <= 0 ? loops - 1 : Math.Min((int)(time / length), loops - 1);
        time -= at * length;
        Show(loopKind == LoopKind.BackAndForth && at % 2 == 1 ? length - time : time);
    }

    /// <summary>Back to before the start; start values stay known.</summary>
    internal void Reset()
    {
        wasReset = true;
        IsComplete = false;
        Elapsed = 0;
        waited = 0;
        pass = 0;
        PassTime = 0;
        ResetParts();
    }

    /// <summary>Forgets the start values, so that the next run reads them anew.</summary>
    internal virtual void Forget() => HasBegun = false;

    internal static bool IsDestroyed(object? target) =>
        target is SceneObject { IsDestroyed: true } or Component { IsDestroyed: true };

    /// <summary>Runs forward to a time of the pass.</summary>
    private protected abstract void Run(double to, bool quiet);

    /// <summary>Sets the values of a time of the pass, without callbacks.</summary>
    private protected abstract void Show(double time);

    private protected virtual void ResetParts()
    {
    }

    void TellCompletion()
    {
        if (completed != null)
        {
            Engine.Guard(completed, "completion of a tween");
        }
    }
}
