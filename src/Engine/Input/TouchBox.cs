namespace Inkwell;

/// <summary>Makes a thing of the world touchable: a box in its own plane.</summary>
public sealed class TouchBox : Component
{
    public Vector2 Center { get; set; }

    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>The nearest active box under a screen point, seen through a camera.</summary>
    public static TouchBox? Hit(Camera camera, Vector2 screenPoint)
    {
        var point = camera.ScreenToWorld(screenPoint);
        return Stage.FindBox(new Vector2(point.X, point.Y));
    }

    /// <summary>True when a world point lies in the box.</summary>
    public bool Contains(Vector2 point)
    {
        if (!Matrix3x2.Invert(Object.World, out var inverse))
        {
            return false;
        }
        var offset = Vector2.Abs(Vector2.Transform(point, inverse) - Center);
        return offset.X <= Size.X / 2 && offset.Y <= Size.Y / 2;
    }
}
