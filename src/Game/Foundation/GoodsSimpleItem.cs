namespace SpiltInk;

/// <summary>A small cell with the picture and amount of some goods or an item.</summary>
public class GoodsSimpleItem : Component
{
    public int Index { get; set; } = -1;
    public int Key { get; set; } = -1;
    public int Grade { get; set; } = -1;

    public void SetGoods(cGoods goods)
    {
    }

    public void SetGoods(dItemCount goods)
    {
    }

    public void SetGoods(eGoods itype, BigInteger bivalue)
    {
    }

    public void SetGoodsOnlyImg(eGoods goodstype)
    {
    }
}
