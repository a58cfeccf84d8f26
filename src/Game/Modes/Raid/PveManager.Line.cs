/*
 * Answers the events of the room service, which reach this object once Connect has made it the
 * listener. The usual path runs from the connection to the lobby, into a room and back again. Each
 * handler brings shared state such as roomList, iLoading and farewell in line with the event, then
 * calls the lobby, room or result methods that redraw. Lasting facts arrive as changed properties
 * of the room or a player, one-off orders as calls that OnCalled hands out by name.
 */
using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>What happens on the line of the rooms.</content>
public partial class PveManager : IRoomListener
{
    void IRoomListener.OnConnected() => Rooms.JoinLobby();

    void IRoomListener.OnJoinedLobby()
    {
        roomList.Clear();
        // Publishes what the room will read of this player; StartBattle, for one, takes
        // PLAYER_MUSCLEPOWER for its request to the server. Readiness starts as false, so none is
        // carried over into the next room.
        Rooms.SetOwn(
            RoomProperty.Of(PLAYER_READY, false),
            RoomProperty.Of(PLAYER_MUSCLEPOWER, BuffManager.Instance.biBattlePower),
            RoomProperty.Of(PLAYER_PEERAGE, DataHandler.PlayData.peerage),
            RoomProperty.Of(PLAYER_WEAPONVIEW, DataHandler.CurWeaponView()),
            RoomProperty.Of(PLAYER_COSTUMEVIEW, DataHandler.CurCostumeView()),
            RoomProperty.Of(PLAYER_POSITION, v3CharPos));
        CheckLoadingCnt();
    }

    void IRoomListener.OnRoomListUpdate(RoomEntry[] rooms)
    {
        foreach (var room in rooms)
        {
            // Updates are merged by room code. A known room is replaced where it stands, so it
            // keeps its place in the pages; one that is removed, closed or hidden drops out, and
            // an unknown one of that kind is ignored.
            var known = roomList.FindIndex(other => other.code == room.code);
            var isListed = !room.isRemoved && room.door is { isOpen: true, isVisible: true };
            if (known < 0 && isListed)
            {
                roomList.Add(room);
            }
            else if (known >= 0 && isListed)
            {
                roomList[known] = room;
            }
            else if (known >= 0)
            {
                roomList.RemoveAt(known);
            }
        }
        RefreshRoomList();
    }

    void IRoomListener.OnCreatedRoom()
    {
    }

    void IRoomListener.OnCreateRoomFailed(int code, string text)
    {
        // The failure is counted before the comparison: if MostTries were 3, the first two
        // failures would try again and the third would give up. iLoading is lowered only on giving
        // up, because a retry still awaits its answer.
        if (++iRetryCount < MostTries)
        {
            CreateRoom();
            return;
        }
        (bHost, strGetRoomCode) = (false, BaseRoomCode);
        iLoading--;
        Tell(FormatString.Text("msg_roomcreatefail", code, text));
    }

