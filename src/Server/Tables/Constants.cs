namespace SpiltInk.Server;

/// <summary>The tuning constants where they differ from the game's built-in ones.</summary>
internal static class Constants
{
    public static dConst Make() => new()
    {
        maxArea = Curve.Areas,
        maxStage = Curve.StagesPerArea,
        battleTimeBoss = 30,
        battleTimeAreaBoss = 60,
        feverPowerBase = 5,
        criticalRateBase = 50000,
        criticalPowerBase = 1000000,
        weaponMaxLv = 50,
        costumeMaxLv = 50,
        relicLevelUpPrice3Min = 5,
        relicLevelUpPrice3Up = 5,
        relicLevelUpPrice3Min2 = 250,
        relicLevelUpPrice3Up2 = 10,
        relicLevelUpPrice3Max = 750,
        buffOpenArea = 2,
        buffOpenStage = 10,
        buffAtkValue = 1500000,
        buffGoldValue = 1000000,
        buffCrtPowValue = 1000000,

        // Where each feature opens on the road.
        gachaAreaWeapon = 1,
        gachaStageWeapon = 3,
        gachaAreaCostume = 1,
        gachaStageCostume = 5,
        feverOpenArea = 1,
        feverOpenStage = 6,
        themeDgOpenArea = 2,
        themeDgOpenStage = 1,
        gachaAreaComrade = 2,
        gachaStageComrade = 10,
        autoComradeOpenArea = 2,
        autoComradeOpenStage = 10,
        muscleOpenArea = 5,
        muscleOpenStage = 1,
        awakeOpenArea = 5,
        awakeOpenStage = 1,
        pvpOpenArea = 6,
        pvpOpenStage = 1,
        gachaAreaRelic = 7,
        gachaStageRelic = 1,
        raidOpenArea = 7,
        raidOpenStage = 1,
        partyOpenAreas = [2, 5, 10],
        partyOpenPeerages = [0, Hero.Rank(15), Hero.Rank(21)],

        isOpenPvp = true,
        raidEnable = true,
        isThemeDgOn = true,

        // Its screens are there, but no run.
        isOpenBridge = false,

        pvpJoinFree = 5,
        initPoint = 1000,

        raidOpenPeerage = Hero.Rank(10),
        raidBgId = World.Background("raid"),
        joinUserMax = 4,
        spawnFreeMax = 2,
        spawnPaidMax = 10,
        spawnPaidValue = 10,
        joinFreeMax = 3,
        joinPaidValue = 5,
        raidPromoteType = eGoods.Dia,
        raidPromoteValue = 10,
        raidTimeRemain = 180,
        raidTimePlay = 30,
        raidRankBonusMax = 200000,
        raidRankBonusDec = 50000,
        raidHostBonus = 100000,
        raidFullBonus = 100000,

        themeDgBattleTime = 60,
        themeDgBonusLv = 20,
        themeDgBonusPoint = 5,
        themeDgBonusPointLv = 10,
    };
}
