using System.Collections;

namespace SpiltInk;

/// <summary>The gold earned while the player was away, offered once at the start of the game.</summary>
public class OfflineManager : Singleton<OfflineManager>
{
    /// <summary>Seconds of absence from which on there is a reward.</summary>
    const int ShortestAbsence = 1800;
    const float NetworkPause = 0.1f;
    const float RetryPause = 60;

    /// <summary>Seconds in which the shown gold grows to its full amount.</summary>
    const float CountTime = 1.2f;

    [Scene] readonly Text txtOfflineRewardTime = null!;
    [Scene] readonly Button btnOfflineRewardGet = null!;
    [Scene] readonly Button btnOfflineRewardGetAds = null!;
    [Scene] readonly GoodsSimpleItem gsiOfflineReward = null!;

    /// <summary>A reward waits for its panel.</summary>
    bool bShowOffline;

    /// <summary>The gold that was not taken yet.</summary>
    public BigInteger biGoldGet { get; private set; }

    /// <summary>The device remembers when an absence began until it is paid: the game may end before the player takes the gold.</summary>
    static string SaveKey => $"away {DataHandler.PlayData.playerID}";

    public void Init()
    {
        if (DataHandler.IsOpenOfflineReward())
        {
            Ask();
        }
    }

    /// <summary>Notes when an absence began that ends with a restart: the battle saves again before it.</summary>
    public static void RememberAbsence()
    {
        if (DataHandler.IsOpenOfflineReward() && !Storage.Saves.Has(SaveKey))
        {
            Storage.Saves.Set(SaveKey, DataHandler.PlayData.lastTime);
        }
    }

    /// <summary>Opens the panel when a reward waits, behind the new day's attendance.</summary>
    public void CheckOfflineOpen()
    {
        Log.Info($"CheckOfflineOpen {bShowOffline} / {SingleManager.B_NewDay} / {SingleManager.B_Attending} / {SingleManager.B_AttendShow}");
        if (bShowOffline && !SingleManager.B_NewDay && !SingleManager.B_Attending && !SingleManager.B_AttendShow)
        {
            bShowOffline = false;
            StartRoutine(Open());
        }
    }

    public void GetNormalReward() => Take(biGoldGet);

    /// <summary>Takes the reward as it is, for the panel does not come back.</summary>
    public void Leave()
    {
        if (biGoldGet > 0)
        {
            GetNormalReward();
        }
        else
        {
            MainUIManager.Instance.OfflineOnOff(false);
        }
    }

    /// <summary>Doubles the reward for a video; without one it can still be taken as it is.</summary>
    public void ShowAds() => AdsMgr.Instance.ShowRewardAds(eGoodsGet.Offline, () => Take(biGoldGet * 2), null);

    /// <summary>Reckons the reward of an absence that ends now, by the server's clock.</summary>
    public void ActionCheckTime(dTime reply)
    {
        var since = Storage.Saves.Get(SaveKey, DataHandler.AwaySince);
        var away = (long)(reply.serverTime - since).TotalSeconds;
        if (away < ShortestAbsence)
        {
            Storage.Saves.DeleteKey(SaveKey);
            return;
        }
        Storage.Saves.Set(SaveKey, since);
        var paid = TimeSpan.FromSeconds(Math.Min(away, BuffManager.Instance.CalcOfflineRewardBuff(DataHandler.Const.offlineMaxTime)));
        biGoldGet = DataHandler.GetBestStageGoldIncludeBuff(false, (long)paid.TotalMinutes * DataHandler.Const.offlineReward);
        txtOfflineRewardTime.Value = $"{paid.Hours:00}:{paid.Minutes:00}:{paid.Seconds:00}";
        SetButtons(true);
        bShowOffline = true;
        CheckOfflineOpen();
    }

    void Ask() => StartRoutine(AskTime());

    IEnumerator AskTime()
    {
        while (!SvConnectManager.HasNetwork)
        {
            yield return YieldInstructionCache.WaitForSeconds(NetworkPause);
        }
        SvConnectManager.Instance.RequestSvGet<dTime>(
            true, 2, UrlApi.GetUrl(UrlApi.GetTime), ActionCheckTime, _ => CallIn(RetryPause, Ask), bdatasave: false, blogin: true);
    }

    /// <summary>
    /// The panel needs the quiet road: while a battle begins or ends the main screen would refuse it, and the gold be lost.
    /// It also clears the view, so it lets the player answer what he is asked.
    /// </summary>
    IEnumerator Open()
    {
        while (!BattleHandler.IsOnRoad || MainUIManager.Instance.AnyUIOpenCheck() || MainUIManager.Instance.IsAnswerNeeded())
        {
            yield return null;
        }
        MainUIManager.Instance.OfflineOnOff(true);
        var gold = biGoldGet;
        for (var rest = 1f; rest > 0; rest -= Time.Delta / CountTime)
        {
            // Fast at first, slower towards the end.
            gsiOfflineReward.SetGoods(eGoods.Gold, gold * (int)(1000 * (1 - rest * rest)) / 1000);
            yield return null;
        }
        gsiOfflineReward.SetGoods(eGoods.Gold, gold);
    }

    /// <summary>Grants the gold at once and once; if this save fails, the next regular one brings it to the server.</summary>
    void Take(BigInteger gold)
    {
        biGoldGet = 0;
        Storage.Saves.DeleteKey(SaveKey);
        SetButtons(false);
        DataHandler.AddGold(eGoodsGet.Offline, gold);
        SvConnectManager.Instance.RequestSvPost<pChangeGoodsReturn, pGoldSave>(
            true,
            2,
            UrlApi.GetUrl(UrlApi.SaveGold),
            (_, _) =>
            {
                MainUIManager.Instance.OfflineOnOff(false);
                MainUIManager.Instance.OpenPopupGoodsGet([new cGoods(eGoods.Gold, gold)], LocalizationText.GetText("all_rewardget"));
            },
            (_, _) => MainUIManager.Instance.OfflineOnOff(false),
            new pGoldSave { gold = DataHandler.Gold, goldUsed = DataHandler.GoldUsed },
            bdatasave: true,
            blogin: true);
    }

    void SetButtons(bool onoff) => (btnOfflineRewardGet.Interactable, btnOfflineRewardGetAds.Interactable) = (onoff, onoff);
}
