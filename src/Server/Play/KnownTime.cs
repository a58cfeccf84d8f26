namespace SpiltInk.Server;

/// <summary>
/// The latest time that the server has known. Within the game it goes by the player's own clock: what he gets while that
/// is behind must not have ended once it is right again.
/// </summary>
internal static class KnownTime
{
    const string Setting = "latest time";

    /// <summary>That time, or now when it is later.</summary>
    public static DateTime Latest(Transaction work, DateTime now)
    {
        var known = long.Parse(Settings.Find(work, Setting) ?? "0", CultureInfo.InvariantCulture);
        return new DateTime(Math.Max(known, now.Ticks), DateTimeKind.Utc);
    }

    public static void Note(Transaction work, DateTime now) =>
        Settings.Keep(work, Setting, Latest(work, now).Ticks.ToString(CultureInfo.InvariantCulture));
}
