/*
 * Numbers the ways of spending goods, partly in step with eGoodsGet: Shop is 11 and GachaWeapon
 * 1031 in both.
 */
namespace XemDataFormat;

/// <summary>What goods were spent on.</summary>
public enum eGoodsUse
{
    Test = -1,
    None = 0,
    Shop = 11,
    CharacterLevel = 20,
    WeaponLevel = 31,
    CostumeLevel = 32,
    RelicLevel = 33,
    ComradeLevel = 34,
    Dungeon = 90,
    ThemeDg = 91,
    GachaWeapon = 1031,
    GachaCostume = 1032,
    GachaRelic = 1033,
    GachaComrade = 1034,
    Pvp = 1201,
}
