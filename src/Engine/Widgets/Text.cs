namespace Inkwell;

/// <summary>Where a text stands in its rectangle, across and up.</summary>
public enum TextAlign
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Middle,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

/// <summary>Writing in a rectangle, with an ink outline behind the letters where wanted.</summary>
public class Text : Graphic
{
    TextLayout layout = new();
    TextLayout measured = new();
    float lastScale;
    float paintedScale;

    /// <summary>What is written.</summary>
    public string Value { get; set; } = "";

    /// <summary>A family of the game or the system, or none for the usual one.</summary>
    public string? Font { get; set; }

    public bool Bold { get; set; } = true;

    /// <summary>Height of the letters in canvas pixels; with <see cref="AutoFit"/> the largest height.</summary>
    public float Size { get; set; } = 28;

    /// <summary>Makes the letters smaller until the text fits its rectangle.</summary>
    public bool AutoFit { get; set; }

    /// <summary>The smallest height that fitting may choose.</summary>
    public float MinSize { get; set; } = 12;

    public TextAlign Align { get; set; } = TextAlign.Middle;

    /// <summary>Breaks lines at the rectangle's edge; breaks that the text itself has always count.</summary>
    public bool Wrap { get; set; } = true;

    /// <summary>Distance of the lines as a share of the usual one.</summary>
    public float LineSpacing { get; set; } = 1;

    public bool OutlineOn { get; set; }

    public Color OutlineColor { get; set; } = new(0.13f, 0.08f, 0.22f);

    /// <summary>Width of the whole ink stroke behind the letters, in canvas pixels; half of it shows.</summary>
    public float OutlineWidth { get; set; } = 6;

    /// <summary>The colour at the letters' feet, when they are shaded from top to bottom.</summary>
    public Color? LowerColor { get; set; }

    /// <summary>A stroke in the letters' own colour that makes those of the system rounder, in canvas pixels.</summary>
    public float Thickness { get; set; }

    /// <summary>Reads tags for colour, links and sprites; texts that players wrote are shown as they are.</summary>
    public bool Rich { get; set; }

    /// <summary>The height of the letters as they are shown, after fitting.</summary>
    public float ShownSize => Layout.Size;

    /// <summary>The room that the lines take as they are shown.</summary>
    public Vector2 ShownExtent => Layout.Extent;

    /// <summary>The greatest height that its neighbours allow.</summary>
    internal float Limit { get; set; } = float.PositiveInfinity;

    /// <summary>Replaces the outline's colour while the control that the text belongs to is disabled.</summary>
    internal Color? StateInk { get; set; }

    /// <summary>Cuts off what reaches over the rectangle: for fields with more text than room.</summary>
    internal bool IsCut { get; set; }

    /// <summary>Moves the letters sideways in the rectangle.</summary>
    internal float Shift { get; set; }

    /// <summary>The letters in their places, as they are shown.</summary>
    internal TextLayout Layout
    {
        get
        {
            layout.Arrange(FormFor(Rect.Size, Wrap));
            return layout;
        }
    }

    /// <summary>The size that the text needs, in lines no wider than given.</summary>
    public Vector2 Measure(float maxWidth = float.PositiveInfinity)
    {
        measured.Arrange(FormFor(new Vector2(maxWidth, float.PositiveInfinity), Wrap && float.IsFinite(maxWidth)) with { Align = TextAlign.TopLeft, AutoFit = false });
        return measured.Extent;
    }

    /// <summary>Takes another text's lettering: family, size, colours and ink.</summary>
    public void WriteLike(Text model)
    {
        (Font, Bold, Size, Thickness) = (model.Font, model.Bold, model.Size, model.Thickness);
        (Color, LowerColor) = (model.Color, model.LowerColor);
        (OutlineOn, OutlineColor, OutlineWidth) = (model.OutlineOn, model.OutlineColor, model.OutlineWidth);
    }

    /// <summary>The id of the link under a canvas point, or none.</summary>
    public string? LinkAt(Vector2 point)
    {
        if (!Matrix3x2.Invert(Object.World, out var inverse))
        {
            return null;
        }
        var laid = Layout;
        var at = Vector2.Transform(point, inverse) - new Vector2(Rect.Min.X, Rect.Max.Y);
        foreach (var letter in laid.Letters)
        {
            if (letter.Link >= 0 && at.X >= letter.X && at.X <= letter.X + letter.Advance * laid.Size
                && at.Y >= letter.Y - 0.3f * laid.Size && at.Y <= letter.Y + laid.Size)
            {
                return laid.Links[letter.Link];
            }
        }
        return null;
    }

    public override void Draw(Batch batch)
    {
        if (string.IsNullOrEmpty(Value))
        {
            return;
        }
        var laid = Layout;
        var full = Matrix3x2.CreateTranslation(Rect.Min.X + Shift, Rect.Max.Y) * Object.World * batch.View;
        var pen = new TextPen(batch, full, PaintScale(batch, full), laid);
        var color = ShownColor;
        var isCut = IsCut && laid.Extent.X > Rect.Width;
        var clip = isCut ? batch.Clip(Rect.Min, Rect.Max, Object.World) : default;
        if (OutlineOn && OutlineWidth > 0)
        {
            // The ink fades ahead of the letters, or it would show through them.
            var ink = StateInk ?? OutlineColor;
            pen.Write(OutlineWidth, Thickness, ink.WithAlpha(ink.A * color.A * color.A * batch.Alpha), null);
        }
        pen.Write(0, Thickness, color, laid.Colors, LowerColor);
        pen.DrawSprites(color);
        if (isCut)
        {
            batch.Unclip(clip);
        }
    }

    protected internal override void Copied(CopyMap map)
    {
        layout = new TextLayout();
        measured = new TextLayout();
    }

    TextForm FormFor(Vector2 room, bool wrap) =>
        new(Value ?? "", Font, Bold, MathF.Min(Size, Limit), MinSize, AutoFit, room, Align, wrap, LineSpacing, Rich, Fonts.Version);

    /// <summary>Letters are painted for the scale at which a text rests; while it grows or shrinks the painted ones are stretched.</summary>
    float PaintScale(Batch batch, in Matrix3x2 full)
    {
        var scale = Batch.ScaleOf(full);
        var rests = MathF.Abs(scale - batch.CanvasScale) < 1e-3f || MathF.Abs(scale - lastScale) < 1e-3f * scale;
        if (rests)
        {
            paintedScale = scale;
        }
        else if (paintedScale <= 0 || scale > paintedScale * 1.5f || scale < paintedScale * 0.6f)
        {
            paintedScale = batch.CanvasScale * MathF.Pow(1.5f, MathF.Round(MathF.Log(MathF.Max(scale, 0.01f) / batch.CanvasScale, 1.5f)));
        }
        lastScale = scale;
        return paintedScale;
    }
}
