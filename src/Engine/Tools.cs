/*
 * Matches the program's arguments against command patterns, runs the one that fits and hands back
 * its exit code. The commands that read content open the assets first, then the figures, and only
 * then look anything up, since those stores are shared by the whole program. FindRoot stands apart
 * and locates the folder that holds the content.
 */
namespace Inkwell;

/// <summary>The engine's own commands, for those who draw and write content: they do their work and end.</summary>
public static class Tools
{
    /// <summary>Runs the command that the arguments name; none when they name none.</summary>
    public static int? Run(string[] arguments, string contentFolder, string bakedFolder)
    {
        // A pattern fits only with the exact number of arguments, so "--filmstrip" with two values
        // falls through to null, just as an unknown command does. Only "--view" takes a variable
        // tail.
        switch (arguments)
        {
            case ["--bake-worker"]:
                Bakery.Work();
                return 0;
            case ["--bake"]:
                return BakedFolder.Update(contentFolder, bakedFolder, Console.Error.WriteLine) ? 0 : 1;
            case ["--filmstrip", var figure, var clip, var file]:
                return WriteFilmstrip(figure, clip, file, contentFolder, bakedFolder);
            case ["--check-scenes"]:
                return CheckScenes(contentFolder, bakedFolder);
            case ["--view", var scene, .. var rest]:
                // A missing second or third value arrives as null, and values beyond those are
                // ignored.
                return Viewer.Run(scene, rest.ElementAtOrDefault(0), rest.ElementAtOrDefault(1), contentFolder, bakedFolder);
            default:
                return null;
        }
    }

    static int WriteFilmstrip(string figure, string clip, string file, string contentFolder, string bakedFolder)
    {
        BakedFolder.Update(contentFolder, bakedFolder, Console.Error.WriteLine);
        Assets.Open(bakedFolder, uploader: null);
        Figures.Open(Path.Combine(contentFolder, "figures"));
        // An effect is tried only for the clip name "effect"; if none has that name, the search
        // goes on among the figures, with "effect" as an ordinary clip name.
        if (clip == "effect" && Effects.Find(figure) is { } effect)
        {
            Filmstrip.Write(effect, file);
            return 0;
        }
        if (Figures.Find(figure) is not { } found)
        {
            Console.Error.WriteLine($"there is no figure {figure}");
            return 1;
        }
        foreach (var name in clip == "all" ? found.Clips.Keys : [clip])
        {
            // With "all", the file argument names a folder, created if needed, that gets one
            // picture per clip, such as "cat-walk.png" for figure "cat" and clip "walk". Otherwise
            // it is the picture's own path.
            Filmstrip.Write(found, name, clip == "all" ? Path.Combine(Directory.CreateDirectory(file).FullName, $"{figure}-{name}.png") : file);
        }
        return 0;
    }

    static int CheckScenes(string contentFolder, string bakedFolder)
    {
        Assets.Open(bakedFolder, null);
        Figures.Open(Path.Combine(contentFolder, "figures"));
        SceneFiles.Folder = Path.Combine(contentFolder, "scenes");
        var faults = SceneCheck.Run();
        foreach (var fault in faults)
        {
            Console.WriteLine(fault);
        }
        Console.WriteLine($"{faults.Count} faults in the scene files");
        // The exit code is 1 as soon as there is one fault, so a script can stop on it.
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>The folder above the program that holds content/, or the working folder.</summary>
    public static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            // Looks for content/art rather than content alone, climbing from the program's folder
            // to the drive's root; the result is the parent of content.
            if (Directory.Exists(Path.Combine(folder.FullName, "content", "art")))
            {
                return folder.FullName;
            }
        }
        return Environment.CurrentDirectory;
    }
}
