using System.Collections;

namespace SpiltInk;

/// <summary>The gold earned while the player was away, offered once at the start of the game.</summary>
public class OfflineManager : Singleton<OfflineManager>
{
    /// <summary>Seconds of absence from which on there is a reward.</summary>
    const int ShortestAbsence = 1800;
    const float NetworkPause = 0.1f;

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

    /// <summary>When an absence began that is still to be reckoned.</summary>
    static string SinceKey => $"away since {DataHandler.PlayData.playerID}";

    /// <summary>Seconds of absence that are reckoned but not paid: the game may end before the player takes the gold.</summary>
    public static string UnpaidKey => $"away unpaid {DataHandler.PlayData.playerID}";

    public void Init()
    {
        if (DataHandler.IsOpenOfflineReward())
        {
            StartRoutine(AskTime());
        }
    }

    /// <summary>An absence has ended that is still to be reckoned.</summary>
    public static bool HasAbsence => Storage.Saves.Has(SinceKey);

    /// <summary>Notes when an absence began: the game saves again before it is reckoned, and may end before, too.</summary>
    public static void RememberAbsence(DateTime since)
    {
        if (DataHandler.IsOpenOfflineReward() && !HasAbsence)
        {
            Storage.Saves.Set(SinceKey, since);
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
        if (DataHandler.IsPlayedElsewhere)
        {
            // That absence ended on the other device, where it was paid.
            Storage.Saves.DeleteKey(SinceKey);
        }

        // Each absence has its limit: a reward that nobody took isn't swallowed by the night that follows.
        var longest = BuffManager.Instance.CalcOfflineRewardBuff(DataHandler.Const.offlineMaxTime);
        var latest = (long)(reply.serverTime - Storage.Saves.Get(SinceKey, DataHandler.AwaySince)).TotalSeconds;
        var away = Storage.Saves.Get(UnpaidKey, 0L) + Math.Clamp(latest, 0, longest);
        Storage.Saves.DeleteKey(SinceKey);
        if (away < ShortestAbsence)
        {
            return;
        }
        Storage.Saves.Set(UnpaidKey, away);
        var paid = TimeSpan.FromSeconds(away);
        biGoldGet = DataHandler.GetBestStageGoldIncludeBuff(false, (long)paid.TotalMinutes * DataHandler.Const.offlineReward);
        txtOfflineRewardTime.Value = $"{(int)paid.TotalHours:00}:{paid.Minutes:00}:{paid.Seconds:00}";
        SetButtons(true);
        bShowOffline = true;
        CheckOfflineOpen();
    }

    /// <summary>Asks the server; when the line is bad, the clock that it set on the start screen has to do.</summary>
    IEnumerator AskTime()
    {
        while (!SvConnectManager.HasNetwork)
        {
            yield return YieldInstructionCache.WaitForSeconds(NetworkPause);
        }
        SvConnectManager.Instance.RequestSvGet<dTime>(
            true,
            2,
            UrlApi.GetUrl(UrlApi.GetTime),
            ActionCheckTime,
            _ => ActionCheckTime(new dTime { serverTime = TimeUtils.DT_Now }),
            bdatasave: false,
            blogin: true);
    }

    /// <summary>
    /// The panel needs the quiet road: while a battle begins or ends the main screen would refuse it, and the gold be lost.
    /// It also clears the view, so it lets the player read and answer what he is told.
    /// </summary>
    IEnumerator Open()
    {
        do
        {
            // Whoever closes the calendar has still to clear the view.
            yield return null;
        }
        while (!MainUIManager.Instance.IsRoadQuiet);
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

    /// <summary>The game alone counts its gold: nobody waits for the server, which is only told.</summary>
    void Take(BigInteger gold)
    {
        biGoldGet = 0;
        Storage.Saves.DeleteKey(UnpaidKey);
        SetButtons(false);
        DataHandler.AddGold(eGoodsGet.Offline, gold);
        SvConnectManager.Instance.Send<pChangeGoodsReturn, pGoldSave>(
            Errand.Tell, UrlApi.SaveGold, new pGoldSave(), static (_, _) => { }, cover: false);
        MainUIManager.Instance.OfflineOnOff(false);
        MainUIManager.Instance.OpenPopupGoodsGet([new cGoods(eGoods.Gold, gold)], LocalizationText.GetText("all_rewardget"));
    }

    void SetButtons(bool onoff) => (btnOfflineRewardGet.Interactable, btnOfflineRewardGetAds.Interactable) = (onoff, onoff);
}
