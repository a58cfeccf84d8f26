namespace SpiltInk;

/// <summary>Weapons and costumes.</summary>
public class EquipUIManager : Singleton<EquipUIManager>
{
    public void Init()
    {
    }

    public void SetWeaponItem()
    {
    }

    public void SetClothesItem()
    {
    }

    public void SetBadge()
    {
    }

    public void OffBadgeWeapon()
    {
    }

    public void OffBadgeCostume()
    {
    }

    public void FlagUpdateWeapon(bool bnewitem)
    {
    }

    public void FlagUpdateCostume(bool bnewitem)
    {
    }

    /// <summary>Lets the list show the best weapon when it is next opened.</summary>
    public void SetWeaponScrollPos()
    {
    }

    public void SetCostumeScrollPos()
    {
    }

    public void CheckFirstScrollPos()
    {
    }

    public void RefreshScroll()
    {
    }

    public void UpdateWeaponUIItem()
    {
    }

    public void UpdateClothesUIItem()
    {
    }

    public void SetOstWeaponTutorial()
    {
    }
}
