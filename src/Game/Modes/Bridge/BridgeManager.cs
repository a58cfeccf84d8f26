/*
 * Runs the bridge's main screen and its practice. EnterMain rests the automatic battle and calls
 * CheckMain, which asks the server for the bridge's data unless they are loaded or on their way.
 * Success and failure both end in FinishLoading, which sets the two flags and redraws the screen.
 * A practice opens the play screen when the server has answered, and FinishPlay closes it and
 * reports the result.
 */
namespace SpiltInk;

/// <summary>The bridge: how far does the hero get? So far only its screens are there, and nothing in the game leads to them.</summary>
public class BridgeManager : Singleton<BridgeManager>
{
    /// <summary>
    /// The player's own rank is told from 1 to 10; 0 or 11 shows a dash.
    /// </summary>
    const int ShownPlaces = 10;

    [Scene] readonly Overlay goPnMain = null!;
    [Scene] readonly Overlay goPnPlay = null!;
    [Scene] readonly Image imgPlayBg = null!;
    [Scene] readonly Text txtPlayNextStopReward = null!;
    [Scene] readonly Text txtPlayNextContinueReward = null!;
    [Scene] readonly Button btnMainPractice = null!;
    [Scene] readonly Button[] btnMainChallenges = [];
    [Scene] readonly Text[] txtMainChallenges = [];
    [Scene] readonly SceneObject goMainChallengeLock = null!;
    [Scene] readonly Text txtMainChallengeLock = null!;
    [Scene] readonly Text txtMainChallengeCnt = null!;
    [Scene] readonly Text txtMainDia = null!;
    [Scene] readonly RecycleRankListViewController recycleSvTop = null!;
    [Scene] readonly SceneObject goMainListEmpty = null!;
    [Scene] readonly Text txtPlayMyRecord = null!;
    [Scene] readonly Text txtPlayMyRank = null!;
    [Scene] readonly Text[] txtPlayResSteps = [];
    [Scene] readonly Text[] txtPlayResRewards = [];

    /// <summary>
    /// The first flag holds while a request is out, the second once its data are in. Together they
    /// keep CheckMain from asking twice.
    /// </summary>
    bool bLoadingMain;
    bool bInitMain;

    public void OpenMain()
    {
        // Both the game's switch for the bridge and the player's own progress must allow it.
        if (DataHandler.Const.isOpenBridge && DataHandler.IsOpenBridgeBtn())
        {
            goPnMain.Open();
        }
    }

    /// <summary>The screen is open: the battle behind it rests.</summary>
    public void EnterMain()
    {
        // LeaveMain undoes these two calls, so the two methods belong in pairs. The battle screen
        // may be absent, hence the null checks.
        BattleUIManager.Present?.OffAutoBattle();
        BattleUIManager.Present?.OffAutoComradeBattle();
        CheckMain(false);
    }

    /// <summary>The battle goes on as the player had chosen.</summary>
    public void LeaveMain()
    {
        BgmManager.Present?.AreaBGMStart();
        BattleUIManager.Present?.RestoreAutoBattle();
        BattleUIManager.Present?.RestoreAutoComradeBattle();
    }

    /// <summary>The screen is open: its data are asked for once, its board whenever it is due.</summary>
    public void CheckMain(bool bforce)
    {
        // Force forgets that the data were loaded, but a request that is still out isn't doubled.
        bInitMain &= !bforce;
        if (!bInitMain && !bLoadingMain)
        {
            bLoadingMain = true;
            // A failed request comes to FinishLoading as well; otherwise bLoadingMain would stay
            // set and block later tries.
            SvConnectManager.Instance.RequestSvGet<dBridgeData>(true, 0, UrlApi.GetUrl(UrlApi.BridgeInfo), ActionBridgeRefresh, _ => FinishLoading(false), bdatasave: false, blogin: true);
        }
        RankManager.Instance.RefreshRankList(eRankType.Bridge);
    }

    public void BtnBridgeStartPractice() =>
        SvConnectManager.Instance.Send<cPlayGoods, pBridgeStartData>(Errand.Ask, UrlApi.BridgeStart, new pBridgeStartData(), ActionPlayStart);

    /// <summary>Ends a practice.</summary>
    public void FinishPlay()
    {
        // The screen closes at once, without waiting for the reply. The result is sent only if the
        // bridge's data are known.
        goPnPlay.Close();
        if (DataHandler.BridgeSys != null)
        {
            SvConnectManager.Instance.Send<pBridgeResultReturn, pBridgeResultData>(Errand.Keep, UrlApi.BridgeFinish, new pBridgeResultData(), ActionPlayFinish);
        }
    }

