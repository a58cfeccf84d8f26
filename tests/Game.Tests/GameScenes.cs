namespace SpiltInk.Tests;

/// <summary>The game's scene files. They are read again whenever a folder is set, so tests set it only when another one was in use.</summary>
static class GameScenes
{
    static readonly string OwnFolder = Path.Combine(Tools.FindRoot(), "content", "scenes");
    static readonly Lazy<string> BareFolder = new(MakeBareFolder);

    public static void Use() => Use(OwnFolder);

    /// <summary>Leaves the game's root out, so that nothing happens by itself.</summary>
    public static void UseBare() => Use(BareFolder.Value);

    static void Use(string folder)
    {
        if (SceneFiles.Folder != folder)
        {
            SceneFiles.Folder = folder;
        }
    }

    static string MakeBareFolder()
    {
        var folder = Directory.CreateTempSubdirectory("scenes").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, true);
        Directory.CreateDirectory(Path.Combine(folder, "styles"));
        foreach (var file in Directory.EnumerateFiles(OwnFolder, "*.xml", SearchOption.AllDirectories))
        {
            File.Copy(file, Path.Combine(folder, Path.GetRelativePath(OwnFolder, file)));
        }
        var game = Path.Combine(folder, "game.xml");
        File.WriteAllLines(game, File.ReadAllLines(game).Where(line => !line.Contains("game-root")));
        return folder;
    }
}
