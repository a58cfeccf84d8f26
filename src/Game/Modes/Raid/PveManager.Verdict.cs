using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>The host asks the server for the fight's end and tells everybody.</content>
public partial class PveManager
{
    /// <summary>Seconds until the game looks whether a lost verdict can be asked for again.</summary>
    const float Pause = 30;

    /// <summary>A fight that the server may have decided without an answer reaching the game, with its key.</summary>
    (pPveResult Fight, string Key)? unanswered;

    /// <summary>The host calls the boss. Who isn't ready stays out.</summary>
    public void StartBattle()
    {
        // On a slow line the room may not know yet that its host is ready, and would put him out, too.
        if (!bHost || !IsInRoom || iLoading > 0 || isFighting || !Rooms.Self.Properties.Flag(PLAYER_READY))
        {
            return;
        }
        isFighting = true;
        Rooms.SetDoor(ClosedDoor);
        var players = Rooms.Room!.Players;
        if (unanswered is { } open && IsParty(open.Fight, players))
        {
            // They have paid for it, so they see this one.
            ChooseRoomLevel(open.Fight.diff);
            players.ForEach(player => Rooms.SetPlayer(player, RoomProperty.Of(PLAYER_READY, true)));
        }
        else
        {
            var party = players.Where(player => player.Properties.Flag(PLAYER_READY)).Select(player => new pPveUser
            {
                uid = player.Properties.Text(PLAYER_ID),
                battlePower = player.Properties.Big(PLAYER_MUSCLEPOWER).ToString(),
            });
            open = (new pPveResult { code = Rooms.Room.Code, diff = iSelectedLevel + 1, joinUser = [.. party] }, RequestKey.New());
            foreach (var late in players.Where(player => !player.Properties.Flag(PLAYER_READY)))
            {
                Rooms.SetPlayer(late, RoomProperty.Of(PLAYER_KICKOUT, (int)eRaidRoomLeave.KickOut));
            }
        }
        Rooms.Call(new RoomCall { name = RaidCalls.SetBattleBoss });
        AskForVerdict(open, isAwaited: true);
    }

    void AskForVerdict((pPveResult Fight, string Key) open, bool isAwaited)
    {
        unanswered = open;
        SvConnectManager.Instance.RequestSvPost<pPveResultReturn, pPveResult>(
            isAwaited, 0, UrlApi.GetUrl(UrlApi.RaidResult), ActionResult, ActionResultFail, open.Fight, bdatasave: true, blogin: true, open.Key);
    }

    /// <summary>As long as the room is there, its next fight is the lost one. Afterwards the game still has to hear what that has cost.</summary>
    void AskAgain()
    {
        if (unanswered is not { } open)
        {
            return;
        }
        if (IsOf(open.Fight))
        {
            CallIn(Pause, AskAgain);
        }
        else
        {
            AskForVerdict(open, isAwaited: false);
        }
    }

    /// <summary>The fight is one of the room in which the player is now.</summary>
    static bool IsOf(pPveResult fight) => Rooms.Room?.Code == fight.code;

    void Forget(pPveResult fight)
    {
        if (unanswered?.Fight == fight)
        {
            unanswered = null;
        }
    }

    bool IsParty(pPveResult fight, List<RoomPlayer> players) =>
        IsOf(fight)
        && fight.joinUser.Select(user => user.uid).ToHashSet().SetEquals(players.Select(player => player.Properties.Text(PLAYER_ID)));

    void ActionResult(pPveResultReturn reply, pPveResult fight)
    {
        Forget(fight);
        if (reply is not { raidResult: { } results, playRaidRoom: { } end })
        {
            CallOff(fight);
            return;
        }
        if (Array.Find(results, result => result.uid == DataHandler.PlayData.playerID) is { } own)
        {
            TakeGoods(own.playCurrency);
            DataHandler.LoadRaidPlay(own.playRaid);
        }
        if (!isFighting || Rooms.Room is not { } room || !IsOf(fight))
        {
            return;
        }
        foreach (var result in results)
        {
            if (room.Players.Find(player => player.Properties.Text(PLAYER_ID) == result.uid) is { } player)
            {
                TellResult(player, result);
            }
        }
        Rooms.SetRoom(RoomProperty.Of(ROOM_LEFT_HP, end.remainHp), RoomProperty.Of(ROOM_PLAY_TIME, end.playTime), RoomProperty.Of(ROOM_RESULT, end.clear));
        CallIn(ResultTime, SendBattleStart);
    }

    static void TellResult(RoomPlayer player, dPveResult result)
    {
        if (player != Rooms.Self)
        {
            Rooms.Call(new RoomCall { name = RaidCalls.SetGoods, texts = [RecordJson.WriteText(result.playCurrency!)], target = player.Actor });
            Rooms.Call(new RoomCall { name = RaidCalls.LoadRaidPlayData, texts = [RecordJson.WriteText(result.playRaid!)], target = player.Actor });
        }
        var play = result.playRaidResult!;
        Rooms.SetPlayer(
            player,
            RoomProperty.Of(PLAYER_RANK, play.rank),
            RoomProperty.Of(PLAYER_DEAL, play.damage),
            RoomProperty.Of(PLAYER_REW_TYPE, (int)play.rewardType),
            RoomProperty.Of(PLAYER_REW_CNT, play.rewardValue));
    }

    void ActionResultFail(SvError error, pPveResult fight)
    {
        if (error.IsFromServer)
        {
            Forget(fight);
        }
        else
        {
            CancelCalls(AskAgain);
            CallIn(Pause, AskAgain);
        }
        CallOff(fight);
    }

    void SendBattleStart()
    {
        if (bHost)
        {
            Rooms.Call(new RoomCall { name = RaidCalls.SetBattleStart });
        }
    }

    void CallOff(pPveResult fight)
    {
        if (bHost && IsOf(fight))
        {
            Rooms.Call(new RoomCall { name = RaidCalls.SetBattleReady });
        }
    }

    static void TakeGoods(cPlayGoods? wallet)
    {
        if (wallet != null)
        {
            DataHandler.SetGoods(wallet, true);
        }
    }

    /// <summary>A record that a host has sent; none when it can't be read.</summary>
    static T? Read<T>(string json)
        where T : class
    {
        try
        {
            return RecordJson.Read<T>(json);
        }
        catch (RecordFormatException error)
        {
            Log.Warning($"raid : {error.Message}");
            return null;
        }
    }
}
