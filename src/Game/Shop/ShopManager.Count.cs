namespace SpiltInk;

/// <summary>The question how many of something the player buys at once.</summary>
public partial class ShopManager
{
    [Scene] readonly Overlay goPnBuy = null!;
    [Scene] readonly Image imgBuyItem = null!;
    [Scene] readonly Image imgBuyPriceIcon = null!;
    [Scene] readonly Text txtBuyName = null!;
    [Scene] readonly Text txtBuyCount = null!;
    [Scene] readonly Text txtBuyItemCount = null!;
    [Scene] readonly Text txtBuyPrice = null!;

    /// <summary>The buttons that lead to fewer, and to more.</summary>
    [Scene] readonly Button[] btnsFewer = [];
    [Scene] readonly Button[] btnsMore = [];

    HeldBatch<int>? hold;
    int iBuyCount = 1;

    /// <summary>What is paid with one kind of goods and gives one kind of them can be bought many at a time.</summary>
    public static bool IsAvailBuyPopup(dShop row) =>
        row.rewards is [var reward]
        && IsCountable((eGoods)reward.rewardType)
        && IsCountable(row.priceType)
        && row.priceType is not (eGoods.DiaP or eGoods.DiaF or eGoods.GoldRate);

    public void BtnBuyMin() => SetBuyPopup(1);

    public void BtnBuyMax() => SetBuyPopup(GetBuyMaxCount());

    /// <summary>Steps up or down for as long as the button is held.</summary>
    public void HoldCount(int step)
    {
        ReleaseCount();
        hold = new HeldBatch<int>(goPnBuy)
        {
            Begin = () => step > 0 ? GetBuyMaxCount() : 1,
            CanStep = end => step > 0 ? iBuyCount < end : iBuyCount > end,
            Step = end => SetBuyPopup(step > 0 ? Math.Min(iBuyCount + step, end) : Math.Max(iBuyCount + step, end)),
        };
        hold.Press();
    }

    public void ReleaseCount() => hold?.Release();

    public void BtnBuyItem()
    {
        if (Buying is { IsUnderWay: false } purchase)
        {
            TryBuyShop(purchase, iBuyCount);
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
        SetBuyPopup(1);
        goPnBuy.Open();
    }

    void SetBuyPopup(int icount)
    {
        if (Buying is not { Row: var row })
        {
            return;
        }
        iBuyCount = icount;
        var price = (BigInteger)row.priceValue * icount;
        txtBuyCount.Value = FormatString.Fill("{0:#,0}", icount);
        txtBuyPrice.Value = row.priceType == eGoods.Gold ? Global.BigIntString1(price) : FormatString.Fill("{0:#,0}", price);
        txtBuyItemCount.Value = FormatString.GetRewardAmount(row.rewards[0], icount);
        var most = GetBuyMaxCount();
        Array.ForEach(btnsFewer, button => button.Interactable = icount > 1);
        Array.ForEach(btnsMore, button => button.Interactable = icount < most);
    }

    int GetBuyMaxCount() => Buying is { Row: var row } ? ShopRules.Most(row, DataHandler.GetShopBuyCount(row.id), DataHandler.GetGoods(row.priceType)) : 1;
}
