/*
 * Fills a one-button box from a list of goods, calling the base's Show and SetYes directly, so
 * that the base's closing timer and picture play no part.
 */
namespace SpiltInk;

/// <summary>Shows the goods that the player has got.</summary>
public class XemPpGoodsGet : XemPp1Button
{
    const int LowCount = 10;
    const float LowHeight = 400;
    const float FullHeight = 740;

    [Scene(Optional = true)] readonly Text? txtDesc = null;
    [Scene(Optional = true)] readonly UiRect? rtrfBg = null;
    [Scene] readonly GoodsSimpleItem[] goodsSimples = null!;

    /// <summary>
    /// A click beside the buttons therefore runs the yes action too, where the base would ignore
    /// it.
    /// </summary>
    protected override bool IsClickedAway => true;

    public void Open(IReadOnlyList<cGoods> goods, string strmsg, string strdesc, string stryes, Action? actionyes)
    {
        Show(strmsg);
        SetYes(stryes, actionyes);
        if (txtDesc != null)
        {
            txtDesc.Value = strdesc;
            txtDesc.Object.SetActive(!string.IsNullOrEmpty(strdesc));
        }
        if (rtrfBg != null)
        {
            // Ten goods still get the ground of 400; an eleventh makes it 740.
            rtrfBg.Height = goods.Count <= LowCount ? LowHeight : FullHeight;
        }
        for (var i = 0; i < goodsSimples.Length; i++)
        {
            goodsSimples[i].SetGoods(i < goods.Count ? goods[i] : null);
        }
    }
}
