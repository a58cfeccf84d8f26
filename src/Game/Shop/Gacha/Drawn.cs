namespace SpiltInk;

/// <summary>What a draw has brought.</summary>
/// <param name="Kind">What was drawn.</param>
/// <param name="Items">In the order of their cards.</param>
/// <param name="SoulStones">What friends brought whom the player knew already.</param>
/// <param name="IsFree">It can't be drawn again for diamonds from its result.</param>
public sealed record Drawn(DrawKind Kind, DrawnItem[] Items, long SoulStones, bool IsFree)
{
    /// <summary>The highest grade among them, which the light tells first.</summary>
    public int Grade => Items.Select(static item => item.Grade).DefaultIfEmpty(1).Max();
}
