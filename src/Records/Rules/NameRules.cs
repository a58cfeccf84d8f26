namespace XemDataFormat;

/// <summary>Which names a player may take, apart from forbidden words and names that are taken.</summary>
public static class NameRules
{
    public const int MinLength = 2;
    public const int MaxLength = 10;

    /// <summary>First and last code unit of each range of allowed characters.</summary>
    static readonly (char first, char last)[] Allowed =
    [
        ('0', '9'),
        ('A', 'Z'),
        ('a', 'z'),
        ('\u00C0', '\u00D6'), // Latin letters with accents; × and ÷ stand among them
        ('\u00D8', '\u00F6'),
        ('\u00F8', '\u00FF'),
        ('\u0152', '\u0153'), // Œ and œ
        ('\u0178', '\u0178'), // Ÿ
        ('\u0401', '\u0401'), // Ё, which stands apart from the other Cyrillic letters
        ('\u0410', '\u044F'), // Cyrillic
        ('\u0451', '\u0451'), // ё
        ('\u1E9E', '\u1E9E'), // ẞ
        ('\u3005', '\u3007'), // 々, 〆 and 〇, which are written like Chinese characters
        ('\u3040', '\u30FF'), // Hiragana and Katakana
        ('\u31F0', '\u31FF'), // more Katakana
        ('\u3400', '\u4DBF'), // Chinese characters, extension A
        ('\u4E00', '\u9FBF'), // Chinese characters
        ('\uAC00', '\uD7A3'), // Hangul
        ('\uF900', '\uFAFF'), // compatible Chinese characters
    ];

    public static bool HasAllowedLength(string name) => name.Length is >= MinLength and <= MaxLength;

    /// <summary>Whether the text has letters and digits only; blanks, signs and pictures are refused.</summary>
    public static bool HasAllowedCharacters(string name) => name.All(c => Array.Exists(Allowed, range => c >= range.first && c <= range.last));
}
