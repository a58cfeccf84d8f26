using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace SpiltInk;

/// <summary>Texts by key in the player's language.</summary>
/// <remarks>
/// A sheet is the first child of an XML document's root. It holds an element "TextKey" with the attribute "name" for
/// each key, which holds one element for each language, named by the language's code.
/// </remarks>
public static class LocalizationText
{
    const string Fallback = "EN";

    static string requested = Fallback;
    static string language = Fallback;
    static string? downloaded;
    static HashSet<string> offered = [];
    static Dictionary<string, string> content = [];

    /// <summary>Where the texts come from until a downloaded sheet arrives.</summary>
    public static Func<XElement> BuiltInSheet { get; set; } = () => TextSheets.Sheet(Path.Combine(Tools.FindRoot(), "content", "texts"));

    /// <summary>Code of the present language; another one takes its texts from the sheet loaded last.</summary>
    public static string Language
    {
        get => language;
        set
        {
            if (value != language)
            {
                requested = value;
                Rebuild();
            }
        }
    }

    /// <summary>How the present language writes numbers.</summary>
    public static NumberFormatInfo Numbers { get; private set; } = TextLanguage.NumbersOf(Fallback);

    /// <summary>The table of the present language, filled from the built-in sheet when none has arrived yet.</summary>
    public static IReadOnlyDictionary<string, string> Content => Filled();

    /// <summary>The text of a key, or the key itself when there is none.</summary>
    public static string GetText(string key) =>
        !string.IsNullOrEmpty(key) && Filled().TryGetValue(key, out var text) ? text : key;

    public static string GetLanguage() => Language;

    /// <summary>Asks for a language; one that the sheet lacks is replaced by English.</summary>
    public static void SetLanguage(string language)
    {
        requested = language;
        if (offered.Count > 0 && Choose(offered) != Language)
        {
            Rebuild();
        }
    }

    /// <summary>Takes the built-in sheet, in place of a downloaded one.</summary>
    public static void CreateContent()
    {
        downloaded = null;
        Fill(BuiltInSheet());
    }

    /// <summary>Takes a downloaded sheet in place of everything loaded before.</summary>
    public static void CreateContent(string xml)
    {
        var sheet = Parse(xml);
        downloaded = xml;
        Fill(sheet);
    }

    static void Rebuild() => Fill(downloaded == null ? BuiltInSheet() : Parse(downloaded));

    static Dictionary<string, string> Filled()
    {
        if (content.Count == 0)
        {
            CreateContent();
        }
        return content;
    }

    static void Fill(XElement sheet)
    {
        offered = [.. sheet.Elements().Take(1).Elements().Select(wording => wording.Name.LocalName)];
        language = Choose(offered);
        Numbers = TextLanguage.NumbersOf(language);
        Fonts.Prefer(TextLanguage.FamiliesOf(language));

        var texts = new Dictionary<string, string>();
        foreach (var entry in sheet.Elements().Where(entry => entry.Name.LocalName == "TextKey"))
        {
            var text = entry.Elements().FirstOrDefault(wording => wording.Name.LocalName == language)?.Value;
            if (!string.IsNullOrEmpty(text) && entry.Attribute("name") is { } key)
            {
                texts.TryAdd(key.Value, text.Replace("\\n", "\n"));
            }
        }
        content = texts;
    }

    static string Choose(HashSet<string> languages) => languages.Contains(requested) ? requested : Fallback;

    /// <summary>The sheet comes from outside: it may neither declare entities nor name other documents.</summary>
    static XElement Parse(string xml)
    {
        var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null };
        using var reader = XmlReader.Create(new StringReader(xml), settings);
        return XDocument.Load(reader).Root?.Elements().FirstOrDefault() ?? throw new XmlException("the text sheet is empty");
    }
}
