namespace SpiltInk;

/// <summary>Opens (true) and closes the screens.</summary>
public partial class MainUIManager
{
    public void GachaOnOff(bool onoff) => OnOffLater(onoff);

    public void ShopOnOff(bool onoff) => OnOffLater(onoff);

    public void SkinOnOff(bool onoff) => OnOffLater(onoff);

    public void SettingOnOff(bool onoff)
    {
    }

    public void OfflineOnOff(bool onoff)
    {
    }

    public void MonsterOnOff(bool onoff) => OnOffLater(onoff);

    public void ReinforceOnOff(bool onoff)
    {
    }

    public void ClothesOnOff(bool onoff) => OnOffLater(onoff);

    public void WeaponOnOff(bool onoff) => OnOffLater(onoff);

    public void RelicOnOff(bool onoff) => OnOffLater(onoff);

    public void DungeonOnOff(bool onoff) => OnOffLater(onoff);

    public void ComradeOnOff(bool onoff) => OnOffLater(onoff);

    public void MapMoveOnOff(bool onoff) => OnOffLater(onoff);

    public void MapMoveOnOff(bool onoff, bool bmap, bool bcheckboss) => OnOffLater(onoff);

    /// <summary>Opens a page of the shop, and remembers the screen that follows it.</summary>
    public bool GoToShop(eShopType shoptype, eMoveType returntype)
    {
        NotOpenYet();
        return false;
    }

    public void GoToShopType(int ishoptype) => GoToShop((eShopType)ishoptype, eMoveType.None);

    /// <summary>What a button answers whose screen is still to be made.</summary>
    public static void NotOpenYet() => Present?.OpenToastCenter(LocalizationText.GetText("msg_notopencon_01"), 2);

    public void MenuPanelOnOff(bool onoff)
    {
    }

    /// <summary>The menu button.</summary>
    public void MenuPanelOnoff()
    {
    }

    public void JustMenuPanelOff()
    {
    }

    public void GachaPunchOnOff(bool onoff)
    {
    }

    public void MapAreaChange()
    {
    }

    public void CloseMap()
    {
    }

    public bool IsReinforceOpen() => false;

    public bool IsClothesOpen() => false;

    public bool IsWeaponOpen() => false;

    public bool IsRelicOpen() => false;

    public bool IsShopOpen() => false;

    public bool IsGachaOpen() => false;

    /// <summary>True while anything but the bare battle is open.</summary>
    public bool AnyUIOpenCheck() => false;

    static void OnOffLater(bool onoff)
    {
        if (onoff)
        {
            NotOpenYet();
        }
    }
}
