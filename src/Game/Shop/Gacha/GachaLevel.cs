namespace SpiltInk;

/// <summary>The level that drawing has earned the player in a kind of draw, and his way to the next one.</summary>
static class GachaLevel
{
    public static int Of(DrawKind kind) => kind.Level?.Invoke(DataHandler.PlayData) ?? 0;

    public static int Experience(DrawKind kind) =>
        kind.Experience?.Invoke(DataHandler.PlayData) ?? kind.Drawn(DataHandler.PlayRecordTotal);

    public static float Progress(DrawKind kind) => DrawRules.Progress(Starts(kind), Of(kind), Experience(kind));

    /// <summary>The experience at which each level begins.</summary>
    public static int[] Starts(DrawKind kind) => kind.Items == IdPreset.Comrade
        ? [.. DataHandler.GachaComradeLevels.Select(static row => row.count)]
        : [.. DataHandler.GachaLevels.Select(static row => row.count)];
}
