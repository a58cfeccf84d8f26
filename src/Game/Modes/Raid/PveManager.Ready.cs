using System.Globalization;
using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>Before the fight: the room's clock, who is ready, and what a fight costs.</content>
public partial class PveManager
{
    /// <summary>From here on the host may ask for more time.</summary>
    const int ShortOfTime = 60;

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
    [Scene] readonly Text txtBattleRoomTime = null!;

    /// <summary>Seconds until the host may call the next boss.</summary>
    int iSummonTime;

    /// <summary>The last whole second of the room's clock that was told.</summary>
    int iCurReadyTime;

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

    /// <summary>Whoever is ready pays as soon as the host calls the boss.</summary>
    public void ReadyBattle()
    {
        if (SvConnectManager.Instance.MayBegin())
        {
            calledOff = 0;

            // He is ready for the boss that he reads; the host may just have chosen another one.
            Rooms.SetOwn(new RoomProperty { key = PLAYER_READY, flag = true, number = RoomLevel });
        }
    }

    public void UnReadyBattle()
    {
        if (!bHost)
        {
            Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, false));
        }
    }

    /// <summary>What fights cost has changed.</summary>
    public void CheckPriceButton() => SetRoomButtonReady();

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
        ShowPromotionPrice();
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
