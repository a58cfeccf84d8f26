namespace SpiltInk;

/// <summary>
/// Costume and weapon of one hero's figure. It holds the pictures that the figure shows: taking something off changes
/// only the key, and what is still drawn is given back when something else replaces it.
/// </summary>
sealed class OstWardrobe(Skeleton skeleton)
{
    CostumeSTO? costume;
    WeaponSTO? weapon;

    public int CostumeKey { get; private set; } = IdPreset.None;

    public int WeaponKey { get; private set; } = IdPreset.None;

    public void WearCostume(int key)
    {
        if (key == CostumeKey)
        {
            return;
        }
        if (Global.GetCostumeSTO(key) is not { } next)
        {
            CostumeKey = IdPreset.None;
            return;
        }
        var old = costume;
        (CostumeKey, costume) = (key, next);
        skeleton.Figure = next.CostumeSkeletonData ?? skeleton.Figure;
        if (WeaponKey == IdPreset.None)
        {
            DropWeapon();
        }
        ShowWeapon();
        Global.UnloadCostumeSTO(old);
    }

    public void WearWeapon(int key)
    {
        if (key == WeaponKey)
        {
            return;
        }
        if (Global.GetWeaponSTO(key) is not { } next)
        {
            WeaponKey = IdPreset.None;
            return;
        }
        var old = weapon;
        (WeaponKey, weapon) = (key, next);
        ShowWeapon();
        Global.UnloadWeaponSTO(old);
    }

    /// <summary>Puts the weapon's pictures onto the figure; every slot that shows the same part follows.</summary>
    public void ShowWeapon()
    {
        if (weapon == null)
        {
            return;
        }
        var skin = new FigureSkin();
        foreach (var (part, sprite) in weapon.WeaponSpriteDic)
        {
            var place = Array.Find(Ostrel.equippables, place => place.ostWeaponParts == part);
            if (place != null)
            {
                skin.Set(place.slot, place.templateAttachment, sprite);
            }
        }
        skeleton.SetSkin(skin);
    }

    /// <summary>Gives everything back; the figure shows the bare rig.</summary>
    public void Empty()
    {
        DropWeapon();
        Global.UnloadCostumeSTO(costume);
        costume = null;
        WeaponKey = CostumeKey = IdPreset.None;
    }

    void DropWeapon()
    {
        skeleton.SetSkin(null);
        Global.UnloadWeaponSTO(weapon);
        weapon = null;
    }
}
