namespace SpiltInk.Tests;

public sealed class SceneFilesTests : GameTest
{
    /// <summary>Sprites are checked where the drawings have been baked, as they are by ./check.</summary>
    [Fact]
    public void Every_scene_names_only_what_there_is_and_fills_every_field()
    {
        PictureTables.Provide();
        var root = Tools.FindRoot();
        var baked = Path.Combine(root, ".baked");
        var hasDrawings = Directory.Exists(baked);
        if (hasDrawings)
        {
            Assets.Open(baked, uploader: null);
        }
        Figures.Open(Path.Combine(root, "content", "figures"));
        var keys = TextSheets.Read(Path.Combine(root, "content", "texts")).Select(text => text.Key).ToHashSet();
        SceneFiles.Folder = Path.Combine(root, "content", "scenes");
        SceneFiles.TextOf = key => keys.Contains(key) ? key : null;

        var faults = SceneCheck.Run().Where(fault => hasDrawings || !fault.Text.Contains("there is no sprite", StringComparison.Ordinal)).ToList();

        Assert.True(faults.Count == 0, $"{faults.Count} faults:\n{string.Join('\n', faults)}");
    }
}
