namespace XemDataFormat;

/// <summary>A text that is not of its record's form; nothing of the record was read.</summary>
public sealed class RecordFormatException : FormatException
{
    /// <summary>A twin field holds a text that its value can't be read from.</summary>
    public RecordFormatException(string record, string field, string text, string expected)
        : base($"{record}.{field}: \"{Shorten(text)}\" is not {expected}.")
    {
        Record = record;
        Field = field;
    }

    /// <summary>The text of a record is broken, or a value in it is of the wrong kind.</summary>
    public RecordFormatException(string record, string field, Exception cause)
        : base($"{record}.{field}: {cause.Message}", cause)
    {
        Record = record;
        Field = field;
    }

    /// <summary>Name of the record type.</summary>
    public string Record { get; }

    /// <summary>Name of the field, or its path within the record.</summary>
    public string Field { get; }

    static string Shorten(string text) => text.Length <= 40 ? text : text[..40] + "…";
}
