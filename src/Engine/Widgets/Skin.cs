namespace Inkwell;

/// <summary>The drawings and colours of parts that widgets make themselves; a game names its own.</summary>
public static class Skin
{
    /// <summary>Behind the lines of an open dropdown.</summary>
    public static string? List { get; set; } = "kit[field]";

    /// <summary>Behind the chosen line.</summary>
    public static string? ListRow { get; set; } = "kit[list-row]";

    /// <summary>The colour of writing.</summary>
    public static Color Cream { get; set; } = Color.Parse("#FFF6E0");

    /// <summary>The colour of secondary writing.</summary>
    public static Color Soft { get; set; } = Color.Parse("#C9BCEB");

    /// <summary>The ink round the label of a disabled button.</summary>
    public static Color DisabledInk { get; set; } = Color.Parse("#332C55");

    internal static Sprite? Find(string? address) =>
        address != null && Assets.Has<Sprite>(address) ? Assets.Sprite(address) : null;
}
