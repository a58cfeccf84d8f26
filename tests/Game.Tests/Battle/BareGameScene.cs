using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>The whole game scene but its root, so that nothing happens in it by itself.</summary>
public sealed class BareGameScene : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("screen").FullName;

    public BareGameScene()
    {
        Assembly.Load("Game");
        var content = Path.Combine(Tools.FindRoot(), "content");
        var scenes = Path.Combine(content, "scenes");
        Figures.Open(Path.Combine(content, "figures"));
        PictureTables.Provide();
        Directory.CreateDirectory(Path.Combine(folder, "styles"));
        foreach (var file in Directory.EnumerateFiles(scenes, "*.xml", SearchOption.AllDirectories))
        {
            File.Copy(file, Path.Combine(folder, Path.GetRelativePath(scenes, file)));
        }
        var game = Path.Combine(folder, "game.xml");
        File.WriteAllLines(game, File.ReadAllLines(game).Where(line => !line.Contains("GameManager") && !line.Contains("game-root")));
        SceneFiles.Folder = folder;
        SceneFiles.Build("game", null);
        SceneFiles.Folder = scenes;
    }

    public void Dispose() => Directory.Delete(folder, true);
}
