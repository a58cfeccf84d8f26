/*
 * Feeds the cards with the chosen theme's cartoons.
 */
namespace SpiltInk;

/// <summary>The cartoons of one theme.</summary>
public class CartoonList : CardList<dCartoon, CartoonItem>
{
    /// <summary>
    /// Below zero until a theme is set, by which CartoonManager knows to begin with the first.
    /// </summary>
    public int iTheme { get; private set; } = -1;

    /// <summary>
    /// A theme without cartoons gives an empty list.
    /// </summary>
    protected override IReadOnlyList<dCartoon> Rows => DataHandler.Cartoons.GetValueOrDefault(iTheme) ?? [];

    public void SetTheme(int itheme)
    {
        iTheme = itheme;
        Init();
    }

    protected override void Fill(CartoonItem card, int index, dCartoon row) => card.SetData(row);
}
