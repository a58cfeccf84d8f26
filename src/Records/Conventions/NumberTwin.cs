using System.Runtime.CompilerServices;

namespace XemDataFormat;

/// <summary>Reads twin fields whose values are plain integers.</summary>
internal static class NumberTwin
{
    /// <summary>Takes a 64-bit integer out of a twin and clears it; an empty twin is 0.</summary>
    public static long ReadInt64(ref string? twin, object record, [CallerArgumentExpression(nameof(twin))] string field = "")
    {
        var text = twin;
        twin = null;
        if (string.IsNullOrEmpty(text))
        {
            return 0;
        }

        return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new RecordFormatException(record.GetType().Name, field, text, "a 64-bit whole number");
    }

    /// <summary>Takes a 32-bit integer out of a twin and clears it; an empty twin gives the default.</summary>
    public static int ReadInt32(ref string? twin, object record, int empty = 0, [CallerArgumentExpression(nameof(twin))] string field = "")
    {
        var text = twin;
        twin = null;
        if (string.IsNullOrEmpty(text))
        {
            return empty;
        }

        return int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new RecordFormatException(record.GetType().Name, field, text, "a 32-bit whole number");
    }

    /// <summary>Reads a 64-bit integer without ever failing; an empty text is 0.</summary>
    public static long ReadLenient(string? text, long unreadable)
    {
        if (string.IsNullOrEmpty(text))
        {
            return 0;
        }

        return long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : unreadable;
    }
}
