namespace SpiltInk;

/// <summary>
/// Holds every static table and the player's state for the whole run, and answers everything that is computed from them.
/// This file holds the state alone. A table is empty until it is loaded; records and single tables are missing until
/// the loading has ended, and only loaders ask for them before.
/// </summary>
public static partial class DataHandler
{
    static DataHandler() => RecordSaves.Connect();

    public static dConst Const { get; set; } = null!;

    public static Dictionary<int, dMonster> Monsters { get; } = [];

    /// <summary>Rows by area number.</summary>
    public static Dictionary<int, dArea> Areas { get; } = [];

    /// <summary>The highest area number of each map theme; the first theme stands at place 0.</summary>
    public static List<int> AreaTheme { get; } = [];

    /// <summary>Rows by area number, then stage number.</summary>
    public static Dictionary<int, Dictionary<int, dStage>> Stages { get; } = [];

    /// <summary>Story cartoons by map theme.</summary>
    public static Dictionary<int, List<dCartoon>> Cartoons { get; } = [];

    /// <summary>Place of an area's cartoon in its theme's list.</summary>
    public static Dictionary<int, int> CartoonAreaIndex { get; } = [];
    public static dBackground[] Bgs { get; set; } = [];
    public static Dictionary<int, int> BgIds { get; } = [];

    public static dLevelCount[] GachaLevels { get; set; } = [];
    public static dLevelComradeGachaCount[] GachaComradeLevels { get; set; } = [];
    public static dGachaRateReturn? GachaRate { get; set; }

    public static cPlay PlayData { get; set; } = null!;

    /// <summary>When the player was last here, as it was loaded: this run's saves don't move it.</summary>
    public static DateTime AwaySince { get; set; }
    public static cPlayGoods PlayGoods { get; set; } = null!;
    public static cPlayAd PlayAd { get; set; } = null!;
    public static cPlayRecordDaily PlayRecordDaily { get; set; } = null!;
    public static cPlayRecordWeekly PlayRecordWeekly { get; set; } = null!;
    public static cPlayRecordTotal PlayRecordTotal { get; set; } = null!;

    /// <summary>The player record on the device is later than the server's.</summary>
    public static bool bLoadLocalData { get; set; }

    public static dAttend[] Attends { get; set; } = [];
    public static cPlayAttend PlayAttend { get; set; } = new();
    public static dPeerage[] Peerages { get; set; } = [];
    public static Dictionary<int, int> PeerageIds { get; } = [];

    public static dSkin[] Skins { get; set; } = [];
    public static Dictionary<int, int> SkinIds { get; } = [];
    public static cSkinPlay SkinPlay { get; set; } = null!;

    /// <summary>Rows of the skin shop by their name, which is the skin's.</summary>
    public static Dictionary<string, dShop> SkinsInShop { get; set; } = [];

    public static dCharAttack[] CharAttacks { get; set; } = [];
    public static dSkill[] Skills { get; set; } = [];
    public static Dictionary<int, int> SkillIds { get; } = [];
    public static cSkillPlay SkillPlay { get; set; } = null!;

    /// <summary>The highest place in the table of a skill that can be unlocked.</summary>
    public static int iSkillOpenIndex { get; set; }

    /// <summary>Badge: a skill can be unlocked.</summary>
    public static bool bSkillNew { get; set; }

    /// <summary>Badge: a skill can be reinforced.</summary>
    public static bool bSkillRein { get; set; }
    public static dMuscle[] Muscles { get; set; } = [];
    public static Dictionary<int, int> MuscleIds { get; } = [];
    public static cMusclePlay MusclePlay { get; set; } = null!;
    public static dAwaken[] Awakens { get; set; } = [];
    public static Dictionary<int, int> AwakenIds { get; } = [];

    public static dWeapon[] Weapons { get; set; } = [];
    public static Dictionary<int, int> WeaponIds { get; } = [];
    public static cWeaponPlay WeaponPlay { get; set; } = null!;

    /// <summary>Place in the table of the best weapon owned.</summary>
    public static int iWeaponBestIndex { get; set; }

    /// <summary>Badge: a new best weapon has not been seen yet.</summary>
    public static bool bWeaponNew { get; set; }

    /// <summary>Compositions that the spare copies allow in all.</summary>
    public static int iWeaponComposeAvail { get; set; }

    public static dCostume[] Costumes { get; set; } = [];
    public static Dictionary<int, int> CostumeIds { get; } = [];
    public static cCostumePlay CostumePlay { get; set; } = null!;

    /// <summary>Place in the table of the best costume owned.</summary>
    public static int iCostumeBestIndex { get; set; }

    /// <summary>Badge: a new best costume has not been seen yet.</summary>
    public static bool bCostumeNew { get; set; }

    /// <summary>Compositions that the spare copies allow in all.</summary>
    public static int iCostumeComposeAvail { get; set; }

    public static dComrade[] Comrades { get; set; } = [];
    public static Dictionary<int, int> ComradeIds { get; } = [];
    public static cComradePlay ComradePlay { get; set; } = null!;
    public static dComradeSkill[] ComradeSkills { get; set; } = [];
    public static Dictionary<int, int> ComradeSkillIds { get; } = [];

    /// <summary>Sum of the levels of all owned companions.</summary>
    public static int ComradeTotalLevel { get; set; }

    /// <summary>The party presets as the server last confirmed them.</summary>
    public static pComradePresetPlay[] ComradePresetPlay { get; set; } = [];

    /// <summary>The same by place; one without a preset is empty. The companions' screen edits a copy of its own.</summary>
    public static cComradePresetPlaySub?[] ComradePresetPlaySub { get; set; } = [];

