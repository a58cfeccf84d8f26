namespace SpiltInk;

/// <summary>The raid: lobby, room and fight together with other players. This file enters and leaves its lobby.</summary>
public partial class PveManager : Singleton<PveManager>
{
    /// <summary>How the camera sees the stage road.</summary>
    const float RoadView = 7.14f;
    const float EnterTime = 1.2f;

    [Scene] readonly Overlay goPnMain = null!;
    [Scene] readonly SceneObject goBadge = null!;

    /// <summary>Answers that are still to come; no new step begins meanwhile.</summary>
    int iLoading;

    /// <summary>From the moment the lobby opens until the player goes back to the road, to the shop or into another battle.</summary>
    bool isHere;

    static IRoomService Rooms => Service.Rooms;

    static bool IsInRoom => Rooms.State == RoomLineState.Room;

    static bool IsInLobby => Rooms.State is RoomLineState.Lobby or RoomLineState.Connected;

    public void Init()
    {
        playerIndexArrange = new bool[Math.Clamp(DataHandler.Const.joinUserMax - 1, 0, CreatureHandler.raidAnotherOst.Length)];
        SetBadge();
    }

    /// <summary>A room of his own is free today.</summary>
    public void SetBadge() => goBadge.SetActive(RaidRules.IsOpen(DataHandler.PlayData, DataHandler.Const) && Play.spawn > 0);

    public virtual void OpenMain()
    {
        var mayEnter = BattleHandler.IsOnRoad && iLoading < 1 && RaidRules.IsOpen(DataHandler.PlayData, DataHandler.Const);
        if ((mayEnter || BattleHandler.type == BattleType.PVE) && !goPnMain.IsOpen)
        {
            goPnMain.Open();
        }
    }

    /// <summary>The lobby has come into view: from the road, after a room, or after another screen.</summary>
    public void EnterMain()
    {
        ShowMainBoss();
        if (isHere)
        {
            return;
        }
        isHere = true;
        BgmManager.Present?.RaidBGMStart();
        BattleHandler.Present?.StopFeverMode();
        BattleUIManager.Present?.OffAutoBattle();
        BattleUIManager.Present?.OffAutoComradeBattle();
        MainUIManager.Present?.StopAllActiveSkill();
        (iRoomListCurPage, iRoomListMaxPage) = (0, 0);
        roomList.Clear();
        Connect();
        UpdateRoomList();
        ChatManager.Present?.ConnectChannelPve();
        TutorialManager.Present?.CheckRaidTuto();
    }

    /// <summary>Shows the lobby again after a room or another screen.</summary>
    public void ShowMain() => goPnMain.OpenBehind();

    /// <summary>The way back: first out of the large chat.</summary>
    public void BackMain()
    {
        if (!chatLobby.StepBack())
        {
            CloseMain();
        }
    }

    /// <summary>Back to the road.</summary>
    public void CloseMain()
    {
        LeaveLine();
        BgmManager.Present?.AreaBGMStart();
        GameManager.Present?.DoCoverFadeIn(EnterTime);
        CreatureHandler.SetOstPosReset();
        BattleHandler.Instance.ReturnStage();
        CreatureHandler.CheckOstrelMonster();
        CreatureHandler.DeactiveRaidMonster(null, false);
        BattleUIManager.Present?.ControlCam(Vector3.Zero, RoadView, 0);
        goPnMain.Close();
    }

    public bool IsOpenPveMain() => goPnMain is { IsOpen: true };

    /// <summary>Where rings are sold.</summary>
    public void ShopRings() => GoToShop(eShopType.Item);

    public void BtnShop() => GoToShop(eShopType.Pve);

    public void BtnMail() => MailManager.Instance.OpenMail();

    /// <summary>The machine slept: nobody shall wait for the player.</summary>
    public void CheckApplicationPause(bool bpause)
    {
        if (bpause)
        {
            ExitRoomForce(eRaidRoomLeave.User);
        }
    }

    protected override void Paused(bool paused) => CheckApplicationPause(paused);

    /// <summary>Whatever swept the lobby or the room away has gone again, unless the player went into another battle from there.</summary>
    protected override void EveryFrame()
    {
        if (isHere && BattleHandler.TypeChange is not (BattleType.Stage or BattleType.PVE or BattleType.PVEBattle))
        {
            LeaveLine();
        }
        if (!isHere || Overlay.IsAnyOpen)
        {
            return;
        }
        switch (Rooms.State)
        {
            case RoomLineState.Room when !goPnBattle.ActiveInScene: ShowRoom(); break;
            case RoomLineState.Room or RoomLineState.Leaving: break;
            default: ShowMain(); break;
        }
    }

    protected override void Destroyed()
    {
        if (Rooms.Listener == this)
        {
            Rooms.End();
        }
    }

    void Connect()
    {
        Rooms.Listener = this;
        iLoading++;
        Rooms.Connect();
    }

    void LeaveLine()
    {
        isHere = false;
        if (Rooms.State != RoomLineState.Disconnected)
        {
            iLoading++;
            Rooms.Disconnect();
        }
        ChatManager.Present?.DisconnectChannelPve();
        CreatureHandler.UnloadRaidAnotherOst();
        CreatureHandler.ResetRaidAnotherOst();
    }

    /// <summary>A lost answer can't block the screen for good.</summary>
    void CheckLoadingCnt() => iLoading = 0;

    void GoToShop(eShopType page)
    {
        if (MainUIManager.Instance.GoToShop(page, eMoveType.Raid))
        {
            LeaveLine();
        }
    }

    static void Tell(string text) => MainUIManager.Present?.OpenPopup1Button(text);
}
