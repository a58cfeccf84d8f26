using System.Text;

namespace Inkwell;

/// <summary>Texts by key that are apart from the save files: a wipe of one leaves the other.</summary>
public sealed class Preferences
{
    const string File = "preferences";

    readonly SaveStore store;

    public Preferences(SaveStore store)
    {
        this.store = store;

        // Servers know the device by its id here; with another one its own progress would pass for an old copy.
        store.KeepTwice(File);
    }

    public void Set(string key, string text) => store.Store(File, key, Encoding.UTF8.GetBytes(text));

    public string Get(string key, string fallback = "") =>
        store.Load(File, key) is { } stored ? Encoding.UTF8.GetString(stored) : fallback;

    public void DeleteAll() => store.DeleteFile(File);
}
