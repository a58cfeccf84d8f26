using System.Runtime.CompilerServices;

namespace XemDataFormat;

/// <summary>Conversions between values and the twin fields that carry them outside.</summary>
public static class Twin
{
    /// <summary>Form of every date-time that travels as text.</summary>
    public const string DateForm = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Decimal text of a big integer.</summary>
    public static string Write(BigInteger value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Text of a date-time, to the second.</summary>
    public static string Write(DateTime value) => value.ToString(DateForm, CultureInfo.InvariantCulture);

    /// <summary>Texts of an array of big integers; an array that doesn't exist leaves the twin alone.</summary>
    public static void Write(BigInteger[]? values, ref string[]? twin)
    {
        if (values != null)
        {
            twin = Array.ConvertAll(values, Write);
        }
    }

    /// <summary>Entries of an id-keyed collection in the order they were added; no collection leaves the twin alone.</summary>
    public static void Write<TEntry>(Dictionary<int, TEntry>? values, ref TEntry[]? twin)
    {
        if (values != null)
        {
            twin = [.. values.Values];
        }
    }

    /// <summary>Takes the big integer out of a twin and clears it; an empty twin is 0.</summary>
    public static BigInteger ReadBig(ref string? twin, object record, [CallerArgumentExpression(nameof(twin))] string field = "")
    {
        var text = twin;
        twin = null;
        return ParseBig(text, record, field);
    }

    /// <summary>Takes the date-time out of a twin and clears it; an empty twin leaves the value alone.</summary>
    public static void ReadDate(ref string? twin, ref DateTime value, object record, [CallerArgumentExpression(nameof(twin))] string field = "")
    {
        var text = twin;
        twin = null;
        if (!string.IsNullOrEmpty(text))
        {
            value = ParseDate(text, record, field);
        }
    }

    /// <summary>Takes an array of big integers out of its twin and clears it; a missing twin leaves the values alone.</summary>
    public static void ReadBigs(ref string[]? twin, ref BigInteger[]? values, object record, [CallerArgumentExpression(nameof(twin))] string field = "")
    {
        var texts = twin;
        twin = null;
        if (texts != null)
        {
            values = Array.ConvertAll(texts, text => ParseBig(text, record, field));
        }
    }

    /// <summary>Rebuilds an id-keyed collection from its entries; a missing array leaves it alone.</summary>
    public static void ReadEntries<TEntry>(TEntry[]? twin, ref Dictionary<int, TEntry> values)
        where TEntry : IIdEntry
    {
        if (twin != null)
        {
            values = ById(twin);
        }
    }

    /// <summary>Entries by their id; the first entry of an id wins.</summary>
    public static Dictionary<int, TEntry> ById<TEntry>(params ReadOnlySpan<TEntry[]> arrays)
        where TEntry : IIdEntry
    {
        var size = 0;
        foreach (var entries in arrays)
        {
            size += entries.Length;
        }

        var byId = new Dictionary<int, TEntry>(size);
        foreach (var entries in arrays)
        {
            foreach (var entry in entries)
            {
                byId.TryAdd(entry.Id, entry);
            }
        }

        return byId;
    }

    static BigInteger ParseBig(string? text, object record, string field)
    {
        if (string.IsNullOrEmpty(text))
        {
            return BigInteger.Zero;
        }

        if (long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var small) && text[0] != '+')
        {
            return small;
        }

        return text[0] != '+' && BigInteger.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var big)
            ? big
            : throw new RecordFormatException(record.GetType().Name, field, text, "a whole number");
    }

    static DateTime ParseDate(string text, object record, string field) =>
        DateTime.TryParseExact(text, DateForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out var value)
            ? value
            : throw new RecordFormatException(record.GetType().Name, field, text, $"a time of the form {DateForm}");
}
