using System.Diagnostics;
using System.Numerics;
using XemDataFormat;

namespace Server.Tests;

public class KillTests
{
    const int Players = 4;
    const int Rounds = 3;

    /// <summary>A save that was answered is there after the kill; the one under way is there whole or not at all.</summary>
    [Fact]
    public async Task KilledServerKeepsEveryAnsweredSave()
    {
        var folder = Directory.CreateTempSubdirectory("killed").FullName;
        using var http = new HttpClient();
        var (sent, answered) = (new BigInteger[Players], new BigInteger[Players]);
        Array.Fill(answered, 100);
        for (var round = 0; round <= Rounds; round++)
        {
            using var process = Start(folder);
            try
            {
                var address = (await process.StandardOutput.ReadLineAsync())!.Split(' ')[^1];
                var players = await Task.WhenAll(Enumerable.Range(0, Players).Select(i => GameClient.LogIn(http, address, $"G{i}")));
                for (var i = 0; i < Players; i++)
                {
                    var gold = (await players[i].Get<dPlayData>(UrlApi.Play)).playCurrency!.gold;
                    Assert.True(gold == answered[i] || gold == sent[i], $"{gold} is neither {answered[i]} nor {sent[i]}");
                    (sent[i], answered[i]) = (gold, gold);
                }

                var savesLeft = 20 + 17 * round;
                await Task.WhenAll(players.Select((player, i) => SaveUntilKilled(player, i, () =>
                {
                    if (Interlocked.Decrement(ref savesLeft) == 0)
                    {
                        process.Kill();
                    }
                })));
            }
            finally
            {
                process.Kill();
                await process.WaitForExitAsync();
            }
        }

        Assert.All(answered, gold => Assert.True(gold > 100));
        Directory.Delete(folder, true);

        async Task SaveUntilKilled(GameClient player, int i, Action onAnswer)
        {
            try
            {
                while (true)
                {
                    sent[i] = answered[i] + 1;
                    await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = sent[i] });
                    answered[i] = sent[i];
                    onAnswer();
                }
            }
            catch (HttpRequestException)
            {
                // The server is dead.
            }
        }
    }

    static Process Start(string folder)
    {
        string[] arguments = [Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--urls", "http://127.0.0.1:0", "--data", folder, "--content", TestServer.ContentFolder];
        return Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
    }
}
