namespace SpiltInk;

/// <summary>A skin in the wardrobe. Its one button wears it, buys it, or leads to the letter that holds it.</summary>
public class VelmoraSkinUIItem : ListCell
{
    LoadedPicture picture = new();
    dSkin? skin;
    Action? press;

    [Scene] readonly Image imgSkinCard = null!;
    [Scene] readonly Sprite normalSkin = null!;
    [Scene] readonly Sprite specialSkin = null!;
    [Scene] readonly Sprite limitSkin = null!;
    [Scene] readonly Image imgSkin = null!;
    [Scene] readonly Text txtVelmoraSkinName = null!;
    [Scene] readonly Button btnBuyorEquip = null!;
    [Scene] readonly Image imgSkinOnBtn = null!;
    [Scene] readonly Text txtVelmoraSkinBtn = null!;
    [Scene] readonly Image imgBtnValue = null!;
    [Scene] readonly Sprite sprAds = null!;
    [Scene] readonly SceneObject goSkinLock = null!;
    [Scene] readonly SceneObject goWorn = null!;

    public static string? PictureOf(dSkin? skin) => skin == null ? null : $"VelmosaSkinImg[{skin.path}]";

    public void SetData(dSkin data)
    {
        skin = data;
        txtVelmoraSkinName.Value = LocalizationText.GetText(data.name);
        picture.Load(PictureOf(data), imgSkin);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        if (skin == null)
        {
            return;
        }
        var isOwned = DataHandler.GetSkinPlay(skin.id) != null;
        var isWorn = isOwned && DataHandler.CurSkin() == skin.id;
        var row = DataHandler.GetShop(DataHandler.GetSkinShopId(skin.name));
        var isBought = row != null && DataHandler.GetShopBuyCount(row.id) > 0;
        imgSkinCard.Sprite = row?.priceType switch
        {
            null or eGoods.Dia or eGoods.AdsA or eGoods.AdsB or eGoods.AdsC => normalSkin,
            eGoods.Cash => specialSkin,
            _ => limitSkin,
        };
        goWorn.SetActive(isWorn);
        btnBuyorEquip.Object.SetActive(!isWorn);
        goSkinLock.SetActive(!isOwned && !isBought);
        if (isOwned)
        {
            SetButton(eBtnType.Green, "all_equip", () => ShopManager.Instance.SkinEquip(skin.id));
        }
        else if (isBought)
        {
            SetButton(eBtnType.Yellow, "all_mail", MailManager.Instance.OpenMail);
        }
        else
        {
            SetPrice(row);
        }
    }

    public void Press() => press?.Invoke();

    protected override void Copied(CopyMap map) => picture = new LoadedPicture();

    protected override void Destroyed() => picture.Release();

    void SetPrice(dShop? row)
    {
        switch (row?.priceType)
        {
            case eGoods.Dia:
                SetButton(DataHandler.Dia < row.priceValue ? eBtnType.Gray : eBtnType.Blue, Price.Write(eGoods.Dia, row.priceValue), () => AskAndBuy(row), Global.GetGoodIcon(eGoods.Dia));
                break;
            case eGoods.Cash:
                SetButton(eBtnType.Purple, DataHandler.GetShopPriceCash(row.id), () => Buy(row));
                break;
            case eGoods.AdsA or eGoods.AdsB or eGoods.AdsC:
                SetButton(eBtnType.Green, "all_ads", () => Buy(row), sprAds);
                break;
            default:
                SetButton(eBtnType.Gray, "all_notbuy", null);
                break;
        }
    }

    /// <summary>Prices are no keys, and stand as they are.</summary>
    void SetButton(eBtnType face, string text, Action? action, Sprite? icon = null)
    {
        press = action;
        btnBuyorEquip.Interactable = action != null;
        imgSkinOnBtn.Sprite = Global.GetBtnImg(face);
        txtVelmoraSkinBtn.Value = LocalizationText.GetText(text);
        imgBtnValue.Object.SetActive(icon != null);
        imgBtnValue.Sprite = icon;
    }

    static void Buy(dShop row) => ShopManager.Instance.BuyShopItem(eShopType.VelmoraSkin, row.id);

    /// <summary>Whoever can't pay is told so by the shop.</summary>
    static void AskAndBuy(dShop row)
    {
        if (DataHandler.Dia < row.priceValue)
        {
            Buy(row);
            return;
        }
        MainUIManager.Instance.OpenPopup2Button(
            FormatString.Text("msg_presetbuy", Price.Write(eGoods.Dia, row.priceValue)), () => Buy(row), null,
            LocalizationText.GetText("all_buy"), LocalizationText.GetText("all_cancel"), igoods: 0);
    }
}
