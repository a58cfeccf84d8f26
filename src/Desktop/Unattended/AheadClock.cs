using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>The device's clock in runs that nobody waits for: it follows the frames, and skips the hours in which nobody plays.</summary>
static class AheadClock
{
    static DateTime start;

    public static void Begin(DateTime at)
    {
        start = at;
        Time.Device = () => start.AddSeconds(Time.UnscaledNow);
    }

    public static void SkipTo(DateTime time) => start += time - Time.Device();
}
