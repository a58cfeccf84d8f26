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
    /// <summary>What is written.</summary>
    public string Value { get; set; } = "";

    /// <summary>A family of the system, or none for the usual one.</summary>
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

    /// <summary>Reads tags for colour, links and sprites; texts that players wrote are shown as they are.</summary>
    public bool Rich { get; set; }

    /// <summary>The size that the text needs, in lines no wider than given.</summary>
    public Vector2 Measure(float maxWidth = float.PositiveInfinity) => throw new NotImplementedException();

    /// <summary>The id of the link under a canvas point, or none.</summary>
    public string? LinkAt(Vector2 point) => throw new NotImplementedException();

    public override void Draw(Batch batch)
    {
    }
}
