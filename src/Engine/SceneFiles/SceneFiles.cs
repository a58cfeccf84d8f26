using System.Diagnostics;

namespace Inkwell;

/// <summary>Scenes and screens written as files: finds them, builds them, tells what is wrong with them.</summary>
public static class SceneFiles
{
    const float LookEvery = 0.5f;

    static readonly Dictionary<string, (List<SceneElement> Elements, SceneFaults Faults)> Expanded = [];
    static SceneSources sources = new("content/scenes");
    static Shown? shown;
    static float sinceLook;
    static bool followsChanges;

    sealed record Shown(string File, SceneObject? Parent, SceneBuilder Builder, List<SceneElement> Elements);

    /// <summary>The folder that holds the scene files.</summary>
    public static string Folder
    {
        get => sources.Folder;
        set
        {
            Forget(value);
            shown = null;
        }
    }

    /// <summary>True for those who only play: what a large scene was made from takes as much memory as the scene.</summary>
    public static bool ForgetsBuilt { get; set; }

    /// <summary>Gives the text of a key, or none when there is no such text; the game sets it.</summary>
    public static Func<string, string?> TextOf { get; set; } = key => key;

    /// <summary>What was wrong with the scene or screen built last.</summary>
    public static IReadOnlyList<SceneFault> Faults { get; private set; } = [];

    /// <summary>The colour of that name in the styles that all files share; white when there is none.</summary>
    public static Color Color(string name) => sources.Shared.TryColor(name, out var color) ? color : Inkwell.Color.White;

    /// <summary>Makes every file whose element is a scene known to <see cref="Scenes"/>; returns the scenes' names.</summary>
    public static IReadOnlyList<string> RegisterAll()
    {
        var names = new List<string>();
        foreach (var fault in Unreadable())
        {
            Log.Error(fault.ToString());
        }
        foreach (var file in sources.AllFiles())
        {
            if (sources.Get(file).Root is { Name: "scene" } root)
            {
                var name = root["name"] ?? file;
                Scenes.Register(name, () => Build(file, null));
                names.Add(name);
            }
        }
        return names;
    }

    /// <summary>Builds a file below an object, or as roots of the running scene; faults are logged and the rest is built.</summary>
    public static void Build(string file, SceneObject? parent) => Build(file, parent, false, null);

    /// <summary>Builds a screen without the scene that includes it: canvases and managers are stand-ins, and no code of its own runs.</summary>
    internal static void Preview(string file, string? shownPart) => Build(file, null, true, shownPart);

    internal static bool Exists(string file) => sources.Exists(file);

    static void Build(string file, SceneObject? parent, bool isPreview, string? shownPart)
    {
        if (sources.AnyChanged())
        {
            Forget(sources.Folder);
        }
        var watch = Stopwatch.StartNew();
        var faults = new SceneFaults();
        var elements = Expand(file, faults);
        var builder = new SceneBuilder(faults) { IsPreview = isPreview, ShownPart = shownPart };
        builder.Run(elements, parent);
        if (ForgetsBuilt)
        {
            Expanded.Clear();
        }
        else if (parent == null || shown == null)
        {
            // What is added to a running scene must not end the watch over it.
            shown = new Shown(file, parent, builder, elements);
        }
        Tell(faults);
        Log.Info($"scene file '{file}' took {watch.ElapsedMilliseconds} ms");
    }

    /// <summary>True: the scene built last follows its files, a change shows within half a second.</summary>
    public static bool FollowsChanges
    {
        get => followsChanges;
        set
        {
            followsChanges = value;
            Engine.AddSystem(Phase.Input, LookForChanges);
        }
    }

    internal static IReadOnlyList<SceneFault> SharedFaults => sources.SharedFaults.All;

    internal static SceneElement? OriginOf(SceneObject thing) => shown?.Builder.OriginOf(thing);

    /// <summary>What is wrong with files that can't even be told to be a scene or a screen.</summary>
    internal static IEnumerable<SceneFault> Unreadable() =>
        sources.AllFiles().Select(sources.Get).Where(source => source.Root == null).SelectMany(source => source.Faults.All);

    /// <summary>Screens that neither are a scene nor were included by one of those built.</summary>
    internal static IEnumerable<string> Unused() =>
        sources.AllFiles().Where(file => sources.Get(file).Root is { Name: not "scene" } && !sources.WasIncluded(file));

    static void LookForChanges(float seconds)
    {
        sinceLook += seconds;
        if (!followsChanges || shown == null || sinceLook < LookEvery)
        {
            return;
        }
        sinceLook = 0;
        if (!sources.AnyChanged())
        {
            return;
        }
        Forget(sources.Folder);
        var faults = new SceneFaults();
        var elements = Expand(shown.File, faults);
        if (elements.Count > 0)
        {
            shown.Builder.Patch(shown.Elements, elements, shown.Parent, faults);
            shown = shown with { Elements = elements };
        }
        Tell(faults);
        Log.Info($"scene file '{shown.File}' has changed: {faults.All.Count} faults");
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

    static void Tell(SceneFaults faults)
    {
        Faults = faults.All;
        foreach (var fault in Faults)
        {
            Log.Warning(fault.ToString());
        }
    }

    static void Forget(string folder)
    {
        sources = new SceneSources(folder);
        Expanded.Clear();
    }
}
