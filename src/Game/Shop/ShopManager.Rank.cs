namespace SpiltInk;

/// <summary>What the rank panel sells: the free box of the player's own rank, and the gift of the rank that is looked at.</summary>
public partial class ShopManager
{
    /// <summary>On the box, and on the player's emblem on the main screen.</summary>
    [Scene] readonly SceneObject[] goBadgePeerage = [];
    [Scene] readonly Button btnPeerageTaxBox = null!;
    [Scene] readonly SceneObject goPeerageTaxTime = null!;
    [Scene] readonly Text txtPeerageTaxTime = null!;

    [Scene] readonly Button btnPeerageBuy = null!;
    [Scene] readonly Text txtPeerageBuy = null!;
    [Scene] readonly Text txtPeeragePrice = null!;
    [Scene] readonly SceneObject goPeerageSale = null!;
    [Scene] readonly Text txtPeerageSale = null!;
    [Scene] readonly GoodsSimpleItem[] goodsPeerage = [];

    int iCurPeerageIndex = -1;

    static int TaxBox => DataHandler.GetShopKey(eShopType.TaxBox, DataHandler.GetPeerageLevel(DataHandler.PlayData.peerage) - 1);

    /// <summary>Shows whether the box can be taken, or how long it stays closed.</summary>
    public void SetTaxBox()
    {
        if (DataHandler.GetShop(TaxBox) is not { } row || DataHandler.GetShopPlayLimit(row.id) is not { } limit)
        {
            return;
        }
        var isOpen = DataHandler.MayBuy(row);
        btnPeerageTaxBox.Interactable = isOpen;
        Array.ForEach(goBadgePeerage, badge => badge.SetActive(isOpen));
        goPeerageTaxTime.SetActive(!isOpen);
        txtPeerageTaxTime.Value = isOpen ? "00:00" : FormatString.GetTimeStringMin(limit.refreshAt);
    }

    /// <summary>Shows the gift of a rank; one without a gift leaves the last one in sight.</summary>
    public void SetPeerageItem(int ipeerageindex)
    {
        if (DataHandler.GetShop(DataHandler.GetShopKey(eShopType.Peerage, ipeerageindex)) is not { } row)
        {
            return;
        }
        iCurPeerageIndex = ipeerageindex;
        txtPeeragePrice.Value = FormatString.Text("peerageshop_saleparice", DataHandler.GetShopPriceCash(row.id));
        goPeerageSale.SetActive(row.saleRate > 0);
        txtPeerageSale.Value = FormatString.Text("all_salerate", row.saleRate);
        for (var i = 0; i < goodsPeerage.Length; i++)
        {
            goodsPeerage[i].SetGoods(row.rewards.At(i));
        }
        var (isReached, mayBuy) = (DataHandler.PlayData.peerage >= row.openPeerage, DataHandler.MayBuy(row));
        btnPeerageBuy.Interactable = isReached && mayBuy;
        txtPeerageBuy.Value = LocalizationText.GetText(!isReached ? "all_notbuy" : mayBuy ? "all_buy" : "all_buycomp");
    }

    /// <summary>Takes the free box of the player's rank.</summary>
    public void BtnGetTax() => BuyShopItem(eShopType.TaxBox, TaxBox);

    /// <summary>Buys the gift that is shown.</summary>
    public void BtnBuyPeerage() => BuyShopItem(eShopType.Peerage, DataHandler.GetShopKey(eShopType.Peerage, iCurPeerageIndex));
}
