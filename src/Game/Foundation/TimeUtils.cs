using System.Buffers.Binary;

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

    const int MaxDelay = 300;

    /// <summary>The server corrects a running clock by less than this; more is a new start.</summary>
    static readonly TimeSpan LargestCorrection = TimeSpan.FromHours(1);

    /// <summary>The boundary reported last: a clock that is set back a little must not report it again.</summary>
    static DateTime reported;

    static TimeUtils()
    {
        DT_Device = DT_Now = DeviceNow;
        I_Locale = (int)((Time.Device().ToLocalTime() - DeviceNow).TotalHours + 0.4);
        PlaceNextDay();
    }

    /// <summary>What hears of a new day.</summary>
    public static Action NewDay { get; set; } = SingleManager.CheckAttend;

    /// <summary>The device's UTC time when the game last went away.</summary>
    public static DateTime DT_Device { get; set; }

    /// <summary>The game's now in UTC.</summary>
    public static DateTime DT_Now { get; set; }

    /// <summary>The moment in UTC at which the next day begins.</summary>
    public static DateTime DT_NextDay { get; set; }

    /// <summary>The device's time zone in whole hours.</summary>
    public static int I_Locale { get; set; }

    /// <summary>Seconds until the next day begins.</summary>
    public static int NextDaySec => (int)(DT_NextDay - DT_Now).TotalSeconds;

    /// <summary>Seconds after midnight at which days turn for this player.</summary>
    public static int NextDayRandDelay { get; set; }

    static DateTime DeviceNow => Time.Device().ToUniversalTime();

    public static DateTime Now() => DT_Now;

    public static DateTime NowLocal() => ToLocalTime(DT_Now);

    public static DateTime NextDay() => DT_NextDay;

    public static int GetLocale() => I_Locale;

    /// <summary>Today's weekday.</summary>
    public static fDays GetCurDays() => (fDays)(1 << (int)NowLocal().DayOfWeek);

    public static DateTime ToUTCTime(DateTime datetime) => datetime.AddHours(-9);

    public static DateTime ToLocalTime(DateTime datetime) => datetime.AddHours(9);

    public static void SaveDeviceTime() => DT_Device = DeviceNow;

    /// <summary>Catches up after an absence; returns how far the device's clock moved, below 0 when it was set back.</summary>
    public static double ReCalcNow()
    {
        var now = DeviceNow;
        var away = (now - DT_Device).TotalSeconds;
        if (away > 0)
        {
            DT_Device = now;
            AddNowSec(away);
        }
        return away;
    }

    public static void AddNowSec1() => AddNowSec(1);

    public static void AddNowSec(double time)
    {
        DT_Now = DT_Now.AddSeconds(time);
        if (DT_Now >= DT_NextDay)
        {
            PlaceNextDay();
            reported = DT_NextDay.AddDays(-1);
            NewDay();
        }
    }

    /// <summary>Sets the clock; a new start also draws the moment at which this player's days turn.</summary>
    public static void SetNetworkTime(DateTime datetime, bool brecalcnext)
    {
        if (datetime == DateTime.MinValue)
        {
            return;
        }

        if (brecalcnext)
        {
            NextDayRandDelay = Time.Random.Next(MaxDelay);
            reported = default;
        }
        var correction = datetime - DT_Now;
        DT_Now = DateTime.SpecifyKind(datetime, DateTimeKind.Utc);

        // A correction that skips the boundary leaves it standing, so that the next second reports the new day.
        var skipsBoundary = !brecalcnext && DT_Now >= DT_NextDay && correction < LargestCorrection;
        if (!skipsBoundary)
        {
            PlaceNextDay();
        }
    }

    /// <summary>A refresh has begun the day already, so that its boundary, some minutes after midnight, is not to be reported.</summary>
    public static void SetDayBegun()
    {
        var boundary = ToUTCTime(ToLocalTime(DT_Now).Date).AddSeconds(NextDayRandDelay);
        if (DT_NextDay == boundary)
        {
            reported = boundary;
            PlaceNextDay();
        }
    }

    public static TimeSpan ToNextDayRemain() => TimeSpan.FromSeconds(NextDaySec);

    /// <summary>Time to the turn from Saturday to Sunday.</summary>
    public static TimeSpan ToNextWeekRemain()
    {
        var days = (7 - (int)ToLocalTime(DT_NextDay).DayOfWeek) % 7;
        return TimeSpan.FromSeconds(NextDaySec + days * DAY1);
    }

    public static TimeSpan ToNextMonthRemain() => TimeSpan.FromSeconds(ToNextMonthRemainSec());

    public static int ToNextMonthRemainSec()
    {
        var next = ToLocalTime(DT_NextDay);
        var days = next.Day == 1 ? 0 : DateTime.DaysInMonth(next.Year, next.Month) + 1 - next.Day;
        return NextDaySec + days * DAY1;
    }

    public static DateTime ConvertUNIX2CsTime(double time) => DateTime.UnixEpoch.AddSeconds(time);

    public static long ConvertTS2UNIX(TimeSpan ts) => (long)ts.TotalSeconds;

    public static uint SwapEndianness(ulong x) => BinaryPrimitives.ReverseEndianness((uint)x);

    /// <summary>The first moment after now at which a day turns and that has not been reported yet.</summary>
    static void PlaceNextDay()
    {
        var today = ToLocalTime(DT_Now).AddSeconds(-NextDayRandDelay).Date;
        DT_NextDay = ToUTCTime(today.AddDays(1)).AddSeconds(NextDayRandDelay);
        if (DT_NextDay == reported)
        {
            DT_NextDay = DT_NextDay.AddDays(1);
        }
    }
}
