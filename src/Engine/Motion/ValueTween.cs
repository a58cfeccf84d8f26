namespace Inkwell;

/// <summary>Moves one value of up to four numbers from where it stands at the beginning to a given end.</summary>
/// <remarks>Reader and writer are static and get their subject, so that a tween is one small object.</remarks>
public class ValueTween : Tween
{
    readonly object subject;
    readonly Func<object, Vector4> read;
    readonly Action<object, Vector4> write;
    readonly float seconds;
    Vector4 goal;
    Vector4 to;
    bool hasStart;

    internal ValueTween(
        object subject, Func<object, Vector4> read, Action<object, Vector4> write, Vector4 to, float seconds)
        : base(subject)
    {
        this.subject = subject;
        this.read = read;
        this.write = write;
        goal = to;
        this.seconds = MathF.Max(0, seconds);
    }

    public override double Length => seconds;

    internal Ease Easing { get; set; }

    private protected Vector4 From { get; private set; }

    /// <summary>Changes where it leads, from its next start on.</summary>
    public void LeadTo(float end) => goal = new Vector4(end);

    /// <inheritdoc cref="LeadTo(float)"/>
    public void LeadTo(Vector2 end) => goal = new Vector4(end, 0, 0);

    internal override void Forget()
    {
        base.Forget();
        hasStart = false;
    }

    private protected override void Run(double to, bool quiet)
    {
        if (!hasStart)
        {
            hasStart = true;
            From = read(subject);
            this.to = Begin(subject, goal);
        }
        write(subject, At(seconds <= 0 ? 1 : Progress(to)));
    }

    private protected override void Show(double time)
    {
        if (hasStart)
        {
            write(subject, At(seconds <= 0 ? 0 : Progress(time)));
        }
    }

    float Progress(double time) => Eases.Apply(Easing, Math.Min(1, (float)(time / seconds)));

    /// <summary>Called once when the start value is known; gives the end value.</summary>
    private protected virtual Vector4 Begin(object subject, Vector4 to) => to;

    private protected virtual Vector4 At(float progress) => From + (to - From) * progress;
}
