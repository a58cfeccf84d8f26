namespace SpiltInk.Server;

/// <summary>Takes the reports of one dungeon: checks them, counts the run, takes the entry of a won one and pays it.</summary>
/// <param name="Table">The dungeon's table.</param>
/// <param name="Record">The player's runs in it.</param>
/// <param name="Pay">Pays a run of a level, and writes into the record what it reached. A skip repeats the record.</param>
internal sealed record DungeonDesk(
    Func<dSystemData, DungeonHeader> Table,
    Func<PlayerState, cDgPlay> Record,
    Func<PlayerCall, pDgJoinFinishData, pDgFinishReturn> Pay)
{
    public bool HasSkip { get; init; }

    /// <summary>A skip repeats whatever cleared level the player chooses; elsewhere it repeats the best one.</summary>
    public bool SkipsAnyLevel { get; init; }

    /// <summary>Every run counts as won, also one that reached nothing.</summary>
    public bool IsAlwaysWon { get; init; }

    /// <summary>A run begins at the first level and goes as far as it can.</summary>
    public bool GoesThroughAll { get; init; }

    public pDgFinishReturn Win(PlayerCall call, pDgJoinFinishData body)
    {
        var (dungeon, play) = (Table(call.Tables.System), Record(call.Player));
        Refusal.Unless(body.isSkip ? HasSkip && play.clearDiff > 0 : IsAlwaysWon || body.isClear, "neither won nor a skip that this dungeon has");
        if (body.isSkip && !SkipsAnyLevel)
        {
            body.diff = play.clearDiff;
        }

        Check(call, body, dungeon, play);
        Goods.Charge(call.Wallet, eGoods.DgTicket, DungeonRules.TakeEntry(dungeon, play));
        DungeonRules.CountRun(play, isWon: true, body.isSkip);
        return Pay(call, body);
    }

    /// <summary>A lost run costs no entry.</summary>
    public pDgFinishReturn Lose(PlayerCall call, pDgJoinFinishData body)
    {
        var play = Record(call.Player);
        Check(call, body, Table(call.Tables.System), play);
        DungeonRules.CountRun(play, isWon: false, isSkipped: false);
        return new pDgFinishReturn();
    }

    void Check(PlayerCall call, pDgJoinFinishData body, DungeonHeader dungeon, cDgPlay play)
    {
        var (player, constants) = (call.Player, call.Tables.Constants);
        var isOpen = StageRules.IsReached(player.playUser, constants, dungeon.openArea, 1) && player.playUser.peerage >= dungeon.openPeerage;
        Refusal.Unless(isOpen, "the dungeon isn't open yet");
        Refusal.Unless(body.rate is >= 0 and <= dConst.RateMax && body.stage >= 0 && body.stage <= constants.maxStage, "an impossible result");
        Refusal.Unless(Array.Exists(player.playComradePreset, preset => preset.order == body.partyPreset && preset.isEnabled), "no such party");

        var highest = GoesThroughAll ? dungeon.Levels : body.isSkip ? play.clearDiff : DungeonRules.LastAvailable(play.clearDiff, dungeon.Levels);
        Refusal.Unless(body.diff >= 1 && body.diff <= highest, eErrorCode.NOT_MATCHED_DG_DIFF, "the level isn't open yet");

        var entry = DungeonRules.NextEntry(dungeon, play, call.Wallet.dgTicket);
        Refusal.Unless(entry != DungeonEntry.Closed, eErrorCode.NOT_ENOUGH_DG_JOIN, "no entry left today");
        Refusal.Unless(entry != DungeonEntry.TooFewTickets, eErrorCode.NOT_ENOUGH_CURRENCY, "too few tickets");
    }
}
