using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Tells the engine's commands for scene files of the game's components and texts.</summary>
static class ContentTools
{
    public static void Prepare(string contentFolder)
    {
        PictureTables.Provide();
        var texts = new Lazy<Dictionary<string, string>>(() =>
            TextSheets.Read(Path.Combine(contentFolder, "texts")).DistinctBy(text => text.Key).ToDictionary(text => text.Key, text => text.Wordings[0]));
        SceneFiles.TextOf = key => texts.Value.GetValueOrDefault(key);
    }
}
