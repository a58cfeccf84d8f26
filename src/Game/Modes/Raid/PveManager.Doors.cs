/*
 * Opens, joins and leaves raid rooms. To open one, BtnCreateRoom asks the server for a code, and
 * ActionRoomOpen hands it to CreateRoom, which sets up the room under it. Typed codes and rows of
 * the list both end in TryJoinRoom. The shared counter iLoading is raised at the start of each
 * way, and the buttons do nothing while it is above zero. Leaving goes through ExitRoomForce,
 * where a host also shuts the room for his guests.
 */
namespace SpiltInk;

/// <content>Ways into a room: one's own, by its code, or from the list; and the way out.</content>
public partial class PveManager
{
    /// <summary>
    /// Stands for "no code yet", and its length of six is also the length that a typed code must
    /// have.
    /// </summary>
    const string BaseRoomCode = "000000";
    const int MostTries = 3;

    [Scene] readonly InputField inputMainCode = null!;

    string strGetRoomCode = BaseRoomCode;
    int iRetryCount;

    /// <summary>The player has opened the room, or is about to.</summary>
    bool bHost;

    /// <summary>Why the player has left his room; he reads it in the lobby.</summary>
    string farewell = "";

    public void BtnCreateRoom()
    {
        if (SpawnPrice > DataHandler.Ring)
        {
            Tell(LocalizationText.GetText("msg_nogood"));
        }
        else if (IsInLobby && iLoading < 1)
        {
            // Raised until the request has an outcome: the failure handler lowers it, and so does
            // CreateRoom when the code is unusable.
            iLoading++;
            iRetryCount = 0;
            // A kick-out mark from an earlier room must be gone before the player enters a new
            // one.
            Rooms.RemoveOwn(RaidMultiplayer.PLAYER_KICKOUT);
            SvConnectManager.Instance.RequestSvGet<cPveOpenReturn>(true, 0, UrlApi.GetUrl(UrlApi.RaidRoomOpen), ActionRoomOpen, _ => iLoading--, bdatasave: false, blogin: true);
        }
    }

    public void BtnJoinRoom()
    {
        if (inputMainCode.Value.Length == 0)
        {
            inputMainCode.Focus();
        }
        else
        {
            MainCodeSubmit();
        }
    }

    public void MainCodeSubmit()
    {
        if (inputMainCode.Value.Length == BaseRoomCode.Length)
        {
            TryJoinRoom(inputMainCode.Value);
        }
        else if (inputMainCode.Value.Length > 0)
        {
            Tell(LocalizationText.GetText("msg_invalidcode"));
        }
    }

    /// <summary>Takes the code of a call for help; the player still has to enter.</summary>
    public void AutoFillCode(string code)
    {
        if (iLoading < 1)
        {
            inputMainCode.Value = code;
        }
    }

    public void TryJoinRoom(string code)
    {
        // Dropped silently, so a second touch can't start a second join.
        if (!IsInLobby || iLoading > 0)
        {
            return;
        }
        bHost = false;
        iLoading++;
        Rooms.RemoveOwn(RaidMultiplayer.PLAYER_KICKOUT);
        // Still the starting value means that no place has been chosen yet. A random one is set
        // before joining, so that newcomers don't all stand on one spot.
        if (v3CharPos == CreatureHandler.raidOstPos)
        {
            v3CharPos = ObjectDrag.RandomWorldPos();
            Rooms.SetOwn(RoomProperty.Of(RaidMultiplayer.PLAYER_POSITION, v3CharPos));
        }
        Rooms.Join(code);
        // Emptied at once, without waiting for the join to succeed.
        inputMainCode.Value = "";
        inputMainCode.Unfocus();
    }

    public void ExitRoom()
    {
        // Only this way out waits for loading to end; ExitRoomForce itself doesn't look at
        // iLoading.
        if (iLoading < 1)
        {
            ExitRoomForce(eRaidRoomLeave.None);
        }
    }

    void ActionRoomOpen(cPveOpenReturn reply)
    {
        strGetRoomCode = reply.code;
        CreateRoom();
    }

    void CreateRoom()
    {
        // Without a usable code no room is made, and the count raised in BtnCreateRoom is taken
        // back.
        if (strGetRoomCode is "" or BaseRoomCode)
        {
            iLoading--;
            Tell(FormatString.Text("msg_roomcreatefail", "FAIL", "Empty room number"));
            return;
        }
        bHost = true;
        // The selection counts from 0 and the room's level from 1, so selection 0 opens level 1.
        Rooms.Create(new RoomSetup
        {
            code = strGetRoomCode,
            door = OpenDoor,
            properties = [RoomProperty.Of(RaidMultiplayer.ROOM_LEVEL, iSelectedLevel + 1), RoomProperty.Of(RaidMultiplayer.ROOM_RESULT, 0)],
        });
    }

    static RoomDoor OpenDoor => new() { maxPlayers = DataHandler.Const.joinUserMax };

    static RoomDoor ClosedDoor => new() { isOpen = false, isVisible = false, maxPlayers = DataHandler.Const.joinUserMax };

    /// <summary>Leaves the room. A host who goes takes everybody with him.</summary>
    void ExitRoomForce(eRaidRoomLeave reason)
    {
        // Leaves before iLoading is touched, so a call outside a room has no effect.
        if (!IsInRoom || Rooms.Room is not { } room)
        {
            return;
        }
        iLoading += 2;
        // Holds the key of a text, not the text; leaving by one's own wish gives an empty one.
        farewell = reason switch
        {
            eRaidRoomLeave.TimeOut or eRaidRoomLeave.ReadyAll or eRaidRoomLeave.MasterOut => "msg_noroomnext",
            eRaidRoomLeave.KickOut => "msg_kickout",
            _ => "",
        };
        if (bHost)
        {
            // The door is shut before the guests are sent off, so that nobody new comes in
            // meanwhile.
            Rooms.SetDoor(ClosedDoor);
            // Guests get MasterOut in place of User; other reasons are passed on unchanged.
            var order = reason == eRaidRoomLeave.User ? eRaidRoomLeave.MasterOut : reason;
            foreach (var guest in room.Players.Where(player => !player.IsHost))
            {
                Rooms.SetPlayer(guest, RoomProperty.Of(RaidMultiplayer.PLAYER_KICKOUT, (int)order));
            }
            var path = UrlApi.GetUrl(string.Format(System.Globalization.CultureInfo.InvariantCulture, UrlApi.RaidRoomClose, room.Code));
            // Neither success nor failure is acted on; leaving doesn't wait for the server.
            SvConnectManager.Instance.RequestSvGet<jBody>(false, 0, path, _ => { }, null, bdatasave: false, blogin: true);
        }
        // Comes last, because the door and the guests' marks are set while the host is still in
        // the room.
        Rooms.Leave();
    }
}
