using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Inkwell;

/// <summary>Poses, keys and clips.</summary>
sealed partial class FigureReader
{
    readonly HashSet<XElement> lenders = [];

    /// <summary>The values of a pose or key by what they set: "head", "head.at", "face.show".</summary>
    Dictionary<string, XAttribute> Values(XElement element, params ReadOnlySpan<string> without)
    {
        var values = new Dictionary<string, XAttribute>();
        foreach (var attribute in element.Attributes())
        {
            if (!without.Contains(attribute.Name.LocalName))
            {
                values[attribute.Name.LocalName] = attribute;
            }
        }
        return values;
    }

    /// <summary>What another figure lends may name parts that this one lacks; a figure without bones is there only to lend.</summary>
    bool IsLent(XAttribute value) => bones.Count == 0 || value.Parent!.Ancestors().Any(lenders.Contains);

    FigureClip ReadClip(XElement element)
    {
        CheckAttributes(element, "name", "length", "loop");
        var length = Number(Required(element, "length"));
        if (!(length > 0))
        {
            throw Fault(element, "a clip takes time: its length is above 0");
        }
        var tracks = new SortedDictionary<int, List<ClipKey>>();
        var shows = new SortedDictionary<int, List<(float, short)>>();
        var events = new List<ClipEvent>();
        var props = new List<ClipProp>();
        foreach (var child in element.Elements())
        {
            if (child.Name == "prop")
            {
                CheckAttributes(child, "name", "from", "to");
                props.Add(new ClipProp(
                    Text(child, "name"), child.Attribute("from") is { } from ? Number(from) : 0, child.Attribute("to") is { } to ? Number(to) : length));
                continue;
            }
            var time = Number(Required(child, "at"));
            if (time < 0 || time > length)
            {
                throw Fault(child, $"{time} s is outside the clip");
            }
            switch (child.Name.LocalName)
            {
                case "key":
                    ReadKey(child, time, tracks, shows);
                    break;
                case "call":
                    CheckAttributes(child, "at", "do");
                    events.Add(ReadCall(child, time));
                    break;
                default:
                    throw Fault(child, $"a clip has no <{child.Name.LocalName}>");
            }
        }
        return new FigureClip
        {
            Name = Text(element, "name"),
            Length = length,
            IsLooped = element.Attribute("loop")?.Value == "true",
            Events = [.. events.OrderBy(call => call.Time)],
            Props = [.. props],
            Tracks = [.. tracks.Select(track => new ClipTrack(track.Key, FromRest(track.Key, track.Value)))],
            Shows = [.. shows.Select(track => new ShowTrack(track.Key, [.. track.Value.OrderBy(key => key.Item1)]))],
        };
    }

