/*
 * Numbers the conditions within the block that starts at IdPreset.Condition, 400000. JSON carries
 * a field of this type as its number, so renumbering a member changes what records already written
 * mean. The values are explicit, so moving a line changes nothing.
 */
namespace XemDataFormat;

/// <summary>What quests, achievements, missions and passes measure.</summary>
/// <remarks>The hundreds name the activity; within one, the last digit 0, 1 and 2 mean tried, succeeded and failed.</remarks>
public enum eCondition
{
    Test = -1,
    None = 0,

    /// <summary>
    /// In this group the last digit merely counts up; 400001 and 400002 don't mean succeeded and
    /// failed.
    /// </summary>
    AdsShow = 400001,
    PlayTime = 400002,
    AreaClear = 400003,
    StageClear = 400004,
    QuestComplete = 400005,
    CompDailyQuest = 400006,
    CompWeeklyQuest = 400007,
    AutoBattle = 400008,
    StageGold = 400009,

    CharReinSucc = 400101,
    /// <summary>
    /// The last three digits match the skill ids of IdPreset: Skill_Skill1Rate is 201111, and its
    /// condition is 400111.
    /// </summary>
    Skill1RateReinSucc = 400111,
    Skill1PowerReinSucc = 400112,
    Skill2RateReinSucc = 400121,
    Skill2PowerReinSucc = 400122,
    Skill3RateReinSucc = 400131,
    Skill3PowerReinSucc = 400132,
    Skill4RateReinSucc = 400141,
    Skill4PowerReinSucc = 400142,
    Skill5RateReinSucc = 400151,
    Skill5PowerReinSucc = 400152,

    Peerage = 400201,

    CharAllReinSucc = 400301,

    /// <summary>
    /// The tens follow the item bases, 31 for Weapon at 310000 up to 34 for Comrade at 340000. Last
    /// digits 3, 4 and 5 stand for compose, set and view.
    /// </summary>
    WeaponReinTry = 400310,
    WeaponReinSucc = 400311,
    WeaponReinFail = 400312,
    WeaponCompose = 400313,
    WeaponSet = 400314,
    WeaponView = 400315,

    CostumeReinTry = 400320,
    CostumeReinSucc = 400321,
    CostumeReinFail = 400322,
    CostumeCompose = 400323,
    CostumeSet = 400324,
    CostumeView = 400325,

    RelicReinTry = 400330,
    RelicReinSucc = 400331,
    RelicReinFail = 400332,

    ComradeReinTry = 400340,
    ComradeReinSucc = 400341,
    ComradeSet = 400344,

    GachaWeapon = 400610,
    GachaCostume = 400620,
    GachaRelic = 400630,
    GachaComrade = 400640,

    MonsterKill = 400711,
    EpicTry = 400720,
    EpicSucc = 400721,
    EpicFail = 400722,
    BossTry = 400730,
    BossSucc = 400731,
    BossFail = 400732,

    DgTry = 400900,
    DgSucc = 400901,
    DgFail = 400902,

    /// <summary>
    /// The tens digit is that of the dungeon's base: DungeonEquip at 904000 has 400940 to 400942.
    /// </summary>
    DgTowerTry = 400910,
    DgTowerSucc = 400911,
    DgTowerFail = 400912,
    DgGoldTry = 400920,
    DgGoldSucc = 400921,
    DgGoldFail = 400922,
    DgDiaTry = 400930,
    DgDiaSucc = 400931,
    DgDiaFail = 400932,
    DgEquipTry = 400940,
    DgEquipSucc = 400941,
    DgEquipFail = 400942,
    DgSoulTry = 400950,
    DgSoulSucc = 400951,
    DgSoulFail = 400952,
    DgProteinTry = 400960,
    DgProteinSucc = 400961,
    DgProteinFail = 400962,
    DgRelicTry = 400970,
    DgRelicSucc = 400971,
    DgRelicFail = 400972,

    PveTry = 401700,
    PveWin = 401701,
    PveLose = 401702,

    PvpTry = 401790,
    PvpWin = 401791,
    PvpLose = 401792,

    ThemeDgTry = 401900,
    ThemeDgWin = 401901,
    ThemeDgLose = 401902,
}
