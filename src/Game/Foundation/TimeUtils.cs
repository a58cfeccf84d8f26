namespace SpiltInk;

/// <summary>
/// The game's clock: set from the server and moved on every second. The game's days follow UTC+9
/// and turn a few minutes after midnight.
/// </summary>
public static class TimeUtils
{
    public const int DAY1 = 86400;
    public const int DAY2 = 2 * DAY1;
    public const int DAY3 = 3 * DAY1;
    public const int DAY4 = 4 * DAY1;
    public const int DAY5 = 5 * DAY1;
    public const int DAY6 = 6 * DAY1;

    /// <summary>The device's UTC time when the game last went away.</summary>
    public static DateTime DT_Device { get; set; }

    /// <summary>The game's now in UTC.</summary>
    public static DateTime DT_Now { get; set; }

    /// <summary>The moment in UTC at which the next day begins.</summary>
    public static DateTime DT_NextDay { get; set; }

    /// <summary>The device's time zone in whole hours.</summary>
    public static int I_Locale { get; set; }

    /// <summary>Seconds until the next day begins.</summary>
    public static int NextDaySec { get; set; }

    /// <summary>Seconds after midnight at which days turn for this player.</summary>
    public static int NextDayRandDelay { get; set; }

    public static DateTime Now() => DT_Now;

    public static DateTime NowLocal() => ToLocalTime(DT_Now);

    public static DateTime NextDay() => DT_NextDay;

    public static int GetLocale() => I_Locale;

    /// <summary>Today's weekday.</summary>
    public static fDays GetCurDays() => default;

    public static DateTime ToUTCTime(DateTime datetime) => datetime.AddHours(-9);

    public static DateTime ToLocalTime(DateTime datetime) => datetime.AddHours(9);

    public static void SaveDeviceTime()
    {
    }

    /// <summary>Catches up after an absence; returns how far the device's clock moved, below 0 when it was set back.</summary>
    public static double ReCalcNow() => 0;

    public static void AddNowSec1()
    {
    }

    public static void AddNowSec(double time)
    {
    }

    public static void SetNetworkTime(DateTime datetime, bool brecalcnext)
    {
    }

    public static TimeSpan ToNextDayRemain() => default;

    public static TimeSpan ToNextWeekRemain() => default;

    public static TimeSpan ToNextMonthRemain() => default;

    public static int ToNextMonthRemainSec() => 0;

    public static DateTime ConvertUNIX2CsTime(double time) => default;

    public static long ConvertTS2UNIX(TimeSpan ts) => 0;

    public static uint SwapEndianness(ulong x) => default;
}