    void ReadKey(XElement key, float time, SortedDictionary<int, List<ClipKey>> tracks, SortedDictionary<int, List<(float, short)>> shows)
    {
        var values = new Dictionary<string, XAttribute>();
        foreach (var name in (key.Attribute("pose")?.Value ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            foreach (var (place, value) in poses.GetValueOrDefault(name) ?? throw Fault(key, $"there is no pose '{name}'"))
            {
                values[place] = value;
            }
        }
        foreach (var (place, value) in Values(key, "at", "pose", "ease"))
        {
            values[place] = value;
        }
        var ease = KeyEase.Both;
        if (key.Attribute("ease") is { } word && !Enum.TryParse(word.Value, ignoreCase: true, out ease))
        {
            throw Fault(word, $"'{word.Value}' is no ease: {string.Join(", ", Enum.GetNames<KeyEase>()).ToLowerInvariant()}");
        }
        foreach (var (place, value) in values)
        {
            if (place.EndsWith(".show", StringComparison.Ordinal))
            {
                if (FindShown(place[..^5], value) is var (slot, shown))
                {
                    Keys(shows, slot).Add((time, shown));
                }
                continue;
            }
            foreach (var (channel, number) in Channels(value, place) ?? [])
            {
                Keys(tracks, channel).Add(new ClipKey(time, number, ease));
            }
        }
    }

    static List<T> Keys<T>(SortedDictionary<int, List<T>> tracks, int at)
    {
        if (!tracks.TryGetValue(at, out var keys))
        {
            tracks[at] = keys = [];
        }
        return keys;
    }

    /// <summary>A movement that doesn't say where it begins begins at rest.</summary>
    ClipKey[] FromRest(int channel, List<ClipKey> keys)
    {
        keys.Sort((a, b) => a.Time.CompareTo(b.Time));
        if (keys[0].Time > 0)
        {
            keys.Insert(0, new ClipKey(0, rest[channel], KeyEase.Both));
        }
        return [.. keys];
    }

    (int Slot, short Shown)? FindShown(string slotName, XAttribute value)
    {
        var slot = slots.FindIndex(other => other.Name == slotName);
        if (slot < 0)
        {
            return IsLent(value) ? null : throw Fault(value, $"there is no slot '{slotName}'");
        }
        if (value.Value == "none")
        {
            return (slot, -1);
        }
        var shown = slots[slot].Attachments.AsSpan().IndexOf(value.Value);
        return shown >= 0 ? (slot, (short)shown) : IsLent(value) ? null : throw Fault(value, $"the slot '{slotName}' has no '{value.Value}'");
    }

    /// <summary>What a value such as head="12", head.at="3 4", head.size="1.1" or sash.colour="#FF0000" sets; none for parts that the figure lacks.</summary>
    (int Channel, float Value)[]? Channels(XAttribute value, string place)
    {
        var dot = place.LastIndexOf('.');
        var (part, property) = dot < 0 ? (place, "turn") : (place[..dot], place[(dot + 1)..]);
        if (property is "colour" or "alpha")
        {
            var slot = slots.FindIndex(other => other.Name == part);
            if (slot < 0)
            {
                return IsLent(value) ? null : throw Fault(value, $"there is no slot '{part}'");
            }
            var first = (bones.Count * FigurePose.PerBone) + (slot * FigurePose.PerSlot);
            if (property == "alpha")
            {
                return [(first + 3, Number(value))];
            }
            return Color.TryParse(value.Value, out var color)
                ? [(first, color.R), (first + 1, color.G), (first + 2, color.B), (first + 3, color.A)]
                : throw Fault(value, $"'{value.Value}' is no colour like #RRGGBB");
        }
        var bone = bones.FindIndex(other => other.Name == part);
        if (bone < 0)
        {
            return IsLent(value) ? null : throw Fault(value, $"there is no bone '{part}'");
        }
        var at = bone * FigurePose.PerBone;
        switch (property)
        {
            case "turn":
                return [(at + FigurePose.Angle, Number(value))];
            case "x":
                return [(at + FigurePose.X, Number(value))];
            case "y":
                return [(at + FigurePose.Y, Number(value))];
            case "at" when Pair(value) is { } joint:
                return [(at + FigurePose.X, joint.X), (at + FigurePose.Y, joint.Y)];
            case "size" when Pair(value) is { } size:
                return [(at + FigurePose.ScaleX, size.X), (at + FigurePose.ScaleY, size.Y)];
            default:
                throw Fault(value, $"a bone has no '{property}': turn, at, x, y, size");
        }
    }

    ClipEvent ReadCall(XElement call, float time)
    {
        var text = Text(call, "do");
        var match = Operation().Match(text);
        return match.Success
            ? new ClipEvent(time, match.Groups[1].Value, match.Groups[2].Success ? int.Parse(match.Groups[2].ValueSpan, CultureInfo.InvariantCulture) : null)
            : throw Fault(call, $"'{text}' is no call like Strike or Strike(2)");
    }

    [GeneratedRegex(@"^([\w.]+)(?:\((-?\d{1,9})?\))?$")]
    private static partial Regex Operation();
}
