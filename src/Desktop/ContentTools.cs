using Inkwell;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Tells the engine's commands for scene files of the game's components and texts.</summary>
static class ContentTools
{
    public static void Prepare(string contentFolder)
    {
        PictureTables.Provide();
        Fonts.Add(Path.Combine(contentFolder, "letters", "spilt.ttf"));
        Fonts.Add(Path.Combine(contentFolder, "letters", "spilt-plain.ttf"));
        var texts = new Lazy<Dictionary<string, string>>(() =>
            TextSheets.Read(Path.Combine(contentFolder, "texts")).DistinctBy(text => text.Key).ToDictionary(text => text.Key, text => text.Wordings[0].Replace("\\n", "\n")));
        SceneFiles.TextOf = key => texts.Value.GetValueOrDefault(key);
    }

    /// <summary>Gives screens that are shown by themselves the game's tables and a new player, kept in memory.</summary>
    public static void MakePlayer()
    {
        var tables = GameServer.MakeTables();
        Storage.Open(null);
        foreach (var step in DataHandler.TableSteps(tables))
        {
            step();
        }
        DataHandler.InitPlayData();
    }

    /// <summary>Names every picture and figure that the tables ask for and nobody has drawn.</summary>
    public static int CheckPictures(string contentFolder, string bakedFolder)
    {
        Assets.Open(bakedFolder, uploader: null);
        Figures.Open(Path.Combine(contentFolder, "figures"));
        var missing = PictureList.Missing().ToList();
        missing.ForEach(Console.WriteLine);
        Console.WriteLine($"{missing.Count} pictures are missing");
        return missing.Count == 0 ? 0 : 1;
    }
}
