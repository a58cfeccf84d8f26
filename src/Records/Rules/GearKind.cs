namespace XemDataFormat;

/// <summary>The constants by which one kind of item is reinforced and composed.</summary>
public readonly record struct GearKind(
    int RateBase, int RateDec, int RateMin, int FailRateUp, int FailRateMax, int MaxLevel, int ComposePrice)
{
    public static GearKind Weapon(dConst constants) => new(
        constants.weaponRateBase, constants.weaponRateDec, constants.weaponRateMin,
        constants.weaponFailRateUp, constants.weaponFailRateMax, constants.weaponMaxLv, constants.weaponComposePrice);

    public static GearKind Costume(dConst constants) => new(
        constants.costumeRateBase, constants.costumeRateDec, constants.costumeRateMin,
        constants.costumeFailRateUp, constants.costumeFailRateMax, constants.costumeMaxLv, constants.costumeComposePrice);

    /// <summary>Relics follow the same rates, but carry their own level caps and are not composed.</summary>
    public static GearKind Relic(dConst constants) => new(
        constants.relicRateBase, constants.relicRateDec, constants.relicRateMin,
        constants.relicFailRateUp, constants.relicFailRateMax, int.MaxValue, int.MaxValue);
}
