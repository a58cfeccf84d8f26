namespace SpiltInk;

/// <summary>A small cell with the picture and amount of some goods or an item.</summary>
public class GoodsSimpleItem : GoodsCell
{
    [Scene] readonly Text txtCount = null!;

    public void SetGoods(cGoods? goods) => SetGoods(goods?.goodsType ?? eGoods.None, goods?.goodsCnt ?? 0);

    public void SetGoods(dItemCount? goods) => SetGoods((eGoods)(goods?.rewardType ?? 0), goods?.rewardValue ?? 0);

    public void SetGoods(eGoods itype, BigInteger bivalue)
    {
        Object.SetActive(itype != eGoods.None);
        if (itype == eGoods.None)
        {
            return;
        }
        HideTier();
        SetPicture(Global.GetGoodSquare(itype));
        switch (itype)
        {
            case eGoods.Dia or eGoods.DiaP or eGoods.DiaF or eGoods.BattleTicket or eGoods.BattleCoin or eGoods.Ring or eGoods.Crystal:
                Show(3, Grouped(bivalue));
                break;
            case eGoods.GoldRate or eGoods.Gold:
                Show(1, Global.BigIntString1(bivalue));
                break;
            case eGoods.SoulStone or eGoods.RelicStone or eGoods.Protein or eGoods.DgTicket:
                Show(2, Grouped(bivalue));
                break;
            case eGoods.AdsA or eGoods.AdsB or eGoods.AdsC:
                Show(4, "");
                break;
            default:
                ShowItem(itype, bivalue);
                break;
        }
    }

    public void SetGoodsOnlyImg(eGoods goodstype) => SetPicture(Global.GetGoodSquare(goodstype));

    void Show(int grade, string amount)
    {
        Grade = grade;
        txtCount.Value = amount;
    }

    void ShowItem(eGoods id, BigInteger amount)
    {
        LoadItemPicture(KindOf(id), (int)id);
        if (ShowItemTier(id))
        {
            txtCount.Value = KindOf(id) == IdPreset.Skin ? "" : Grouped(amount);
        }
    }
}
