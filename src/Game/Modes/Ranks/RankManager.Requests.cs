namespace SpiltInk;

/// <summary>Asks for the boards: each at most once in five minutes, the one of battle power by itself.</summary>
public partial class RankManager
{
    const int MostRows = 50;
    const int BridgeRows = 10;
    const float RefreshSeconds = 300;

    readonly HashSet<eRankType> loading = [];

    /// <summary>True when the board was due, or <paramref name="bforce"/> asks for it, and a request is on its way.</summary>
    public bool RefreshRankList(eRankType type, bool bforce = false) => Ask(type, bforce, MainUIManager.Present?.AnyUIOpenCheck() == true);

    /// <summary>The clock is corrected now and then, so a board may be due a little later than it seemed.</summary>
    public void RefreshRankBP()
    {
        // It follows by itself, and stops nobody who fights or buys something.
        if (!Ask(eRankType.BattlePower, bforce: false, bcover: false) && !loading.Contains(eRankType.BattlePower))
        {
            CallIn(Math.Clamp((float)(DataHandler.RankBPRefreshTime - TimeUtils.DT_Now).TotalSeconds, 1, RefreshSeconds), RefreshRankBP);
        }
    }

    bool Ask(eRankType type, bool bforce, bool bcover)
    {
        if ((!bforce && DueAt(type) > TimeUtils.DT_Now) || !loading.Add(type))
        {
            return false;
        }
        var (path, limit) = type switch
        {
            eRankType.PVP => (UrlApi.RankPVP, MostRows),
            eRankType.Bridge => (UrlApi.RankBridge, BridgeRows),
            _ => (UrlApi.RankBattlePower, MostRows),
        };
        SvConnectManager.Instance.RequestSvPost<pRankListReturn, pRankListData>(
            bcover, 0, UrlApi.GetUrl(path), ActionRankRefresh, (_, request) => Finish(request.rankType), new pRankListData(type, limit), bdatasave: false, blogin: true);
        return true;
    }

    void ActionRankRefresh(pRankListReturn reply, pRankListData request)
    {
        if (reply.rankings != null)
        {
            DataHandler.LoadRank(request.rankType, reply);
        }
        Finish(request.rankType);
    }

    void Finish(eRankType type)
    {
        loading.Remove(type);
        if (type == eRankType.BattlePower)
        {
            CancelCalls(RefreshRankBP);
            CallIn(RefreshSeconds, RefreshRankBP);
        }
    }

    static DateTime DueAt(eRankType type) => type switch
    {
        eRankType.PVP => DataHandler.RankPVPRefreshTime,
        eRankType.PVE => DataHandler.RankPVERefreshTime,
        eRankType.Bridge => DataHandler.RankBridgeRefreshTime,
        _ => DataHandler.RankBPRefreshTime,
    };
}