    void IRoomListener.OnJoinedRoom()
    {
        (iCurReadyTime, iSummonTime) = (0, 0);
        // The host is ready from the start, since StartBattle refuses to run until his own flag is
        // set. Guests begin unready and set the flag through ReadyBattle.
        Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, bHost));
        WaitForBoss();
        OpenRoom();
        CheckLoadingCnt();
    }

    void IRoomListener.OnJoinRoomFailed(int code, string text)
    {
        iLoading--;
        Tell(FormatString.Text("msg_roomnoslot", code, text));
    }

    void IRoomListener.OnLeftRoom()
    {
        CloseRoom();
        ShowMain();
        // The reason is cleared once it has been told, so that a later leave without one stays
        // silent.
        if (farewell.Length > 0)
        {
            Tell(LocalizationText.GetText(farewell));
            farewell = "";
        }
        iLoading--;
    }

    void IRoomListener.OnPlayerEntered(RoomPlayer player)
    {
        ShowFigure(player);
        SetPlayerList();
        chatRoom.AppendRoom(FormatString.Text("chat_join", player.Name));
    }

    void IRoomListener.OnPlayerLeft(RoomPlayer player)
    {
        HideFigure(player);
        SetPlayerList();
        chatRoom.AppendRoom(FormatString.Text("chat_leave", player.Name));
    }

    void IRoomListener.OnMasterSwitched(RoomPlayer master)
    {
        if (!master.IsHost)
        {
            ExitRoomForce(eRaidRoomLeave.MasterOut);
        }
    }

    void IRoomListener.OnRoomChanged(RoomProperties changes)
    {
        if (changes.TryGet(ROOM_LEVEL, out _))
        {
            SetRoomBossInfo();
        }
        // Asks whether the key is present, not whether it is true, because a lost fight sends
        // false. TellRoom sets the left HP and the play time in the same SetRoom, so SetResult can
        // read them here.
        if (changes.TryGet(ROOM_RESULT, out _))
        {
            SetResult();
        }
    }

    void IRoomListener.OnDoorChanged() => SetRoomButtonReady();

    void IRoomListener.OnPlayerChanged(RoomPlayer player, RoomProperties changes)
    {
        // Zero means no order to leave. Only the player concerned reacts, and he skips the other
        // changes because he is on his way out.
        if (player == Rooms.Self && changes.Number(PLAYER_KICKOUT) is var reason and not 0)
        {
            ExitRoomForce((eRaidRoomLeave)reason);
            return;
        }
        if (changes.TryGet(PLAYER_READY, out _))
        {
            SetPlayerList();
            SetRoomButtonReady();
        }
        if (changes.TryGet(PLAYER_POSITION, out _))
        {
            PlaceFigure(player);
        }
    }

    void IRoomListener.OnDisconnected(RoomDisconnect cause)
    {
        CloseRoom();
        // No pending answer will come over a closed line. This must run before Connect below,
        // which raises iLoading for its own answer; a later reset would wipe that out.
        CheckLoadingCnt();
        if (cause == RoomDisconnect.ServerLogic && isHere)
        {
            // The room is gone; whether the player may still be here, the next line tells.
            ShowMain();
            Tell(LocalizationText.GetText("msg_noroomnext"));
            Connect();
        }
        else if (cause != RoomDisconnect.ClientLogic && isHere)
        {
            // Reached when the line broke without the player's doing. LeaveLine clears isHere
            // before it disconnects, so a wanted goodbye matches neither branch and shows no
            // message.
            CloseMain();
            Tell(FormatString.Text(
                cause switch
                {
                    RoomDisconnect.ServerTimeout or RoomDisconnect.ClientTimeout => "msg_connectionfail",
                    RoomDisconnect.OperationLimit => "msg_disconnectlimit",
                    _ => "msg_disconnect",
                },
                cause));
        }
    }

    void IRoomListener.OnCalled(RoomCall call)
    {
        // A case needs the right name and, where it lists arguments, exactly that many of them.
        // SetRoomRemainTime with no number or with two matches nothing and is dropped without an
        // error.
        switch (call)
        {
            case { name: RaidCalls.SetRoomRemainTime, numbers: [var seconds] }: SetRoomRemainTime(seconds); break;
            case { name: RaidCalls.SetBattleBoss }: SetBattleBoss(); break;
            case { name: RaidCalls.SetBattleStart }: SetBattleStart(); break;
            case { name: RaidCalls.SetBattleResult }: SetBattleResult(); break;
            case { name: RaidCalls.SetBattleReady }: CalledOff(); break;
            case { name: RaidCalls.SetGoods, texts: [var goods] }: TakeGoods(Read<cPlayGoods>(goods)); break;
            case { name: RaidCalls.LoadRaidPlayData, texts: [var play] }: DataHandler.LoadRaidPlay(Read<cPvePlay>(play)); break;
            case { name: RaidCalls.SetRoomChatC, texts: [var message, var id, var name], numbers: [var peerage, var rank] }: SetRoomChatC(message, id, name, peerage, rank); break;
            case { name: RaidCalls.SetRoomPromotedC, texts: [var host], numbers: [var peerage, var rank] }: SetRoomPromotedC(host, peerage, rank); break;
        }
    }
}
