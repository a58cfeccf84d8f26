namespace SpiltInk.Server;

/// <summary>The tower and the six dungeons: the game reports each run when it has ended, and each skip.</summary>
internal static class DungeonPaths
{
    public static void Add(GameApi api)
    {
        var tower = new DungeonDesk(tables => tables.sysDgPisa!, player => player.playDgPisa, DungeonRewards.Climb);
        var gold = new DungeonDesk(tables => tables.sysDgGold!, player => player.playDgGold, DungeonRewards.Raise) { HasSkip = true, SkipsAnyLevel = true };
        var diamonds = new DungeonDesk(tables => tables.sysDgDia!, player => player.playDgDia, DungeonRewards.GiveDiamonds) { HasSkip = true, IsAlwaysWon = true };
        var gear = new DungeonDesk(tables => tables.sysDgGear!, player => player.playDgGear, DungeonRewards.GiveGear) { IsAlwaysWon = true };
        var souls = new DungeonDesk(tables => tables.sysDgSoulStone!, player => player.playDgSoulStone, DungeonRewards.GiveSoulStones) { HasSkip = true };
        var protein = new DungeonDesk(tables => tables.sysDgProtein!, player => player.playDgProtein, DungeonRewards.GiveProtein) { HasSkip = true, IsAlwaysWon = true, GoesThroughAll = true };
        var relics = new DungeonDesk(tables => tables.sysDgRelic!, player => player.playDgRelic, DungeonRewards.GiveRelicStones) { HasSkip = true };

        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.TowerClear, (call, body) => IsMissedFloor(call, body) ? new pDgFinishReturn() : WithGold(tower, call, body));
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.TowerFail, tower.Lose);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.GoldDgClear, (call, body) => WithGold(gold, call, body));
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.GoldDgFail, gold.Lose);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.DiaDgClear, diamonds.Win);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.EquipDgClear, gear.Win);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.SoulDgClear, souls.Win);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.SoulDgFail, souls.Lose);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.ProteinDgClear, protein.Win);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.RelicDgClear, relics.Win);
        api.Once<pDgJoinFinishData, pDgFinishReturn>(UrlApi.RelicDgFail, relics.Lose);
    }

    /// <summary>A game that missed the answer to its last won floor wins it once more: it only needs to hear how things are.</summary>
    static bool IsMissedFloor(PlayerCall call, pDgJoinFinishData body)
    {
        var floor = call.Player.playDgPisa.clearDiff;
        return !body.isSkip && body.isClear && floor > 0 && body.diff == floor && floor < call.Tables.System.sysDgPisa!.Levels;
    }

    /// <summary>The game reckons what gold these dungeons pay.</summary>
    static pDgFinishReturn WithGold(DungeonDesk desk, PlayerCall call, pDgJoinFinishData body)
    {
        var reply = desk.Win(call, body);
        Goods.TakeGain(call, body.befGold, body.aftGold, body.aftGoldUsed);
        return reply;
    }
}
