namespace SpiltInk;

/// <summary>The card of goods: so much for so much.</summary>
public class ShopItem : ShopCard
{
    static readonly Color ClrFree = new(1, 0.8980392f, 0.4823606f);

    /// <summary>A single friend, weapon or costume shows itself in place of the row's picture.</summary>
    [Scene] readonly ItemFace face = null!;
    [Scene] readonly Text txtCount = null!;
    [Scene] readonly Text txtCountSub = null!;

    protected override string SaleText => "all_bonusrate";

    protected override void ShowContent(dShop row)
    {
        ShowPicture(row);
        txtName.Color = txtCount.Color = ShopRules.IsForVideo(row) ? ClrFree : Color.White;
        txtCountSub.Value = "";
        if (row.rewards is [var basic, var extra, ..] && row.shopType == eShopType.Dia)
        {
            txtCount.Value = FormatString.Fill("{0:#,0}", basic.rewardValue + extra.rewardValue);
            txtCountSub.Value = FormatString.Text("shop_diacnt", FormatString.GetRewardAmount(basic), FormatString.GetRewardAmount(extra));
        }
        else if (row.rewards is [var only, ..])
        {
            txtCount.Value = FormatString.GetRewardAmount(only);
            if (DataHandler.GetComradeHave(only.rewardType))
            {
                // Of a friend who is at home already comes only what he brings along.
                txtCountSub.Value = $"→ {Global.GetGoodsName(eGoods.SoulStone)} {DataHandler.GetSellSoul(only.rewardType, 1)}";
            }
        }
    }

    void ShowPicture(dShop row)
    {
        var isItem = row.rewards is [{ rewardType: var only }] && IdPreset.KindOf(only) is IdPreset.Comrade or IdPreset.Weapon or IdPreset.Costume;
        imgItem.Object.SetActive(!isItem);
        face.Object.SetActive(isItem);
        if (isItem)
        {
            face.Show(row.rewards[0].rewardType);
        }
        else
        {
            imgItem.Sprite = Global.GetShopImage(row.path);
        }
    }
}
