namespace SpiltInk;

/// <summary>Fills the texts of the sheet.</summary>
public static partial class FormatString
{
    /// <summary>The text of a key, filled with the arguments.</summary>
    public static string Text(string key, params ReadOnlySpan<object?> args) => Fill(LocalizationText.GetText(key), args);

    /// <summary>Fills a text; one that asks for more arguments than there are, or is malformed, comes back as it stands.</summary>
    public static string Fill(string text, params ReadOnlySpan<object?> args)
    {
        try
        {
            return string.Format(LocalizationText.Numbers, text, args);
        }
        catch (FormatException)
        {
            return text;
        }
    }
}
