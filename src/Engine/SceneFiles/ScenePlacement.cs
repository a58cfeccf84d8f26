/*
 * Turns placement attributes into the numbers of a rect or a world position. Place serves
 * interface elements in one of three ways: stretched with margins, filling the parent, or anchored
 * with a size, where Axis works out each direction by itself. PlaceInWorld serves world objects,
 * which have only a position. Both call Common first for z, scale, turn and mirror, because it
 * overwrites the whole local position when z is given. A bad value goes to the fault callback, and
 * placing then goes on.
 */
namespace Inkwell;

/// <summary>Turns the attributes that tell where an element stands into anchors, sizes and places.</summary>
/// <remarks>
/// An interface element is measured from the corner or edge that its anchor names: positive numbers lead
/// from there into the parent, from a middle to the right and down. The pivot stays in the middle unless it is set.
/// </remarks>
static class ScenePlacement
{
    /// <summary>
    /// Fractions of the parent with y pointing up, so the top row has y 1. Anchors and pivots share
    /// these names.
    /// </summary>
    static readonly Dictionary<string, Vector2> Places = new()
    {
        ["top-left"] = new(0, 1),
        ["top"] = new(0.5f, 1),
        ["top-right"] = new(1, 1),
        ["left"] = new(0, 0.5f),
        ["middle"] = new(0.5f, 0.5f),
        ["right"] = new(1, 0.5f),
        ["bottom-left"] = new(0, 0),
        ["bottom"] = new(0.5f, 0),
        ["bottom-right"] = new(1, 0),
    };

    static readonly Vector2 Middle = new(0.5f, 0.5f);

    /// <summary>
    /// Names the attributes that the methods below read from an element; keep the two in step.
    /// </summary>
    public static bool IsPlacement(string attribute) =>
        attribute is "at" or "size" or "anchor" or "stretch" or "pivot" or "scale" or "turn" or "mirror" or "z";

    /// <summary>Places an interface element. A picture without a size takes that of its sprite, anything else fills its parent.</summary>
    public static void Place(SceneElement element, SceneObject thing, Vector2? nativeSize, Action<string, string> fault)
    {
        var rect = thing.UseRect();
        Common(element, thing, fault);
        if (element["stretch"] is { } stretch)
        {
            rect.Pivot = Named(element, "pivot", Middle, fault);
            Span<float> edges = stackalloc float[4];
            if (SceneValues.TryNumber(stretch, out var all))
            {
                edges.Fill(all);
            }
            else if (!SceneValues.TryNumbers(stretch, edges))
            {
                fault("stretch", "stretch wants one number, or four: left top right bottom");
            }
            // Stretch wins: the others are only reported, as this branch returns before they are
            // used.
            if ((element["at"] ?? element["size"] ?? element["anchor"]) != null)
            {
                fault("stretch", "an element has either stretch or at, size and anchor");
            }
            rect.Stretch(edges[0], edges[1], edges[2], edges[3]);
            return;
        }
        var size = element["size"];
        // An element with a native size doesn't come in here; it goes on below and takes that
        // size.
        if (size == null && nativeSize == null)
        {
            if ((element["at"] ?? element["anchor"]) != null)
            {
                fault("at", "an element with a place needs a size");
            }
            rect.Pivot = Named(element, "pivot", Middle, fault);
            rect.Stretch();
            return;
        }
        var anchor = Named(element, "anchor", new(0, 1), fault);
        // Fit comes before the pivot because the default pivot depends on it. A fitted side has
        // its pivot at the anchor, so it grows away from there: at a right anchor the pivot's x is
        // 1 and the width grows to the left.
        var (fitsWidth, fitsHeight) = Fit(element, thing, size, fault);
        rect.Pivot = Named(element, "pivot", new(fitsWidth ? anchor.X : 0.5f, fitsHeight ? anchor.Y : 0.5f), fault);
        var at = Pair(element, "at", Vector2.Zero, fault);
        var (wide, high) = Sizes(size, nativeSize ?? Vector2.Zero, fault);
        // Across, only a right anchor counts backward. Upward, top and middle do, since y points
        // up in the rect while positive numbers in the file lead down from there.
        var (minX, maxX, x, sizeX) = Axis(anchor.X, rect.Pivot.X, at.X, wide, anchor.X == 1);
        var (minY, maxY, y, sizeY) = Axis(anchor.Y, rect.Pivot.Y, at.Y, high, anchor.Y != 0);
        rect.AnchorMin = new(minX, minY);
        rect.AnchorMax = new(maxX, maxY);
        rect.SizeDelta = new(sizeX, sizeY);
        rect.AnchoredPosition = new(x, y);
    }

