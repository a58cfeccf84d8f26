namespace SpiltInk;

/// <summary>The ready boxes of one kind. The later ones lie above the earlier ones.</summary>
static class MessageBoxes
{
    /// <summary>A box for a new message; none when all are open.</summary>
    public static T? Free<T>(this T[] boxes) where T : XemPp1Button => Array.Find(boxes, static box => !box.IsOpen());

    /// <summary>The topmost open box, or none.</summary>
    public static T? Top<T>(this T[] boxes) where T : XemPp1Button => Array.FindLast(boxes, static box => box.IsOpen());

    /// <summary>Place of the topmost open box, or -1.</summary>
    public static int TopPlace<T>(this T[] boxes) where T : XemPp1Button => Array.FindLastIndex(boxes, static box => box.IsOpen());

    /// <summary>A button's own label, or the usual one.</summary>
    public static string Or(this string label, string usualKey) => label.Length > 0 ? label : LocalizationText.GetText(usualKey);
}
