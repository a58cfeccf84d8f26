namespace SpiltInk.Tests;

public sealed class SceneFilesTests : GameTest
{
    /// <summary>Faults that only baked drawings and sounds can clear.</summary>
    static readonly string[] faultsOfBareContent = ["there is no sprite", "there is no soundclip", "needs a size"];

    /// <summary>Pictures, their sizes and sounds are checked where they have been baked, as they are by ./check.</summary>
    [Fact]
    public void Every_scene_names_only_what_there_is_and_fills_every_field()
    {
        PictureTables.Provide();
        var root = Tools.FindRoot();
        var baked = Path.Combine(root, ".baked");
        var isBaked = Directory.Exists(baked);
        if (isBaked)
        {
            Assets.Open(baked, uploader: null);
        }
        Figures.Open(Path.Combine(root, "content", "figures"));
        var keys = TextSheets.Read(Path.Combine(root, "content", "texts")).Select(text => text.Key).ToHashSet();
        SceneFiles.Folder = Path.Combine(root, "content", "scenes");
        SceneFiles.TextOf = key => keys.Contains(key) ? key : null;

        var faults = SceneCheck.Run().Where(fault => isBaked || !Array.Exists(faultsOfBareContent, fault.Text.Contains)).ToList();

        Assert.True(faults.Count == 0, $"{faults.Count} faults:\n{string.Join('\n', faults)}");
    }
}
