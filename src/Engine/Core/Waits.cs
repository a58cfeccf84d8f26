namespace Inkwell;

/// <summary>What a routine can wait for. One wait may serve many routines at once: it holds no running time.</summary>
public abstract class Wait
{
    internal virtual Routines.Moment Moment => Routines.Moment.Frame;

    /// <summary>The moment from which the wait counts as over, for waits by time.</summary>
    internal virtual double Until => 0;

    internal virtual bool IsOver(double until) => true;
}

/// <summary>Waits in scaled time.</summary>
public sealed class WaitForSeconds(float seconds) : Wait
{
    internal override double Until => Time.Now + seconds;

    internal override bool IsOver(double until) => Time.Now + 1e-6 >= until;
}

/// <summary>Waits in time as it passes, whatever the time scale.</summary>
public sealed class WaitForRealSeconds(float seconds) : Wait
{
    internal override double Until => Time.UnscaledNow + seconds;

    internal override bool IsOver(double until) => Time.UnscaledNow + 1e-6 >= until;
}

/// <summary>Waits until a condition holds, asked once a frame.</summary>
public sealed class WaitUntil(Func<bool> condition) : Wait
{
    internal override bool IsOver(double until) => condition();
}

/// <summary>Goes on after the next fixed step.</summary>
public sealed class WaitForFixedStep : Wait
{
    internal override Routines.Moment Moment => Routines.Moment.FixedStep;
}

/// <summary>Goes on at the end of the running frame.</summary>
public sealed class WaitForEndOfFrame : Wait
{
    internal override Routines.Moment Moment => Routines.Moment.EndOfFrame;
}

/// <summary>Something under way that a routine can yield: a transfer, a load of a scene or picture.</summary>
public interface IPending
{
    bool IsDone { get; }
}
