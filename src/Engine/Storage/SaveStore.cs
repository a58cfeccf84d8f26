using System.Globalization;
using System.Text;

namespace Inkwell;

/// <summary>Save files by name, each a map from keys to values. What was stored survives a kill at any moment after.</summary>
public sealed class SaveStore
{
    const string Single = "default";

    readonly Dictionary<string, SaveFile> files = [];
    readonly string? folder;

    /// <summary>Keeps the files in a folder that is closed to other users; without one they live in memory only.</summary>
    public SaveStore(string? folder = null)
    {
        this.folder = folder;
        if (folder != null)
        {
            Directory.CreateDirectory(folder);
            Close(folder);
        }
    }

    /// <summary>Keeps a file twice and writes it through to the disk: for the little that nobody could give back.</summary>
    public void KeepTwice(string file) => Open(file).KeepTwice();

    /// <summary>Tries to write what could not be written; false when the disk still doesn't take it.</summary>
    public bool TryWriteAll()
    {
        foreach (var file in files.Values)
        {
            file.Retry();
        }
        return !files.Values.Any(file => file.HasFailed);
    }

    public bool Has(string file, string key) => Open(file).Has(key);

    /// <summary>Keeps the bytes under the key of a file; they are only lent.</summary>
    public void Store(string file, string key, ReadOnlySpan<byte> value) => Open(file).Set(key, value);

    /// <summary>A copy of what the key of a file holds, or none.</summary>
    public byte[]? Load(string file, string key) => (byte[]?)Open(file).Get(key)?.Clone();

    public void DeleteKey(string file, string key) => Open(file).Remove(key);

    public void DeleteFile(string file) => Open(file).Delete();

    /// <summary>True when the default file holds a single value under the key.</summary>
    public bool Has(string key) => Has(Single, key);

    /// <summary>Keeps a flag, number, text or time in the default file.</summary>
    public void Set<T>(string key, T value) where T : IConvertible
    {
        var text = value is DateTime time ? time.ToString("O") : value.ToString(CultureInfo.InvariantCulture);
        Store(Single, key, Encoding.UTF8.GetBytes(text));
    }

    /// <summary>The single value under the key, or the fallback when there is none of that kind.</summary>
    public T Get<T>(string key, T fallback) where T : IConvertible
    {
        if (Open(Single).Get(key) is not { } stored)
        {
            return fallback;
        }
        var text = Encoding.UTF8.GetString(stored);
        try
        {
            return typeof(T) == typeof(DateTime)
                ? (T)(object)DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind)
                : (T)Convert.ChangeType(text, typeof(T), CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
        {
            Log.Warning($"the saved value of '{key}' can't be read as {typeof(T).Name}");
            return fallback;
        }
    }

    public void DeleteKey(string key) => DeleteKey(Single, key);

    /// <summary>Deletes the default file with all its single values.</summary>
    public void DeleteSingles() => DeleteFile(Single);

    /// <summary>Some disks know no users: the game is played on them all the same.</summary>
    static void Close(string folder)
    {
        if (OperatingSystem.IsWindows())
        {
            return;
        }
        try
        {
            File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{folder} stays open to other users: {error.Message}");
        }
    }

    SaveFile Open(string name)
    {
        if (!files.TryGetValue(name, out var file))
        {
            files[name] = file = new SaveFile(folder == null ? null : Path.Combine(folder, name + ".save"));
        }
        return file;
    }
}
