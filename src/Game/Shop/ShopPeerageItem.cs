namespace SpiltInk;

/// <summary>The card of a rank's offer.</summary>
public class ShopPeerageItem : ShopCard
{
    LoadedPicture picture = new();

    [Scene] readonly RewardLines groupGoods = null!;
    [Scene] readonly Text txtLevel = null!;

    protected override string SaleText => "all_salerate";

    protected override void ShowContent(dShop row)
    {
        picture.Load($"PeeragePicture[{row.path}]", imgItem);
        txtLevel.Value = $"Lv.{DataHandler.GetPeerageLevel(row.openPeerage)}";
        groupGoods.Show(row.rewards);
    }

    protected override void Copied(CopyMap map) => picture = new LoadedPicture();

    protected override void Destroyed() => picture.Release();
}
