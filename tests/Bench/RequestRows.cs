using System.Diagnostics;
using System.Runtime.CompilerServices;
using Server.Tests;
using SpiltInk.Server;
using XemDataFormat;

namespace Bench;

/// <summary>How many requests the server program answers on four cores, for new players and for those who own everything.</summary>
internal static class RequestRows
{
    const int Players = 600;
    const int AtOnce = 60;
    const string FourCores = "0-3";
    static readonly TimeSpan Warming = TimeSpan.FromSeconds(4);
    static readonly TimeSpan Counting = TimeSpan.FromSeconds(5);

    public static IEnumerable<Row> All =>
    [
        new("requests a second on four cores, new players", "", () => Count(_ => { }), Least: 4000),
        new("requests a second on four cores, full-grown players", "", () => Count(Everything.Give), Least: 4000),
    ];

    static double? Count(Action<PlayerState> grow) => CountAsync(grow).GetAwaiter().GetResult();

    static async Task<double?> CountAsync(Action<PlayerState> grow)
    {
        var folder = Directory.CreateTempSubdirectory("requests").FullName;
        using var http = new HttpClient();
        var clients = new List<GameClient>();
        await using (var server = GameServer.Start(new ServerOptions { DataFolder = folder, ContentFolder = ContentFolder(), NewAccountsAtOnce = Players, Log = Console.Error.WriteLine }))
        {
            for (var i = 0; i < Players; i++)
            {
                clients.Add(await GameClient.LogIn(http, server.Address, $"G{i}"));
            }

            server.Change(grow);
        }

        using var program = Start(folder);
        try
        {
            var address = (await program.StandardOutput.ReadLineAsync())!.Split(' ')[^1];
            var players = await Task.WhenAll(clients.Select((client, i) => RawPlayer.Of(client.At(address), address, $"G{i}")));
            await Play(players, Warming);
            var count = await Play(players, Counting);
            Array.ForEach(players, player => player.Dispose());
            return count / Counting.TotalSeconds;
        }
        finally
        {
            program.Kill();
            await program.WaitForExitAsync();
            Directory.Delete(folder, true);
        }
    }

    static async Task<int> Play(RawPlayer[] players, TimeSpan time)
    {
        var (answered, end) = (0, Stopwatch.StartNew());
        await Task.WhenAll(players.Chunk(Players / AtOnce).Select(group => Task.Run(async () =>
        {
            for (var i = 0; end.Elapsed < time; i++)
            {
                await group[i % group.Length].Ask();
                Interlocked.Increment(ref answered);
            }
        })));
        return answered;
    }

    static Process Start(string folder)
    {
        string[] arguments = ["-c", FourCores, "dotnet", Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--urls", "http://127.0.0.1:0", "--data", folder, "--content", ContentFolder()];
        return Process.Start(new ProcessStartInfo("taskset", arguments) { RedirectStandardOutput = true })!;
    }

    static string ContentFolder([CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, "..", "..", "content");
}
