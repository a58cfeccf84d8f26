namespace SpiltInk;

/// <summary>The question how many of something the player buys at once.</summary>
public partial class ShopManager
{
    [Scene] readonly Overlay goPnBuy = null!;
    [Scene] readonly Image imgBuyItem = null!;
    [Scene] readonly Image imgBuyPriceIcon = null!;
    [Scene] readonly Text txtBuyName = null!;
    [Scene] readonly Text txtBuyItemCount = null!;
    [Scene] readonly Text txtBuyPrice = null!;
    [Scene] readonly CountPicker buyCount = null!;

    /// <summary>What is paid with one kind of goods and gives one kind of them can be bought many at a time.</summary>
    public static bool IsAvailBuyPopup(dShop row) =>
        row.rewards is [var reward]
        && IsCountable((eGoods)reward.rewardType)
        && IsCountable(row.priceType)
        && row.priceType is not (eGoods.DiaP or eGoods.DiaF or eGoods.GoldRate);

    public void BtnBuyMax() => buyCount.ShowMost();

    public void BtnBuyItem()
    {
        if (Buying is { IsUnderWay: false } purchase && SvConnectManager.Instance.MayBegin())
        {
            TryBuyShop(purchase, buyCount.Count);
            goPnBuy.Close();
        }
    }

    /// <summary>However the box or the offer goes: what wasn't bought there isn't being bought any more.</summary>
    public void LetGo()
    {
        if (Buying is { IsUnderWay: false })
        {
            ActionBuyProcessFinish();
        }
    }

    static bool IsCountable(eGoods kind) => kind is eGoods.Gold or eGoods.GoldRate || Purse.Has(kind);

    void OpenBuyPopup(dShop row)
    {
        txtBuyName.Value = LocalizationText.GetText(row.name);
        imgBuyItem.Sprite = Global.GetGoodSquare((eGoods)row.rewards[0].rewardType);
        imgBuyPriceIcon.Sprite = Global.GetGoodIcon(row.priceType);
        buyCount.Open(GetBuyMaxCount, SetBuyPopup);
        goPnBuy.Open();
    }

    void SetBuyPopup(int icount)
    {
        if (Buying is not { Row: var row })
        {
            return;
        }
        var price = row.Price * icount;
        txtBuyPrice.Value = Price.Write(row.priceType, price);
        txtBuyPrice.Color = Price.ColorOf(price <= DataHandler.GetGoods(row.priceType));
        txtBuyItemCount.Value = FormatString.GetRewardAmount(row.rewards[0], icount);
    }

    int GetBuyMaxCount() => Buying is { Row: var row } ? ShopRules.Most(row, DataHandler.GetShopBuyCount(row.id), DataHandler.GetGoods(row.priceType)) : 1;
}
