namespace SpiltInk;

/// <summary>The picture of a weapon, costume, relic, friend or skin, in the colours and with the shield of its grade.</summary>
public class ItemFace : GoodsCell
{
    /// <summary>The light on what the player doesn't have yet.</summary>
    public static readonly Color HalfLight = Color.Parse("#5A5082");

    [Scene] readonly Image imgMark = null!;

    /// <summary>Shows an item; one that the player doesn't have yet in half light.</summary>
    public void Show(int key, bool isOwned = true)
    {
        Key = key;
        imgGoodsMain.Color = isOwned ? Color.White : HalfLight;
        ShowItemTier((eGoods)key);
        LoadItemPicture(IdPreset.KindOf(key), key);
    }

    protected override void ShowTier(int kind, int grade)
    {
        base.ShowTier(kind, grade);
        imgMark.Sprite = Global.GetTierMark(kind, grade);
    }

    /// <summary>Hidden, it gave its picture back.</summary>
    protected override void Shown()
    {
        if (Key >= 0)
        {
            LoadItemPicture(IdPreset.KindOf(Key), Key);
        }
    }
}
