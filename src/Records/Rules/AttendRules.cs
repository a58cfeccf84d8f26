namespace XemDataFormat;

/// <summary>The cycle of attendance days.</summary>
public static class AttendRules
{
    public const int CycleDays = 28;

    /// <summary>Takes the next day; the one after the last begins a new cycle.</summary>
    public static void AddDay(cPlayAttend attend, DateTime now)
    {
        attend.day++;
        if (attend.day > CycleDays)
        {
            attend.day = 1;
            attend.clearCount++;
        }

        attend.lastAttend = now;
    }
}
