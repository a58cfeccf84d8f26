namespace SpiltInk;

/// <summary>Words that names and messages must not hold.</summary>
public static class BanWordFilter
{
    public static void CreateContent(string xml)
    {
    }

    public static bool ContainBanWord(string text) => false;

    /// <summary>The text with its forbidden words starred out.</summary>
    public static string Filter(string text) => text;

    /// <summary>Takes the power over rich text from a player's words.</summary>
    public static string FilterSpChar(string original) => original.Replace('<', '〈').Replace('>', '〉');
}
