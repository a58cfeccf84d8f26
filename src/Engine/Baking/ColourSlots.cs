/*
 * Keeps the class rules of a drawing's style blocks and tells which properties an element gets
 * from its classes. Add splits style text into one entry per class, Recolour replaces colours in
 * those entries, and PropertiesOf reads them, so the calls belong in this order. Tones that a
 * variant doesn't name are worked out by Follow, which carries the old distance between base and
 * tone over to the new base in Oklab.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Inkwell;

/// <summary>The colour classes of a drawing's style block, with a variant's colours put in.</summary>
/// <remarks>A variant may name only a slot's base colour: shade, light and rim (-s, -l, -r) then follow it as they did in the original.</remarks>
sealed partial class ColourSlots
{
    static readonly string[] Colours = ["fill", "stroke", "stop-color"];
    static readonly string[] Tones = ["-s", "-l", "-r"];

    /// <summary>
    /// In the order of the style text, which decides what wins; a class may have several entries.
    /// </summary>
    readonly List<(string Class, List<(string Property, string Value)> Properties)> rules = [];

    public void Add(string styleSheet)
    {
        // Comments go first, as a brace or semicolon inside one would upset the splitting.
        foreach (Match rule in Rule().Matches(Comment().Replace(styleSheet, "")))
        {
            // Split at the first colon only, so a value may contain colons. Pieces without one,
            // such as the blank after the last semicolon, drop out.
            var properties = rule.Groups[2].Value.Split(';')
                .Select(declaration => declaration.Split(':', 2))
                .Where(parts => parts.Length == 2)
                .Select(parts => (parts[0].Trim(), parts[1].Trim()))
                .ToList();
            foreach (var name in rule.Groups[1].Value.Split(','))
            {
                // A copy for each class, because Recolour writes into the list: after ".a, .b {
                // fill: #000 }" a new colour for a must not reach b.
                rules.Add((name.Trim().TrimStart('.'), [.. properties]));
            }
        }
    }

    /// <summary>Puts other colours in; gives back the names that the drawing doesn't know.</summary>
    public List<string> Recolour(IReadOnlyDictionary<string, string> slots)
    {
        var unknown = new List<string>();
        var all = new Dictionary<string, string>(slots);
        foreach (var (name, colour) in slots)
        {
            if (ColourOf(name) is not { } original)
            {
                unknown.Add(name);
                continue;
            }
            foreach (var tone in Tones)
            {
                // A tone that the variant names itself stays as given; one that the drawing lacks
                // is no fault.
                if (!slots.ContainsKey(name + tone) && ColourOf(name + tone) is { } originalTone)
                {
                    all[name + tone] = Follow(original, originalTone, colour);
                }
            }
        }
        // The rules change only now, since the loop above measures tones against the drawing's own
        // colours.
        foreach (var (name, properties) in rules)
        {
            if (all.TryGetValue(name, out var colour))
            {
                // Only the first colour of an entry is replaced: in "fill: #111; stroke: #222" the
                // stroke stays.
                var index = properties.FindIndex(IsColour);
                if (index >= 0)
                {
                    properties[index] = (properties[index].Property, colour);
                }
            }
        }
        return unknown;
    }

    /// <summary>The properties that an element's classes give it; a later rule wins.</summary>
    public IEnumerable<(string Property, string Value)> PropertiesOf(string classes)
    {
        var names = classes.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return rules.Where(rule => names.Contains(rule.Class)).SelectMany(rule => rule.Properties);
    }

    /// <summary>
    /// Values such as none or url(#id) don't count, so a class with nothing else is reported as an
    /// unknown slot.
    /// </summary>
    static bool IsColour((string Property, string Value) property) => Colours.Contains(property.Property) && property.Value.StartsWith('#');

    string? ColourOf(string name) =>
        rules.Where(rule => rule.Class == name).SelectMany(rule => rule.Properties).Where(IsColour).Select(property => property.Value).FirstOrDefault();

    /// <summary>
    /// A darker tone keeps its share of the base's lightness, a lighter one its share of the way to
    /// white; A and B keep their differences. With a base of 0.5 going to 0.8, a tone of 0.4
    /// becomes 0.8 * 0.4 / 0.5 = 0.64, and one of 0.75 becomes 1 - 0.2 * 0.25 / 0.5 = 0.9. The 0.01
    /// keeps a black or white base from dividing by zero.
    /// </summary>
    static string Follow(string original, string originalTone, string colour)
    {
        var (from, tone, to) = (Perceived.Parse(original), Perceived.Parse(originalTone), Perceived.Parse(colour));
        var lightness = tone.L <= from.L
            ? to.L * tone.L / Math.Max(from.L, 0.01f)
            : 1 - ((1 - to.L) * (1 - tone.L) / Math.Max(1 - from.L, 0.01f));
        return new Perceived(lightness, to.A + tone.A - from.A, to.B + tone.B - from.B).ToString();
    }

    [GeneratedRegex(@"((?:\.[\w-]+\s*,?\s*)+)\{([^}]*)\}")]
    private static partial Regex Rule();

    [GeneratedRegex(@"/\*.*?\*/", RegexOptions.Singleline)]
    private static partial Regex Comment();

    /// <summary>A colour in Oklab, where equal steps look equal.</summary>
    readonly record struct Perceived(float L, float A, float B)
    {
        /// <summary>
        /// Takes three digits or six: #1af is read as 11aaff. A colour's name throws, which becomes
        /// the fault of the sheet.
        /// </summary>
        public static Perceived Parse(string hex)
        {
            var digits = hex.TrimStart('#');
            if (digits.Length == 3)
            {
                digits = string.Concat(digits.Select(digit => new string(digit, 2)));
            }
            float Channel(int index)
            {
                var value = int.Parse(digits.AsSpan(index * 2, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture) / 255f;
                // Undoes the sRGB curve, as the matrices below expect linear light.
                return value <= 0.04045f ? value / 12.92f : MathF.Pow((value + 0.055f) / 1.055f, 2.4f);
            }
            var (r, g, b) = (Channel(0), Channel(1), Channel(2));
            var l = MathF.Cbrt((0.41222146f * r) + (0.53633255f * g) + (0.051445995f * b));
            var m = MathF.Cbrt((0.2119035f * r) + (0.6806995f * g) + (0.10739696f * b));
            var s = MathF.Cbrt((0.08830246f * r) + (0.28171885f * g) + (0.6299787f * b));
            return new Perceived(
                (0.21045426f * l) + (0.7936178f * m) - (0.004072047f * s),
                (1.9779985f * l) - (2.4285922f * m) + (0.4505937f * s),
                (0.025904037f * l) + (0.78277177f * m) - (0.80867577f * s));
        }

        public override string ToString()
        {
            var l = MathF.Pow(L + (0.39633778f * A) + (0.21580376f * B), 3);
            var m = MathF.Pow(L - (0.105561346f * A) - (0.06385417f * B), 3);
            var s = MathF.Pow(L - (0.08948418f * A) - (1.2914855f * B), 3);
            static string Channel(float value)
            {
                // A tone that followed its base may lie outside sRGB; unclamped, it could give
                // more than two hex digits.
                value = Math.Clamp(value, 0, 1);
                value = value <= 0.0031308f ? value * 12.92f : (1.055f * MathF.Pow(value, 1 / 2.4f)) - 0.055f;
                return ((int)MathF.Round(value * 255)).ToString("X2", CultureInfo.InvariantCulture);
            }
            return "#"
                + Channel((4.0767417f * l) - (3.3077116f * m) + (0.23096994f * s))
                + Channel((-1.268438f * l) + (2.6097574f * m) - (0.34131938f * s))
                + Channel((-0.0041960863f * l) - (0.7034186f * m) + (1.7076147f * s));
        }
    }
}
