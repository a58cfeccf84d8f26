namespace Inkwell;

/// <summary>A sprite stretched from its object to a point of the world while it is on.</summary>
public sealed class Beam : Visual
{
    public Sprite? Sprite { get; set; }

    /// <summary>Thickness in world units.</summary>
    public float Width { get; set; } = 0.5f;

    public bool Additive { get; set; }

    public bool IsOn { get; private set; }

    /// <summary>Where it ends, in the world.</summary>
    public Vector3 End { get; private set; }

    /// <summary>Switches the beam on, or moves its end.</summary>
    public void Aim(Vector3 end)
    {
        End = end;
        IsOn = true;
    }

    public void Off() => IsOn = false;

    public override void Draw(Batch batch)
    {
        if (!IsOn || Sprite is not { } sprite)
        {
            return;
        }
        var from = Object.World.Translation;
        var to = new Vector2(End.X, End.Y);
        var way = to - from;
        if (way.LengthSquared() < 1e-6f)
        {
            return;
        }
        var side = Vector2.Normalize(new Vector2(-way.Y, way.X)) * (Width / 2);
        batch.DrawCorners(sprite, from + side, to + side, to - side, from - side, Color, Additive);
    }

    protected internal override void Hidden() => Off();
}
