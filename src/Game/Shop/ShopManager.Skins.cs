namespace SpiltInk;

/// <summary>Velmora's wardrobe: what she wears, and all that she could wear.</summary>
public partial class ShopManager
{
    [Scene] readonly RecycleVelmoraSkinViewController skins = null!;
    [Scene] readonly Image imgNowSkin = null!;
    [Scene] readonly Text txtNowSkin = null!;

    readonly LoadedPicture nowSkin = new();

    public void OpenSkin() => skins.Open();

    public void RefreshSkins()
    {
        var worn = DataHandler.GetSkin(DataHandler.CurSkin());
        txtNowSkin.Value = LocalizationText.GetText(worn?.name ?? "");
        nowSkin.Load(VelmoraSkinUIItem.PictureOf(worn), imgNowSkin);
        skins.Refresh();
    }

    public void CloseSkin() => nowSkin.Release();

    /// <summary>Dresses her at once; when the server doesn't agree, she puts the old one on again.</summary>
    public void SkinEquip(int key)
    {
        var former = DataHandler.CurSkin();
        if (WearSkin(key))
        {
            SvConnectManager.Instance.Send<pEquipSetViewDataReturn, pEquipSetViewDataReturn>(
                Errand.Ask, $"{UrlApi.SkinChange}{key}", new pEquipSetViewDataReturn { id = key }, static (_, _) => { }, (_, _) => WearSkin(former));
        }
    }

    protected override void Destroyed() => nowSkin.Release();

    static bool WearSkin(int key)
    {
        if (!DataHandler.ChangeSkin(key))
        {
            return false;
        }
        CreatureHandler.SetVelmoraSkin(key, Global.GetVelmoraSkinSTO(key));
        return true;
    }
}
