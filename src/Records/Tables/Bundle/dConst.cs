namespace XemDataFormat;

/// <summary>The tuning constants of the game; rates are in millionths, and an area with a stage names the point of the stage road that opens a feature.</summary>
public class dConst : SerializationBase
{
    public const int RateMax = 1000000;
    public const int RateRound0 = 5000;
    public const int RateRound1 = 50000;
    public const float RateDivideFloat = 1000000.0f;
    public const int RateDivideInt = 10000;
    public const int RateDivideInt1 = 1000;
    public const int RateDivideInt2 = 100;
    public const int BossClearRewDivide = 10;
    public const int SkillCount = 5;
    public const int ShopItemCnt = 4;

    // Battle: critical hits, fever, boss clocks (seconds).
    public int criticalRateBase = 10000;
    public int criticalPowerBase = 100000;
    public int feverOpenArea = 1;
    public int feverOpenStage = 6;
    public float feverTimeBase = 5.0f;
    public long feverPowerBase = 5000000;
    public int feverStepMax = 1000;
    public int feverStepUp = 10;
    public float battleTimeBoss;
    public float battleTimeAreaBoss;

    // Reinforcement of weapons, costumes and relics.
    public int weaponRateBase = 1000000;
    public int weaponRateDec = 10000;
    public int weaponRateMin = 10000;
    public int weaponFailRateUp = 10000;
    public int weaponFailRateMax = 1000000;
    public int weaponMaxLv = 20;
    public int weaponComposePrice = 5;
    public int costumeRateBase = 1000000;
    public int costumeRateDec = 10000;
    public int costumeRateMin = 10000;
    public int costumeFailRateUp = 10000;
    public int costumeFailRateMax = 1000000;
    public int costumeMaxLv = 20;
    public int costumeComposePrice = 5;
    public int relicRateBase = 1000000;
    public int relicRateDec = 10000;
    public int relicRateMin = 10000;
    public int relicFailRateUp = 10000;
    public int relicFailRateMax = 1000000;
    public int relicLevelUpPrice1 = 1;
    public int relicLevelUpPrice2 = 1;
    public int relicLevelUpPrice3Min;
    public int relicLevelUpPrice3Up = 1;
    public int relicLevelUpPrice3Min2 = 100;
    public int relicLevelUpPrice3Up2 = 5;
    public int relicLevelUpPrice3Max = 200;
    public int relicDecomposeStone = 5;

    // Ad buffs (minutes and values) and the gold box.
    public int buffOpenArea = 1;
    public int buffOpenStage = 15;
    public int buffAtkMin = 15;
    public int buffAtkValue = 3000000;
    public int buffGoldMin = 15;
    public int buffGoldValue = 2000000;
    public int buffCrtPowMin = 15;
    public int buffCrtPowValue = 2000000;
    public int goldBoxRate = 10000;
    public int goldBoxTime = 5;
    public int goldBoxReward = 1000000;
    public int goldBoxRewardAds = 3000000;

    // The stage road and where growth opens on it.
    public int muscleOpenArea;
    public int muscleOpenStage;
    public int awakeOpenArea;
    public int awakeOpenStage;
    public int maxArea = 2;
    public int maxStage = 10;

    // Gacha: where it opens, diamond prices for 1, 11 and 55 draws, ad draws a day.
    public int gachaAreaWeapon;
    public int gachaStageWeapon;
    public int gachaAreaCostume;
    public int gachaStageCostume;
    public int gachaAreaRelic;
    public int gachaStageRelic = 1;
    public int gachaAreaComrade;
    public int gachaStageComrade;
    public int gachaPriceWeapon1 = 50;
    public int gachaPriceWeapon11 = 500;
    public int gachaPriceWeapon55 = 2500;
    public int gachaPriceCostume1 = 50;
    public int gachaPriceCostume11 = 500;
    public int gachaPriceCostume55 = 2500;
    public int gachaPriceRelic1 = 50;
    public int gachaPriceRelic11 = 500;
    public int gachaPriceRelic55 = 2500;
    public int gachaPriceComrade1 = 100;
    public int gachaPriceComrade11 = 1000;
    public int gachaPriceComrade55 = 5000;
    public int gachaAdsTime = 900;
    public int gachaAdsWeapon = 5;
    public int gachaAdsCostume = 5;
    public int gachaAdsRelic = 5;
    public int gachaAdsComrade = 5;

    // Companion party slots: the area and the peerage that open each.
    public int[] partyOpenAreas = [0, 5, 10];
    public int[] partyOpenPeerages = [0, 202015, 202021];

    // PvP.
    public bool isOpenPvp;
    public int pvpOpenArea;
    public int pvpOpenStage;
    public int pvpJoinFree;
    public int initPoint;

    // Raid (times in seconds).
    public bool raidEnable;
    public int raidOpenArea;
    public int raidOpenStage;
    public int raidOpenPeerage;
    public int raidBgId;
    public int joinUserMax;
    public int spawnFreeMax;
    public int spawnPaidMax;
    public int spawnPaidValue;
    public int joinFreeMax;
    public int joinPaidValue;
    public eGoods raidPromoteType;
    public int raidPromoteValue;
    public int raidTimeRemain;
    public int raidTimePlay;
    public int raidTimeReady;
    public int raidRankBonusMax;
    public int raidRankBonusDec;
    public int raidHostBonus;
    public int raidFullBonus;

    // Theme dungeons.
    public bool isThemeDgOn;
    public int themeDgOpenArea;
    public int themeDgOpenStage;
    public int themeDgBattleTime;
    public int themeDgBonusLv;
    public int themeDgBonusPoint;
    public int themeDgBonusPointLv;

    // Diamond prices of single services.
    public int openPricePreset4 = 1000;
    public int openPricePreset5 = 2000;
    public int playerNamePrice = 3000;

    // Offline gold: a multiple of the best stage's gold for each minute, capped in time.
    public int offlineReward = 15;
    public int offlineMaxTime = 14400;

    // Automatic companion battle.
    public int autoComradeOpenArea = 2;
    public int autoComradeOpenStage = 10;

    // Bridge mode.
    public bool isOpenBridge;
    public int bridgeOpenAreaPrac;
    public int bridgeOpenStagePrac;
    public int bridgeOpenArea;
    public int bridgeOpenStage;
}
