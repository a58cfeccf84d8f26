namespace SpiltInk;

/// <summary>Opens (true) and closes the screens.</summary>
public partial class MainUIManager
{
    public void GachaOnOff(bool onoff)
    {
    }

    public void ShopOnOff(bool onoff)
    {
    }

    public void SkinOnOff(bool onoff)
    {
    }

    public void SettingOnOff(bool onoff)
    {
    }

    public void OfflineOnOff(bool onoff)
    {
    }

    public void MonsterOnOff(bool onoff)
    {
    }

    public void ReinforceOnOff(bool onoff)
    {
    }

    public void ClothesOnOff(bool onoff)
    {
    }

    public void WeaponOnOff(bool onoff)
    {
    }

    public void RelicOnOff(bool onoff)
    {
    }

    public void DungeonOnOff(bool onoff)
    {
    }

    public void ComradeOnOff(bool onoff)
    {
    }

    public void MapMoveOnOff(bool onoff)
    {
    }

    public void MapMoveOnOff(bool onoff, bool bmap, bool bcheckboss)
    {
    }

    /// <summary>Opens a page of the shop, and remembers the screen that follows it.</summary>
    public bool GoToShop(eShopType shoptype, eMoveType returntype) => false;

    public void GoToShopType(int ishoptype) => GoToShop((eShopType)ishoptype, eMoveType.None);

    /// <summary>What a button answers whose screen is still to be made.</summary>
    public void NotOpenYet() => OpenToastCenter(LocalizationText.GetText("msg_notopencon_01"), 2);
}
