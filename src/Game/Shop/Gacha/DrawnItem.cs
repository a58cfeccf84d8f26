namespace SpiltInk;

/// <summary>A drawn item as its card shows it.</summary>
public readonly record struct DrawnItem(int Id, int Grade, int Star, bool IsNew)
{
    /// <summary>Looks at an item before it is added to the player's.</summary>
    public static DrawnItem Of(int id) => IdPreset.KindOf(id) switch
    {
        IdPreset.Weapon => Gear(id, DataHandler.GetWeapon(id), DataHandler.GetWeaponHave(id)),
        IdPreset.Costume => Gear(id, DataHandler.GetCostume(id), DataHandler.GetCostumeHave(id)),
        IdPreset.Comrade => new(id, DataHandler.GetComradeGrade(id), 0, !DataHandler.GetComradeHave(id)),
        _ => new(id, DataHandler.GetRelicGrade(id), 0, !DataHandler.GetRelicHave(id)),
    };

    static DrawnItem Gear(int id, GearRow? row, bool isOwned) => new(id, row?.grade ?? 1, row?.star ?? 1, !isOwned);
}
