namespace SpiltInk.Server;

/// <summary>The boards on which players find their places.</summary>
internal static class RankingPaths
{
    public static void Add(GameApi api)
    {
        api.Read<pRankListData>(UrlApi.RankBattlePower, (call, body) => List(call, body, eRankType.BattlePower, eRankType.PVE));
        api.Read<pRankListData>(UrlApi.RankPVP, (call, body) => List(call, body, eRankType.PVP));
        api.Read<pRankListData>(UrlApi.RankBridge, (call, body) => List(call, body, eRankType.Bridge));
    }

    static pRankListReturn List(PlayerCall call, pRankListData body, params ReadOnlySpan<eRankType> boards)
    {
        Refusal.Unless(boards.Contains(body.rankType), "no such board");
        Refusal.Unless(body.limit is >= 1 and <= Boards.MostRows, "too many rows, or none");
        var (work, board, constants) = (call.Work, body.rankType, call.Tables.Constants);
        var season = board == eRankType.PVP ? Seasons.At(call.Now) : null;
        var (id, power) = (season?.id ?? 0, call.Player.rankBattlePower.battlePower);
        var mine = Boards.Score(work, board, id, call.Player.Id);
        var points = board is eRankType.PVP or eRankType.Bridge ? (int)(mine ?? (season == null ? 0 : constants.initPoint)) : 0;
        return new pRankListReturn
        {
            totalRank = Boards.Count(work, board, id),
            myRank = Boards.PlaceOf(work, board, id, call.Player.Id),
            weaponView = -1,
            costumeView = -1,
            myTier = season == null ? IdPreset.Tier_Stone : DuelRules.Tier(season, points, constants).id,
            myPoint = points,
            myBattlePower = board == eRankType.PVE ? mine ?? 0 : power,
            rankings = [.. Boards.Top(work, board, id, body.limit).Select(row => Row(row.card, row.score))],
        };

        dRank Row(dRank card, BigInteger score)
        {
            card.tier = IdPreset.Tier_Stone;
            switch (board)
            {
                case eRankType.PVP:
                    card.point = (int)score;
                    card.tier = DuelRules.Tier(season!, card.point, constants).id;
                    break;
                case eRankType.Bridge: card.point = (int)score; break;
                default: card.battlePower = score; break;
            }

            return card;
        }
    }
}
