/*
 * Reads scene files on demand and keeps them by their path inside the folder, without the
 * extension. Get reads one file and puts its own styles and templates into a library built on
 * Shared, which ReadShared fills once from the styles folder. Both note what they read, with its
 * write time, in one dictionary, and AnyChanged compares those times with the disk. Nothing is
 * dropped from it while the object lives, so AnyChanged only reports a change and doesn't read the
 * file again.
 */
namespace Inkwell;

/// <summary>One file as read: its element, the styles and templates that only it may use, and its faults.</summary>
sealed record SceneSource(SceneNode? Root, SceneLibrary Library, SceneFaults Faults, DateTime Written);

/// <summary>The scene files of a folder, each read once until it changes.</summary>
sealed class SceneSources(string folder)
{
    const string SharedFolder = "styles";

    readonly Dictionary<string, SceneSource> read = [];
    readonly HashSet<string> included = [];
    readonly SceneFaults sharedFaults = new();
    SceneLibrary? shared;

    public string Folder => folder;

    /// <summary>Faults of the shared styles and templates.</summary>
    public SceneFaults SharedFaults
    {
        get
        {
            // Reading the shared files is what fills these faults, so it has to happen before they
            // are handed out.
            _ = Shared;
            return sharedFaults;
        }
    }

    public SceneLibrary Shared => shared ??= ReadShared();

    public bool Exists(string file) => File.Exists(PathOf(file));

    public void MarkIncluded(string file) => included.Add(file);

    public bool WasIncluded(string file) => included.Contains(file);

    public SceneSource Get(string file)
    {
        if (read.TryGetValue(file, out var known))
        {
            return known;
        }
        var faults = new SceneFaults();
        var library = new SceneLibrary(Shared);
        // Taken before the file is read, so that one saved in the meantime has a newer time and
        // counts as changed.
        var written = File.GetLastWriteTimeUtc(PathOf(file));
        var root = SceneNode.Read(PathOf(file), Label(file), faults);
        // Entries can stand among other children here, so they are picked out; in a shared file
        // every child is added.
        foreach (var entry in root?.Children.Where(SceneLibrary.IsEntry) ?? [])
        {
            library.Add(entry, faults);
        }
        return read[file] = new SceneSource(root, library, faults, written);
    }

    /// <summary>True when a file that was read has changed since, or a shared one.</summary>
    public bool AnyChanged()
    {
        foreach (var (file, source) in read)
        {
            if (File.GetLastWriteTimeUtc(PathOf(file)) != source.Written)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Every file of the folder, without the shared ones.</summary>
    public IEnumerable<string> AllFiles() =>
        Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
                .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/')[..^4])
                .Where(file => !file.StartsWith(SharedFolder + "/", StringComparison.Ordinal))
                .Order(StringComparer.Ordinal)
            : [];

    SceneLibrary ReadShared()
    {
        var library = new SceneLibrary();
        var styles = Path.Combine(folder, SharedFolder);
        if (!Directory.Exists(styles))
        {
            return library;
        }
        // Sorted because the file system promises no order, and all these files add to the same
        // library.
        foreach (var path in Directory.EnumerateFiles(styles, "*.xml").Order(StringComparer.Ordinal))
        {
            var file = $"{SharedFolder}/{Path.GetFileNameWithoutExtension(path)}";
            var root = SceneNode.Read(path, Label(file), sharedFaults);
            // Shared files are noted too, which is how AnyChanged sees an edit to one of them.
            read[file] = new SceneSource(root, library, sharedFaults, File.GetLastWriteTimeUtc(path));
            foreach (var entry in root?.Children ?? [])
            {
                library.Add(entry, sharedFaults);
            }
        }
        return library;
    }

    string PathOf(string file) => Path.Combine(folder, file + ".xml");

    static string Label(string file) => $"scenes/{file}.xml";
}