    /// <summary>Shows prices, conditions, rewards and places as they are known.</summary>
    public void RefreshMain()
    {
        // Any of the three may still be null, as this also runs after a failed request. Counts and
        // prices then read 0, the record and rank a dash, and the buttons that need the bridge's
        // data stay off.
        var (bridge, record, board) = (DataHandler.BridgeSys, DataHandler.BridgeRecord, DataHandler.RankBridge);
        var isOpen = DataHandler.IsEnterAreaStage(DataHandler.Const.bridgeOpenArea, DataHandler.Const.bridgeOpenStage);
        btnMainPractice.Interactable = bridge != null && DataHandler.IsOpenBridgeBtn();
        goMainChallengeLock.SetActive(!isOpen);
        txtMainChallengeLock.Value = FormatString.GetOpenCondition(DataHandler.Const.bridgeOpenArea, DataHandler.Const.bridgeOpenStage, -1);
        txtMainChallengeCnt.Value = $"{record?.joinFree ?? 0}/{bridge?.joinMax ?? 0}";
        txtMainDia.Value = FormatString.Fill("{0:#,0}", DataHandler.Dia);
        for (var i = 0; i < btnMainChallenges.Length; i++)
        {
            var price = bridge?.priceChallenges.ElementAtOrDefault(i) ?? 0;
            txtMainChallenges[i].Value = FormatString.Fill("{0:#,0}", price);
            // A challenge needs the loaded data, the opening stage and enough diamonds, while
            // practice asks nothing of the purse.
            btnMainChallenges[i].Interactable = bridge != null && isOpen && DataHandler.Dia >= price;
        }
        for (var i = 0; i < txtPlayResSteps.Length; i++)
        {
            // Steps are counted from 1 for the player, but the rewards from 0: the label for step
            // 1 stands beside reward 0.
            txtPlayResSteps[i].Value = FormatString.Text("all_stepcnt", i + 1);
            txtPlayResRewards[i].Value = RewardOf(i);
        }
        (txtPlayNextStopReward.Value, txtPlayNextContinueReward.Value) = (RewardOf(0), RewardOf(1));
        imgPlayBg.Sprite = bridge == null ? null : Assets.Sprite($"{DataHandler.GetBgPath(bridge.bgId)}[wide]");
        txtPlayMyRecord.Value = LocalizationText.GetText("all_bestrec") + (record == null ? "-" : FormatString.Text("all_stepcnt", record.bestStep));
        txtPlayMyRank.Value = LocalizationText.GetText("all_myrankrec") + (board is { myRank: >= 1 and <= ShownPlaces } ? FormatString.Text("all_formatrank", board.myRank) : "-");
        recycleSvTop.Show(eRankType.Bridge);
        goMainListEmpty.SetActive(DataHandler.GetRanks(eRankType.Bridge).Length == 0);
    }

    /// <summary>
    /// Empty when the data are missing or the step lies past the end: with five rewards, step 4 is
    /// the last that shows a number. A null length compares as false, so the array isn't touched
    /// then.
    /// </summary>
    static string RewardOf(int step) =>
        DataHandler.BridgeSys?.rewardChallenges.Length > step ? FormatString.Fill("{0:#,0}", DataHandler.BridgeSys.rewardChallenges[step]) : "";

    void ActionBridgeRefresh(dBridgeData reply)
    {
        // A reply that lacks either half is not stored and counts as a failure.
        var isUsable = reply is { sysBridge: not null, playBridge: not null };
        if (isUsable)
        {
            DataHandler.LoadBridge(reply);
        }
        FinishLoading(isUsable);
    }

    /// <summary>What failed is asked for again at the next look.</summary>
    void FinishLoading(bool isLoaded)
    {
        (bLoadingMain, bInitMain) = (false, isLoaded);
        // Drawn after a failure too, so that the screen shows its empty state.
        RefreshMain();
    }

    void ActionPlayStart(cPlayGoods reply, pBridgeStartData body)
    {
        // The goods are taken over even if the player has left the main screen meanwhile; the play
        // screen then stays shut.
        DataHandler.SetGoods(reply, true);
        if (goPnMain.IsOpen)
        {
            goPnPlay.Open();
        }
    }

    static void ActionPlayFinish(pBridgeResultReturn reply, pBridgeResultData body)
    {
        // Without a currency in the reply, neither the record nor the goods change.
        if (reply.playCurrency != null)
        {
            DataHandler.UpdateBridgeRecord(reply.playBridge);
            DataHandler.SetGoods(reply.playCurrency, true);
        }
    }
}
