namespace Inkwell;

/// <summary>How the part of an image grows that its fill amount shows.</summary>
public enum FillKind
{
    None,
    Horizontal,
    Vertical,
    Radial,
}

/// <summary>A sprite stretched over a rectangle, in nine slices where it has margins; without a sprite a plain colour.</summary>
public class Image : Graphic
{
    const float EdgeWidth = 3;
    const float EdgeInset = 3;
    const float EdgeMargin = 0.03f;

    public Image()
    {
        TouchTarget = true;
    }

    public Sprite? Sprite { get; set; }

    /// <summary>Shown instead while the control that this image belongs to is in another state.</summary>
    internal Sprite? StateSprite { get; set; }

    public FillKind Fill { get; set; }

    /// <summary>The share that is shown, from 0 to 1, when there is a fill kind.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>A bright line where a horizontal fill ends; clear draws none.</summary>
    public Color FillEdge { get; set; } = Color.Clear;

    /// <summary>Keeps the sprite's proportions within the rectangle.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Adds light instead of covering.</summary>
    public bool Additive { get; set; }

    public override void Draw(Batch batch)
    {
        var rect = Rect;
        batch.DrawBox(StateSprite ?? Sprite, rect.Min, rect.Max, Object.World, ShownColor, new BoxStyle(Fill, FillAmount, KeepAspect, Additive));
        if (FillEdge.A > 0 && Fill == FillKind.Horizontal && FillAmount is > EdgeMargin and < 1 - EdgeMargin)
        {
            var x = rect.Min.X + rect.Width * FillAmount;
            batch.Fill(new Vector2(x - EdgeWidth, rect.Min.Y + EdgeInset), new Vector2(x, rect.Max.Y - EdgeInset), Object.World, FillEdge.WithAlpha(FillEdge.A * ShownColor.A));
        }
    }
}
