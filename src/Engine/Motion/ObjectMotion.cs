namespace Inkwell;

/// <summary>Tweens of a scene object's place, angles, scale and size. Angles are degrees and turn the shortest way.</summary>
public static class ObjectMotion
{
    public static ValueTween Move(this SceneObject thing, Vector3 to, float seconds) =>
        new(thing, ReadPosition, WritePosition, new Vector4(to, 0), seconds);

    public static ValueTween MoveLocal(this SceneObject thing, Vector3 to, float seconds) =>
        new(thing, ReadLocal, WriteLocal, new Vector4(to, 0), seconds);

    public static ValueTween MoveLocalX(this SceneObject thing, float to, float seconds) =>
        new(thing, ReadLocal, static (o, v) => Of(o).LocalPosition = Of(o).LocalPosition with { X = v.X }, new Vector4(to), seconds);

    public static ValueTween MoveLocalY(this SceneObject thing, float to, float seconds) =>
        new(thing, ReadLocal, static (o, v) => Of(o).LocalPosition = Of(o).LocalPosition with { Y = v.Y }, new Vector4(to), seconds);

    public static ValueTween MoveAnchored(this SceneObject thing, Vector2 to, float seconds) =>
        new(thing, ReadAnchored, WriteAnchored, new Vector4(to, 0, 0), seconds);

    public static ValueTween MoveAnchoredX(this SceneObject thing, float to, float seconds) =>
        new(thing, ReadAnchored, static (o, v) => RectOf(o).AnchoredPosition = RectOf(o).AnchoredPosition with { X = v.X }, new Vector4(to), seconds);

    public static ValueTween MoveAnchoredY(this SceneObject thing, float to, float seconds) =>
        new(thing, ReadAnchored, static (o, v) => RectOf(o).AnchoredPosition = RectOf(o).AnchoredPosition with { Y = v.Y }, new Vector4(to), seconds);

    /// <summary>Follows Bezier pieces in the world, from where the object stands when the tween begins.</summary>
    public static ValueTween MoveAlong(this SceneObject thing, Bezier[] path, float seconds) =>
        new PathTween(thing, ReadPosition, WritePosition, path, seconds);

    public static ValueTween Turn(this SceneObject thing, Vector3 to, float seconds) =>
        new AngleTween(thing, static o => new Vector4(Of(o).Angles, 0), static (o, v) => Of(o).Angles = Cut(v), new Vector4(to, 0), seconds);

    public static ValueTween TurnLocal(this SceneObject thing, Vector3 to, float seconds) =>
        new AngleTween(thing, static o => new Vector4(Of(o).LocalAngles, 0), static (o, v) => Of(o).LocalAngles = Cut(v), new Vector4(to, 0), seconds);

    /// <summary>Turns the object's right side towards a point of the world, as seen when the tween begins.</summary>
    public static ValueTween TurnTowards(this SceneObject thing, Vector3 point, float seconds) =>
        new AngleTween(
            thing,
            static o => new Vector4(Of(o).Angles, 0),
            static (o, v) => Of(o).Angles = Cut(v),
            new Vector4(point, 0),
            seconds,
            static (o, point) => new Vector4(AnglesTowards(Of(o), Cut(point)), 0));

    /// <summary>Turns the object's right side towards a point of the world at once.</summary>
    public static void Face(this SceneObject thing, Vector3 point) => thing.Angles = AnglesTowards(thing, point);

    public static ValueTween ScaleTo(this SceneObject thing, Vector3 to, float seconds) =>
        new(thing, static o => new Vector4(Of(o).LocalScale, 0), static (o, v) => Of(o).LocalScale = Cut(v), new Vector4(to, 0), seconds);

    public static ValueTween ScaleTo(this SceneObject thing, float to, float seconds) => thing.ScaleTo(new Vector3(to), seconds);

    public static ValueTween Resize(this SceneObject thing, Vector2 to, float seconds) =>
        new(
            thing,
            static o => new Vector4(RectOf(o).Size, 0, 0),
            static (o, v) => RectOf(o).Size = new Vector2(v.X, v.Y),
            new Vector4(to, 0, 0),
            seconds);

    /// <summary>Shakes the local position, by the strength along each axis.</summary>
    public static ValueTween ShakeLocal(this SceneObject thing, Vector3 strength, float seconds, Shake shake) =>
        new ShakeTween(thing, ReadLocal, WriteLocal, seconds, strength, shake);

    /// <summary>Shakes the anchored position, by the strength along each axis.</summary>
    public static ValueTween ShakeAnchored(this SceneObject thing, Vector2 strength, float seconds, Shake shake) =>
        new ShakeTween(thing, ReadAnchored, WriteAnchored, seconds, new Vector3(strength, 0), shake);

    static readonly Func<object, Vector4> ReadPosition = static o => new Vector4(Of(o).Position, 0);
    static readonly Action<object, Vector4> WritePosition = static (o, v) => Of(o).Position = Cut(v);
    static readonly Func<object, Vector4> ReadLocal = static o => new Vector4(Of(o).LocalPosition, 0);
    static readonly Action<object, Vector4> WriteLocal = static (o, v) => Of(o).LocalPosition = Cut(v);
    static readonly Func<object, Vector4> ReadAnchored = static o => new Vector4(RectOf(o).AnchoredPosition, 0, 0);
    static readonly Action<object, Vector4> WriteAnchored = static (o, v) => RectOf(o).AnchoredPosition = new Vector2(v.X, v.Y);

    static SceneObject Of(object subject) => (SceneObject)subject;

    static UiRect RectOf(object subject) => Of(subject).Rect ?? throw new InvalidOperationException($"'{subject}' is no interface object");

    static Vector3 Cut(Vector4 value) => new(value.X, value.Y, value.Z);

    static Vector3 AnglesTowards(SceneObject thing, Vector3 point)
    {
        var way = point - thing.Position;
        return thing.Angles with { Z = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI };
    }
}
