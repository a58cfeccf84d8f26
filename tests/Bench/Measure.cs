using System.Diagnostics;

namespace Bench;

/// <summary>Times and allocations of a piece of work, once it is warm.</summary>
public static class Measure
{
    /// <summary>Milliseconds a call, the median of ten rounds.</summary>
    public static double Milliseconds(Action work, int calls = 200)
    {
        Repeat(work, calls);
        var rounds = new double[10];
        for (var i = 0; i < rounds.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            Repeat(work, calls);
            rounds[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds / calls;
        }
        Array.Sort(rounds);
        return rounds[rounds.Length / 2];
    }

    /// <summary>Bytes that a call allocates on this thread.</summary>
    public static double Bytes(Action work, int calls = 200)
    {
        Repeat(work, calls);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Repeat(work, calls);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)calls;
    }

    static void Repeat(Action work, int calls)
    {
        for (var i = 0; i < calls; i++)
        {
            work();
        }
    }
}
