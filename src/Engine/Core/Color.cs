/*
 * Holds a colour as four floats and turns it into hex text and back. TryParse reads the digits as
 * one 32-bit number with red in the top byte and alpha in the lowest, the order ToString writes,
 * so parts from 0 to 1 survive the round trip to the nearest 255th.
 */
using System.Globalization;

namespace Inkwell;

/// <summary>A colour with straight alpha, each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1f)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);
    public static readonly Color Yellow = new(1, 0.92f, 0.016f);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>
    /// The factor isn't clamped: 0 gives the first colour, 1 the second, and 1.5 runs past it.
    /// </summary>
    public static Color Lerp(Color from, Color to, float t) => new(
        from.R + (to.R - from.R) * t,
        from.G + (to.G - from.G) * t,
        from.B + (to.B - from.B) * t,
        from.A + (to.A - from.A) * t);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA", the number sign may be missing.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        text = text.Trim().TrimStart('#');
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var bits))
        {
            return false;
        }
        if (text.Length == 6)
        {
            // Six digits leave the top byte empty; moving them up and filling alpha makes FF8000
            // into FF8000FF, so one line below unpacks both lengths.
            bits = bits << 8 | 0xFF;
        }
        color = new Color((bits >> 24) / 255f, (bits >> 16 & 0xFF) / 255f, (bits >> 8 & 0xFF) / 255f, (bits & 0xFF) / 255f);
        return true;
    }

    /// <summary>As "#RRGGBBAA", which texts and scene files understand.</summary>
    public override string ToString() => $"#{Bits(R):X2}{Bits(G):X2}{Bits(B):X2}{Bits(A):X2}";

    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"'{text}' is no colour like #RRGGBB or #RRGGBBAA");

    /// <summary>
    /// Clamping comes first, so 1.2 gives 255 and not a third hex digit.
    /// </summary>
    static int Bits(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
