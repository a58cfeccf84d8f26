namespace SpiltInk;

/// <summary>Shows the goods that the player has got.</summary>
public class XemPpGoodsGet : XemPp1Button
{
    public void Open(IReadOnlyList<cGoods> goods, string strmsg, string strdesc, string stryes, Action? actionyes)
    {
    }
}
