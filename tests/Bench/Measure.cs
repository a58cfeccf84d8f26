using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Bench;

/// <summary>Times and allocations of a piece of work, once it is warm.</summary>
public static partial class Measure
{
    const int ThreadClock = 3;

    /// <summary>Milliseconds that this thread has worked, however busy the machine is with other things.</summary>
    public static double Worked()
    {
        Clock(ThreadClock, out var time);
        return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
    }

    /// <summary>Milliseconds that this thread works on something.</summary>
    public static double Worked(Action work)
    {
        var start = Worked();
        work();
        return Worked() - start;
    }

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

    /// <summary>
    /// How much more there is to do than the bare writing of the files that the work changes in the folder. Waiting for
    /// the disk doesn't count: others use it, too.
    /// </summary>
    public static double AgainstWriting(string folder, Action work)
    {
        work();
        var before = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).ToDictionary(path => path, File.GetLastWriteTimeUtc);
        Thread.Sleep(20);
        work();
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
            .Where(path => !before.TryGetValue(path, out var time) || time < File.GetLastWriteTimeUtc(path))
            .Select(path => (Path: path + ".bare", Content: File.ReadAllBytes(path))).ToArray();
        var rounds = Enumerable.Range(0, 9).Select(_ => Worked(() => Repeat(work, 100)) / Worked(() => Repeat(Write, 100))).Order().ToArray();
        return rounds[rounds.Length / 2];

        void Write()
        {
            foreach (var (path, content) in files)
            {
                File.WriteAllBytes(path + ".new", content);
                File.Move(path + ".new", path, overwrite: true);
            }
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Clock(int clock, out Moment time);

    readonly record struct Moment(long Seconds, long Nanoseconds);

    static void Repeat(Action work, int calls)
    {
        for (var i = 0; i < calls; i++)
        {
            work();
        }
    }
}
