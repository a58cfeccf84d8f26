namespace SpiltInk.Server;

/// <summary>The boards of the strongest players, which are still empty.</summary>
internal static class RankingPaths
{
    public static void Add(GameApi api) => api.Read<pRankListData>(UrlApi.RankBattlePower, List);

    static pRankListReturn List(PlayerCall call, pRankListData body)
    {
        Refusal.Unless(body.rankType is eRankType.BattlePower or eRankType.PVE, "no such board");
        return new pRankListReturn
        {
            weaponView = -1,
            costumeView = -1,
            myTier = IdPreset.Tier_Stone,
            myBattlePower = call.Player.rankBattlePower.battlePower,
        };
    }
}
