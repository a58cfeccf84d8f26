namespace Inkwell;

/// <summary>The running frame's times. Scaled time stops and stretches with <see cref="Scale"/>.</summary>
public static class Time
{
    public const float FixedStep = 0.02f;

    /// <summary>Seconds of this frame in scaled time.</summary>
    public static float Delta { get; internal set; }

    /// <summary>Seconds of this frame as they passed.</summary>
    public static float UnscaledDelta { get; internal set; }

    /// <summary>Scaled seconds since the start.</summary>
    public static double Now { get; internal set; }

    /// <summary>Seconds since the start as they passed.</summary>
    public static double UnscaledNow { get; internal set; }

    public static long Frame { get; internal set; }

    /// <summary>0 stops everything that runs in scaled time.</summary>
    public static float Scale { get; set; } = 1f;

    /// <summary>The device's clock; tests and accelerated runs replace it.</summary>
    public static Func<DateTime> Device { get; set; } = () => DateTime.Now;

    /// <summary>The dice of the whole program; tests seed them.</summary>
    public static Random Random { get; set; } = new();

    internal static void Reset()
    {
        Delta = UnscaledDelta = 0;
        Now = UnscaledNow = 0;
        Frame = 0;
        Scale = 1f;
    }
}
