/*
 * Keeps an object's place relative to its parent and works out its world matrix and depth only
 * when they are read. Setters store the local value and call MarkMoved, which flags the branch;
 * the next read of World or WorldZ runs Refresh, which pulls in the parent's values and so
 * refreshes the ancestors too. With a rectangle, x and y come from its anchors, while z stays in
 * localPosition.
 */
namespace Inkwell;

/// <summary>Where the object stands: y is up, smaller z is nearer, angles are degrees.</summary>
public sealed partial class SceneObject
{
    Vector3 localPosition;
    Vector3 localAngles;
    Vector3 localScale = Vector3.One;
    Matrix3x2 world = Matrix3x2.Identity;
    float worldZ;
    bool moved = true;

    /// <summary>Set for interface objects: their place comes from anchors and sizes.</summary>
    public UiRect? Rect { get; private set; }

    public Vector3 LocalPosition
    {
        get => Rect == null ? localPosition : Rect.LocalPosition(localPosition.Z);
        set
        {
            localPosition = value;
            Rect?.SetLocalPosition(value);
            MarkMoved();
        }
    }

    /// <summary>Turns about z; 180 about y draws a mirror image.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set
        {
            localAngles = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            MarkMoved();
        }
    }

    public Vector3 Position
    {
        get => new(World.Translation, WorldZ);
        set
        {
            if (Parent == null)
            {
                LocalPosition = value;
                return;
            }
            // A parent scaled to zero has no inverse, so the object lands on the parent's origin.
            // Depth is a plain difference: 3 under a parent at 5 gives -2.
            var local = Matrix3x2.Invert(Parent.World, out var inverse)
                ? Vector2.Transform(new Vector2(value.X, value.Y), inverse)
                : Vector2.Zero;
            LocalPosition = new Vector3(local, value.Z - Parent.WorldZ);
        }
    }

    public Vector3 Angles
    {
        // Sums aren't wrapped: 350 above and 20 here read as 370.
        get => Parent == null ? localAngles : Parent.Angles + localAngles;
        set => LocalAngles = Parent == null ? value : value - Parent.Angles;
    }

    public Vector3 WorldScale
    {
        get => Parent == null ? localScale : Parent.WorldScale * localScale;
        set
        {
            var above = Parent?.WorldScale ?? Vector3.One;
            LocalScale = new Vector3(Ratio(value.X, above.X), Ratio(value.Y, above.Y), Ratio(value.Z, above.Z));
        }
    }

    /// <summary>From the object's own plane to the world's (the canvas's for interface objects).</summary>
    public Matrix3x2 World
    {
        get
        {
            Refresh();
            return world;
        }
    }

    public float WorldZ
    {
        get
        {
            Refresh();
            return worldZ;
        }
    }

    /// <summary>Where a finger meets it; without a rectangle that is its place.</summary>
    public Vector2 Middle => Vector2.Transform(Rect == null ? Vector2.Zero : (Rect.Min + Rect.Max) / 2, World);

    /// <summary>Makes this an interface object, placed by anchors.</summary>
    public UiRect UseRect()
    {
        if (Rect == null)
        {
            Rect = new UiRect(this);
            // Turns the place held so far into a distance from the anchors, so the object doesn't
            // jump.
            Rect.SetLocalPosition(localPosition);
            MarkMoved();
        }
        return Rect;
    }

    internal void MarkMoved()
    {
        // Stopping here is enough: refreshing a child refreshes its parent, so nothing below a
        // moved object can be up to date.
        if (moved)
        {
            return;
        }
        moved = true;
        foreach (var child in children)
        {
            child.MarkMoved();
        }
    }

    /// <summary>
    /// Under a zero scale no local value reaches the wanted one, so the result is 0; otherwise 3
    /// under 2 gives 1.5.
    /// </summary>
    static float Ratio(float value, float above) => above == 0 ? 0 : value / above;

    void Refresh()
    {
        if (!moved)
        {
            return;
        }
        moved = false;
        var place = LocalPosition;
        // Turns about x and y don't foreshorten, they only flip a sign: 180 about y makes a scale
        // of 2 into -2, 60 leaves it at 2.
        var mirror = MathF.Cos(localAngles.Y * MathF.PI / 180) < 0 ? -1f : 1f;
        var flip = MathF.Cos(localAngles.X * MathF.PI / 180) < 0 ? -1f : 1f;
        var own = Matrix3x2.CreateScale(localScale.X * mirror, localScale.Y * flip);
        if (localAngles.Z != 0)
        {
            own *= Matrix3x2.CreateRotation(localAngles.Z * MathF.PI / 180);
        }
        own.Translation = new Vector2(place.X, place.Y);
        // The left matrix acts first: own scale, turn and shift, then the parent's.
        world = Parent == null ? own : own * Parent.World;
        worldZ = place.Z + (Parent?.WorldZ ?? 0);
    }
}
