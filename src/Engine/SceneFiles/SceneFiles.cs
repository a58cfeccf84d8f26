using System.Diagnostics;

namespace Inkwell;

/// <summary>Scenes and screens written as files: finds them, builds them, tells what is wrong with them.</summary>
public static class SceneFiles
{
    static readonly Dictionary<string, (List<SceneElement> Elements, SceneFaults Faults)> Expanded = [];
    static SceneSources sources = new("content/scenes");

    /// <summary>The folder that holds the scene files.</summary>
    public static string Folder
    {
        get => sources.Folder;
        set => Forget(value);
    }

    /// <summary>Gives the text of a key, or none when there is no such text; the game sets it.</summary>
    public static Func<string, string?> TextOf { get; set; } = key => key;

    /// <summary>What was wrong with the scene or screen built last.</summary>
    public static IReadOnlyList<SceneFault> Faults { get; private set; } = [];

    /// <summary>Makes every file whose element is a scene known to <see cref="Scenes"/>, by the scene's name.</summary>
    public static void RegisterAll()
    {
        foreach (var file in sources.AllFiles())
        {
            if (sources.Get(file).Root is { Name: "scene" } root)
            {
                Scenes.Register(root["name"] ?? file, () => Build(file, null));
            }
        }
    }

    /// <summary>Builds a file below an object, or as roots of the running scene; faults are logged and the rest is built.</summary>
    public static void Build(string file, SceneObject? parent)
    {
        if (sources.AnyChanged())
        {
            Forget(sources.Folder);
        }
        var watch = Stopwatch.StartNew();
        var faults = new SceneFaults();
        new SceneBuilder(faults).Run(Expand(file, faults), parent);
        Faults = faults.All;
        foreach (var fault in Faults)
        {
            Log.Warning(fault.ToString());
        }
        Log.Info($"scene file '{file}' took {watch.ElapsedMilliseconds} ms");
    }

    static List<SceneElement> Expand(string file, SceneFaults faults)
    {
        if (!Expanded.TryGetValue(file, out var known))
        {
            var found = new SceneFaults();
            found.Add(sources.SharedFaults.All);
            Expanded[file] = known = (new SceneExpander(sources, found).File(file), found);
        }
        faults.Add(known.Faults.All);
        return known.Elements;
    }

    static void Forget(string folder)
    {
        sources = new SceneSources(folder);
        Expanded.Clear();
    }
}
