namespace Inkwell;

/// <summary>The drawing and the colours of parts that widgets make themselves.</summary>
public static class Skin
{
    /// <summary>Behind the lines of an open dropdown.</summary>
    public const string List = "kit[field]";

    /// <summary>The colour of writing.</summary>
    public static Color Cream { get; } = Color.Parse("#FFF6E0");

    /// <summary>The colour of secondary writing.</summary>
    public static Color Soft { get; } = Color.Parse("#C9BCEB");

    /// <summary>The ink round the label of a disabled button.</summary>
    public static Color DisabledInk { get; } = Color.Parse("#332C55");
}
