/*
 * Finds sprites by address through a small text index that maps each sheet to its atlas file. The
 * constructor reads only this index; Find opens an atlas when the first address of one of its
 * sheets comes in, and Open then adds all its sprites and pages at once. Later look-ups are
 * answered from the dictionary. Pixels stay on disk until an AtlasPage is asked for them.
 */
namespace Inkwell;

/// <summary>Which atlas holds which sheet; an atlas's own list is read when one of its sheets is first asked for.</summary>
sealed class AtlasIndex
{
    const string FileName = "index.txt";

    readonly string folder;
    readonly Dictionary<string, string> files = [];
    /// <summary>
    /// A file is entered before it is read, so one that can't be read is logged once and not tried
    /// again.
    /// </summary>
    readonly HashSet<string> opened = [];
    readonly Dictionary<string, Sprite> sprites = [];
    readonly List<AtlasPage> pages = [];

    public AtlasIndex(string folder)
    {
        this.folder = folder;
        var path = Path.Combine(folder, FileName);
        if (!File.Exists(path))
        {
            Log.Error($"{path} is missing: the drawings haven't been baked");
            return;
        }
        foreach (var line in File.ReadLines(path))
        {
            // A line is the sheet, a tab and the file; should a sheet come twice, the later line
            // counts.
            var parts = line.Split('\t');
            files[parts[0]] = parts[1];
        }
    }

    public IReadOnlyList<AtlasPage> Pages => pages;

    public static void Write(string folder, IEnumerable<KeyValuePair<string, string>> files)
    {
        var path = Path.Combine(folder, FileName);
        var unfinished = $"{path}.{Environment.ProcessId}";
        File.WriteAllLines(unfinished, files.Select(file => $"{file.Key}\t{file.Value}"));
        File.Move(unfinished, path, overwrite: true);
    }

    public Sprite? Find(string address)
    {
        if (sprites.TryGetValue(address, out var sprite))
        {
            return sprite;
        }
        var bracket = address.IndexOf('[', StringComparison.Ordinal);
        // "Icons[sword]" gives the sheet "Icons". Without a bracket, or with nothing before it,
        // there is no sheet to look for. Add returns false for an atlas opened before, so a name
        // it lacks ends in null without another read.
        if (bracket > 0 && files.TryGetValue(address[..bracket], out var file) && opened.Add(file))
        {
            Open(Path.Combine(folder, file));
            return sprites.GetValueOrDefault(address);
        }
        return null;
    }

    void Open(string path)
    {
        AtlasFile atlas;
        try
        {
            atlas = AtlasFile.ReadHeader(path);
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException)
        {
            Log.Error($"{path} can't be read", fault);
            return;
        }
        // Each page gets a function that reads its own stretch of the file later; no pixels are
        // read here.
        var own = atlas.Pages
            .Select((page, i) => new AtlasPage($"{Path.GetFileNameWithoutExtension(path)}/{i}", page.Width, page.Height, () => AtlasFile.ReadPixels(path, page)))
            .ToArray();
        pages.AddRange(own);
        // A record's page number counts within its own atlas, hence the look-up in own and not in
        // the list of all pages.
        foreach (var record in atlas.Sprites)
        {
            sprites[record.Name] = new Sprite
            {
                Address = record.Name,
                Page = own[record.Page],
                Source = record.Source,
                Size = record.Size,
                Pivot = record.Pivot,
                Bleed = record.Bleed,
                Slice = record.Slice,
                DrawingScale = record.DrawingScale,
            };
        }
    }
}
