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
