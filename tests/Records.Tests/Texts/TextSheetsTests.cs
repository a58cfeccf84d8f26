/*
 * Checks the game's text sheets as they lie in the source tree, and the reading code around them.
 * The sheets are read once into Entries, which the first two tests share: one holds them against
 * the key list, the other against the XML that Join builds from the same folder. The last two
 * tests need no real sheets and pin down the error for a short row and the spelling of key
 * patterns.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using System.Xml;
using XemDataFormat;

namespace Records.Tests.Texts;

public sealed partial class TextSheetsTests
{
    /// <summary>
    /// Leads from this source file up to the root and into content, so the tests need the source
    /// tree where it was compiled.
    /// </summary>
    static readonly string Folder = Path.Combine(Path.GetDirectoryName(ThisFile())!, "../../../content/texts");

    /// <summary>
    /// Must stand below Folder, since static initialisers run in textual order and Read would
    /// otherwise get null.
    /// </summary>
    static readonly IReadOnlyList<TextEntry> Entries = TextSheets.Read(Folder);

    [Fact]
    public void Every_key_the_game_asks_for_is_worded_once_in_every_language_and_fits()
    {
        var faults = new List<string>();
        // After the header, each row holds a key pattern, its placeholders and its room. A key
        // that two patterns yield makes ToDictionary throw, before any fault is gathered.
        var needed = File.ReadLines(Path.Combine(Folder, TextSheets.KeyList)).Skip(1)
            .Select(line => line.Split('\t'))
            .SelectMany(cells => KeyPattern.Expand(cells[0]).Select(key => (key, placeholders: cells[1], room: cells[2])))
            .ToDictionary(need => need.key);

        foreach (var twins in Entries.GroupBy(entry => entry.Key).Where(group => group.Count() > 1))
        {
            faults.Add($"{twins.Key} stands at {string.Join(" and ", twins.Select(entry => entry.Place))}");
        }

        faults.AddRange(needed.Keys.Except(Entries.Select(entry => entry.Key)).Select(key => $"{key} is missing"));

        foreach (var entry in Entries)
        {
            // Keys that only tables name are not listed; there the English wording sets the placeholders.
            var need = needed.GetValueOrDefault(entry.Key);
            // An empty cell in the list is not null, so it demands a wording without placeholders.
            var expected = need.placeholders ?? Placeholders(entry.Wordings[0]);
            for (int i = 0; i < entry.Wordings.Count; i++)
            {
                var wording = entry.Wordings[i];
                if (string.IsNullOrWhiteSpace(wording) || Placeholders(wording) != expected)
                {
                    faults.Add($"{entry.Place} {entry.Key} {TextSheets.Languages[i]}: \"{wording}\" should hold a text with the placeholders \"{expected}\"");
                }

                // Keys without a room, listed or not, may be of any length.
                if (!string.IsNullOrEmpty(need.room) && Width(wording) > int.Parse(need.room))
                {
                    faults.Add($"{entry.Place} {entry.Key} {TextSheets.Languages[i]}: \"{wording}\" is too long for its label");
                }
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void The_joined_document_gives_back_each_wording()
    {
        var document = new XmlDocument();
        document.LoadXml(TextSheets.Join(Folder));

        // Takes the second node of the document as its root, so Join has to put exactly one node,
        // such as the XML declaration, before it.
        XmlNode sheet = document.ChildNodes[1]!.FirstChild!;
        var read = sheet.ChildNodes.Cast<XmlElement>().Select(text =>
            (text.GetAttribute("name"), string.Join('|', text.ChildNodes.Cast<XmlElement>().Select(child => child.LocalName + child.InnerText))));

        Assert.Equal(
            Entries.Select(entry => (entry.Key, string.Join('|', TextSheets.Languages.Zip(entry.Wordings, (language, wording) => language + wording)))),
            read);
    }

    [Fact]
    public void A_row_with_a_missing_language_names_its_place()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            File.WriteAllText(Path.Combine(folder, "hud.tsv"), "key\t" + string.Join('\t', TextSheets.Languages) + "\nall_ok\tOK\t확인\n");
            Assert.StartsWith("hud.tsv:2", Assert.Throws<InvalidDataException>(() => TextSheets.Read(folder)).Message);
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    /// <summary>
    /// Numbers keep their leading zeros, and with two brackets the right one runs fastest.
    /// </summary>
    [Theory]
    [InlineData("all_ok", "all_ok")]
    [InlineData("w[009-011]_name", "w009_name w010_name w011_name")]
    [InlineData("f[1,5-6]_[01-02]", "f1_01 f1_02 f5_01 f5_02 f6_01 f6_02")]
    public void A_series_is_spelt_out(string pattern, string keys) =>
        Assert.Equal(keys, string.Join(' ', KeyPattern.Expand(pattern)));

    /// <summary>
    /// Gives the distinct numbers in sorted order, without their formats: "{1:0} of {0}, {1}"
    /// becomes "0 1". Languages may thus order and repeat them differently.
    /// </summary>
    static string Placeholders(string wording) =>
        string.Join(' ', Placeholder().Matches(wording).Select(match => match.Groups[1].Value).Distinct().Order());

    /// <summary>
    /// Counts letters from U+1100 on, Hangul among them, as two: "OK확인" is 6 wide. A placeholder
    /// counts as it is written, so "{0}" takes 3.
    /// </summary>
    static int Width(string wording) => wording.Sum(letter => letter >= '\u1100' ? 2 : 1);

    [GeneratedRegex(@"\{(\d)[^}]*\}")]
    private static partial Regex Placeholder();

    static string ThisFile([CallerFilePath] string path = "") => path;
}
