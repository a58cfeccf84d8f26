/*
 * Turns the XML of one figure into a Figure. The constructor gathers parts from the chain of base
 * figures and from figures whose movements are borrowed, and Build then reads that one list kind
 * by kind. Its order matters: a later slot, pose, clip or controller replaces an earlier one,
 * while a second bone of the same name is a fault. Bones come first, because slots and reaches
 * refer to them by index. The first mistake ends the reading with an InvalidDataException, which
 * Figures.Find logs before it remembers the figure as null.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Inkwell;

/// <summary>Builds a figure from its text; whatever is misspelt is reported with file and line.</summary>
sealed partial class FigureReader
{
    static readonly string[] Known = ["bone", "slot", "reach", "pose", "clip", "controller"];

    readonly string name;
    readonly string file;
    readonly List<XElement> parts = [];
    readonly string? sheet;
    readonly float scale = 1;
    readonly Func<string, (XElement Element, string File)> findSource;

    readonly List<FigureBone> bones = [];
    readonly List<FigureSlot> slots = [];
    /// <summary>
    /// The starting value of each channel: five per bone (x, y, turn, width, height) in the order
    /// of bones, then four per slot. With 3 bones and 2 slots that makes 15 + 8 = 23 numbers, and
    /// the second slot starts at 19.
    /// </summary>
    readonly List<float> rest = [];
    readonly Dictionary<string, Dictionary<string, XAttribute>> poses = [];
    readonly FigureSkin skin = new();
    /// <summary>
    /// The levels whose clips are being borrowed right now, innermost on top; Borrow searches it to
    /// notice a circle.
    /// </summary>
    readonly Stack<XElement> borrowers = [];
    bool areSteady;

    FigureReader(string name, XElement root, string file, Func<string, (XElement Element, string File)> findSource)
    {
        this.name = name;
        this.file = file;
        this.findSource = findSource;
        // What stands nearer to the figure itself comes later and wins.
        var chain = new List<XElement>();
        // Walks from the figure up through its bases and puts each at the front, so the chain ends
        // up with the farthest base first and the figure itself last. Elements are compared by
        // reference, which is enough to catch a circle because a name leads to the same element
        // each time.
        for (var next = root; ;)
        {
            if (chain.Contains(next))
            {
                throw Fault(next, "it builds on itself");
            }
            chain.Insert(0, next);
            if (next.Attribute("base")?.Value is not { } above)
            {
                break;
            }
            next = Source(next, above);
        }
        foreach (var level in chain)
        {
            sheet = level.Attribute("sheet")?.Value ?? sheet;
            // The nearest scale replaces those of the bases and isn't multiplied with them: a base
            // of 2 under a figure of 0.5 gives 0.5.
            scale = level.Attribute("scale") is { } own ? Number(own) : scale;
            areSteady |= level.Attribute("steady") != null;
            // Borrowed movements go in before the level's own parts, so that a clip of the same
            // name written here wins over the borrowed one.
            Borrow(level);
            parts.AddRange(level.Elements());
        }
    }

    public static Figure Read(string name, XElement root, string file, Func<string, (XElement Element, string File)> findSource) =>
        new FigureReader(name, root, file, findSource).Build();

    XElement Source(XElement at, string figure)
    {
        // An unknown name comes back as a default tuple, whose element is null.
        var (element, _) = findSource(figure);
        return element ?? throw Fault(at, $"there is no figure '{figure}'");
    }

    /// <summary>Takes over the movements of another figure, and first what that one borrows itself.</summary>
    void Borrow(XElement level)
    {
        if (level.Attribute("clips")?.Value is { } lender)
        {
            var source = Source(level, lender);
            // The stack holds the levels further out and the second test covers the current one,
            // which is pushed only below. If A borrows from B, B from C and C from B, the third
            // call finds B on the stack and stops.
            if (borrowers.Contains(source) || source == level)
            {
                throw Fault(level, "it borrows from itself");
            }
            lenders.Add(source);
            borrowers.Push(level);
            Borrow(source);
            borrowers.Pop();
            // Only movements are taken, never bones or slots. They are the lender's own elements;
            // its base isn't followed here.
            parts.AddRange(source.Elements().Where(part => part.Name.LocalName is "clip" or "controller" or "pose"));
        }
    }

    Figure Build()
    {
        foreach (var part in parts.Where(part => !Known.Contains(part.Name.LocalName)))
        {
            throw Fault(part, $"a figure has no <{part.Name.LocalName}>");
        }
        foreach (var bone in parts.Where(part => part.Name == "bone"))
        {
            AddBone(bone, -1);
        }
        foreach (var slot in parts.Where(part => part.Name == "slot"))
        {
            AddSlot(slot);
        }
        // This waits until every slot is known, as a replaced slot must not get a second set of
        // four and bones must keep the front of the list.
        foreach (var slot in slots)
        {
            rest.AddRange([1, 1, 1, 1]);
        }
        FindDirections();
        var reaches = parts.Where(part => part.Name == "reach").Select(ReadReach).ToArray();
        foreach (var pose in parts.Where(part => part.Name == "pose"))
        {
            poses[Text(pose, "name")] = Values(pose, "name");
        }
        // The pose named "rest" overwrites the starting values taken from the bones and slots. It
        // needs the finished list, since channels are indexes into it; a value for which Channels
        // gives null changes nothing.
        if (poses.TryGetValue("rest", out var setup))
        {
            foreach (var (key, value) in setup)
            {
                foreach (var (channel, number) in Channels(value, key) ?? [])
                {
                    rest[channel] = number;
                }
            }
        }
        var clips = new Dictionary<string, FigureClip>();
        foreach (var clip in parts.Where(part => part.Name == "clip"))
        {
            var read = ReadClip(clip);
            clips[read.Name] = read;
        }
        // Controllers aren't merged: the last one counts, so the figure's own beats a borrowed or
        // inherited one. A figure without bones gets none.
        var controller = parts.LastOrDefault(part => part.Name == "controller");
        return new Figure
        {
            Name = name,
            Scale = scale,
            Bones = [.. bones],
            Slots = [.. slots],
            Reaches = reaches,
            DefaultSkin = skin,
            Clips = clips,
            Controller = controller == null || bones.Count == 0 ? null : new ControllerReader(this, controller, clips).Read(),
            Rest = [.. rest],
        };
    }

    void AddBone(XElement bone, int parent)
    {
        var own = Text(bone, "name");
        if (bones.Any(other => other.Name == own))
        {
            throw Fault(bone, $"there are two bones '{own}'");
        }
        CheckAttributes(bone, "name", "at", "turn", "size", "steady", "upright", "sway");
        // The index is taken before the bone is added and its children are read afterwards, so a
        // parent stands before its children in the list.
        var index = bones.Count;
        var at = Pair(bone.Attribute("at")) ?? Vector2.Zero;
        var size = Pair(bone.Attribute("size")) ?? Vector2.One;
        // A bone's own attribute decides first. The figure-wide setting reaches only bones that
        // have a parent, so a root stays unsteady unless it says otherwise.
        var steady = bone.Attribute("steady") is { } set ? set.Value == "true" : areSteady && parent >= 0;
        bones.Add(new FigureBone(
            own, parent, steady, bone.Attribute("upright")?.Value == "true", bone.Attribute("sway") is { } sway ? Number(sway) : 0, -Vector2.UnitY));
        // Must stay next to bones.Add and before the children are read, or the groups of five
        // would no longer line up with the bone indexes.
        rest.AddRange([at.X, at.Y, bone.Attribute("turn") is { } turn ? Number(turn) : 0, size.X, size.Y]);
        foreach (var child in bone.Elements())
        {
            if (child.Name != "bone")
            {
                throw Fault(child, "a bone holds only bones");
            }
            AddBone(child, index);
        }
    }

    /// <summary>A later slot of the same name takes the place of the earlier one, or goes right above another with after="...".</summary>
    void AddSlot(XElement element)
    {
        CheckAttributes(element, "name", "bone", "shows", "after", "under");
        var own = Text(element, "name");
        // Both the bone and the attachments default to the slot's own name, so a slot "arm" with
        // nothing else hangs on bone "arm" and shows "arm".
        var bone = FindBone(element, element.Attribute("bone")?.Value ?? own);
        var shows = (element.Attribute("shows")?.Value ?? own).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var slot = new FigureSlot(own, bone, shows, element.Attribute("under")?.Value == "true");
        var old = slots.FindIndex(other => other.Name == own);
        // A replaced slot keeps its position in the order, and its "after" is then not looked at.
        if (old >= 0)
        {
            slots[old] = slot;
        }
        else if (element.Attribute("after")?.Value is { } lower)
        {
            var at = slots.FindIndex(other => other.Name == lower);
            slots.Insert(at < 0 ? throw Fault(element, $"there is no slot '{lower}'") : at + 1, slot);
        }
        else
        {
            slots.Add(slot);
        }
        foreach (var attachment in shows.Where(attachment => attachment != "none"))
        {
            // A plain name is looked up on the figure's sheet: "arm" on sheet "hero" becomes
            // "hero[arm]", while "extras[hat]" is used as written. The skin keeps the sprite under
            // the attachment as the slot spells it, and one without a sprite is left out without a
            // fault.
            var address = attachment.Contains('[', StringComparison.Ordinal) ? attachment : $"{sheet}[{attachment}]";
            if (Assets.Sprite(address) is { } sprite)
            {
                skin.Set(own, attachment, sprite);
            }
        }
    }

    /// <summary>Swaying parts need to know where they hang: towards the middle of their picture.</summary>
    void FindDirections()
    {
        foreach (var slot in slots)
        {
            var bone = bones[slot.Bone];
            if (bone.Sway != 0 && skin.Find(slot.Name, slot.Attachments[0]) is { } sprite)
            {
                // The direction runs from the pivot to the centre: a size of 40 by 100 with its
                // pivot at 20, 10 gives (0, 40), normalized (0, 1). When several slots hang on one
                // bone, the last with a sprite decides. It relies on AddSlot having filled the
                // skin.
                bones[slot.Bone] = bone with { Points = Vector2.Normalize((sprite.Size / 2) - sprite.Pivot) };
            }
        }
    }

    FigureReach ReadReach(XElement element)
    {
        CheckAttributes(element, "upper", "lower", "to", "length", "bend");
        return new FigureReach(
            FindBone(element, Text(element, "upper")),
            FindBone(element, Text(element, "lower")),
            FindBone(element, Text(element, "to")),
            Number(Required(element, "length")),
            element.Attribute("bend") is { } bend ? Number(bend) : 1);
    }

    internal int FindBone(XElement at, string bone)
    {
        var index = bones.FindIndex(other => other.Name == bone);
        return index >= 0 ? index : throw Fault(at, $"there is no bone '{bone}'");
    }

    /// <summary>
    /// Only makes the exception, so callers write "throw Fault(...)". The file comes from the
    /// element's own document where that is known, because a part may stem from a base or lender in
    /// another file; the field is the fallback.
    /// </summary>
    internal InvalidDataException Fault(XObject at, string text)
    {
        var line = at is IXmlLineInfo { LineNumber: > 0 } info ? $"({info.LineNumber})" : "";
        var source = at.Document?.BaseUri is { Length: > 0 } uri ? new Uri(uri).LocalPath : file;
        return new InvalidDataException($"{source}{line}: {text}");
    }

    internal void CheckAttributes(XElement element, params ReadOnlySpan<string> allowed)
    {
        foreach (var attribute in element.Attributes())
        {
            if (!allowed.Contains(attribute.Name.LocalName))
            {
                throw Fault(attribute, $"<{element.Name.LocalName}> has no '{attribute.Name.LocalName}'");
            }
        }
    }

    internal XAttribute Required(XElement element, string attribute) =>
        element.Attribute(attribute) ?? throw Fault(element, $"<{element.Name.LocalName}> needs '{attribute}'");

    internal string Text(XElement element, string attribute) => Required(element, attribute).Value;

    /// <summary>
    /// The invariant culture makes "1.5" mean the same on machines that write decimals with a
    /// comma.
    /// </summary>
    internal float Number(XAttribute attribute) =>
        float.TryParse(attribute.Value, CultureInfo.InvariantCulture, out var number) ? number : throw Fault(attribute, $"'{attribute.Value}' is no number");

    Vector2? Pair(XAttribute? attribute)
    {
        if (attribute == null)
        {
            return null;
        }
        var numbers = Numbers(attribute);
        // One number serves for both axes, so size="2" means 2 by 2; anything after the second is
        // ignored. Numbers never returns an empty array, which keeps the first index valid.
        return numbers.Length == 1 ? new Vector2(numbers[0]) : new Vector2(numbers[0], numbers[1]);
    }

    float[] Numbers(XAttribute attribute)
    {
        var words = attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i]))
            {
                throw Fault(attribute, $"'{words[i]}' is no number");
            }
        }
        return numbers.Length > 0 ? numbers : throw Fault(attribute, "a number is missing");
    }
}
