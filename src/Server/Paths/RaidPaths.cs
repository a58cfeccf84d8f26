namespace SpiltInk.Server;

/// <summary>Raids: codes for rooms, calls for help, and the fights of all who are in a room.</summary>
internal static class RaidPaths
{
    public static void Add(GameApi api)
    {
        api.Again(UrlApi.RaidRoomOpen, Open);
        api.Again(string.Format(CultureInfo.InvariantCulture, UrlApi.RaidRoomClose, "{code}"), Close);
        api.Once(UrlApi.RaidPromote, CallForHelp);
        api.Once<pPveResult, pPveResultReturn>(UrlApi.RaidResult, Fight, AddRecords);
    }

    static cPveOpenReturn Open(PlayerCall call)
    {
        Refusal.Unless(RaidRules.IsOpen(call.Player.playUser, call.Tables.Constants), "raids are not open yet");
        return new cPveOpenReturn { code = call.Server.Rooms.Codes.Open(call.Player.Id) };
    }

    static jBody Close(PlayerCall call)
    {
        call.Server.Rooms.Codes.Close(call.Player.Id, call.Part("code"));
        return new jBody("");
    }

    static cPlayGoods CallForHelp(PlayerCall call)
    {
        var constants = call.Tables.Constants;
        Goods.Charge(call.Wallet, constants.raidPromoteType, constants.raidPromoteValue);
        Refusal.Unless(call.Caller.Session!.CallsForHelp.Take(), "calls for help without end");
        var host = Speaker.Of(call.Work, call.Player.playUser);
        var message = call.Server.Rooms.CallForHelp(host);
        Refusal.Unless(message != null, "no open room");
        call.Server.Chat.Say(call.Work, host.Say(ChatIds.ChannelPve, message));
        return call.Wallet;
    }

    /// <summary>Everything is decided here: the games only show it.</summary>
    static pPveResultReturn Fight(PlayerCall call, pPveResult body)
    {
        var (rooms, constants) = (call.Server.Rooms, call.Tables.Constants);
        Refusal.Unless(rooms.Codes.IsOpen(call.Player.Id, body.code), eErrorCode.EMPTY_DATA, "not his code, or a closed one");
        var level = Array.Find(call.Tables.System.sysRaidStage!, row => row.diff == body.diff);
        Refusal.Unless(level != null, "no such level");
        string[] ids = [.. body.joinUser.Select(user => user.uid)];
        Refusal.Unless(
            ids.Length <= constants.joinUserMax && ids.Distinct().Count() == ids.Length && ids.Contains(call.Player.Id)
            && !ids.Except(rooms.PlayersIn(call.Player.Id, body.code)).Any(),
            "players who aren't in his room");

        var party = Array.ConvertAll(ids, id => RaidFighter.Enter(call, id));
        var fight = RaidRules.Fight(level.hpBoss, Array.ConvertAll(party, fighter => fighter.Power), constants.raidTimePlay, Random.Shared);
        var results = party.Select((fighter, i) => fighter.Finish(body.code, level, fight, i)).ToArray();
        Refusal.Unless(rooms.TakeWords(body.code, level.diff, ids), "a guest who isn't ready");
        return new pPveResultReturn
        {
            raidResult = results,
            playRaidRoom = new pPveRoomResult
            {
                hostId = call.Player.Id,
                diff = level.diff,
                clear = fight.IsWon,
                playTime = fight.Seconds,
                id = body.code,
                remainHp = fight.HpLeft,
            },
        };
    }

    /// <summary>The wallets and records of all of them, as they are now.</summary>
    static void AddRecords(PlayerCall call, pPveResult body, pPveResultReturn reply)
    {
        foreach (var result in reply.raidResult!)
        {
            if (Players.AccountOf(call.Work, result.uid) is { } account)
            {
                var player = Players.Get(call.Work, account).State;
                (result.playCurrency, result.playRaid) = (player.playCurrency, player.playRaid);
            }
        }
    }
}
