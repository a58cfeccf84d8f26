namespace XemDataFormat;

/// <summary>What the records ask of the program they run in. The game sets it at start; a server leaves it alone.</summary>
public static class RecordHost
{
    /// <summary>Gives the server-synchronised now in UTC.</summary>
    public static Func<DateTime> Clock { get; set; } = () => DateTime.UtcNow;

    /// <summary>Gives what fights are rolled with.</summary>
    public static Func<Random> Dice { get; set; } = () => Random.Shared;

    /// <summary>Keeper of the local save files.</summary>
    public static ISaveStore? Saves { get; set; }

    /// <summary>Gives the weapon and costume that the player's own hero shows.</summary>
    public static Func<(int weaponView, int costumeView)>? OwnLooks { get; set; }

    /// <summary>Base address of the game server, without a trailing "/".</summary>
    public static string ApiAddress { get; set; } = "";

    /// <summary>Base address of the asset host, with a trailing "/".</summary>
    public static string AssetAddress { get; set; } = "";

    /// <summary>Key of the text cipher, 16 characters.</summary>
    public static string CipherKey { get; set; } = "";

    /// <summary>Initialisation vector of the text cipher, 16 characters.</summary>
    public static string CipherVector { get; set; } = "";

    /// <summary>Takes a line for the log.</summary>
    public static Action<string> Warn { get; set; } = _ => { };

    /// <summary>The server-synchronised now in UTC.</summary>
    public static DateTime Now => Clock();
}
