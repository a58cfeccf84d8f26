namespace SpiltInk;

/// <summary>
/// Tells the server of every boss as he falls, and of every jump. The player moves on without waiting for the answer; a refusal
/// puts him back.
/// </summary>
public partial class BattleHandler
{
    /// <summary>The reports that the server hasn't answered, in their order, each with the player's place before it and what the boss dropped.</summary>
    readonly List<(pStageClearData Body, StagePlace Before, cGoods[] Drops)> reports = [];

    /// <summary>The won boss whose result is shown, and what the server's answer has left for the end of that result.</summary>
    (pStageClearData? Report, SvError? Refusal, Action? Then) shownWin;

    /// <summary>One of the two events that lead to an offer has come: the server's word on a first clear, and the end of the transition.</summary>
    bool bCheckShopPop;
    long iShopPopValue = -1;

    /// <summary>
    /// Reports the boss who falls now: whoever closes the game over the result has won all the same. The game itself moves on at
    /// the result's end.
    /// </summary>
    public void CountWin()
    {
        var before = StagePlace.Of(DataHandler.PlayData);
        ReportStage(true, before, before.AfterWin());
    }

    /// <summary>The server has confirmed a stage.</summary>
    public void ActionStageClear(pStageClearReturn result, pStageClearData request)
    {
        if (result is not { playRecordDaily: { } daily, playRecordWeekly: { } weekly, playRecordTotal: { } total })
        {
            ActionStageClearFail(new SvError(eErrorCode.NULL_OR_EMPTY), request);
            return;
        }
        DataHandler.ReloadPlayRecord(daily, weekly, total);
        var place = reports.FindIndex(report => report.Body == request);
        StagePlace? before = null;
        if (place >= 0)
        {
            before = reports[place].Before;
            DataHandler.AreDropsNew &= reports[place].Drops.Length == 0;
            reports.RemoveAt(place);
        }
        if (request == shownWin.Report)
        {
            shownWin.Then = Record;
        }
        else
        {
            Record();
        }

        void Record()
        {
            if (!request.bossClear)
            {
                ForgetShopOffer();
            }
            else if (before is { } won)
            {
                RecordClear(request, won);
            }
            SubUIManager.Present?.CheckBuffOpen();
        }
    }

    /// <summary>The server has refused a stage: the player goes back to where he was, without the drops, and later reports count for nothing.</summary>
    public void ActionStageClearFail(SvError error, pStageClearData request)
    {
        if (request == shownWin.Report)
        {
            shownWin.Refusal = error;
            return;
        }
        var place = reports.FindIndex(report => report.Body == request);
        if (place < 0)
        {
            return;
        }
        var before = reports[place].Before;
        foreach (var drop in reports.Skip(place).SelectMany(report => report.Drops))
        {
            DataHandler.AddGoods(eGoodsGet.None, drop.goodsType, -drop.goodsCnt);
        }
        DataHandler.AreDropsNew = false;
        reports.RemoveRange(place, reports.Count - place);
        DataHandler.GoToStage(before.Area, before.Stage, before.ClearArea, before.ClearStage);
        ForgetShopOffer();
        ReturnStage();
    }

    /// <summary>
    /// Called with a stage when the server confirms its first clear, and with -1 at the end of a transition. The second
    /// of the two shows the offer that belongs to the stage.
    /// </summary>
    public void CheckShopPopStage(int ivalue)
    {
        if (ivalue >= 0)
        {
            iShopPopValue = ivalue;
        }
        if (!bCheckShopPop)
        {
            bCheckShopPop = true;
            return;
        }
        var stage = iShopPopValue;
        if (TutorialManager.Present is { } guide)
        {
            guide.AfterNews(Offer);
        }
        else
        {
            Offer();
        }
        ForgetShopOffer();

        void Offer() => ShopManager.Present?.CheckPackPopup(eCondition.StageClear, stage);
    }

    void ForgetShopOffer()
    {
        iShopPopValue = -1;
        bCheckShopPop = false;
    }

    void ReportStage(bool isBossClear, StagePlace before, StagePlace after)
    {
        var body = new pStageClearData
        {
            bossClear = isBossClear,
            area = after.Area,
            stage = after.Stage,
            clearArea = after.ClearArea,
            clearStage = after.ClearStage,
        };
        var hasDrops = isBossClear && before.IsFirstClear && before.Stage == DataHandler.Const.maxStage;
        reports.Add((body, before, hasDrops ? [.. DataHandler.BossGoods] : []));
        shownWin = isBossClear ? (body, null, null) : default;
        SvConnectManager.Instance.Send<pStageClearReturn, pStageClearData>(Errand.Tell, UrlApi.StageSave, body, ActionStageClear, ActionStageClearFail);
    }

    void RecordClear(pStageClearData clear, StagePlace before)
    {
        var last = DataHandler.Const.maxStage;
        DataHandler.AddPlayRecord(before.Stage == last ? eCondition.BossSucc : eCondition.EpicSucc, 1);
        DataHandler.AddPlayRecord(eCondition.AreaClear, clear.clearStage == last ? clear.clearArea : clear.clearArea - 1);
        DataHandler.AddPlayRecord(eCondition.StageClear, clear.clearArea * 100 + clear.clearStage);
        SingleManager.Instance.SetUserData();
        if (before.IsFirstClear)
        {
            CheckShopPopStage(before.Area * 100 + before.Stage);
            AnalyticsMgr.EventFirstClearStage(clear.clearArea, clear.clearStage);
        }
        AnalyticsMgr.EventClearStage(clear.clearArea, clear.clearStage);
        TutorialManager.Present?.TellLastStep();
    }

    /// <summary>Where the player stands on the stage road, and how far he has come.</summary>
    readonly record struct StagePlace(int Area, int Stage, int ClearArea, int ClearStage)
    {
        public bool IsFirstClear => ClearArea < Area || (ClearArea == Area && ClearStage < Stage);

        public static StagePlace Of(cPlay play) => new(play.area, play.stage, play.clearArea, play.clearStage);

        public StagePlace AfterWin()
        {
            var play = new cPlay { area = Area, stage = Stage, clearArea = ClearArea, clearStage = ClearStage };
            StageRules.Clear(play, DataHandler.Const);
            return Of(play);
        }
    }
}
