namespace SpiltInk.Server;

/// <summary>What every request of the game says of the game and its device.</summary>
internal static class GameHeaders
{
    public const string Token = "Access-Token";
    public const string Device = "Device-ID";

    /// <summary>The one version of the game that is out.</summary>
    public const int CurrentVersion = 109;

    const string System = "OS-Type";
    const string Version = "Game-Version";
    const string OnlySystem = "Google";

    /// <summary>Refuses foreign and old games, and every game during maintenance.</summary>
    public static void Check(IHeaderDictionary headers, bool isMaintenance)
    {
        Refusal.Unless(headers[System] == OnlySystem, eErrorCode.FORBIDDEN_OS, "unknown system");
        var isNumber = int.TryParse(headers[Version], NumberStyles.None, CultureInfo.InvariantCulture, out var version);
        Refusal.Unless(isNumber, eErrorCode.FORBIDDEN_GAME_VERSION_FORMAT, "no version");
        Refusal.Unless(version >= CurrentVersion, eErrorCode.FORBIDDEN_GAME_VERSION, "old version");
        Refusal.Unless(!isMaintenance, eErrorCode.FORBIDDEN_GAME_MAINTENANCE, "maintenance");
    }
}
