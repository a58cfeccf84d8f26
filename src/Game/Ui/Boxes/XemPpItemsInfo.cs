/*
 * Lists items by picture and name, with the title as the box's message and a ground that grows
 * with their number.
 */
namespace SpiltInk;

/// <summary>Shows what a reward or package holds.</summary>
public class XemPpItemsInfo : XemPp1Button
{
    const float LineHeight = 100;
    const int FewestLines = 2;
    const int MostLines = 8;

    [Scene(Optional = true)] readonly UiRect? rtrfBg = null;
    [Scene] readonly GoodsSimpleItem[] goodsSimples = null!;
    [Scene] readonly Text[] txtGoodsNames = null!;

    public void Open(dItemCount[] items, string strtitle)
    {
        Show(strtitle);
        if (rtrfBg != null)
        {
            // One line more than there are items, counted as at least 2 and at most 8: 1 item
            // gives 300, 5 give 600, 12 give 900.
            rtrfBg.Height = LineHeight * (Math.Clamp(items.Length, FewestLines, MostLines) + 1);
        }
        for (var i = 0; i < goodsSimples.Length; i++)
        {
            goodsSimples[i].SetGoods(i < items.Length ? items[i] : null);
        }
        for (var i = 0; i < txtGoodsNames.Length; i++)
        {
            // Places past the last item are emptied, or names from an earlier opening would stay.
            txtGoodsNames[i].Value = i < items.Length ? Global.GetGoodsName((eGoods)items[i].rewardType) : "";
        }
    }
}
