using System.Diagnostics;

namespace Inkwell;

/// <summary>The frame loop without a window: for machines that have none, and for runs that only count.</summary>
public static class HeadlessHost
{
    /// <summary>Calls the start and steps until the game quits or so many seconds of it have passed; as fast as it can, unless in real time.</summary>
    public static void Run(Action start, double seconds = double.PositiveInfinity, bool isRealTime = true)
    {
        using var signals = new EndSignals();
        start();
        var clock = Stopwatch.StartNew();
        for (var passed = 0.0; passed < seconds && !Engine.QuitAsked;)
        {
            var frame = WindowHost.FrameTime;
            Engine.Step((float)frame);
            passed += frame;
            var rest = passed - clock.Elapsed.TotalSeconds;
            if (isRealTime && rest > 0)
            {
                Thread.Sleep(TimeSpan.FromSeconds(rest));
            }
        }
        Engine.SetPaused(true);
        WindowHost.TellClosing();
    }
}
