using System.Buffers.Binary;
using System.Text;
using SkiaSharp;

namespace Inkwell;

/// <summary>The game's own letters and the system's: finds a face for every letter, in the families preferred and then in any that has it.</summary>
public static class Fonts
{
    /// <summary>Chinese and Japanese write these as wide as their own signs, so they take them from the same family.</summary>
    const string WideInEast = "“”‘’…—";

    static readonly Dictionary<(string Family, bool Bold), SKTypeface?> Faces = [];
    static readonly Dictionary<(string? Family, bool Bold, int Letter), GlyphInfo> Glyphs = [];
    static readonly string[] Usual =
        ["Noto Sans CJK KR", "Noto Sans KR", "Malgun Gothic", "Apple SD Gothic Neo", "Noto Sans", "DejaVu Sans"];

    /// <summary>Tried in this order for every letter.</summary>
    static string[] families = Usual;

    /// <summary>The faces that the game brings along, with their kerning: two glyphs, and what changes in the first one's advance.</summary>
    internal static Dictionary<SKTypeface, Dictionary<uint, float>> Own { get; } = [];

    /// <summary>Grows whenever texts must be laid out again.</summary>
    internal static int Version { get; private set; } = 1;

    /// <summary>Adds a family of the game's own, in the one weight that the file holds.</summary>
    public static void Add(string path)
    {
        if (SKTypeface.FromFile(path) is { } face)
        {
            Faces[(face.FamilyName, face.IsBold)] = face;
            Own[face] = ReadKerning(face);
        }
        else
        {
            Log.Warning($"{path} is missing or broken, so the system's letters take its place");
        }
    }

    /// <summary>Asks for a language's own families before the usual ones: Chinese, Japanese and Korean share letters, but not their shapes.</summary>
    public static void Prefer(params string[] own)
    {
        string[] wanted = [.. own, .. Usual];
        if (!wanted.SequenceEqual(families))
        {
            families = wanted;
            Glyphs.Clear();
            Version++;
        }
    }

    /// <summary>Reads the system's list of fonts in the background, so that the first text needn't wait for it.</summary>
    internal static void ReadAhead() => Task.Run(() => SKFontManager.Default.MatchFamily(families[0])?.Dispose());

    internal static GlyphInfo Find(string? family, bool bold, Rune letter)
    {
        var key = (family, bold, letter.Value);
        if (!Glyphs.TryGetValue(key, out var glyph))
        {
            glyph = Glyphs[key] = Search(family, bold, letter);
        }
        return glyph;
    }

    /// <summary>Reads the pairs from the file's table, since Skia doesn't know them on Windows.</summary>
    static Dictionary<uint, float> ReadKerning(SKTypeface face)
    {
        const int header = 18;
        const int row = 6;
        var pairs = new Dictionary<uint, float>();
        if (face.TryGetTableData(0x6B65726E, out var table))   // "kern"
        {
            for (var at = header; at + row <= table.Length; at += row)
            {
                var change = BinaryPrimitives.ReadInt16BigEndian(table.AsSpan(at + 4));
                pairs[BinaryPrimitives.ReadUInt32BigEndian(table.AsSpan(at))] = (float)change / face.UnitsPerEm;
            }
        }
        return pairs;
    }

    static GlyphInfo Search(string? family, bool bold, Rune letter)
    {
        var isEastern = families.Length > Usual.Length && letter.IsBmp && WideInEast.Contains((char)letter.Value);
        if (family != null && !isEastern && Take(Face(family, bold), letter) is { } asked)
        {
            return asked;
        }
        foreach (var name in families)
        {
            if (Take(Face(name, bold), letter) is { } found)
            {
                return found;
            }
        }
        var style = bold ? SKFontStyle.Bold : SKFontStyle.Normal;
        using var any = SKFontManager.Default.MatchCharacter(null, style, null, letter.Value);
        return (any == null ? null : Take(Face(any.FamilyName, bold), letter)) ?? GlyphInfo.Missing;
    }

    static GlyphInfo? Take(SKTypeface? face, Rune letter)
    {
        if (face == null)
        {
            return null;
        }
        using var font = new SKFont(face);
        var glyph = font.GetGlyph(letter.Value);
        return glyph == 0 ? null : new GlyphInfo(face, glyph);
    }

    /// <summary>None when the system has no such family.</summary>
    static SKTypeface? Face(string family, bool bold)
    {
        if (!Faces.TryGetValue((family, bold), out var face))
        {
            var style = bold ? SKFontStyle.Bold : SKFontStyle.Normal;
            face = Faces[(family, bold)] = SKFontManager.Default.MatchFamily(family, style);
        }
        return face;
    }
}
