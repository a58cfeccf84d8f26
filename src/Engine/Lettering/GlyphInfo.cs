using SkiaSharp;

namespace Inkwell;

/// <summary>One letter of one face. Lengths are shares of the font size.</summary>
sealed class GlyphInfo
{
    public static readonly GlyphInfo Missing = new(null, 0);

    static int lastNumber;

    readonly Dictionary<uint, float>? kerning;

    public GlyphInfo(SKTypeface? face, ushort glyph)
    {
        Face = face;
        Glyph = glyph;
        Number = Interlocked.Increment(ref lastNumber);
        if (face == null)
        {
            Advance = 0.5f;
            return;
        }
        IsFat = Fonts.Own.TryGetValue(face, out kerning) && face.IsBold;
        using var font = new SKFont(face, 256) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        Span<ushort> glyphs = [glyph];
        Span<float> widths = stackalloc float[1];
        font.GetGlyphWidths(glyphs, widths, []);
        Advance = widths[0] / 256;
    }

    public SKTypeface? Face { get; }

    public ushort Glyph { get; }

    /// <summary>Of the game's own bold letters, which are as fat as they should be.</summary>
    public bool IsFat { get; }

    /// <summary>Tells glyphs apart in the keys of the drawn ones.</summary>
    public int Number { get; }

    public float Advance { get; }

    /// <summary>What changes in the advance when that letter follows: V and A stand closer than H and H.</summary>
    public float KerningTo(GlyphInfo next) =>
        kerning != null && next.Face == Face ? kerning.GetValueOrDefault((uint)Glyph << 16 | next.Glyph) : 0;
}
