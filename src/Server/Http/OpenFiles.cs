namespace SpiltInk.Server;

/// <summary>How many files this process may have open, of which each connection is one.</summary>
internal static class OpenFiles
{
    /// <summary>What the server itself opens, with some to spare.</summary>
    const int Own = 250;

    const string Limits = "/proc/self/limits";
    const string Row = "Max open files";

    /// <summary>The connections that there is room for.</summary>
    public static int RoomForConnections => (int)Math.Clamp(Limit - Own, 1, int.MaxValue);

    /// <summary>Without that list the system has no such limit that an ordinary crowd could reach.</summary>
    static long Limit =>
        File.Exists(Limits)
        && File.ReadLines(Limits).FirstOrDefault(line => line.StartsWith(Row, StringComparison.Ordinal)) is { } line
        && long.TryParse(line[Row.Length..].Split(' ', StringSplitOptions.RemoveEmptyEntries)[0], CultureInfo.InvariantCulture, out var limit)
            ? limit
            : long.MaxValue;
}
