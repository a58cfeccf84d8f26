namespace Inkwell;

/// <summary>The player's data on this device. Until a folder is opened everything is kept in memory: for tests and pictures.</summary>
public static class Storage
{
    public static SaveStore Saves { get; private set; } = new();

    public static Preferences Preferences { get; private set; } = new(Saves);

    /// <summary>The folder of the user's data, or none while everything is in memory.</summary>
    public static string? Folder { get; private set; }

    /// <summary>Uses the save files of a folder; none starts an empty store in memory.</summary>
    public static void Open(string? folder)
    {
        Folder = folder;
        Saves = new SaveStore(folder == null ? null : Path.Combine(folder, "saves"));
        Preferences = new Preferences(Saves);
    }
}
