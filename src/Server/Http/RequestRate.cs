namespace SpiltInk.Server;

/// <summary>Lets through so many requests a second on average, and some more at once after a rest.</summary>
internal sealed class RequestRate(Func<DateTime> clock, double perSecond, double atOnce)
{
    readonly Lock guard = new();
    double taken;
    DateTime last = clock();

    public bool Take()
    {
        lock (guard)
        {
            var now = clock();
            taken = Math.Max(0, taken - Math.Max(0, (now - last).TotalSeconds) * perSecond);
            last = now;
            if (taken + 1 > atOnce)
            {
                return false;
            }

            taken++;
            return true;
        }
    }

    public void GiveBack()
    {
        lock (guard)
        {
            taken = Math.Max(0, taken - 1);
        }
    }

    /// <summary>True when all that was taken has come back: a new one would be no different.</summary>
    public bool IsRested
    {
        get
        {
            lock (guard)
            {
                return taken <= (clock() - last).TotalSeconds * perSecond;
            }
        }
    }
}
