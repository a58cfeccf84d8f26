using System.Runtime.InteropServices;

namespace SpiltInk.Server;

/// <summary>Chooses whom a player may fight: up to two others of his points and strength, and travellers.</summary>
internal static class Rivals
{
    const int MostPlayers = 2;
    const int PointsApart = 200;
    const int StrengthApart = 3;

    /// <summary>How many times as strong as his card somebody may be: gear that isn't worn, and friends, make a difference.</summary>
    const int MostBeyondCard = 2;

    /// <summary>Gives the player a new list.</summary>
    public static void Choose(PlayerCall call)
    {
        var duels = call.Player.duels;
        var list = Travellers.Draw(call);
        foreach (var player in Players(call))
        {
            list.Remove(list.Where(rival => rival.strength > 0).MinBy(rival => Math.Abs(rival.card.point - player.card.point))!);
            list.Add(player);
        }

        duels.rivals = [.. list.OrderBy(rival => rival.card.point)];
    }

    /// <summary>The list as the game gets it. Travellers keep up with the player, whose power of the moment only the game knows.</summary>
    public static dPvpMatchList List(PlayerCall call, dPvpSystem season)
    {
        var duels = call.Player.duels;
        foreach (var rival in duels.rivals)
        {
            rival.card.tier = DuelRules.Tier(season, rival.card.point, call.Tables.Constants).id;
            rival.card.strength = rival.strength;
            if (rival.strength > 0)
            {
                // For games that don't reckon it themselves yet.
                rival.card.battlePower = call.Player.rankBattlePower.battlePower * rival.strength / 100;
            }
        }

        return new dPvpMatchList
        {
            pvpId = season.id,
            refreshFree = duels.freeRefreshes,
            matches = Array.ConvertAll(duels.rivals, rival => rival.card),
        };
    }

    /// <summary>
    /// The values with which the rival fights the player. A changed game can store any, so whose are far beyond his card
    /// fights as the card says.
    /// </summary>
    public static cPvpSpec Spec(PlayerCall call, Rival rival, cPvpSpec own)
    {
        if (rival.spec is not { } spec)
        {
            return Travellers.Spec(rival.card, own, rival.strength, 100);
        }

        var (card, ownCard, constants) = (rival.card.battlePower, call.Player.rankBattlePower.battlePower, call.Tables.Constants);
        var isBeyond = DuelRules.Strength(spec, constants) * ownCard > MostBeyondCard * card * DuelRules.Strength(own, constants);
        return isBeyond ? Travellers.Spec(rival.card, own, card, ownCard) : spec;
    }

    /// <summary>Players with stored values, those with the nearest points first.</summary>
    static IEnumerable<Rival> Players(PlayerCall call)
    {
        var (duels, power) = (call.Player.duels, call.Player.rankBattlePower.battlePower);
        var found = call.Work.All(
            $"""
            select player_card.player, score from player_card
            left join board_row on board = {(int)eRankType.PVP} and season = {duels.season} and board_row.player = player_card.player
            where power between {Boards.Bytes(power / StrengthApart)} and {Boards.Bytes(power * StrengthApart)}
            and spec is not null and player_card.player <> {call.Player.Id}
            """,
            row => (id: row.GetString(0), points: row.IsDBNull(1) ? call.Tables.Constants.initPoint : (int)Boards.Number(row.GetFieldValue<byte[]>(1))));
        Random.Shared.Shuffle(CollectionsMarshal.AsSpan(found));
        return found
            .Where(player => Math.Abs(player.points - duels.points) <= PointsApart)
            .OrderBy(player => Math.Abs(player.points - duels.points))
            .Take(MostPlayers)
            .Select(player => Make(call, player.id, player.points))
            .ToArray();
    }

    static Rival Make(PlayerCall call, string id, int points)
    {
        var (card, spec) = call.Work.First(
            $"select card, spec from player_card where player = {id}",
            row => (RecordJson.Read<dRank>(row.GetFieldValue<byte[]>(0))!, RecordJson.Read<cPvpSpec>(row.GetFieldValue<byte[]>(1))!));
        return new Rival
        {
            spec = spec,
            card = new dPvpMatch
            {
                battleResult = eBattleResult.None,
                vsUserId = id,
                playerName = card.playerName,
                point = points,
                battlePower = card.battlePower,
                rank = Boards.PlaceOf(call.Work, eRankType.PVP, call.Player.duels.season, id),
                weaponView = card.weaponView,
                costumeView = card.costumeView,
                winCount = card.winCount,
                drawCount = card.drawCount,
                loseCount = card.loseCount,
            },
        };
    }
}