    /// <summary>Places an object of the world: y is up, smaller z is nearer.</summary>
    public static void PlaceInWorld(SceneElement element, SceneObject thing, Action<string, string> fault)
    {
        foreach (var name in (ReadOnlySpan<string>)["size", "anchor", "stretch", "pivot"])
        {
            if (element[name] != null)
            {
                fault(name, $"'{name}' is for what stands on a canvas");
            }
        }
        Common(element, thing, fault);
        var at = Pair(element, "at", Vector2.Zero, fault);
        // Keeps the z that Common may just have set. Without "at", x and y become 0.
        thing.LocalPosition = new(at, thing.LocalPosition.Z);
    }

    static void Common(SceneElement element, SceneObject thing, Action<string, string> fault)
    {
        if (element["z"] is { } z)
        {
            // Clears x and y as well, so it has to run before the caller sets the place.
            thing.LocalPosition = new(0, 0, Number("z", z, fault));
        }
        if (element["scale"] is { } scale)
        {
            // One number scales both directions, two scale each by its own; z keeps 1.
            thing.LocalScale = SceneValues.TryNumber(scale, out var both)
                ? new(both, both, 1)
                : new(Pair(element, "scale", Vector2.One, fault), 1);
        }
        var turn = element["turn"] is { } angle ? Number("turn", angle, fault) : 0;
        if (turn != 0 || element["mirror"] == "true")
        {
            // Half a turn around y swaps left and right. With neither turn nor mirror the angles
            // stay untouched.
            thing.LocalAngles = new(0, element["mirror"] == "true" ? 180 : 0, turn);
        }
    }

    static (float Min, float Max, float Position, float Size) Axis(float anchor, float pivot, float at, float? size, bool isBackward)
    {
        if (size is not { } length)
        {
            // Without a length the side spans the parent and "at" is a margin at both ends. With
            // at 10 the size is -20; the position is 0 for pivot 0.5 and 10 for pivot 0, which
            // keeps the margins even.
            return (0, 1, (1 - 2 * pivot) * at, -2 * at);
        }
        // The pivot's distance from the anchor is added so that the element's matching edge, not
        // its pivot, lies "at" away from the anchor. With anchor 1, pivot 0.5, at 10 and length
        // 100 the position is -10 + (0.5 - 1) * 100 = -60, and the right edge, 50 further, ends at
        // -10.
        return (anchor, anchor, (isBackward ? -at : at) + (pivot - anchor) * length, length);
    }

    static (float? Width, float? Height) Sizes(string? text, Vector2 native, Action<string, string> fault)
    {
        if (text == null)
        {
            return (native.X, native.Y);
        }
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length != 2)
        {
            fault("size", "size wants a width and a height; * fills the parent");
            return (native.X, native.Y);
        }
        return (Side(parts[0]), Side(parts[1]));

        // Null makes Axis span the parent. The 0 of "fit" takes the length out of the position,
        // which then depends on "at" alone.
        float? Side(string part) => part switch { "*" => null, "fit" => 0, _ => Number("size", part, fault) };
    }

    /// <summary>A side called "fit" follows the content; it grows away from the anchor.</summary>
    static (bool Width, bool Height) Fit(SceneElement element, SceneObject thing, string? size, Action<string, string> fault)
    {
        if (size?.Contains("fit", StringComparison.Ordinal) != true)
        {
            return default;
        }
        // A text without a layout part gets a TextFit to do the fitting.
        var part = thing.Get<LayoutPart>() ?? (thing.Get<Text>() == null ? null : thing.Add<TextFit>());
        if (part == null)
        {
            fault("size", $"<{element.Name}> has no content that its size could fit");
            return default;
        }
        // The width is the first word and the height the last, so "fit 40" fits only the width.
        part.FitWidth = size.StartsWith("fit", StringComparison.Ordinal);
        part.FitHeight = size.EndsWith("fit", StringComparison.Ordinal);
        return (part.FitWidth, part.FitHeight);
    }

    static Vector2 Named(SceneElement element, string attribute, Vector2 fallback, Action<string, string> fault)
    {
        if (element[attribute] is not { } name)
        {
            return fallback;
        }
        if (!Places.TryGetValue(name, out var place))
        {
            fault(attribute, $"'{name}' is none of {string.Join(", ", Places.Keys)}");
            return fallback;
        }
        return place;
    }

    static Vector2 Pair(SceneElement element, string attribute, Vector2 fallback, Action<string, string> fault)
    {
        if (element[attribute] is not { } text)
        {
            return fallback;
        }
        Span<float> parts = stackalloc float[2];
        if (!SceneValues.TryNumbers(text, parts))
        {
            fault(attribute, $"{attribute} wants two numbers, not '{text}'");
            return fallback;
        }
        return new(parts[0], parts[1]);
    }

    /// <summary>
    /// Gives 0 after a fault, since a failed parse leaves 0 in the number.
    /// </summary>
    static float Number(string attribute, string text, Action<string, string> fault)
    {
        if (!SceneValues.TryNumber(text, out var number))
        {
            fault(attribute, $"{attribute} wants a number, not '{text}'");
        }
        return number;
    }
}
