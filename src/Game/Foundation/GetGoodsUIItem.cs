namespace SpiltInk;

/// <summary>A card that shows something won, with the glow of its grade.</summary>
public class GetGoodsUIItem : Component
{
    public int Index { get; set; } = -1;
    public int Key { get; set; } = -1;
    public int Grade { get; set; } = -1;

    public void SetGoods(eGoods itype, BigInteger bivalue, float fsize)
    {
    }

    public void SetData(int key, int grade, int star, int itype, bool bNew)
    {
    }

    /// <summary>Shows a grade alone, with a question mark for the item.</summary>
    public void SetGrade(int grade)
    {
    }

    /// <summary>The card pops in, with the glow of its grade.</summary>
    public void TweeningItem()
    {
    }

    public void StartEffect()
    {
    }
}
