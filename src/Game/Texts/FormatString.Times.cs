using System.Globalization;
using System.Numerics;

namespace SpiltInk;

/// <summary>Days, terms and remaining times. Moments are UTC, and what lies before now has no time left.</summary>
public static partial class FormatString
{
    const int HourSeconds = 3600;
    const int MinuteSeconds = 60;

    static readonly (fDays day, string key)[] weekdays =
    [
        (fDays.Monday, "all_monday"), (fDays.Tuesday, "all_tuesday"), (fDays.Wednesday, "all_wednesday"),
        (fDays.Thursday, "all_thursday"), (fDays.Friday, "all_friday"), (fDays.Saturday, "all_saturday"),
        (fDays.Sunday, "all_sunday"),
    ];

    public static string GetDays(fDays days) =>
        string.Join('・', weekdays.Where(weekday => (days & weekday.day) != 0).Select(weekday => LocalizationText.GetText(weekday.key)));

    /// <summary>Until when an open event runs; one that comes on a single weekday ends with that day.</summary>
    public static string GetTerm(fDays days, DateTime startat, DateTime endat)
    {
        if (!DataHandler.IsOpenEvent(startat, endat, days))
        {
            return LocalizationText.GetText("all_finished");
        }

        var end = BitOperations.IsPow2((int)days) ? TimeUtils.NowLocal().Date.AddDays(1) : TimeUtils.ToLocalTime(endat);
        return Until(end);
    }

    /// <summary>The end of a term, a moment of the game's local time.</summary>
    public static string Until(DateTime end) => string.Create(CultureInfo.InvariantCulture, $"~ {end:yyyy-MM-dd HH:mm} (UTC+9)");

    /// <summary>Hours, minutes and seconds, or from one day on the days that are begun.</summary>
    public static string GetTimeString(DateTime datetime) => GetTimeString(SecondsTo(datetime));

    public static string GetTimeString(long sec) =>
        sec < TimeUtils.DAY1 ? Clock(sec) : Text("all_daycount", (sec + TimeUtils.DAY1 - 1) / TimeUtils.DAY1);

    public static string GetTimeString(double sec) => GetTimeString((long)Math.Round(sec));

    public static string GetTimeStringBracket(DateTime datetime) => $"({GetTimeString(datetime)})";

    /// <summary>Hours, minutes and seconds, with the days before them from one day on.</summary>
    public static string GetTimeStringDay(DateTime datetime) => GetTimeStringDay(SecondsTo(datetime));

    public static string GetTimeStringDay(TimeSpan ts) => GetTimeStringDay((long)ts.TotalSeconds);

    public static string GetTimeStringDay(long sec)
    {
        if (sec < TimeUtils.DAY1)
        {
            return Clock(sec);
        }

        var rest = sec % TimeUtils.DAY1;
        return Text("time_dhms", sec / TimeUtils.DAY1, rest / HourSeconds, rest % HourSeconds / MinuteSeconds, rest % MinuteSeconds);
    }

    /// <summary>Minutes and seconds, however many.</summary>
    public static string GetTimeStringSec(DateTime datetime) => Pair(SecondsTo(datetime), 1);

    /// <summary>Hours and minutes, however many.</summary>
    public static string GetTimeStringMin(DateTime datetime) => GetTimeStringMin(SecondsTo(datetime));

    public static string GetTimeStringMin(long sec) => Pair(sec, MinuteSeconds);

    public static string GetTimeStringLeft(DateTime datetime)
    {
        var left = datetime - TimeUtils.DT_Now;
        return left <= TimeSpan.Zero ? LocalizationText.GetText("dtleft_comp") : Left(left);
    }

    /// <summary>The time left for a narrow place.</summary>
    public static string LeftTimeDH2Line(DateTime datetime)
    {
        var left = datetime - TimeUtils.DT_Now;
        return left <= TimeSpan.Zero ? "-" : left.TotalMinutes < 1 ? Text("dtleft_m", 1) : Left(left);
    }

    public static string GetTimeStringPast(DateTime datetime)
    {
        var past = TimeUtils.DT_Now - datetime;
        return past <= TimeSpan.Zero
            ? LocalizationText.GetText("dtago_now")
            : past.TotalHours < 1 ? Text("dtago_m", past.Minutes)
            : past.TotalDays < 1 ? Text("dtago_h", past.Hours)
            : Text("dtago_d", past.Days);
    }

    static string Left(TimeSpan left) =>
        left.TotalHours < 1 ? Text("dtleft_m", left.Minutes)
        : left.TotalDays < 1 ? Text("dtleft_h", left.Hours, left.Minutes)
        : Text("dtleft_d", left.Days, left.Hours);

    static long SecondsTo(DateTime datetime) => (long)(datetime - TimeUtils.DT_Now).TotalSeconds;

    static string Clock(long seconds) => seconds <= 0
        ? "00:00:00"
        : Fill("{0:#,00}:{1:00}:{2:00}", seconds / HourSeconds, seconds % HourSeconds / MinuteSeconds, seconds % MinuteSeconds);

    /// <summary>Units of so many seconds, by sixties and the rest.</summary>
    static string Pair(long seconds, int unit) =>
        seconds <= 0 ? "00:00" : Fill("{0:#,0}:{1:00}", seconds / unit / 60, seconds / unit % 60);
}
