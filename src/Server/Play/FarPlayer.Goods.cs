namespace SpiltInk.Server;

/// <content>What he has gathered and won on his way.</content>
internal static partial class FarPlayer
{
    /// <summary>Companions and relics that he has from the start. More join with the areas.</summary>
    const int FirstComrades = 8;
    const int FirstRelics = 12;

    /// <summary>Levels of his attack that his gold would pay.</summary>
    const int LevelsToBuy = 5;

    /// <summary>Tower levels to an area.</summary>
    const int TowerSteps = 4;

    static void Gather(PlayerState player, Tables tables, RoadPoint point, Growth growth)
    {
        var (system, user) = (tables.System, player.playUser);
        var comrades = system.sysComrade!.Take(FirstComrades + point.Area / 3).ToArray();
        player.playComrade = new cComradePlay([.. comrades.Select((row, i) => new cComradePlaySub(row.id, have: true, growth.Comrade + i % 3, curExp: 0))]);
        player.playRelic = new cRelicPlay([.. system.sysRelic!.Take(FirstRelics + point.Area / 2).Select((row, i) =>
            new cRelicPlaySub(row.id, have: true, Copies(i), Math.Min(row.maxLv, growth.Relic + i % 3)))]);
        player.playSkin = new cSkinPlay([.. system.sysSkin!.Take(2).Select(row => new cSkinPlaySub(row.id))]);

        var constants = tables.Constants;
        var places = Enumerable.Range(0, constants.partyOpenAreas.Length).Where(i => point.Area >= constants.partyOpenAreas[i] && user.peerage >= constants.partyOpenPeerages[i]);
        user.comradePresetOrder = 1;
        player.playComradePreset[0].party = [-1, -1, -1];
        foreach (var i in places)
        {
            player.playComradePreset[0].party[i] = comrades[^(i + 1)].id;
        }
    }

    /// <summary>What a day's draws, levels and dungeons have left him.</summary>
    static void FillWallet(cPlayGoods wallet, BigInteger price)
    {
        wallet.gold = price * LevelsToBuy;
        (wallet.diaFree, wallet.diaPaid, wallet.soulStone, wallet.relicStone, wallet.protein) = (600, 0, 20, 20, 40);
        (wallet.dgTicket, wallet.battleTicket, wallet.battleCoin, wallet.ring, wallet.crystal) = (2, 2, 20, 0, 0);
    }

    /// <summary>Gives him enough for whatever is sold.</summary>
    public static void Enrich(cPlayGoods wallet)
    {
        wallet.gold *= 400;
        (wallet.diaFree, wallet.diaPaid, wallet.soulStone, wallet.relicStone, wallet.protein) = (128_400, 12_000, 5310, 1872, 48_200);
        (wallet.dgTicket, wallet.battleTicket, wallet.battleCoin, wallet.ring, wallet.crystal) = (34, 26, 840, 65, 720);
    }

    /// <summary>He has won a level of every dungeon for each area since it opened, and none of it today.</summary>
    static void WinDungeons(PlayerState player, Tables tables, RoadPoint point)
    {
        foreach (var (play, dungeon) in player.Dungeons.Zip(tables.DungeonHeaders))
        {
            var areas = Math.Max(0, point.Area - dungeon.openArea);
            play.clearDiff = play == player.playDgPisa ? areas * TowerSteps : areas;
            play.tryCount = play.clearCount = play.clearDiff;
            play.dailyTry = play.dailyClear = play.dailySkip = play.dailyFail = 0;
            play.join = dungeon.joinFree;
        }

        var (diamond, protein) = (player.playDgDia, player.playDgProtein);
        diamond.clearRate = diamond.clearDiff > 0 ? dConst.RateMax : 0;
        diamond.clearRewardMax = diamond.clearDiff > 0 ? (int)tables.System.sysDgDia!.diffs[diamond.clearDiff - 1].rewardValue : 0;
        protein.clearRate = protein.clearDiff > 0 ? dConst.RateMax : 0;
        player.playDgGear.clearStage = player.playDgGear.clearDiff > 0 ? tables.Constants.maxStage : 0;
    }

    static void Count(PlayerState player, dSystemData tables, RoadPoint point, Growth growth)
    {
        var (user, record) = (player.playUser, player.playRecordTotal);
        record.killMonster = growth.Kills;
        record.playTime = growth.Kills / 30;
        record.killBoss = record.tryBoss = point.Area - 1;
        record.killEpic = record.tryEpic = point.Step - record.killBoss;
        foreach (var skill in player.playSkill.datas.Values)
        {
            SkillPaths.Counter(record, skill.skillId) = skill.level - 1;
        }

        record.reinWeapon = player.playWeapon.datas.Values.Sum(static weapon => weapon.level - 1);
        record.reinCostume = player.playCostume.datas.Values.Sum(static costume => costume.level - 1);
        record.reinRelic = player.playRelic.datas.Values.Sum(static relic => relic.level - 1);
        record.reinComrade = record.reinComradeLv = player.playComrade.datas.Values.Sum(static comrade => comrade.level - 1);
        record.gachaWeapon = record.gachaCostume = growth.Draws;
        record.gachaComrade = record.gachaRelic = record.composeWeapon = record.composeCostume = growth.Draws / 6;
        user.gachaWeaponExp = user.gachaCostumeExp = growth.Draws;
        user.gachaWeaponLevel = user.gachaCostumeLevel = DrawRules.Level(tables.sysGachaGearCount!, growth.Draws);
        user.gachaComradeLevel = DrawRules.Level(tables.sysGachaComradeCount!, record.gachaComrade);

        // He has claimed every mission up to the first one that asks for a stage or a rank he hasn't reached.
        var missions = tables.sysQuestMission!;
        record.missionLv = Array.FindIndex(missions, row =>
            (row.condType == eCondition.StageClear && !StageRules.IsCleared(user, row.condValue / 100, row.condValue % 100))
            || (row.condType == eCondition.Peerage && user.peerage < row.condValue));
        record.missionValue = 0;
    }
}
