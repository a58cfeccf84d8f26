namespace Inkwell;

/// <summary>Looks at the world from its object's place. Screen points are those of the canvases: 1920 x 1080, the middle is 0, 0, y is up.</summary>
public class Camera : Component
{
    /// <summary>Half of the visible height, in world units.</summary>
    public float HalfHeight { get; set; } = 5;

    /// <summary>Added to the place while looking; a shake writes here and leaves the object alone.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>The active camera with the highest rank shows the world.</summary>
    public int Rank { get; set; }

    /// <summary>False for cameras that only convert points, like that of the interface.</summary>
    public bool ShowsWorld { get; set; } = true;

    /// <summary>The camera that shows the world now.</summary>
    public static Camera? Showing => Stage.FindCamera();

    float PixelsPerUnit => Canvas.Reference.Y / 2 / MathF.Max(HalfHeight, 1e-4f);

    /// <summary>From the world's plane to canvas points.</summary>
    public Matrix3x2 View
    {
        get
        {
            var place = Object.Position;
            return Matrix3x2.CreateTranslation(-place.X - Offset.X, -place.Y - Offset.Y) * Matrix3x2.CreateScale(PixelsPerUnit);
        }
    }

    public Vector2 WorldToScreen(Vector3 point) => Vector2.Transform(new Vector2(point.X, point.Y), View);

    /// <summary>The world point under a screen point, at depth 0.</summary>
    public Vector3 ScreenToWorld(Vector2 point)
    {
        var place = Object.Position;
        return new Vector3(new Vector2(place.X, place.Y) + Offset + point / PixelsPerUnit, 0);
    }
}
