using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>The host asks the server for the fight's end and tells everybody.</content>
public partial class PveManager
{
    /// <summary>The fight whose verdict the room awaits; none when it has been called off.</summary>
    pPveResult? called;

    /// <summary>The host calls the boss. Who isn't ready stays out.</summary>
    public void StartBattle()
    {
        // On a slow line the room may not know yet that its host is ready, and would put him out, too.
        if (!bHost || !IsInRoom || iLoading > 0 || isFighting || !Rooms.Self.Properties.Flag(PLAYER_READY) || !SvConnectManager.Instance.MayBegin())
        {
            return;
        }
        CallBoss();
        var players = Rooms.Room!.Players;
        var party = players.Where(player => player.Properties.Flag(PLAYER_READY)).Select(player => new pPveUser
        {
            uid = player.Properties.Text(PLAYER_ID),
            battlePower = player.Properties.Big(PLAYER_MUSCLEPOWER).ToString(),
        });
        var fight = called = new pPveResult { code = Rooms.Room.Code, diff = iSelectedLevel + 1, joinUser = [.. party] };
        foreach (var late in players.Where(player => !player.Properties.Flag(PLAYER_READY)))
        {
            Rooms.SetPlayer(late, RoomProperty.Of(PLAYER_KICKOUT, (int)eRaidRoomLeave.KickOut));
        }
        SvConnectManager.Instance.Send<pPveResultReturn, pPveResult>(
            Errand.Ask, UrlApi.RaidResult, fight, ActionResult, (_, _) => CallOff(fight), () => CallOff(fight));
    }

    void CallBoss()
    {
        isFighting = true;
        Rooms.SetDoor(ClosedDoor);
        Rooms.Call(new RoomCall { name = RaidCalls.SetBattleBoss });
    }

    /// <summary>The player still is the host of the room for which he called the boss.</summary>
    bool IsHere(pPveResult fight) => bHost && Rooms.Room?.Code == fight.code;

    /// <summary>The boss has gone, but the room is still as it was when he was called.</summary>
    bool IsAsCalled(pPveResult fight) =>
        !isFighting
        && fight.diff == iSelectedLevel + 1
        && Rooms.Room!.Players.All(player => player.Properties.Flag(PLAYER_READY))
        && fight.joinUser.Select(user => user.uid).ToHashSet().SetEquals(Rooms.Room.Players.Select(player => player.Properties.Text(PLAYER_ID)));

    /// <summary>A verdict may come when the fight has been called off. Then it begins after all, or everybody only hears what it has cost.</summary>
    void ActionResult(pPveResultReturn reply, pPveResult fight)
    {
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
        if (IsHere(fight))
        {
            TellRoom(fight, results, end);
        }
    }

    void TellRoom(pPveResult fight, dPveResult[] results, pPveRoomResult end)
    {
        if (IsAsCalled(fight))
        {
            called = fight;
            CallBoss();
        }
        var isShown = isFighting && called == fight;
        foreach (var result in results)
        {
            if (Rooms.Room!.Players.Find(player => player.Properties.Text(PLAYER_ID) == result.uid) is { } player)
            {
                TellResult(player, result, isShown);
            }
        }
        if (isShown)
        {
            Rooms.SetRoom(RoomProperty.Of(ROOM_LEFT_HP, end.remainHp), RoomProperty.Of(ROOM_PLAY_TIME, end.playTime), RoomProperty.Of(ROOM_RESULT, end.clear));
            CallIn(ResultTime, SendBattleStart);
        }
    }

    static void TellResult(RoomPlayer player, dPveResult result, bool isShown)
    {
        if (player != Rooms.Self)
        {
            Rooms.Call(new RoomCall { name = RaidCalls.SetGoods, texts = [RecordJson.WriteText(result.playCurrency!)], target = player.Actor });
            Rooms.Call(new RoomCall { name = RaidCalls.LoadRaidPlayData, texts = [RecordJson.WriteText(result.playRaid!)], target = player.Actor });
        }
        if (isShown)
        {
            var play = result.playRaidResult!;
            Rooms.SetPlayer(
                player,
                RoomProperty.Of(PLAYER_RANK, play.rank),
                RoomProperty.Of(PLAYER_DEAL, play.damage),
                RoomProperty.Of(PLAYER_REW_TYPE, (int)play.rewardType),
                RoomProperty.Of(PLAYER_REW_CNT, play.rewardValue));
        }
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
        if (called != fight)
        {
            return;
        }
        called = null;
        if (IsHere(fight))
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
