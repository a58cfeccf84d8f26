/*
 * Turns SVG sheets and their XML variants into atlases in two stages, each naming its files by a
 * hash of what goes in, so that unchanged work is skipped. Run collects the sheets, has
 * BakeWorkers paint those that the cache folder lacks, packs the painted ones by atlas and then
 * sweeps out what is stale. A sheet's key covers version, name, scale, changes and the drawing's
 * bytes; an atlas's name covers the keys of its sheets. A reported fault makes Run return false,
 * but the other sheets are still packed.
 */
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Inkwell;

/// <summary>Bakes the drawings of a content folder into atlases that the game loads without ever reading SVG.</summary>
public static class Bakery
{
    /// <summary>Part of every key: raise it when the same drawing would bake differently.</summary>
    internal const string Version = "2";

    /// <summary>Sheets of a folder of this name share pages: a screen mixes them, and each change of page costs a draw call.</summary>
    const string SharedFolder = "interface";

    /// <summary>
    /// Counted from the last run that used the sheet, as Sweep renews the time of those in use.
    /// </summary>
    static readonly TimeSpan CacheLife = TimeSpan.FromDays(30);

    /// <summary>Brings the output folder up to date, baking only what changed; false when a drawing is at fault.</summary>
    /// <param name="contentFolder">The folder that holds art/.</param>
    /// <param name="outputFolder">Where the atlases and their index go.</param>
    /// <param name="log">Receives a line for each fault, and progress on long runs.</param>
    /// <param name="scale">Texture pixels per pixel of the canvas.</param>
    /// <param name="processes">How many processes paint; the running program must answer to "--bake-worker" when above 1.</param>
    /// <param name="cacheFolder">Painted sheets that several checkouts share; the user's cache folder if none is given.</param>
    public static bool Run(string contentFolder, string outputFolder, Action<string> log, float scale = 1, int? processes = null, string? cacheFolder = null)
    {
        var clock = Stopwatch.StartNew();
        cacheFolder ??= UserCache();
        Directory.CreateDirectory(cacheFolder);
        Directory.CreateDirectory(outputFolder);
        var faults = 0;
        void Fault(string text)
        {
            faults++;
            log(text);
        }

        var sheets = FindSheets(Path.Combine(contentFolder, "art"), scale, cacheFolder, Fault);
        // The file's name is a hash of all that shapes it, so being there is enough to be current.
        var missing = sheets.Where(sheet => !File.Exists(sheet.Job.Result)).Select(sheet => sheet.Job).DistinctBy(job => job.Result).ToList();
        var done = 0;
        var nextWord = TimeSpan.FromSeconds(2);
        // The callback needs no lock for done and nextWord: BakeWorkers.Run makes one call at a
        // time and returns after the last.
        BakeWorkers.Run(missing, processes ?? Environment.ProcessorCount, (job, fault) =>
        {
            done++;
            if (fault != null)
            {
                Fault(fault);
            }
            if (clock.Elapsed > nextWord)
            {
                nextWord = clock.Elapsed + TimeSpan.FromSeconds(2);
                log($"baking drawings: {done} of {missing.Count}, now {job.Name}");
            }
        });

        // A sheet that failed has no result and is left out here, so the index doesn't name it.
        var atlases = Pack(sheets.Where(sheet => File.Exists(sheet.Job.Result)), outputFolder);
        Sweep(sheets, atlases, outputFolder, cacheFolder);
        if (missing.Count > 0)
        {
            log($"baked {missing.Count} of {sheets.Count} sheets in {clock.Elapsed.TotalSeconds:0.0} s");
        }
        return faults == 0;
    }

    /// <summary>Serves another baking process until its jobs run out; what "--bake-worker" has to call.</summary>
    public static void Work() => BakeWorkers.Work(Console.In, Console.Out);

