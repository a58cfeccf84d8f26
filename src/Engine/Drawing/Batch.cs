using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>Which part of a box is painted, and how.</summary>
public readonly record struct BoxStyle(FillKind Fill, float Amount, bool Reversed, bool KeepAspect, bool Additive);

/// <summary>Collects everything that a frame draws and hands it to the GPU in few calls. Points are in the plane that is drawn on, y is up.</summary>
public sealed partial class Batch
{
    /// <summary>The length of one canvas pixel in the plane that is being drawn on: 1 on a canvas, less in the world.</summary>
    public float PixelSize { get; internal set; } = 1;

    /// <summary>World units times this are canvas pixels for sprites drawn at their own size.</summary>
    public static float PixelsPerUnit { get; set; } = 1080 / 14.28f;

    /// <summary>Draws a sprite at its own size in canvas pixels, its pivot at 0, 0 of the given place.</summary>
    public void Draw(Sprite sprite, in Matrix3x2 place, Color color, bool additive = false)
    {
    }

    /// <summary>Draws a part of a sprite's painted rectangle (shares from the upper left) over four corners: upper left, upper right, lower right, lower left.</summary>
    public void DrawCorners(Sprite sprite, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color, bool additive = false)
    {
    }

    /// <summary>Stretches a sprite over a box, in nine slices where it has margins; without a sprite the box is plain.</summary>
    public void DrawBox(Sprite? sprite, Vector2 min, Vector2 max, in Matrix3x2 place, Color color, BoxStyle style = default)
    {
    }

    public void Fill(Vector2 min, Vector2 max, in Matrix3x2 place, Color color)
    {
    }

    /// <summary>Fills a box but for a hole with round corners.</summary>
    public void FillAround(Vector2 min, Vector2 max, Vector2 holeMin, Vector2 holeMax, float radius, in Matrix3x2 place, Color color)
    {
    }

    /// <summary>Draws a texture of its own over a box, for pictures that no sprite holds.</summary>
    public void DrawTexture(Texture2D texture, Vector2 min, Vector2 max, in Matrix3x2 place, Color color)
    {
    }
}
