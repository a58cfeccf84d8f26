namespace XemDataFormat;

/// <summary>A text that is not of its field's form; the record it belongs to was not read.</summary>
public sealed class RecordFormatException(string record, string field, string text, string expected)
    : FormatException($"{record}.{field}: \"{Shorten(text)}\" is not {expected}")
{
    /// <summary>Name of the record type.</summary>
    public string Record { get; } = record;

    /// <summary>Name of the field that held the text.</summary>
    public string Field { get; } = field;

    private static string Shorten(string text) => text.Length <= 40 ? text : text[..40] + "…";
}
