using System.Globalization;
using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>The room: who is there, and what the host and his guests can do before the fight.</content>
public partial class PveManager
{
    const float RoomView = 5;

    /// <summary>From here on the host may ask for more time.</summary>
    const int ShortOfTime = 60;

    /// <summary>Where the camera stands in a room.</summary>
    static readonly Vector3 roomPlace = new(-4, -3, 0);

    [Scene] readonly SceneObject goPnBattle = null!;
    [Scene] readonly SceneObject goPnBattleReady = null!;
    [Scene] readonly Text txtBattleRoomName = null!;
    [Scene] readonly Text txtBattleRoomCount = null!;
    [Scene] readonly Text txtBattleRoomTime = null!;
    [Scene] readonly LevelPicker roomBoss = null!;
    [Scene] readonly RaidRoomUser[] members = [];
    [Scene] readonly Button btnBattleSummon = null!;
    [Scene] readonly Text txtBattleSummonPrice = null!;
    [Scene] readonly SceneObject goBattleSummonPrice = null!;
    [Scene] readonly SceneObject goBattleSummonTime = null!;
    [Scene] readonly Text txtBattleSummonTime = null!;
    [Scene] readonly Button btnBattleReady = null!;
    [Scene] readonly Button btnBattleUnReady = null!;
    [Scene] readonly Text txtBattleReadyPrice = null!;
    [Scene] readonly SceneObject goBattleReadyPrice = null!;
    [Scene] readonly Button btnBattleAddTime = null!;

    /// <summary>Seconds until the host may call the next boss.</summary>
    int iSummonTime;

    /// <summary>The last whole second of the room's clock that was told.</summary>
    int iCurReadyTime;

    int RoomLevel => Rooms.Room?.Properties.Number(ROOM_LEVEL) ?? 0;

    /// <summary>Each frame brings the time that the room has left. The host tells it to everybody, once a second.</summary>
    public void SetRoomTime(int itime)
    {
        if (itime == iCurReadyTime || !IsInRoom)
        {
            return;
        }
        iCurReadyTime = itime;
        if (bHost)
        {
            btnBattleAddTime.Interactable = itime <= ShortOfTime;
            Rooms.Call(new RoomCall { name = RaidCalls.SetRoomRemainTime, numbers = [itime], isKept = true });
        }
    }

    public void AddTime() => BattleHandler.SetBattleTime(DataHandler.Const.raidTimeRemain, true);

    public void ReadyBattle() => Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));

    public void UnReadyBattle()
    {
        if (!bHost)
        {
            Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, false));
        }
    }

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

    /// <summary>What fights cost has changed.</summary>
    public void CheckPriceButton() => SetRoomButtonReady();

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
        roomBoss.CanChoose = bHost;
        roomBoss.Open(1, DataHandler.GetRaidStageMaxCount(), RoomLevel, SetRoomLevel);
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
        goPnMain.Object.SetActive(false);
        MainUIManager.Instance.ShowBattle();
        MainUIManager.Instance.OpenRaidUI();
        goPnBattle.SetActive(true);
    }

    void CloseRoom()
    {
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

    void SetRoomLevel(int level)
    {
        if (bHost && level != RoomLevel)
        {
            Rooms.SetRoom(RoomProperty.Of(ROOM_LEVEL, level));
            foreach (var guest in Rooms.Room!.Players.Where(player => !player.IsHost && player.Properties.Flag(PLAYER_READY)))
            {
                Rooms.SetPlayer(guest, RoomProperty.Of(PLAYER_READY, false));
            }
        }
        ShowRoomBoss(level);
    }

    void SetRoomBossInfo()
    {
        iSelectedLevel = RoomLevel - 1;
        ShowRoomBoss(RoomLevel);
    }

    void ShowRoomBoss(int level)
    {
        roomBoss.Title = $"[Lv {level}]";
        roomBoss.Line = DataHandler.GetMonsterName(DataHandler.GetRaidBoss(level));
    }

    /// <summary>The host is always ready, and calls the boss; his guests say when they are.</summary>
    void SetRoomButtonReady()
    {
        if (Rooms.Room is not { } room)
        {
            return;
        }
        var isReady = Rooms.Self.Properties.Flag(PLAYER_READY);
        btnBattleSummon.Object.SetActive(bHost);
        btnBattleAddTime.Object.SetActive(bHost);
        btnBattleChatPromotion.Object.SetActive(bHost);
        btnBattleReady.Object.SetActive(!bHost && !isReady);
        btnBattleUnReady.Object.SetActive(!bHost && isReady);
        ShowPrice(goBattleSummonPrice, txtBattleSummonPrice, SpawnPrice, Play.spawn);
        ShowPrice(goBattleReadyPrice, txtBattleReadyPrice, JoinPrice, Play.join);
        btnBattleSummon.Interactable = iSummonTime < 1 && SpawnPrice <= DataHandler.Ring;
        btnBattleReady.Interactable = JoinPrice <= DataHandler.Ring;
        btnBattleChatPromotion.Interactable = room.Door.isOpen && iChatPromotionTime < 1;
        goBattleSummonTime.SetActive(iSummonTime > 0);
        txtBattleSummonTime.Value = $"{iSummonTime}s";
    }

    void SetRoomRemainTime(int itime)
    {
        if (iSummonTime > 0)
        {
            iSummonTime--;
            SetRoomButtonReady();
        }
        txtBattleRoomTime.Value = itime.ToString(CultureInfo.InvariantCulture);
        if (itime < 1)
        {
            ExitRoomForce(eRaidRoomLeave.TimeOut);
        }
        else if (!bHost)
        {
            BattleHandler.SetBattleTime(itime, false);
        }
    }
}
