/*
 * Keeps the XML of each effect under its name and builds the Effect only when it is first asked
 * for. Clear empties both tables and hands Find to Assets, so it has to run before Add files the
 * elements. Find builds through Read, which lays an emitter's attributes over the defaults one by
 * one with Set. A FormatException on that way is logged by Find and costs only the effect
 * concerned.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Inkwell;

/// <summary>The particle effects of a content folder, by name.</summary>
public static class Effects
{
    static readonly Dictionary<string, (XElement Element, string File)> Sources = [];
    /// <summary>
    /// Null marks an effect that failed to build, so its fault is logged once and not at each
    /// request; only Clear makes it be read again.
    /// </summary>
    static readonly Dictionary<string, Effect?> Built = [];

    public static IEnumerable<string> Names => Sources.Keys;

    internal static void Clear()
    {
        Sources.Clear();
        Built.Clear();
        Assets.Provide(Find);
    }

    internal static void Add(string name, XElement element, string file)
    {
        // The first element under a name wins; a later one is logged and dropped.
        if (!Sources.TryAdd(name, (element, file)))
        {
            Log.Error($"{file}: there is another effect named {name}");
        }
    }

    /// <summary>
    /// Gives null for an unknown name and stores nothing then, so an Add that follows is still
    /// found.
    /// </summary>
    public static Effect? Find(string name)
    {
        if (!Built.TryGetValue(name, out var effect) && Sources.TryGetValue(name, out var source))
        {
            try
            {
                EffectEmitter[] emitters = [.. source.Element.Elements("emit").Select(Read)];
                // Thrown into the catch just below, so an effect without emitters is reported like
                // one with a bad attribute.
                effect = emitters.Length > 0 ? new Effect(name, emitters) : throw new FormatException("it emits nothing");
            }
            catch (FormatException fault)
            {
                Log.Error($"{source.File}: {name}: {fault.Message}");
            }
            Built[name] = effect;
        }
        return effect;
    }

    static EffectEmitter Read(XElement element)
    {
        // Without a sprite attribute the list stays empty: particles live out their time but draw
        // nothing.
        var emitter = new EffectEmitter { Sprites = [] };
        foreach (var attribute in element.Attributes())
        {
            var name = attribute.Name.LocalName;
            try
            {
                emitter = Set(emitter, name, attribute.Value) ?? throw new FormatException("an emitter has no such attribute");
            }
            catch (FormatException fault)
            {
                throw new FormatException($"line {((IXmlLineInfo)attribute).LineNumber}: {name}: {fault.Message}", fault);
            }
        }
        return emitter;
    }

    /// <summary>
    /// Returns a changed copy, or null for an unknown attribute, which Read turns into a fault.
    /// Flags are on for exactly "true" and off for any other text.
    /// </summary>
    static EffectEmitter? Set(EffectEmitter emitter, string name, string value) => name switch
    {
        "sprite" => emitter with { Sprites = [.. value.Split(' ').Select(Assets.Sprite)] },
        "at" => emitter with { Delay = Numbers(value)[0] },
        "count" => emitter with { Count = Spread(value) },
        "rate" => emitter with { Rate = Numbers(value)[0] },
        "for" => emitter with { Length = Numbers(value)[0] },
        "area" => emitter with { Area = new Vector2(Numbers(value)[0], Numbers(value)[^1]) },
        "rim" => emitter with { FromRim = value == "true" },
        "direction" => emitter with { Direction = Spread(value) },
        "speed" => emitter with { Speed = Spread(value) },
        "gravity" => emitter with { Gravity = Numbers(value)[0] },
        "drag" => emitter with { Drag = Numbers(value)[0] },
        "life" => emitter with { Life = Spread(value) },
        "size" => emitter with { Size = Spread(value) },
        "grow" => emitter with { Grow = Numbers(value) },
        "colours" => emitter with { Colors = [.. value.Split(' ').Select(colour => Color.Parse(colour))] },
        "tints" => emitter with { Tints = [.. value.Split(' ').Select(colour => Color.Parse(colour))] },
        "turn" => emitter with { Turn = Spread(value) },
        "spin" => emitter with { Spin = Spread(value) },
        "aligned" => emitter with { IsAligned = value == "true" },
        "additive" => emitter with { IsAdditive = value == "true" },
        "stays" => emitter with { StaysBehind = value == "true" },
        _ => null,
    };

    /// <summary>
    /// A single number serves as both ends: "3" gives 3 to 3, "2 5" gives 2 to 5.
    /// </summary>
    static Span Spread(string value) => new(Numbers(value)[0], Numbers(value)[^1]);

    /// <summary>
    /// The result is never empty, so callers may take its first and last number, and Grow keeps at
    /// least one stop.
    /// </summary>
    static float[] Numbers(string value)
    {
        var words = value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return words.Length > 0 ? [.. words.Select(word => float.Parse(word, CultureInfo.InvariantCulture))] : throw new FormatException("a number is missing");
    }
}
