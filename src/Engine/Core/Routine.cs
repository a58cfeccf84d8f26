/*
 * Runs an enumerator in stretches, from one wait to the next. A yielded enumerator is pushed on a
 * stack and run to its end before the outer one goes on. Routines calls Advance at the moment the
 * current wait asks for, and Advance does nothing until that wait is over. Finishing, throwing or
 * being stopped all end in IsDone with the stack emptied.
 */
using System.Collections;

namespace Inkwell;

/// <summary>A running routine; the handle stays valid after its end.</summary>
public sealed class Routine : IPending
{
    readonly Stack<IEnumerator> levels = new();
    object? waiting;
    /// <summary>
    /// Read from the wait once, as it begins, and handed back to it at each check.
    /// </summary>
    double until;
    long waitedIn;
    bool stepping;

    internal Routine(Component owner, IEnumerator steps)
    {
        Owner = owner;
        Name = NameOf(steps);
        levels.Push(steps);
    }

    public bool IsDone { get; private set; }

    internal Component Owner { get; }

    internal string Name { get; }

    /// <summary>
    /// Only a Wait can pick another moment; a plain yield, or one for something pending, is checked
    /// in the frame's turn.
    /// </summary>
    internal Routines.Moment Moment => waiting is Wait wait ? wait.Moment : Routines.Moment.Frame;

    /// <summary>Ends the routine and runs its finally blocks. Stopped from inside, it runs on to its next wait.</summary>
    public void Stop()
    {
        if (IsDone)
        {
            return;
        }
        // Set before unwinding, so a finally block that calls Stop again returns at once. While a
        // stretch is running its enumerators can't be disposed yet; Advance unwinds them
        // afterwards.
        IsDone = true;
        if (!stepping)
        {
            Unwind();
        }
    }

    internal void Advance(bool first = false)
    {
        if (IsDone || stepping || (!first && !IsWaitOver()))
        {
            return;
        }
        stepping = true;
        try
        {
            while (levels.Count > 0)
            {
                var top = levels.Peek();
                if (!top.MoveNext())
                {
                    levels.Pop();
                    (top as IDisposable)?.Dispose();
                    // Stopped while the inner enumerator ran: the outer one must not go on.
                    if (IsDone)
                    {
                        break;
                    }
                    continue;
                }
                // Entering an inner enumerator, like returning from it, costs no frame, since the
                // loop goes straight on.
                if (top.Current is IEnumerator inner)
                {
                    levels.Push(inner);
                    continue;
                }
                waiting = top.Current;
                until = waiting is Wait wait ? wait.Until : 0;
                waitedIn = Time.Frame;
                break;
            }
        }
        catch (Exception error)
        {
            Report(error);
            // The enumerator that threw is still on the stack, so the unwinding below also runs
            // the finally blocks of the outer ones.
            IsDone = true;
        }
        finally
        {
            stepping = false;
        }
        if (levels.Count == 0)
        {
            IsDone = true;
        }
        else if (IsDone)
        {
            Unwind();
        }
    }

    bool IsWaitOver()
    {
        // A wait for a frame or a time never ends in the frame in which it began.
        if (Moment == Routines.Moment.Frame && waitedIn == Time.Frame)
        {
            return false;
        }
        try
        {
            return waiting switch
            {
                Wait wait => wait.IsOver(until),
                IPending pending => pending.IsDone,
                _ => true,
            };
        }
        catch (Exception error)
        {
            Report(error);
            // No stretch is running here, so this unwinds at once.
            Stop();
            return false;
        }
    }

    void Unwind()
    {
        // Innermost first, as in nested calls; each is guarded so that one failing finally block
        // doesn't keep the outer ones from running.
        while (levels.Count > 0)
        {
            var level = levels.Pop() as IDisposable;
            try
            {
                level?.Dispose();
            }
            catch (Exception error)
            {
                Report(error);
            }
        }
    }

    void Report(Exception error) => Hooks.Report(Owner, Name, error);

    static string NameOf(IEnumerator steps)
    {
        // The compiler names an iterator's class "<Operation>d__n".
        var name = steps.GetType().Name;
        var end = name.IndexOf('>', StringComparison.Ordinal);
        // Turns "<Blink>d__4" into "Blink"; a name with nothing between the brackets, or without
        // them, is used whole.
        return name.StartsWith('<') && end > 1 ? name[1..end] : name;
    }
}
