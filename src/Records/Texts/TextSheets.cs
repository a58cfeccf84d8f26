using System.Xml.Linq;

namespace XemDataFormat;

/// <summary>Joins the text sheets of a folder into the one document that the game reads its texts from.</summary>
/// <remarks>
/// A sheet is a tab-separated table: a heading row, then a row a key with its wording in each language.
/// A line break is written as backslash n. A key may be a series (<see cref="KeyPattern"/>) that shares one wording.
/// </remarks>
public static class TextSheets
{
    /// <summary>The table beside the sheets that lists the keys the game asks for.</summary>
    public const string KeyList = "keys.tsv";

    const string BanWordList = "banwords.txt";

    public static readonly IReadOnlyList<string> Languages = ["EN", "KO", "JA", "CN", "TW", "FR", "DE", "ES", "RU"];

    /// <summary>The text of "Localization.xml" for the sheets in a folder.</summary>
    public static string Join(string folder) => Document("Localization", Sheet(folder));

    /// <summary>The sheet within that document.</summary>
    public static XElement Sheet(string folder) => new("Texts", Read(folder).Select(ToElement));

    /// <summary>The text of "BanWord.xml" for the list in a folder: one word a line, lines with # are headings.</summary>
    public static string JoinBanWords(string folder) => Document("BanWord", File.ReadLines(Path.Combine(folder, BanWordList))
        .Where(line => line.Length > 0 && line[0] != '#')
        .Select(word => new XElement("Word", word)));

    /// <summary>Every text of the sheets in a folder, series spelt out, in the order of the files' names.</summary>
    public static IReadOnlyList<TextEntry> Read(string folder) => Directory.GetFiles(folder, "*.tsv")
        .Where(file => Path.GetFileName(file) != KeyList)
        .Order(StringComparer.Ordinal)
        .SelectMany(ReadSheet)
        .ToList();

    static IEnumerable<TextEntry> ReadSheet(string file)
    {
        var heading = "key\t" + string.Join('\t', Languages);
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var place = $"{Path.GetFileName(file)}:{number}";
            var cells = line.Split('\t');
            if (number == 1 ? line != heading : cells.Length != Languages.Count + 1)
            {
                throw new InvalidDataException($"{place}: expected the columns {heading.Replace('\t', ' ')}");
            }

            if (number > 1)
            {
                foreach (var key in KeyPattern.Expand(cells[0]))
                {
                    yield return new TextEntry(key, cells[1..], place);
                }
            }
        }
    }

    static XElement ToElement(TextEntry entry) => new(
        "TextKey",
        new XAttribute("name", entry.Key),
        Languages.Zip(entry.Wordings, (language, wording) => new XElement(language, wording)));

    // The readers address the root as the second node and the sheet as its first child, so no white space may stand between.
    static string Document(string name, object content) =>
        new XDeclaration("1.0", "utf-8", null) + new XElement(name, content).ToString(SaveOptions.DisableFormatting);
}