    /// <summary>
    /// Takes all drawings before the variants, so a variant may refer to any of them and can't take
    /// a drawing's name. Both lists are sorted, so that the file system's order doesn't decide
    /// which of two equal names wins.
    /// </summary>
    static List<Sheet> FindSheets(string artFolder, float scale, string cacheFolder, Action<string> fault)
    {
        var sheets = new List<Sheet>();
        var drawings = new Dictionary<string, (string Path, byte[] Bytes, string? Atlas)>();
        var names = new HashSet<string>();
        foreach (var path in Directory.EnumerateFiles(artFolder, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            try
            {
                // AtlasOf runs before TryAdd: a file with an unreadable root throws first and
                // never gets into drawings, so its variants report a missing sheet. Damage further
                // down isn't noticed until the sheet is painted.
                if (!drawings.TryAdd(name, (path, File.ReadAllBytes(path), AtlasOf(path))))
                {
                    fault($"{path}: there is another sheet named {name}");
                    continue;
                }
                names.Add(name);
                Add(name, name, [], []);
            }
            catch (XmlException broken)
            {
                fault($"{path}: {broken.Message}");
            }
        }
        foreach (var file in Directory.EnumerateFiles(artFolder, "*.xml").Order(StringComparer.Ordinal))
        {
            try
            {
                foreach (var variant in XDocument.Load(file, LoadOptions.SetLineInfo).Root!.Elements("variant"))
                {
                    if (AddVariant(variant) is { } wrong)
                    {
                        fault($"{file}({((IXmlLineInfo)variant).LineNumber}): {wrong}");
                    }
                }
            }
            catch (XmlException broken)
            {
                fault($"{file}: {broken.Message}");
            }
        }
        return sheets;

        string? AddVariant(XElement variant)
        {
            if (variant.Attribute("name")?.Value is not { } name || variant.Attribute("sheet")?.Value is not { } source)
            {
                return "a variant needs a sheet and a name";
            }
            if (!drawings.ContainsKey(source))
            {
                return $"there is no sheet {source}";
            }
            if (Changes(variant, "slot", "name", "colour") is not { } slots)
            {
                return "each slot needs a name of its own and a colour";
            }
            if (Changes(variant, "swap", "part", "for") is not { } swaps)
            {
                return "each swap needs a part of its own and the one drawn for it";
            }
            // Claimed only after the other checks, so that a faulty variant doesn't block a later
            // good one of the same name.
            if (!names.Add(name))
            {
                return $"there is another sheet named {name}";
            }
            Add(name, source, slots, swaps);
            return null;
        }

        void Add(string name, string source, Dictionary<string, string> slots, Dictionary<string, string> swaps)
        {
            var (path, bytes, atlas) = drawings[source];
            // The name belongs in the key because Bake writes it into each sprite's address: two
            // variants with equal colours still need a result each. Sorting makes the order of
            // changes in the XML irrelevant. A plain drawing named cat at scale 1 gets the recipe
            // 2|cat|1|| followed by its bytes.
            var recipe = $"{Version}|{name}|{scale}|{string.Join(';', slots.Concat(swaps).OrderBy(change => change.Key, StringComparer.Ordinal))}|";
            var key = Hash([.. Encoding.UTF8.GetBytes(recipe), .. bytes]);
            // Without an atlas to share, a sheet gets one named after itself; a variant goes where
            // its source drawing asks to go.
            sheets.Add(new Sheet(new SheetJob(name, path, slots, swaps, scale, Path.Combine(cacheFolder, key + ".sheet")), key, atlas ?? name));
        }
    }

    /// <summary>
    /// Collects pairs of old and new; null when an attribute is missing or an old name comes twice,
    /// since TryAdd then fails. No elements of this kind give an empty dictionary, not null.
    /// </summary>
    static Dictionary<string, string>? Changes(XElement variant, string kind, string from, string to)
    {
        var changes = new Dictionary<string, string>();
        return variant.Elements(kind).All(change =>
            change.Attribute(from)?.Value is { } old && change.Attribute(to)?.Value is { } other && changes.TryAdd(old, other)) ? changes : null;
    }

    /// <summary>
    /// Reads no further than the root's start tag. An own data-atlas beats the shared folder, and
    /// null means neither applies. DTDs are skipped because the reader would otherwise throw on
    /// them.
    /// </summary>
    static string? AtlasOf(string path)
    {
        using var reader = XmlReader.Create(path, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        return reader.GetAttribute("data-atlas") ?? (Path.GetFileName(Path.GetDirectoryName(path)) == SharedFolder ? SharedFolder : null);
    }

    static HashSet<string> Pack(IEnumerable<Sheet> sheets, string outputFolder)
    {
        var index = new SortedDictionary<string, string>(StringComparer.Ordinal);
        var work = new List<(string Path, List<Sheet> Sheets)>();
        foreach (var group in sheets.GroupBy(sheet => sheet.Atlas))
        {
            // Sorted, so the name depends on which sheets are in the group and not on their order.
            // One changed sheet changes the name, and the atlas is packed anew beside the old file
            // until Sweep removes that.
            var key = Hash(Encoding.UTF8.GetBytes(string.Join(' ', group.Select(sheet => sheet.Key).Order(StringComparer.Ordinal))));
            var file = $"{group.Key}-{key[..12]}.atlas";
            foreach (var sheet in group)
            {
                index[sheet.Job.Name] = file;
            }
            if (!File.Exists(Path.Combine(outputFolder, file)))
            {
                work.Add((Path.Combine(outputFolder, file), [.. group]));
            }
        }
        // Each group writes a file of its own, so they can run side by side. The index comes
        // after, when the atlases it names exist.
        Parallel.ForEach(work, one => AtlasPacker.Pack([.. one.Sheets.SelectMany(sheet => PaintedSheet.Read(sheet.Job.Result))], one.Path));
        AtlasIndex.Write(outputFolder, index);
        return [.. index.Values];
    }

    /// <summary>
    /// Deletes every .atlas file in the output folder that the index doesn't name, so nothing else
    /// may keep such files there.
    /// </summary>
    static void Sweep(List<Sheet> sheets, HashSet<string> atlases, string outputFolder, string cacheFolder)
    {
        foreach (var file in Directory.EnumerateFiles(outputFolder, "*.atlas").Where(file => !atlases.Contains(Path.GetFileName(file))))
        {
            File.Delete(file);
        }
        var now = DateTime.UtcNow;
        // Has to come before the check of age below, or a sheet in steady use would be deleted
        // once it is old enough.
        foreach (var sheet in sheets.Where(sheet => File.Exists(sheet.Job.Result)))
        {
            File.SetLastWriteTimeUtc(sheet.Job.Result, now);
        }
        // Goes by age alone, so half-written files that a stopped process left behind disappear
        // this way too.
        foreach (var file in Directory.EnumerateFiles(cacheFolder).Where(file => now - File.GetLastWriteTimeUtc(file) > CacheLife))
        {
            File.Delete(file);
        }
    }

    /// <summary>
    /// XDG_CACHE_HOME wins on every system, Windows included; unset or empty, it gives way to the
    /// system's usual place.
    /// </summary>
    static string UserCache()
    {
        var folder = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");
        if (string.IsNullOrEmpty(folder))
        {
            folder = OperatingSystem.IsWindows()
                ? Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData)
                : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".cache");
        }
        return Path.Combine(folder, "inkwell");
    }

    static string Hash(byte[] bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes));

    sealed record Sheet(SheetJob Job, string Key, string Atlas);
}
