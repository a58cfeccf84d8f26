namespace XemDataFormat;

/// <summary>Which of two copies of a player is the later one.</summary>
public static class SaveRules
{
    /// <summary>Game and server count whole seconds, each its own.</summary>
    static readonly TimeSpan Slack = TimeSpan.FromSeconds(2);

    /// <summary>The time of a save, or now for one that lies ahead: it was made by a clock that has been put right since.</summary>
    public static DateTime Passed(DateTime stamp, DateTime now) => stamp > now + Slack ? now : stamp;

    /// <summary>The game's clock may run ahead of the server's, and each answered save puts it back: stamps so close don't tell which copy is the later one.</summary>
    public static bool IsOlder(DateTime stamp, DateTime other) => stamp < other - Slack;
}
