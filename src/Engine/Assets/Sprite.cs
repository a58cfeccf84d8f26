using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Inkwell;

/// <summary>Distances from the four edges of a box.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public bool IsZero => Left == 0 && Top == 0 && Right == 0 && Bottom == 0;
}

/// <summary>One picture: a rectangle of an atlas page, and the box that it fills on the canvas.</summary>
/// <remarks>
/// Lengths are canvas pixels. The painted quad is the box (0, 0, Size) grown by <see cref="Bleed"/>,
/// which is negative where empty borders were cut away.
/// </remarks>
public sealed class Sprite
{
    public required string Address { get; init; }

    public required AtlasPage Page { get; init; }

    /// <summary>Pixels of the page.</summary>
    public required Rectangle Source { get; init; }

    /// <summary>The box that widgets lay out by; also the native size.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>The pivot, measured from the upper left corner of the box.</summary>
    public Vector2 Pivot { get; init; }

    /// <summary>How far the painting reaches beyond the box.</summary>
    public Edges Bleed { get; init; }

    /// <summary>Margins of the box that nine slices keep undistorted; zero when the sprite is stretched whole.</summary>
    public Edges Slice { get; init; }

    /// <summary>Canvas pixels per unit of the drawing; figures are put together in drawing units.</summary>
    public float DrawingScale { get; init; } = 1;

    /// <summary>Where the renderer keeps copies of this sprite.</summary>
    internal SheetSlot[]? SheetSlots { get; set; }
}
