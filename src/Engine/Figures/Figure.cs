namespace Inkwell;

/// <summary>A figure as authored: bones, slots, their pictures, clips and the controller that chooses among them. Lengths are units of its drawing, y is down.</summary>
public sealed class Figure : IPaged
{
    public required string Name { get; init; }

    /// <summary>World units per unit of the drawing.</summary>
    public required float Scale { get; init; }

    public required FigureBone[] Bones { get; init; }

    /// <summary>What is drawn, from back to front.</summary>
    public required FigureSlot[] Slots { get; init; }

    public required FigureReach[] Reaches { get; init; }

    public required FigureSkin DefaultSkin { get; init; }

    public required IReadOnlyDictionary<string, FigureClip> Clips { get; init; }

    /// <summary>None for figures that are only played clip by clip.</summary>
    public ControllerPlan? Controller { get; init; }

    /// <summary>The channels of the pose in which nothing moves.</summary>
    internal float[] Rest { get; init; } = [];

    AtlasPage[] IPaged.Pages => [.. DefaultSkin.Sprites.Select(sprite => sprite.Page).Distinct()];

    public int FindBone(string name)
    {
        for (var i = 0; i < Bones.Length; i++)
        {
            if (Bones[i].Name == name)
            {
                return i;
            }
        }
        return -1;
    }
}

/// <summary>A joint: what hangs on it turns about its place.</summary>
/// <param name="Parent">Index of the bone that carries it, -1 for the first one.</param>
/// <param name="IsSteady">Its angle is counted from the whole figure, not from its parent: a bent trunk leaves the arms where they point.</param>
/// <param name="IsUpright">Its sprites are turned over while it points to the left, so that light and muscles stay on top.</param>
/// <param name="Sway">How far it lags behind the movement of its joint, in degrees per 100 units a second; 0 for stiff ones.</param>
/// <param name="Points">Where its part reaches from the joint when unturned, as a unit vector.</param>
public sealed record FigureBone(string Name, int Parent, bool IsSteady, bool IsUpright, float Sway, Vector2 Points);

/// <summary>One place in the drawing order; it shows one of its attachments or none.</summary>
/// <param name="IsUnder">Drawn below all outlines, like a shadow on the ground.</param>
public sealed record FigureSlot(string Name, int Bone, string[] Attachments, bool IsUnder);

/// <summary>Two bones that bend so that the second one ends at a third: a leg above a planted foot.</summary>
/// <param name="Length">From the lower joint to its end.</param>
/// <param name="Bend">1 or -1: the side to which the middle joint gives way.</param>
public sealed record FigureReach(int Upper, int Lower, int Target, float Length, float Bend);
