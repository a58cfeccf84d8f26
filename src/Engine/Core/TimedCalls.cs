/*
 * Holds one list of calls, which Run goes through, comparing each due time with Time.Now, so a
 * time scale of 0 halts them. Cancel only marks calls as done and Run drops them at its end, so an
 * operation may cancel calls while the list is being walked.
 */
namespace Inkwell;

/// <summary>Operations that run after scaled seconds. They go on while their object is hidden and end with it.</summary>
static class TimedCalls
{
    static readonly List<Call> Calls = [];

    public static void Add(Component owner, Action operation, float seconds, float interval)
    {
        if (!owner.IsDestroyed)
        {
            Calls.Add(new Call(owner, operation, Time.Now + seconds, interval));
        }
    }

    public static void Cancel(Component owner, string? name)
    {
        foreach (var call in Calls)
        {
            if (call.Owner == owner && (name == null || call.Operation.Method.Name == name))
            {
                call.Done = true;
            }
        }
    }

    public static bool IsPending(Component owner, string name) =>
        Calls.Exists(call => !call.Done && call.Owner == owner && call.Operation.Method.Name == name);

    public static void Run()
    {
        // Calls added by an operation wait for the next Run; the second bound covers an operation
        // that clears the list.
        var count = Calls.Count;
        for (var i = 0; i < count && i < Calls.Count; i++)
        {
            var call = Calls[i];
            // Catches up on missed rounds: due at 1 with interval 0.5, a call runs three times
            // when Now is 2.1, then waits for 2.5.
            while (!call.Done && call.Due <= Time.Now + 1e-6)
            {
                if (call.Owner.IsDestroyed)
                {
                    call.Done = true;
                    break;
                }
                // Settled before the operation runs, so one that throws isn't repeated for the
                // same due time, and a cancel from inside it isn't overwritten.
                call.Done = call.Interval <= 0;
                call.Due += call.Interval;
                try
                {
                    call.Operation();
                }
                catch (Exception error)
                {
                    Hooks.Report(call.Owner, call.Operation.Method.Name, error);
                }
            }
        }
        Calls.RemoveAll(static call => call.Done);
    }

    public static void Clear() => Calls.Clear();

    sealed class Call(Component owner, Action operation, double due, float interval)
    {
        public Component Owner { get; } = owner;

        public Action Operation { get; } = operation;

        public double Due { get; set; } = due;

        public float Interval { get; } = interval;

        public bool Done { get; set; }
    }
}
