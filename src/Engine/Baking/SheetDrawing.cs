/*
 * Loads an SVG sheet, turns its style classes into plain attributes with a variant's colours and
 * swaps put in, and hands out each sprite as an SVG stream of its own. The constructor makes all
 * changes to the tree and fills byId; Sprites then walks the tree lazily, and Alone copies out an
 * element along with what it refers to. Names that the sheet lacks don't throw here but are listed
 * in UnknownSlots and UnknownSwaps, for the caller to check before it paints.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Inkwell;

/// <summary>An SVG sheet with its colours filled in, taken apart into one small drawing a sprite.</summary>
sealed class SheetDrawing
{
    static readonly XNamespace Svg = "http://www.w3.org/2000/svg";
    static readonly XNamespace Link = "http://www.w3.org/1999/xlink";

    readonly Dictionary<string, XElement> byId = [];
    readonly XElement root;

    /// <param name="path">The sheet.</param>
    /// <param name="slots">Other colours for its slots.</param>
    /// <param name="swaps">Ids of helpers that are drawn wherever the sheet refers to others.</param>
    public SheetDrawing(string path, IReadOnlyDictionary<string, string> slots, IReadOnlyDictionary<string, string> swaps)
    {
        root = XDocument.Load(path).Root ?? throw new InvalidDataException("an empty drawing");
        var colours = new ColourSlots();
        // A list first, because removing elements during the walk would cut it short.
        foreach (var style in root.Descendants(Svg + "style").ToList())
        {
            colours.Add(style.Value);
            style.Remove();
        }
        UnknownSlots = colours.Recolour(slots);
        foreach (var element in root.Descendants())
        {
            if (element.Attribute("class") is { } classes)
            {
                foreach (var (property, value) in colours.PropertiesOf(classes.Value))
                {
                    // Set in the order of the rules, so a later one overwrites an earlier one, and
                    // a class overwrites the element's own attribute.
                    element.SetAttributeValue(property, value);
                }
                classes.Remove();
            }
            if (element.Attribute("id") is { } id)
            {
                byId.TryAdd(id.Value, element);
            }
            // Only the reference changes, not the definitions, and each is looked up once:
            // swapping a for b and b for a exchanges the two.
            if (element.Attribute(Link + "href") is { Value: ['#', .. var used] } link && swaps.TryGetValue(used, out var other))
            {
                link.Value = "#" + other;
            }
        }
        // Both the replaced and the replacing id must exist, which can be told only now that byId
        // is full.
        UnknownSwaps = [.. swaps.SelectMany(swap => new[] { swap.Key, swap.Value }).Where(id => !byId.ContainsKey(id))];
        Scale = Numbers(root, "data-scale")?[0] ?? 1;
        Detail = Numbers(root, "data-detail")?[0] ?? 1;
    }

    public IReadOnlyList<string> UnknownSlots { get; }

    public IReadOnlyList<string> UnknownSwaps { get; }

    /// <summary>Canvas pixels per unit of the drawing.</summary>
    public float Scale { get; }

    /// <summary>Texture pixels per canvas pixel, for what is looked at closely.</summary>
    float Detail { get; }

    public IEnumerable<SpriteDrawing> Sprites()
    {
        foreach (var element in root.Elements(Svg + "defs").Elements().Concat(root.Elements()))
        {
            // Only groups and symbols directly below the root or its defs become sprites. An
            // underscore at the start of an id keeps a helper from becoming one, though others can
            // still refer to it.
            if ((element.Name == Svg + "g" || element.Name == Svg + "symbol") && element.Attribute("id")?.Value is { } id && !id.StartsWith('_'))
            {
                yield return new SpriteDrawing(
                    id, Numbers(element, "data-size"), Numbers(element, "data-box"), Numbers(element, "data-slice"), Numbers(element, "data-pivot"),
                    Numbers(element, "data-detail")?[0] ?? Detail, Alone(element));
            }
        }
    }

    /// <summary>The element with only the definitions that it uses: reading the whole sheet for each sprite would take minutes.</summary>
    Stream Alone(XElement element)
    {
        var needed = new HashSet<string>();
        var open = new Stack<XElement>([element]);
        while (open.TryPop(out var next))
        {
            foreach (var id in References(next))
            {
                // An id is followed only when first seen, so circular references come to an end.
                if (needed.Add(id))
                {
                    open.Push(byId.TryGetValue(id, out var found) ? found : throw new InvalidDataException($"nothing has the id '{id}'"));
                }
            }
        }
        // SVG doesn't draw a symbol by itself, so the element becomes a group, where a viewBox has
        // no meaning. Attributes and children that already have a parent are copied, which leaves
        // the sheet's tree intact for the next sprite.
        var shown = new XElement(Svg + "g", element.Attributes().Where(attribute => attribute.Name != "viewBox"), element.Elements());
        // Definitions within the sprite come along with it; listing them in defs as well would
        // give their ids twice.
        var drawing = new XElement(
            Svg + "svg",
            new XAttribute(XNamespace.Xmlns + "xlink", Link.NamespaceName),
            new XElement(Svg + "defs", needed.Where(id => !IsInside(byId[id], element)).Select(id => new XElement(byId[id]))),
            shown);
        var stream = new MemoryStream();
        drawing.Save(stream, SaveOptions.DisableFormatting);
        // Saving leaves the position at the end, where a reader would find nothing.
        stream.Position = 0;
        return stream;
    }

    static bool IsInside(XElement inner, XElement outer) => inner.AncestorsAndSelf().Contains(outer);

    static IEnumerable<string> References(XElement element)
    {
        foreach (var attribute in element.DescendantsAndSelf().Attributes())
        {
            var value = attribute.Value;
            if (attribute.Name.LocalName == "href" && value.StartsWith('#'))
            {
                yield return value[1..];
            }
            var start = value.IndexOf("url(#", StringComparison.Ordinal);
            if (start >= 0)
            {
                // For "url(#sky)" start is 0 and the bracket closes at 8, so 5..8 gives sky.
                yield return value[(start + 5)..value.IndexOf(')', start)].Trim('\'', '"');
            }
        }
    }

    /// <summary>
    /// Null without the attribute, which callers take as not set. The invariant culture reads 1.5
    /// alike on every system.
    /// </summary>
    static float[]? Numbers(XElement element, string name) =>
        element.Attribute(name)?.Value
            .Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(part => float.Parse(part, CultureInfo.InvariantCulture))
            .ToArray();
}

/// <summary>One sprite's drawing with the lengths that its author set.</summary>
sealed record SpriteDrawing(string Name, float[]? Size, float[]? Box, float[]? Slice, float[]? Pivot, float Detail, Stream Svg);
