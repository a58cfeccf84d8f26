using System.Globalization;

namespace Inkwell;

/// <summary>Names of notes, as half tones counted like keys: a4 is 69.</summary>
static class Pitch
{
    const string Letters = "c d ef g a b";

    public static float Hertz(int key) => 440 * MathF.Pow(2, (key - 69) / 12f);

    /// <summary>Reads the note name at the text's start: c is 0, b is 11.</summary>
    public static int ReadClass(string text, out string rest)
    {
        var key = text.Length == 0 || text[0] == ' ' ? -1 : Letters.IndexOf(char.ToLowerInvariant(text[0]));
        if (key < 0)
        {
            throw new FormatException($"'{text}' is no note");
        }
        var sign = text.Length > 1 ? text[1] : ' ';
        rest = text[(sign is '#' or 'b' ? 2 : 1)..];
        return (key + (sign == '#' ? 1 : sign == 'b' ? 11 : 0)) % 12;
    }

    /// <summary>Reads "f#5"; a note without octave takes that of the note before.</summary>
    public static int Read(string text, ref int octave)
    {
        var key = ReadClass(text, out var rest);
        if (rest.Length > 0 && !int.TryParse(rest, CultureInfo.InvariantCulture, out octave))
        {
            throw new FormatException($"'{text}' is no note");
        }
        return 12 * (octave + 1) + key;
    }
}
