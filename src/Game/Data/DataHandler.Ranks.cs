namespace SpiltInk;

/// <summary>The rankings as they were last fetched.</summary>
public static partial class DataHandler
{
    const int RankMinutes = 5;

    /// <summary>Keeps a fetched ranking for some minutes; without one an empty list stands there that is due at once.</summary>
    public static void LoadRank(eRankType type, pRankListReturn? ranking)
    {
        var due = ranking == null ? DateTime.MinValue : TimeUtils.DT_Now.AddMinutes(RankMinutes);
        var list = ranking ?? new pRankListReturn { myRank = -1, costumeView = IdPreset.None };
        switch (type)
        {
            case eRankType.BattlePower:
                (RankBattlePower, RankBPRefreshTime) = (list, due);
                break;
            case eRankType.PVE:
                (RankPVE, RankPVERefreshTime) = (list, due);
                break;
            case eRankType.PVP:
                (RankPVP, RankPVPRefreshTime) = (list, due);
                break;
            case eRankType.Bridge:
                (RankBridge, RankBridgeRefreshTime) = (list, due);
                break;
        }
        News.Tell(Topic.Boards);
    }

    public static pRankListReturn? GetRankInfo(eRankType type) => type switch
    {
        eRankType.BattlePower => RankBattlePower,
        eRankType.PVE => RankPVE,
        eRankType.PVP => RankPVP,
        eRankType.Bridge => RankBridge,
        _ => null,
    };

    public static dRank[] GetRanks(eRankType type) => GetRankInfo(type)?.rankings ?? [];

    public static dRank? GetRankByIndex(eRankType type, int index) => GetRanks(type).At(index);

    /// <summary>What a duel has made of the player's own place. The rows know nothing of it yet, so they are due at once.</summary>
    public static void UpdateMyPvpRank(int totalrank, int myrank, int mytier, int mypoint, int weaponview, int costumeview)
    {
        if (RankPVP is { } ranking)
        {
            (ranking.totalRank, ranking.myRank, ranking.myTier) = (totalrank, myrank, mytier);
            (ranking.myPoint, ranking.weaponView, ranking.costumeView) = (mypoint, weaponview, costumeview);
            RankPVPRefreshTime = TimeUtils.DT_Now;
            News.Tell(Topic.Boards);
        }
    }
}
