namespace XemDataFormat;

/// <summary>Which events run, and the factors they put on the game's values.</summary>
public static class EventRules
{
    /// <summary>Game days begin at midnight of this offset from UTC.</summary>
    public static readonly TimeSpan DayOffset = TimeSpan.FromHours(9);

    /// <summary>Whether a window in UTC is open now, on this weekday of the game.</summary>
    public static bool IsOpen(DateTime startAt, DateTime endAt, fDays repeat, DateTime utcNow)
    {
        if (utcNow < startAt || utcNow >= endAt)
        {
            return false;
        }

        var today = (fDays)(1 << (int)(utcNow + DayOffset).DayOfWeek);
        return (repeat & today) != 0;
    }

    public static bool IsOpen(dEvent entry, DateTime utcNow) => IsOpen(entry.startAt, entry.endAt, entry.repeat, utcNow);

    /// <summary>Product of the scales of the kind's open events; 1 when none is open.</summary>
    public static double Factor(IEnumerable<dEvent> events, eEventType type, DateTime utcNow)
    {
        var factor = 1.0;
        foreach (var entry in events)
        {
            if (entry.eventType == type && IsOpen(entry, utcNow))
            {
                factor *= entry.scale;
            }
        }

        return factor;
    }

    /// <summary>An amount as events pay it; what isn't whole is lost.</summary>
    public static BigInteger Times(BigInteger amount, double factor) => amount * (long)Math.Round(factor * 100) / 100;
}
