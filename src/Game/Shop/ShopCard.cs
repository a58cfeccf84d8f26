namespace SpiltInk;

/// <summary>What all cards of the shop show: the picture and name of a row, its price, its limit, and why it can't be bought now.</summary>
public abstract class ShopCard : ListCell
{
    [Scene] protected readonly Image imgItem = null!;
    [Scene] protected readonly Text txtName = null!;
    [Scene] readonly SceneObject goSale = null!;
    [Scene] readonly Text txtSale = null!;
    [Scene] readonly Text txtLimit = null!;
    [Scene] readonly Button btnBuy = null!;
    [Scene] readonly Image imgBtnBuy = null!;
    [Scene] readonly Image imgPriceIcon = null!;
    [Scene] readonly Sprite sprVideo = null!;
    [Scene] readonly Text txtPrice = null!;
    [Scene] readonly SceneObject goBuyed = null!;
    [Scene] readonly Text txtBuyed = null!;
    [Scene] readonly SceneObject goLocked = null!;
    [Scene] readonly Text txtLocked = null!;

    public eShopType ShopType { get; private set; }

    public int Index { get; private set; } = -1;

    /// <summary>Id of the row.</summary>
    public int Key { get; private set; } = -1;

    /// <summary>The text that tells how much one gains.</summary>
    protected abstract string SaleText { get; }

    public void SetData(eShopType shoptype, int index)
    {
        (ShopType, Index) = (shoptype, index);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        if (DataHandler.GetShop(DataHandler.GetShopKey(ShopType, Index)) is { } row)
        {
            SetInfo(row);
        }
    }

    public void SetInfo(dShop row)
    {
        (ShopType, Key) = (row.shopType, row.id);
        txtName.Value = LocalizationText.GetText(row.name);
        goSale.SetActive(row.saleRate > 0);
        txtSale.Value = FormatString.Text(SaleText, row.saleRate);
        txtLimit.Value = FormatString.GetLimit(row, DataHandler.GetShopBuyCount(row.id));
        ShowContent(row);
        ShowPrice(row);
        ShowCover(row);
    }

    /// <summary>What the buy button does.</summary>
    public void BuyItem() => Buy();

    protected virtual void Buy() => ShopManager.Instance.BuyShopItem(ShopType, Key);

    protected abstract void ShowContent(dShop row);

    void ShowPrice(dShop row)
    {
        var isCash = row.priceType == eGoods.Cash;
        var isVideo = ShopRules.IsForVideo(row);
        var isShort = !isCash && !isVideo && DataHandler.GetGoods(row.priceType) < row.Price;
        imgPriceIcon.Object.SetActive(!isCash);
        imgPriceIcon.Sprite = isVideo ? sprVideo : Global.GetGoodIcon(row.priceType);
        imgBtnBuy.Sprite = Global.GetBtnImg(isCash ? eBtnType.Purple : isVideo ? eBtnType.Green : isShort ? eBtnType.Gray : eBtnType.Blue);
        txtPrice.Color = Price.ColorOf(!isShort);
        txtPrice.Value = isCash ? DataHandler.GetShopPriceCash(row.id)
            : isVideo ? LocalizationText.GetText("all_ads")
            : Price.Write(row.priceType, row.Price);
    }

    /// <summary>What has begun anew meanwhile is sold again when the new catalogue has come.</summary>
    void ShowCover(dShop row)
    {
        var isOpen = DataHandler.IsOpenShop(row);
        var isLeft = !ShopRules.IsLimited(row) || DataHandler.GetShopBuyCount(row.id) < row.limitCount;
        btnBuy.Object.SetActive(isOpen && isLeft);
        goBuyed.SetActive(isOpen && !isLeft);
        goLocked.SetActive(!isOpen);
        txtBuyed.Value = LocalizationText.GetText(ShopRules.IsForVideo(row) ? "all_watched" : "all_buyed");
        txtLocked.Value = FormatString.GetOpenCondition(row.openArea, row.openStage, row.openPeerage);
    }
}
