namespace SpiltInk;

/// <summary>The card of a package: what is inside, or where it does away with videos.</summary>
public class PackageItem : ShopCard
{
    static readonly Color ClrName = new(1, 0.9411765f, 0.43137255f);

    [Scene] readonly RewardLines groupGoods = null!;
    [Scene] readonly SceneObject groupAds = null!;
    [Scene] readonly Text txtPackageAdsCon = null!;

    /// <summary>The places without videos: buffs, shop, draws, absence, gold box.</summary>
    [Scene] readonly SceneObject[] goPackageAdsRew = [];

    protected override string SaleText => "all_bonusrate";

    protected override void Buy() => ShopManager.Instance.BuyShopItemSimple(ShopType, Key);

    /// <summary>Shows all that is inside.</summary>
    public void ShowItems() => ShopManager.ShowItemsInfo(Key);

    protected override void ShowContent(dShop row)
    {
        imgItem.Sprite = Global.GetShopImage(row.path);
        var right = (eGoods)row.rewards[0].rewardType;
        var isAdFree = right is eGoods.AdsA or eGoods.AdsB or eGoods.AdsC;
        txtName.Color = isAdFree ? ClrName : Color.White;
        groupAds.SetActive(isAdFree);
        groupGoods.Object.SetActive(!isAdFree);
        if (!isAdFree)
        {
            groupGoods.Show(row.rewards);
            return;
        }
        txtPackageAdsCon.Value = FormatString.Text("shop_ads_con", Global.GetGoodsName(right), FormatString.GetRewardAmount(row.rewards[1]), row.rewards[2].rewardValue);
        for (var i = 0; i < goPackageAdsRew.Length; i++)
        {
            goPackageAdsRew[i].SetActive(right == eGoods.AdsC || (right == eGoods.AdsA) == (i == 0));
        }
    }
}
