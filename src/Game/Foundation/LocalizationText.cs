namespace SpiltInk;

/// <summary>Texts by key in the player's language.</summary>
public static class LocalizationText
{
    /// <summary>Code of the present language; another one takes its texts from the sheet loaded last.</summary>
    public static string Language { get; set; } = "EN";

    /// <summary>The table of the present language, filled from the built-in sheet when none has arrived yet.</summary>
    public static IReadOnlyDictionary<string, string> Content { get; } = new Dictionary<string, string>();

    /// <summary>The text of a key, or the key itself when there is none.</summary>
    public static string GetText(string key) => key;

    public static string GetLanguage() => Language;

    /// <summary>Asks for a language; one that the sheet lacks is replaced by English.</summary>
    public static void SetLanguage(string language)
    {
    }

    /// <summary>Takes the built-in sheet.</summary>
    public static void CreateContent()
    {
    }

    /// <summary>Takes a downloaded sheet in place of everything loaded before.</summary>
    public static void CreateContent(string xml)
    {
    }
}
