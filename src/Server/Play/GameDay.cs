namespace SpiltInk.Server;

/// <summary>The days and weeks of the game, and what begins anew with them.</summary>
internal static class GameDay
{
    const int PraiseRanks = 3;
    const int FreeRivals = 3;

    /// <summary>The running theme dungeon, and the one that a wrong clock or a late report may ask for.</summary>
    const int KeptThemes = 2;

    /// <summary>The day of the game in which a moment lies.</summary>
    public static DateTime Of(DateTime utc) => (utc + EventRules.DayOffset).Date;

    /// <summary>Whether a Sunday has begun between two moments.</summary>
    public static bool IsNewWeek(DateTime before, DateTime after) =>
        (Of(after) - Of(before)).Days > (int)Of(after).DayOfWeek;

    /// <summary>The moment in UTC at which the next day begins.</summary>
    public static DateTime NextAfter(DateTime utc) => Of(utc).AddDays(1) - EventRules.DayOffset;

    /// <summary>Begins the daily counts anew.</summary>
    public static void BeginDay(PlayerState player, Tables tables, DateTime now)
    {
        player.resets.daily = now;
        player.playRecordDaily.Reset();
        player.playRecordDaily.lastTime = now;
        player.playQuestDaily.datas.Clear();
        player.playThemeDg = [.. player.playThemeDg.TakeLast(KeptThemes)];
        foreach (var dungeon in player.AllDungeons)
        {
            dungeon.dailyTry = dungeon.dailyClear = dungeon.dailySkip = dungeon.dailyFail = 0;
        }

        var raid = player.playRaid;
        raid.dailyJoin = raid.dailySpawn = raid.dailyClear = raid.dailyFail = 0;
        var pvp = player.playPvpRecord;
        pvp.dailyTry = pvp.dailyWin = pvp.dailyDraw = pvp.dailyLose = 0;
        var bridge = player.playBridge;
        bridge.dailyTry = bridge.dailyWin = bridge.dailyLose = bridge.dailyBest = 0;
        BeginPasses(player, tables, now);
        FillEntries(player, tables);
    }

    /// <summary>Begins the weekly counts anew.</summary>
    public static void BeginWeek(PlayerState player, DateTime now)
    {
        player.resets.weekly = now;
        player.playRecordWeekly.Reset();
        player.playRecordWeekly.lastTime = now;
        player.playQuestWeekly.datas.Clear();
        foreach (var dungeon in player.AllDungeons)
        {
            dungeon.weeklyTry = dungeon.weeklyClear = dungeon.weeklySkip = dungeon.weeklyFail = 0;
        }

        var raid = player.playRaid;
        raid.weeklyJoin = raid.weeklySpawn = raid.weeklyClear = raid.weeklyFail = 0;
        var pvp = player.playPvpRecord;
        pvp.weeklyTry = pvp.weeklyWin = pvp.weeklyDraw = pvp.weeklyLose = 0;
        var bridge = player.playBridge;
        bridge.weeklyTry = bridge.weeklyWin = bridge.weeklyLose = bridge.weeklyBest = 0;
    }

    /// <summary>The passes of a day pay anew. A month that was paid ends with its last day, and goes on if only the clock had passed that.</summary>
    static void BeginPasses(PlayerState player, Tables tables, DateTime now)
    {
        foreach (var play in player.playPass)
        {
            play.isPaidPass = now < play.endAt;
            if (Array.Find(tables.Passes, pass => pass.id == play.passId) is { passType: not PassRules.WholeRun })
            {
                play.rewards = null;
            }
        }
    }

    /// <summary>Gives the player all free entries of a day.</summary>
    public static void FillEntries(PlayerState player, Tables tables)
    {
        foreach (var (play, dungeon) in player.Dungeons.Zip(tables.DungeonHeaders))
        {
            play.join = dungeon.joinFree;
        }

        foreach (var play in player.playThemeDg)
        {
            play.join = ThemeDungeons.With(play.dungeonId).joinMax;
        }

        var constants = tables.Constants;
        player.playRaid.join = constants.joinFreeMax;
        player.playRaid.spawn = constants.spawnFreeMax;
        player.playRaid.spawnPaid = constants.spawnPaidMax;
        player.playPvpRecord.joinFree = constants.pvpJoinFree;
        player.duels.freeRefreshes = FreeRivals;
        player.duels.rivals = [];
        player.playBridge.joinFree = Versus.Bridge().joinMax;
        player.playPvpRecord.praiseStatus = [.. Enumerable.Repeat(true, PraiseRanks)];
        player.playAd = new cPlayAd { gachaAdsWeapon = 0, gachaAdsCostume = 0, gachaAdsRelic = 0, gachaAdsComrade = 0 };
    }
}
