namespace SpiltInk;

/// <summary>Weapons and costumes.</summary>
public class EquipUIManager : Singleton<EquipUIManager>
{
    [Scene] readonly GearScreen weaponScreen = null!;
    [Scene] readonly GearScreen clothesScreen = null!;

    /// <summary>Badges on the main screen: there is something to do that the player hasn't looked at.</summary>
    [Scene] readonly SceneObject goBadgeWeapon = null!;
    [Scene] readonly SceneObject goBadgeCostume = null!;

    public GearRequests Weapons { get; private set; } = null!;

    public GearRequests Costumes { get; private set; } = null!;

    public void Init() => SetBadge();

    public void SetWeaponItem() => weaponScreen.Init();

    public void SetClothesItem() => clothesScreen.Init();

    public void SetBadge()
    {
        goBadgeWeapon.SetActive(Weapons.HasNews);
        goBadgeCostume.SetActive(Costumes.HasNews);
    }

    /// <summary>Puts on what the tutorial's draw has brought.</summary>
    public void SetOstWeaponTutorial() => Weapons.WearFirstDrawn();

    public void SetOstWeaponReset() => Weapons.TakeOff();

    public void SetOstClothesReset() => Costumes.TakeOff();

    protected override void Created()
    {
        Weapons = new GearRequests(GearNames.Weapons);
        Costumes = new GearRequests(GearNames.Costumes);
    }
}
