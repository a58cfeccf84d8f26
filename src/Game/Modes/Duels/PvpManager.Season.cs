namespace SpiltInk;

/// <summary>The season: it is loaded when somebody looks, and dropped when its time is over.</summary>
public partial class PvpManager
{
    [Scene] readonly Slider sldMainTime = null!;
    [Scene] readonly Text txtMainTime = null!;
    [Scene] readonly Button btnMainStart = null!;
    [Scene] readonly SceneObject goMainLoading = null!;
    [Scene] readonly SceneObject goMainFailed = null!;

    bool bLoadingMain;

    /// <summary>The season that is held may be used.</summary>
    bool bInitMain;

    static bool IsRunning => DataHandler.PvpSys is { } season && TimeUtils.DT_Now >= season.startAt && TimeUtils.DT_Now < season.endAt;

    /// <summary>Loads the season when it isn't held or no longer true, or when <paramref name="bforce"/> asks for it; a hidden screen loads it when it opens.</summary>
    public void CheckMain(bool bforce)
    {
        if (bLoadingMain)
        {
            return;
        }
        bInitMain &= !bforce && !IsOutdated();
        if (!IsOpenPvpMain())
        {
            return;
        }
        if (!bInitMain)
        {
            // Who hasn't asked for it isn't made to wait for an overdue answer.
            LoadSeason(isCovered: !bforce || !SvConnectManager.Instance.IsOverdue);
            return;
        }
        CheckSpec();
        RankManager.Instance.RefreshRankList(eRankType.PVP);
        RefreshMain();
    }

    /// <summary>Each minute: the time that is left. A season that ends takes the list of rivals with it.</summary>
    public void CheckPvpTime()
    {
        if (!IsOpenPvpMain() || !bInitMain || bLoadingMain)
        {
            return;
        }
        ShowTime();
        if (!IsRunning)
        {
            goPnMatch.Drop();
            CheckMain(true);
        }
    }

    /// <summary>Loads the season for the red dot; the screen loads it again when it opens.</summary>
    public void LoadPvpSimple()
    {
        if (!bLoadingMain && !bInitMain && IsReached)
        {
            Request(false, reply => Take(reply), () => { });
        }
    }

    /// <summary>The season was stored on the other side of its beginning or end, or the rivals belong to another one.</summary>
    static bool IsOutdated()
    {
        if (DataHandler.PvpSys is not { } season)
        {
            return true;
        }
        var (stored, now) = (DataHandler.PvpRefreshTime, TimeUtils.DT_Now);
        return (stored < season.startAt && now >= season.startAt)
            || (stored < season.endAt && now >= season.endAt)
            || DataHandler.PvpMatches?.pvpId != season.id;
    }

    void LoadSeason(bool isCovered)
    {
        bLoadingMain = bInitMain = true;
        RefreshMain();
        Request(isCovered, ActionPvpRefresh, () => FinishLoading(false));
        RankManager.Instance.RefreshRankList(eRankType.PVP);
    }

    /// <summary>The season comes with the wallet: it takes its turn, so that no older wallet replaces a newer one.</summary>
    static void Request(bool isCovered, Action<dPvpData> take, Action fail) =>
        SvConnectManager.Instance.Send(Errand.Try, UrlApi.PvpInfo, take, _ => fail(), cover: isCovered);

    void ActionPvpRefresh(dPvpData reply)
    {
        var isUsable = Take(reply);
        FinishLoading(isUsable);
        if (isUsable)
        {
            CheckSpec();
        }
    }

    void FinishLoading(bool isLoaded)
    {
        (bLoadingMain, bInitMain) = (false, isLoaded);
        RefreshMain();
    }

    /// <summary>False for an answer that nothing can be done with.</summary>
    bool Take(dPvpData reply)
    {
        if (reply.sysPvp is not { rankRewards: not null, tier: not null })
        {
            return false;
        }
        TakeWallet(reply.playCurrency);
        reply.playCurrency = null;
        var isNewSeason = DataHandler.PvpSys is { } held && held.id != reply.sysPvp.id;
        paidDuel = reply.sysPvp.id == DataHandler.PvpSys?.id ? paidDuel : null;
        DataHandler.LoadPvp(reply);
        SetRewardGetBtn();
        if (isNewSeason)
        {
            // Points, place and champions are still those of the old one.
            RankManager.Instance.RefreshRankList(eRankType.PVP, bforce: true);
        }
        return true;
    }

    void ShowTime()
    {
        var isHeld = bInitMain && !bLoadingMain;
        var isRunning = isHeld && IsRunning;
        goMainLoading.SetActive(bLoadingMain);
        goMainFailed.SetActive(!bLoadingMain && !bInitMain);
        btnMainStart.Interactable = isRunning;
        if (isRunning)
        {
            var season = DataHandler.PvpSys!;
            sldMainTime.Value = (float)((season.endAt - TimeUtils.DT_Now) / (season.endAt - season.startAt));
            txtMainTime.Value = FormatString.GetTimeStringLeft(season.endAt);
            return;
        }
        sldMainTime.Value = 0;
        txtMainTime.Value = isHeld ? LocalizationText.GetText("all_prepare") : "-";
    }
}
