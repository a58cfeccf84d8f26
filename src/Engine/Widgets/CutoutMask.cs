namespace Inkwell;

/// <summary>Covers its whole rectangle but for a hole, which alone lets touches through.</summary>
public class CutoutMask : Graphic
{
    /// <summary>How far the view reaches beyond the rectangle, for its ink and shadow; touches get through in the rectangle alone.</summary>
    const float Margin = 8;

    /// <summary>Radius of the hole's corners.</summary>
    const float Radius = 24;

    /// <summary>The object whose rectangle stays open; none covers everything.</summary>
    public SceneObject? Hole { get; set; }

    public CutoutMask()
    {
        TouchTarget = true;
        Color = new Color(0.06f, 0.03f, 0.12f, 0.78f);
    }

    public override void Draw(Batch batch)
    {
        var rect = Object.UseRect();
        if (Hole is not { IsDestroyed: false, Rect: { } hole } || !Matrix3x2.Invert(Object.World, out var inverse))
        {
            batch.Fill(rect.Min, rect.Max, Object.World, Color);
            return;
        }
        var toOwn = Hole.World * inverse;
        var a = Vector2.Transform(hole.Min, toOwn);
        var b = Vector2.Transform(hole.Max, toOwn);
        var margin = new Vector2(Margin);
        var min = Vector2.Clamp(Vector2.Min(a, b) - margin, rect.Min, rect.Max);
        var max = Vector2.Clamp(Vector2.Max(a, b) + margin, rect.Min, rect.Max);
        batch.FillAround(rect.Min, rect.Max, min, max, Radius, Object.World, Color);
    }

    protected internal override bool Catches(Vector2 point) =>
        base.Catches(point) && !(Hole is { IsDestroyed: false, Rect: { } hole } && hole.Contains(point));
}
