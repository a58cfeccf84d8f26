namespace SpiltInk.Server;

/// <summary>The seasons of duels: each is a month of the game, and ends for a player when he is next seen.</summary>
internal static class Seasons
{
    /// <summary>The season in which a moment lies.</summary>
    public static dPvpSystem At(DateTime utc)
    {
        var (month, season) = (GameMonth.Of(utc), Versus.Season());
        (season.id, season.startAt, season.endAt) = (month.Id, month.Start, month.End);
        return season;
    }

    /// <summary>
    /// Closes the player's last season when another has begun since: his place then decides the reward. Whoever comes back
    /// into a season, because the clock was wrong for a while, goes on with his points.
    /// </summary>
    public static dPvpSystem Enter(PlayerCall call)
    {
        var (season, duels) = (At(call.Now), call.Player.duels);
        if (duels.season != season.id)
        {
            Close(call, season);
            duels.season = season.id;
            duels.points = (int?)Boards.Score(call.Work, eRankType.PVP, season.id, call.Player.Id) ?? call.Tables.Constants.initPoint;
            duels.rivals = [];
            duels.opponent = null;
        }

        return season;
    }

    static void Close(PlayerCall call, dPvpSystem season)
    {
        var (record, duels) = (call.Player.playPvpRecord, call.Player.duels);
        var place = Boards.PlaceOf(call.Work, eRankType.PVP, duels.season, call.Player.Id);
        if (place == 0)
        {
            return;
        }

        var tier = DuelRules.Tier(season, duels.points, call.Tables.Constants).id;
        var reward = Array.Find(season.rankRewards, row => row.tierId == tier && (row.rank <= 0 || row.rank == place));
        record.prevPvpId = duels.season;
        record.prevMyRank = place;
        record.prevTotalRank = Boards.Count(call.Work, eRankType.PVP, duels.season);
        record.prevMyTier = tier;
        record.prevRewardValue = reward?.rewardValue ?? 0;
        record.prevRewardAvail = record.prevRewardValue > 0;
    }
}
