namespace SpiltInk;

/// <summary>
/// The order in which a start fills the hub. The start screen takes one step a frame, so that it keeps moving. A start
/// may break off at bad data and be tried again, so both halves first forget what an earlier try has left.
/// </summary>
public static partial class DataHandler
{
    /// <summary>Takes over all tables, then fills the missing ones from those built in.</summary>
    public static IEnumerable<Action> TableSteps(dSystemData data) =>
    [
        ResetAll,
        () => LoadConst(data.constValues),
        () => LoadBg(data.sysBg),
        () => LoadMonster(data.sysMonster),
        () => LoadArea(data.sysArea),
        () => LoadStage(data.sysStage),
        () => LoadCartoon(data.sysCartoon),
        () => LoadGachaLevel(data.sysGachaGearCount),
        () => LoadGachaComradeLevel(data.sysGachaComradeCount),
        () => LoadCharAttack(data.sysCharacter),
        () => LoadSkill(data.sysSkill),
        () => LoadMuscle(data.sysMuscle),
        () => LoadAwaken(data.sysAwake),
        () => LoadWeapon(data.sysWeapon),
        () => LoadCostume(data.sysCostume),
        () => LoadRelic(data.sysRelic),
        () => LoadComradeSkill(data.sysComradeSkill),
        () => LoadComrade(data.sysComrade),
        () => LoadTower(data.sysDgPisa),
        () => LoadGoldDg(data.sysDgGold),
        () => LoadDiaDg(data.sysDgDia),
        () => LoadEquipDg(data.sysDgGear),
        () => LoadSoulDg(data.sysDgSoulStone),
        () => LoadProteinDg(data.sysDgProtein),
        () => LoadRelicDg(data.sysDgRelic),
        () => LoadShop(data.sysShop, data.sysShopPop),
        () => LoadAttend(data.sysAttend),
        () => LoadPeerage(data.sysPeerage),
        () => LoadSkin(data.sysSkin),
        () => LoadQuest(data.sysQuestDaily, data.sysQuestWeekly, data.sysQuestAchieve, data.sysQuestMission),
        () => LoadRaidStage(data.sysRaidStage),
        () => UpdateEvent(data.sysEvent),
        InitDataHandler,
        () => BuffManager.Instance.Init(),
    ];

    /// <summary>Takes over the player's state after the tables; whoever was last here before today has a new day coming.</summary>
    public static IEnumerable<Action> PlayerSteps(dPlayData data) =>
    [
        ResetRecords,
        () => CheckNewDay(data.playAttend),
        () => LoadSkillPlay(data.playSkill),
        () => LoadWeaponPlay(data.playWeapon),
        () => LoadCostumePlay(data.playCostume),
        () => LoadComradePlay(data.playComrade),
        () =>
        {
            LoadComradePresetPlay(data.playComradePreset);
            LoadComradePresetPlaySub();
        },
        () => LoadRelicPlay(data.playRelic),
        () =>
        {
            LoadPlayData(data.playUser, data.playRecordDaily, data.playRecordWeekly, data.playRecordTotal);
            LoadPlayGoods(data.playCurrency);
            LoadAttendPlay(data.playAttend);
            LoadPlayAd(data.playAd);
        },
        () => LoadTowerPlay(data.playDgPisa),
        () => LoadGoldDgPlay(data.playDgGold),
        () => LoadDiaDgPlay(data.playDgDia),
        () => LoadEquipDgPlay(data.playDgGear),
        () => LoadSoulDgPlay(data.playDgSoulStone),
        () => LoadProteinDgPlay(data.playDgProtein),
        () => LoadRelicDgPlay(data.playDgRelic),
        () => LoadShopPlay(data.playShop, data.playShopLimit),
        () => LoadSkinPlay(data.playSkin),
        () =>
        {
            LoadRaidPlay(data.playRaid);
            PvpRecord = data.playPvpRecord;
        },
        () => LoadQuestPlay(data.playQuestDaily, data.playQuestWeekly, data.playQuestAchieve),
        () => LoadMusclePlay(data.playMuscle),
        () =>
        {
            LoadRank(eRankType.BattlePower, null);
            LoadRank(eRankType.PVE, null);
            LoadRank(eRankType.PVP, null);
            InitPlayData();
        },
    ];

    static void CheckNewDay(cPlayAttend? attend)
    {
        var today = TimeUtils.ToUTCTime(TimeUtils.NowLocal().Date);
        // A last day that lies ahead was counted by a wrong clock.
        if (attend != null && (attend.lastAttend < today || attend.lastAttend > today.AddDays(1)))
        {
            SingleManager.SetNewDay();
        }
    }
}
