/*
 * Numbers the sources of gained goods; JSON carries a field of this type as its number, so a
 * renumbered member changes what records already written mean.
 */
namespace XemDataFormat;

/// <summary>What goods were gained from.</summary>
public enum eGoodsGet
{
    Test = -1,
    None = 0,
    Stage = 1,
    Boss = 2,
    Shop = 11,
    Pass = 12,
    Offline = 13,
    Relic = 33,
    Comrade = 34,
    Dungeon = 90,
    ThemeDg = 91,
    Gacha = 1030,
    GachaWeapon = 1031,
    GachaCostume = 1032,
    GachaRelic = 1033,
    GachaComrade = 1034,
    DailyQuest = 1101,
    WeeklyQuest = 1102,
    Achieve = 1103,
    Mission = 1104,
    Pvp = 1201,
    PvpPraise = 1202,
    GoldBox = 2000,
    Buff = 2010,
    Mail = 99999,
}