    /// <summary>Badge: a new companion has not been seen yet.</summary>
    public static bool bComradeNew { get; set; }

    public static dRelic[] Relics { get; set; } = [];
    public static Dictionary<int, int> RelicIds { get; } = [];
    public static cRelicPlay RelicPlay { get; set; } = null!;

    /// <summary>Badge: a new relic has not been seen yet.</summary>
    public static bool bRelicNew { get; set; }

    public static dTower Tower { get; set; } = null!;
    public static cTowerPlay TowerPlay { get; set; } = null!;

    /// <summary>The highest tower level that the player may play.</summary>
    public static int TowerMaxPlay { get; set; }
    public static dGoldDg GoldDg { get; set; } = null!;
    public static cGoldDgPlay GoldDgPlay { get; set; } = null!;
    public static dDiaDg DiaDg { get; set; } = null!;
    public static cDiaDgPlay DiaDgPlay { get; set; } = null!;
    public static dEquipDg EquipDg { get; set; } = null!;
    public static cEquipDgPlay EquipDgPlay { get; set; } = null!;
    public static dSoulDg SoulDg { get; set; } = null!;
    public static cSoulDgPlay SoulDgPlay { get; set; } = null!;
    public static dProteinDg ProteinDg { get; set; } = null!;
    public static cProteinDgPlay ProteinDgPlay { get; set; } = null!;
    public static dRelicDg RelicDg { get; set; } = null!;
    public static cRelicDgPlay RelicDgPlay { get; set; } = null!;

    /// <summary>Badge of the dungeons.</summary>
    public static bool bDgNew { get; set; }
    public static dThemeDg[] ThemeDgs { get; set; } = [];
    public static cThemeDgPlay[] ThemeDgPlays { get; set; } = [];

    public static dQuest[] DailyQuests { get; set; } = [];
    public static Dictionary<int, int> DailyQuestIds { get; } = [];

    /// <summary>Places of the quests in their table, by condition.</summary>
    public static Dictionary<eCondition, List<int>> DailyQuestConds { get; } = [];
    public static dQuest[] WeeklyQuests { get; set; } = [];
    public static Dictionary<int, int> WeeklyQuestIds { get; } = [];
    public static Dictionary<eCondition, List<int>> WeeklyQuestConds { get; } = [];
    public static dQuest[] Achieves { get; set; } = [];
    public static Dictionary<int, int> AchieveIds { get; } = [];
    public static Dictionary<eCondition, List<int>> AchieveConds { get; } = [];
    public static dQuest[] Missions { get; set; } = [];
    public static Dictionary<int, int> MissionIds { get; } = [];
    public static cQuestPlay QuestPlay { get; set; } = null!;

    /// <summary>From when on the mail list may be fetched again.</summary>
    public static DateTime MailRefreshTime { get; set; }

    /// <summary>Mails that the server reports.</summary>
    public static int MailCount { get; set; }
    public static dMail[] Mails { get; set; } = [];
    public static Dictionary<string, int> MailIds { get; } = [];

    public static dPveDiff[] RaidDiff { get; set; } = [];
    public static cPvePlay? PlayRaid { get; set; }

    public static DateTime RankBPRefreshTime { get; set; }
    public static pRankListReturn? RankBattlePower { get; set; }
    public static DateTime RankPVERefreshTime { get; set; }
    public static pRankListReturn? RankPVE { get; set; }
    public static DateTime RankPVPRefreshTime { get; set; }
    public static pRankListReturn? RankPVP { get; set; }
    public static DateTime RankBridgeRefreshTime { get; set; }
    public static pRankListReturn? RankBridge { get; set; }

    public static dPvpSystem? PvpSys { get; set; }
    public static dPvpReward[]? PvpRewards => PvpSys?.rankRewards;
    public static dPvpTier[]? PvpTiers => PvpSys?.tier;
    public static cPvpRecord? PvpRecord { get; set; }
    public static dPvpMatchList? PvpMatches { get; set; }
    public static DateTime PvpRefreshTime { get; set; }
    public static DateTime PvpMatchRefreshTime { get; set; }

    /// <summary>The player's own battle values as the server last took them.</summary>
    public static cPvpSpec? pvpSpec { get; set; }
    public static dBridgeSystem? BridgeSys { get; set; }
    public static cBridgeRecord? BridgeRecord { get; set; }
    public static DateTime BridgeRefreshTime { get; set; }

    public static dShop[] Shops { get; set; } = [];
    public static Dictionary<int, int> ShopIds { get; } = [];

    /// <summary>Purchases by shop id.</summary>
    public static Dictionary<int, cShopPlaySub> ShopPlays { get; } = [];

    /// <summary>Purchases in the running limit period by shop id.</summary>
    public static Dictionary<int, cShopPlayLimitSub> ShopPlayLimits { get; } = [];

    /// <summary>Shop ids of each tab, in table order.</summary>
    public static Dictionary<eShopType, List<int>> dicShopType { get; } = [];

    /// <summary>Offers that open by themselves, by condition and its value.</summary>
    public static Dictionary<eCondition, Dictionary<long, dShopPop>> dicShopPop { get; } = [];
    public static Dictionary<int, dPass> Passes { get; } = [];
    public static Dictionary<int, cPassPlay> PassPlays { get; } = [];

    public static dEvent[] Events { get; set; } = [];
    public static List<dEvent> EventOpens { get; } = [];

    /// <summary>The combined multiplier of the open events of each kind.</summary>
    public static Dictionary<eEventType, double> EventValues { get; } = [];
}
