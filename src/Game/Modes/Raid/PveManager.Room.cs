using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>The room: who is there, and what the host and his guests can do before the fight.</content>
public partial class PveManager
{
    const float RoomView = 5;

    /// <summary>Where the camera stands in a room.</summary>
    static readonly Vector3 roomPlace = new(-4, -3, 0);

    [Scene] readonly SceneObject goPnBattle = null!;
    [Scene] readonly SceneObject goPnBattleReady = null!;
    [Scene] readonly Text txtBattleRoomName = null!;
    [Scene] readonly Text txtBattleRoomCount = null!;
    [Scene] readonly LevelPicker roomBoss = null!;
    [Scene] readonly RaidRoomUser[] members = [];

    int RoomLevel => Rooms.Room?.Properties.Number(ROOM_LEVEL) ?? 0;

    /// <summary>The back key in the room. During a fight it does nothing.</summary>
    public bool CheckBackBtnBattle()
    {
        if (!IsInRoom)
        {
            return false;
        }
        if (!chatRoom.StepBack() && goPnBattleReady.ActiveSelf)
        {
            ExitRoom();
        }
        return true;
    }

    void OpenRoom()
    {
        GameManager.Present?.DoCoverFadeIn(EnterTime);
        BattleHandler.Instance.ChangeBackground(DataHandler.Const.raidBgId);
        BattleHandler.Instance.PlayWholeBgReset();
        txtBattleRoomName.Value = Rooms.Room!.Code;
        chatRoom.Enter();
        foreach (var player in Rooms.Room.Players)
        {
            ShowFigure(player);
        }
        iSelectedLevel = RoomLevel - 1;
        roomBoss.CanChoose = bHost;
        ChooseRoomLevel(RoomLevel);
        ShowPhase(isFight: false);
        ShowRoom();
        SetPlayerList();
        SetRoomButtonReady();
        CreatureHandler.SetOstPosRaid(v3CharPos);
        BattleUIManager.Present?.ControlCam(roomPlace, RoomView, 0);
    }

    /// <summary>Shows the field with nothing but the room over it.</summary>
    void ShowRoom()
    {
        goPnMain.Drop();
        MainUIManager.Instance.ShowBattle();
        MainUIManager.Instance.OpenRaidUI();
        goPnBattle.SetActive(true);
    }

    void CloseRoom()
    {
        if (BattleHandler.type == BattleType.PVEBattle)
        {
            WaitForBoss();
        }
        EndFight();
        (bHost, strGetRoomCode, iSummonTime) = (false, BaseRoomCode, 0);
        StopPromotion();
        FreeFigures();
        CreatureHandler.DeactiveRaidMonster(null, false);
        if (goPnBattle.ActiveSelf)
        {
            goPnBattle.SetActive(false);
            MainUIManager.Present?.CloseRaidUI();
        }
    }

    /// <summary>The host first, then the others in the order in which they came.</summary>
    void SetPlayerList()
    {
        if (Rooms.Room is { } room)
        {
            txtBattleRoomCount.Value = $"{room.Players.Count}/{room.Door.maxPlayers}";
            for (var i = 0; i < members.Length; i++)
            {
                members[i].Show(room.Players.ElementAtOrDefault(i), ShareOf);
            }
        }
    }

    /// <summary>Slowly: everybody hears of each step.</summary>
    void ChooseRoomLevel(int level) => roomBoss.Open(1, DataHandler.GetRaidStageMaxCount(), level, SetRoomLevel, (0.25f, 0.25f));

    /// <summary>The host's choice holds at once; the room hears of it when the line lets it.</summary>
    void SetRoomLevel(int level)
    {
        if (bHost && level != iSelectedLevel + 1)
        {
            iSelectedLevel = level - 1;
            Rooms.SetRoom(RoomProperty.Of(ROOM_LEVEL, level));

            // The server does the same, but an older one leaves it to the host.
            foreach (var guest in Rooms.Room!.Players.Where(player => !player.IsHost && player.Properties.Flag(PLAYER_READY)))
            {
                Rooms.SetPlayer(guest, RoomProperty.Of(PLAYER_READY, false));
            }
        }
        ShowRoomBoss(level);
    }

    void SetRoomBossInfo()
    {
        if (!bHost)
        {
            iSelectedLevel = RoomLevel - 1;
            ShowRoomBoss(RoomLevel);
        }
    }

    void ShowRoomBoss(int level)
    {
        roomBoss.Title = $"[Lv {level}]";
        roomBoss.Line = DataHandler.GetMonsterName(DataHandler.GetRaidBoss(level));
    }
}
