namespace SpiltInk.Server;

/// <summary>Lets through so many requests a second on average, and some more at once after a rest.</summary>
internal sealed class RequestRate(double perSecond, double atOnce)
{
    private readonly Lock guard = new();
    private double taken;
    private long last = Environment.TickCount64;

    public bool Take()
    {
        lock (guard)
        {
            var now = Environment.TickCount64;
            taken = Math.Max(0, taken - (now - last) / 1000.0 * perSecond);
            last = now;
            if (taken + 1 > atOnce)
            {
                return false;
            }

            taken++;
            return true;
        }
    }
}
