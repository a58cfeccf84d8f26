/*
 * Keeps the unfinished routines in one list and advances them in its order at three moments of a
 * frame. Start runs the first stretch at once, and Run takes up those whose wait belongs to the
 * given moment. Ended routines stay listed until the next Frame run clears them out.
 */
using System.Collections;

namespace Inkwell;

/// <summary>Runs the routines of all components.</summary>
static class Routines
{
    static readonly List<Routine> All = [];

    internal enum Moment
    {
        Frame,
        FixedStep,
        EndOfFrame,
    }

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (!Exists(owner) || !owner.Object.ActiveInScene)
        {
            Log.Warning($"{owner.GetType().Name}.{routine.Name} was not started: '{owner.Object?.Name}' is not active");
            // The caller still gets a handle, already done, so waiting for it doesn't hang.
            routine.Stop();
            return routine;
        }
        // Its own first stretch can stop it, and whoever it starts there runs ahead of it: it may wait for them.
        All.Add(routine);
        routine.Advance(first: true);
        // Moves it behind those it started: if A starts B, the list goes from A, B to B, A, and A
        // sees B's end in the same run.
        All.Remove(routine);
        if (!routine.IsDone)
        {
            All.Add(routine);
        }
        return routine;
    }

    public static void StopAll(Component owner)
    {
        for (var i = 0; i < All.Count; i++)
        {
            if (All[i].Owner == owner)
            {
                // Only marks it as done; removing it here would shift the places under a walk in
                // progress.
                All[i].Stop();
            }
        }
    }

    public static void Run(Moment moment)
    {
        // Routines that join during the walk wait for the next one.
        var count = All.Count;
        for (var i = 0; i < count && i < All.Count; i++)
        {
            if (All[i].Moment == moment)
            {
                All[i].Advance();
            }
        }
        if (moment == Moment.Frame)
        {
            All.RemoveAll(static routine => routine.IsDone);
        }
    }

    public static void Clear()
    {
        // Walks a snapshot, because finally blocks run by Stop may start routines and change the
        // list.
        foreach (var routine in All.ToArray())
        {
            routine.Stop();
        }
        All.Clear();
    }
}
