namespace SpiltInk;

/// <summary>What tells weapons and costumes apart for their requests.</summary>
/// <param name="Kind">Their kind of ids.</param>
/// <param name="Dress">Shows one of them on the hero in the battle.</param>
sealed record GearNames(
    int Kind, string ForGold, string ForDiamonds, string Merge, string MergeAll, string Wear, string Show,
    eCondition Tried, eCondition Raised, eCondition Merged, eGoodsUse Price, Action<int> Dress)
{
    public static readonly GearNames Weapons = new(
        IdPreset.Weapon, UrlApi.WeaponRein1, UrlApi.WeaponRein2, UrlApi.WeaponCompose, UrlApi.WeaponComposeAll, UrlApi.WeaponSet, UrlApi.WeaponView,
        eCondition.WeaponReinTry, eCondition.WeaponReinSucc, eCondition.WeaponCompose, eGoodsUse.WeaponLevel, CreatureHandler.SetOstWeapon);

    public static readonly GearNames Costumes = new(
        IdPreset.Costume, UrlApi.CostumeRein1, UrlApi.CostumeRein2, UrlApi.CostumeCompose, UrlApi.CostumeComposeAll, UrlApi.CostumeSet, UrlApi.CostumeView,
        eCondition.CostumeReinTry, eCondition.CostumeReinSucc, eCondition.CostumeCompose, eGoodsUse.CostumeLevel, CreatureHandler.SetOstCostume);
}
