namespace SpiltInk.Tests;

/// <summary>Builds the widgets of the shared styles as the screens do, and gives goods and items pictures of one pixel.</summary>
public abstract class KitTest : HubTest
{
    readonly string folder = Directory.CreateTempSubdirectory("kit").FullName;

    protected KitTest()
    {
        var styles = Directory.CreateDirectory(Path.Combine(folder, "styles")).FullName;
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Tools.FindRoot(), "content", "scenes", "styles")))
        {
            File.Copy(file, Path.Combine(styles, Path.GetFileName(file)));
        }
        SceneFiles.Folder = folder;
        SceneFiles.TextOf = key => key;
        PictureTables.Provide();
    }

    public override void Dispose()
    {
        GameScenes.Use();
        PictureTables.Provide();
        Directory.Delete(folder, true);
        base.Dispose();
    }

    protected static void Run(float seconds)
    {
        for (var rest = seconds; rest > 0.001f; rest -= 0.05f)
        {
            Engine.Step(MathF.Min(0.05f, rest));
        }
    }

    /// <summary>Makes an element on a canvas and returns its component.</summary>
    protected T Make<T>(string element)
        where T : Component
    {
        File.WriteAllText(Path.Combine(folder, "one.xml"), $"<scene name='one'><canvas>{element}</canvas></scene>");
        SceneFiles.Folder = folder;
        SceneFiles.RegisterAll();
        return Scenes.LoadNow("one").Roots[0].GetBelow<T>()!;
    }

    protected static Text TextOf(Component owner, string name) => owner.Object.GetAllBelow<Text>().First(text => text.Object.Name == name);
}
