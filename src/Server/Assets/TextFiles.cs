using System.Text;
using System.Xml.Linq;

namespace SpiltInk.Server;

/// <summary>The text files that the game downloads, joined from the sheets in the content folder when they are first needed.</summary>
internal sealed class TextFiles
{
    readonly Lazy<byte[]> localization;
    readonly Lazy<byte[]> banWords;
    readonly Lazy<string[]> words;

    public TextFiles(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, "texts");
        if (!Directory.Exists(folder))
        {
            throw new DirectoryNotFoundException($"{contentFolder} is not the content folder: it has no texts.");
        }

        localization = new(() => Encoding.UTF8.GetBytes(TextSheets.Join(folder)));
        banWords = new(() => Encoding.UTF8.GetBytes(TextSheets.JoinBanWords(folder)));
        words = new(() => [.. XDocument.Parse(Encoding.UTF8.GetString(BanWords)).Root!.Elements().Select(word => word.Value)]);
    }

    public byte[] Localization => localization.Value;

    public byte[] BanWords => banWords.Value;

    /// <summary>A word with a blank before it counts only where a word begins; a name is one.</summary>
    public bool HasBannedWord(string name)
    {
        var text = $" {name}";
        return Array.Exists(words.Value, word => text.Contains(word, StringComparison.OrdinalIgnoreCase));
    }
}
