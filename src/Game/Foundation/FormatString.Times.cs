/*
 * Declares the texts for days, terms and times, as static methods without shared state. The
 * argument's type picks the overload: a DateTime, a TimeSpan or a number of seconds.
 */
namespace SpiltInk;

/// <summary>Days, terms and remaining times.</summary>
public static partial class FormatString
{
    public static string GetDays(fDays days) => "";

    public static string GetTerm(fDays days, DateTime startat, DateTime endat) => "";

    public static string GetTimeString(DateTime datetime) => "";

    /// <summary>
    /// An int lands here too, since C# prefers long to double; a float goes to the double overload.
    /// </summary>
    public static string GetTimeString(long sec) => "";

    public static string GetTimeString(double sec) => "";

    public static string GetTimeStringBracket(DateTime datetime) => "";

    public static string GetTimeStringDay(DateTime datetime) => "";

    public static string GetTimeStringDay(TimeSpan ts) => "";

    /// <summary>
    /// Has no double twin, so TotalSeconds of a TimeSpan needs a cast.
    /// </summary>
    public static string GetTimeStringDay(long sec) => "";

    public static string GetTimeStringSec(DateTime datetime) => "";

    public static string GetTimeStringMin(DateTime datetime) => "";

    public static string GetTimeStringMin(long sec) => "";

    public static string GetTimeStringLeft(DateTime datetime) => "";

    public static string LeftTimeDH2Line(DateTime datetime) => "";

    public static string GetTimeStringPast(DateTime datetime) => "";
}
