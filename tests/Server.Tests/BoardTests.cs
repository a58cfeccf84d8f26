/*
 * Checks the battle power board through the server's own calls: order, shared ranks, and who is
 * counted. Players get onto it by saving a name and then their data; the first test afterwards
 * writes scores straight into the database, since it needs exact ones.
 */
using System.Numerics;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class BoardTests
{
    /// <summary>Scores of up to a hundred digits; the last two players share theirs.</summary>
    [Fact]
    public async Task FiftyPlayersStandInOrder()
    {
        await using var server = new TestServer();
        var players = new List<GameClient>();
        foreach (var i in Enumerable.Range(0, 51))
        {
            var player = await server.LogIn($"G{i}");
            await player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData($"Player{i}"));
            await player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData());
            players.Add(player);
        }

        // Player 0 has 2, player 1 has 101, and players 49 and 50 both have 10^98 + 1. The final 1
        // would be lost if a score passed through a double.
        BigInteger Score(int i) => BigInteger.Pow(10, 2 * Math.Min(i, 49)) + 1;
        foreach (var i in Enumerable.Range(0, 51))
        {
            var id = (await players[i].Get<dPlayData>(UrlApi.Play)).playUser!.playerID;
            // An update changes only rows that exist, so each player must have saved before. The
            // rising since settles ties: the earlier player stands first.
            server.Server.Database.Run($"update board_row set score = {Boards.Bytes(Score(i))}, since = {i} where player = {id}");
        }

        var board = await players[0].Post<pRankListReturn>(UrlApi.RankBattlePower, new pRankListData(eRankType.BattlePower, 50));

        Assert.Equal((51, 51, 50), (board.totalRank, board.myRank, board.rankings.Length));
        // Two players share rank 1, so the next one is third.
        Assert.Equal([("Player49", 1), ("Player50", 1), ("Player48", 3)], board.rankings.Take(3).Select(row => (row.playerName, row.rank)));
        Assert.Equal([.. Enumerable.Range(1, 50).Reverse().Select(Score)], board.rankings.Select(row => row.battlePower));
        // His rank doesn't depend on the rows asked for: the single row holds Player49.
        Assert.Equal(1, (await players[50].Post<pRankListReturn>(UrlApi.RankBattlePower, new pRankListData(eRankType.BattlePower, 1))).myRank);
    }

    /// <summary>Somebody without a name is on no board, and somebody who has left is gone from all.</summary>
    [Fact]
    public async Task OnlyPlayersWithANameAreShown()
    {
        await using var server = new TestServer();
        var (ann, stranger) = (await server.LogIn("ann"), await server.LogIn("stranger"));
        await ann.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Ann"));
        await ann.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData());
        await stranger.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData());

        var board = await stranger.Post<pRankListReturn>(UrlApi.RankBattlePower, new pRankListData(eRankType.BattlePower, 50));

        // Rank 0 means not on the board, though the player's own power is still told.
        Assert.Equal(("Ann", 0, 1), (Assert.Single(board.rankings).playerName, board.myRank, board.totalRank));
        Assert.True(board.myBattlePower > 0);
    }
}
