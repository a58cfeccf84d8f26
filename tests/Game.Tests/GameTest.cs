namespace SpiltInk.Tests;

/// <summary>Gives each test an engine without memory and an empty scene.</summary>
public abstract class GameTest : IDisposable
{
    protected GameTest()
    {
        Engine.Reset();
        Scenes.StartEmpty();
    }

    public virtual void Dispose()
    {
        Engine.Reset();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Bytes that a run makes in its stride: the least of several, for the first ones warm up, and on a busy machine the
    /// compiler's own work falls into later ones, too.
    /// </summary>
    protected static long GarbageOf(Action run)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 10 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
