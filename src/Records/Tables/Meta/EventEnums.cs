namespace XemDataFormat;

/// <summary>A set of weekdays.</summary>
[Flags]
public enum fDays
{
    None = 0,
    Sunday = 1,
    Monday = 2,
    Tuesday = 4,
    Wednesday = 8,
    Thursday = 16,
    Friday = 32,
    Saturday = 64,
    All = 127,
}

/// <summary>The values that events scale.</summary>
public enum eEventType
{
    Default = -1,
    None = 0,
    StageGold = 700000,
    GoldDgReward = 902000,
    SoulDgReward = 905000,
    ProteinDgReward = 906000,
    RelicDgReward = 907000,
    RelicReward = 330000,
    SoulReward = 340000,
    WeaponGachaExp = 310001,
    CostumeGachaExp = 320001,
    ComradeGachaExp = 340001,
    WeaponGachaRate = 310002,
    CostumeGachaRate = 320002,
    ComradeGachaRate = 340002,
    RaidReward = 401700,
    PvpReward = 401790,
}

/// <summary>The screens that a banner can open.</summary>
public enum eMoveType
{
    Default = -1,
    None = 0,
    Stage = 7,
    Rein = 20,
    Weapon = 31,
    Costume = 32,
    Relic = 33,
    Comrade = 34,
    Gacha = 40,
    Dungeon = 90,
    ShopDia = 121,
    ShopItem = 122,
    ShopPackage = 123,
    Pass = 124,
    ShopPve = 125,
    ShopPvp = 126,
    ShopPeerage = 127,
    ShopComrade = 128,
    ShopRelic = 129,
    Raid = 170,
    Pvp = 179,
    ThemeDg = 190,
    Event = 999,
}
