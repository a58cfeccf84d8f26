namespace SpiltInk.Server;

/// <summary>The boards on which players find their places: by battle power, raids, duels and the bridge.</summary>
internal static class Boards
{
    public const int MostRows = 50;

    /// <summary>Room for any number below 10^115, so that scores sort as their bytes do.</summary>
    const int ScoreBytes = 48;

    public static void ShowPlayer(PlayerCall call) => ShowPlayer(call.Work, call.Tables, call.Player, call.Now);

    /// <summary>Brings the player's card up to date, which all boards show, and his place by battle power. Who has no name is on none.</summary>
    public static void ShowPlayer(Transaction work, Tables tables, PlayerState player, DateTime now)
    {
        var (user, record) = (player.playUser, player.playPvpRecord);
        var power = PowerRules.Power(player.ForGame(), tables.System);
        player.rankBattlePower.battlePower = power;
        if (user.playerName.Length == 0)
        {
            return;
        }

        var card = RecordJson.Write(new dRank
        {
            playerName = user.playerName,
            weaponView = user.weaponView,
            costumeView = user.costumeView,
            peerage = user.peerage,
            battlePower = power,
            winCount = record.winCount,
            drawCount = record.drawCount,
            loseCount = record.loseCount,
        });
        work.Run($"""
            insert into player_card (player, power, card) values ({player.Id}, {Bytes(power)}, {card})
            on conflict (player) do update set power = excluded.power, card = excluded.card where card <> excluded.card
            """);
        Write(work, eRankType.BattlePower, 0, player.Id, power, now);
    }

    /// <summary>Writes the player's score on a board. A board of duels belongs to a season.</summary>
    public static void Set(PlayerCall call, eRankType board, BigInteger score, int season = 0)
    {
        if (call.Player.playUser.playerName.Length > 0)
        {
            Write(call.Work, board, season, call.Player.Id, score, call.Now);
        }
    }

    /// <summary>The same for boards on which only the best result counts.</summary>
    public static void Raise(PlayerCall call, eRankType board, BigInteger score)
    {
        if (Score(call.Work, board, 0, call.Player.Id) is not { } best || score > best)
        {
            Set(call, board, score);
        }
    }

    public static BigInteger? Score(Transaction work, eRankType board, int season, string player) =>
        Row(work, board, season, player) is { } score ? Number(score) : null;

    /// <summary>One more than there are better scores; 0 for whoever isn't on the board.</summary>
    public static int PlaceOf(Transaction work, eRankType board, int season, string player) =>
        Row(work, board, season, player) is { } score
            ? (int)work.Number($"select count(*) + 1 from board_row where board = {(int)board} and season = {season} and score > {score}")
            : 0;

    public static int Count(Transaction work, eRankType board, int season) =>
        (int)work.Number($"select count(*) from board_row where board = {(int)board} and season = {season}");

    /// <summary>The first cards of a board with their scores, the best first; equal scores share a place.</summary>
    public static List<(dRank card, BigInteger score)> Top(Transaction work, eRankType board, int season, int limit)
    {
        var rows = work.All(
            $"""
            select card, score from board_row join player_card on player_card.player = board_row.player
            where board = {(int)board} and season = {season} order by score desc, since, board_row.player limit {limit}
            """,
            row => (card: RecordJson.Read<dRank>(row.GetFieldValue<byte[]>(0))!, score: Number(row.GetFieldValue<byte[]>(1))));
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].card.rank = i > 0 && rows[i].score == rows[i - 1].score ? rows[i - 1].card.rank : i + 1;
        }

        return rows;
    }

    public static void Remove(Transaction work, string player)
    {
        work.Run($"delete from board_row where player = {player}");
        work.Run($"delete from player_card where player = {player}");
    }

    /// <summary>A number in bytes that sort as numbers do.</summary>
    public static byte[] Bytes(BigInteger number)
    {
        var digits = number.ToByteArray(isUnsigned: true, isBigEndian: true);
        return [.. new byte[ScoreBytes - digits.Length], .. digits];
    }

    public static BigInteger Number(byte[] bytes) => new(bytes, isUnsigned: true, isBigEndian: true);

    /// <summary>Who had the same score earlier stands above the player.</summary>
    static void Write(Transaction work, eRankType board, int season, string player, BigInteger score, DateTime now) => work.Run($"""
        insert into board_row (board, season, player, score, since) values ({(int)board}, {season}, {player}, {Bytes(score)}, {now})
        on conflict (board, season, player) do update set score = excluded.score, since = excluded.since where score <> excluded.score
        """);

    static byte[]? Row(Transaction work, eRankType board, int season, string player) =>
        work.First($"select score from board_row where board = {(int)board} and season = {season} and player = {player}", row => row.GetFieldValue<byte[]>(0));
}
