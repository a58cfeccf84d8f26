namespace SpiltInk;

/// <summary>
/// New days and saves to the server. Both change the player's data there, so they wait for other requests that do;
/// what had to wait is marked and sent when the turn is free, the new day first.
/// </summary>
public partial class SingleManager
{
    const float RetryPause = 30;

    /// <summary>Marks that the player's last attendance lies before today.</summary>
    public static void SetNewDay() => (B_NewDay, IsNeedAttend) = (true, true);

    /// <summary>The day may have turned: its refresh is sent, or marked for later.</summary>
    public static void CheckAttend()
    {
        if (IsNull() || B_Attending)
        {
            return;
        }
        if (SvConnectManager.DataSavingCount > 0)
        {
            IsNeedAttend = true;
        }
        else if (B_CheckTime)
        {
            SetNewDay();
        }
        else
        {
            Instance.AttendToServer();
        }
    }

    /// <summary>Sends the refresh of a day that turned while it could not be sent.</summary>
    public static void CheckAttendRefresh()
    {
        if (!B_NewDay || IsNull())
        {
            return;
        }
        B_NewDay = false;
        CheckAttend();
        News.Tell(Topic.Day);
    }

    /// <summary>After a request that changed the player's data: runs what waited for it.</summary>
    public static void CheckSaveDataAttend()
    {
        if (IsNull() || Instance.IsCallPending(Instance.RunWaiting))
        {
            return;
        }
        Instance.RunWaiting();
    }

    /// <summary>Asks for a save to the server.</summary>
    public static void CheckSaveData()
    {
        if (IsNull() || B_DataSaving)
        {
            return;
        }
        if (SvConnectManager.DataSavingCount > 0)
        {
            IsNeedSave = true;
        }
        else
        {
            Instance.SaveDataToServer();
        }
    }

    void RunWaiting()
    {
        if (IsNeedAttend)
        {
            CheckAttend();
        }
        else if (IsNeedSave)
        {
            CheckSaveData();
        }
    }

    /// <summary>A server in trouble is left alone for a while, and the player's input is free meanwhile.</summary>
    void RunWaitingLater()
    {
        CancelCalls(RunWaiting);
        CallIn(RetryPause, RunWaiting);
    }

    void AttendToServer()
    {
        if (B_Attending || !B_PLAY || SvConnectManager.Instance.StopConnect)
        {
            return;
        }
        B_Attending = true;
        var day = TimeUtils.NowLocal().Date;
        SvConnectManager.Instance.Send<pAttendReturn>(Errand.Tell, UrlApi.Attend, reply => ActionAttendRefresh(reply, day), ActionAttendRefreshFail);
        SvConnectManager.Instance.RequestEventImageList(true);
    }

    void ActionAttendRefresh(pAttendReturn reply, DateTime day)
    {
        DataHandler.DateUpdateProcess(reply.playRecordDaily, reply.playRecordWeekly);
        if (reply.playRecordDaily)
        {
            TakeNewDay(reply);
        }

        // The next day has gone by unheard when it began before this answer came.
        (B_Attending, B_NewDay, IsNeedAttend) = (false, false, TimeUtils.NowLocal().Date > day);
        News.Tell(Topic.Attendance);
    }

    void ActionAttendRefreshFail(SvError error)
    {
        // Without the mark the new day, and its reward, would be lost.
        (B_Attending, IsNeedAttend) = (false, true);
        RunWaitingLater();
        News.Tell(Topic.Attendance);
    }

    static void TakeNewDay(pAttendReturn reply)
    {
        B_AttendShow = true;
        TimeUtils.SetDayBegun();
        DataHandler.AddAttendDay();
        Storage.Saves.Set(Global.SAVE_Notice, false);
        DataHandler.LoadTowerPlay(reply.playDgPisa);
        DataHandler.LoadGoldDgPlay(reply.playDgGold);
        DataHandler.LoadDiaDgPlay(reply.playDgDia);
        DataHandler.LoadEquipDgPlay(reply.playDgGear);
        DataHandler.LoadSoulDgPlay(reply.playDgSoulStone);
        DataHandler.LoadProteinDgPlay(reply.playDgProtein);
        DataHandler.LoadRelicDgPlay(reply.playDgRelic);
        DataHandler.UpdateEvent(reply.sysEvent);
        if (reply.playCurrency != null)
        {
            DataHandler.SetGoods(reply.playCurrency, true);
        }
        DataHandler.LoadPlayAd(reply.playAd);
        if (reply.playRaid is { join: > 0 })
        {
            DataHandler.LoadRaidPlay(reply.playRaid);
        }
        News.Tell(Topic.Day);
    }

    void SaveDataToServer()
    {
        if (B_DataSaving || BuffManager.IsNull() || ShopManager.IsNull() || SvConnectManager.IsNull() || SvConnectManager.Instance.StopConnect)
        {
            return;
        }
        B_DataSaving = true;
        SendSave(ActionSaveData, ActionSaveDataFail);
    }

    /// <summary>The player waits only for a save without which he can't go on.</summary>
    static void SendSave(Action<pSaveReturn, pSaveData> saved, Action<SvError, pSaveData> failed, Action? late = null)
    {
        // Each save is stamped anew: the later stamp decides at the next start whose gold and counts hold.
        DataHandler.SavePlayRecord();
        DataHandler.SavePlayData();

        // After the player's own: a claim answered later can put the server's gold back, but never the device's.
        DataHandler.SavePlayGoods();
        SvConnectManager.Instance.Send(
            Errand.Tell,
            UrlApi.SaveData,
            new pSaveData
            {
                rankBattlePower = new dRankSave(BuffManager.Instance.biBattlePower),
                playRecordDaily = DataHandler.PlayRecordDaily,
                playRecordWeekly = DataHandler.PlayRecordWeekly,
                playRecordTotal = DataHandler.PlayRecordTotal,
                playUser = DataHandler.PlayData,
            },
            saved,
            failed,
            late,
            cover: late != null);
    }

    void ActionSaveData(pSaveReturn reply, pSaveData sent)
    {
        TimeUtils.SetNetworkTime(reply.serverTime, false);
        DataHandler.SetMailCount(reply.mailCount);
        (B_DataSaving, IsNeedSave) = (false, false);
    }

    void ActionSaveDataFail(SvError error, pSaveData sent)
    {
        B_DataSaving = false;
        RunWaitingLater();
    }
}
