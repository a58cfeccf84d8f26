namespace SpiltInk;

/// <summary>Theme dungeons: stories that are open for a time, and pay for the points that are won in them.</summary>
public partial class ThemeDgManager : Singleton<ThemeDgManager>
{
    [Scene] readonly Overlay goPnList = null!;
    [Scene] readonly ThemeList recycleList = null!;
    [Scene] readonly SceneObject goListEmpty = null!;
    [Scene] readonly SceneObject goBadge = null!;

    /// <summary>What is known is out of date, or nothing is known yet.</summary>
    bool bUpdateList = true;
    bool bLoadingList;

    public void Init()
    {
        SetBadge();
        CallIn(PassManager.FirstRefresh, LookForNew);
    }

    public void OnBadge() => goBadge.SetActive(true);

    public void SetBadge() => goBadge.SetActive(DataHandler.GetThemeDgs().Any(IsCalling));

    /// <summary>There is a try left today, or a reward waits.</summary>
    public static bool IsCalling(dThemeDg theme) =>
        ThemeRules.IsOpen(theme, TimeUtils.DT_Now)
        && DataHandler.GetThemeDgPlay(theme.id) is { } play
        && (play.join > 0 || ThemeRules.Waiting(theme, play).Any());

    public void OpenList()
    {
        if (DataHandler.IsOpenThemeDgBtn())
        {
            goPnList.Open();
        }
    }

    public void ShowList()
    {
        recycleList.Init();
        goListEmpty.SetActive(!bLoadingList && DataHandler.GetThemeDgs().Length == 0);
    }

    public void LookForNew() => CheckList(false);

    /// <summary>Asks the server for what is out of date. The player waits for it only while he looks; else it is for the red dot.</summary>
    public void CheckList(bool bforce)
    {
        bUpdateList |= bforce || DataHandler.GetThemeDgs().Any(static theme => theme.endAt <= TimeUtils.DT_Now);
        if (bUpdateList && !bLoadingList && DataHandler.IsOpenThemeDgBtn())
        {
            (bLoadingList, bUpdateList) = (true, false);
            SvConnectManager.Instance.RequestSvGet<dThemeDgData>(
                goPnList.IsOpen || IsOpenDetail(), 0, UrlApi.GetUrl(UrlApi.ThemeDgInfo), ActionListRefresh, _ => ActionListRefreshFail(), bdatasave: false, blogin: true);
        }
    }

    void ActionListRefresh(dThemeDgData reply)
    {
        if (reply is not { sysThemeDg: { } themes, playThemeDg: { } plays })
        {
            ActionListRefreshFail();
            return;
        }
        bLoadingList = false;
        DataHandler.LoadThemeDg(themes, plays);
        if (IsOpenDetail() && Chosen == null)
        {
            goPnReward.Drop();
            goPnHelp.Drop();
            CloseThemeDgDetail();
        }
        if (bUpdateList)
        {
            // It was asked for again meanwhile, and this answer may be from before that.
            CheckList(false);
        }
    }

    /// <summary>What the player is looking at stays, and what he fights for.</summary>
    void ActionListRefreshFail()
    {
        (bLoadingList, bUpdateList) = (false, true);
        if (!IsOpenDetail() && BattleHandler.TypeChange != BattleType.ThemeDg)
        {
            DataHandler.LoadThemeDg(null, null);
        }
    }
}
