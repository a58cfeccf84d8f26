using System.Diagnostics;
using System.Runtime.CompilerServices;
using SpiltInk.Server;
using XemDataFormat;

namespace Bench;

/// <summary>The game server: its start within the game's, and two thousand players at once.</summary>
internal static class ServerRows
{
    const int Players = 2000;
    static readonly RoadPoint FarEnoughForDuels = new(8, 1);
    static readonly TimeSpan Arriving = TimeSpan.FromSeconds(30);
    static readonly TimeSpan Playing = TimeSpan.FromSeconds(60);
    static readonly Lazy<Outcome> Load = new(() => Run().GetAwaiter().GetResult());

    public static IEnumerable<Row> All =>
    [
        new("start of the server within the game", "ms", Start, Most: 250),
        new("slowest hundredth of the requests of 2,000 players", "ms", () => Load.Value.SlowestHundredth, Most: 100),
        new("players among them who met an error", "", () => Load.Value.Errors, Most: 0),
        new("players among them whose balances are off", "", () => Load.Value.Wrong, Most: 0),
    ];

    /// <summary>The first start in the process, which is the one that a player waits for.</summary>
    static double? Start()
    {
        var time = 0.0;
        WithServer((server, startTime) =>
        {
            time = startTime;
            return Task.CompletedTask;
        }).GetAwaiter().GetResult();
        return time;
    }

    static async Task<Outcome> Run()
    {
        Outcome? outcome = null;
        await WithServer(async (server, _) => outcome = await Play(server), FarEnoughForDuels);
        return outcome!;
    }

    static async Task WithServer(Func<GameServer, double, Task> use, RoadPoint? begin = null)
    {
        var folder = Directory.CreateTempSubdirectory("load").FullName;
        var start = Stopwatch.GetTimestamp();
        await using (var server = GameServer.Start(new ServerOptions { DataFolder = folder, ContentFolder = ContentFolder(), ReplacesDamaged = true, Begin = begin, NewAccountsAtOnce = 2 * Players, Log = Console.Error.WriteLine }))
        {
            await use(server, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        Directory.Delete(folder, true);
    }

    static async Task<Outcome> Play(GameServer server)
    {
        using var http = new HttpClient();
        var attacks = await ReadAttacks(http, server.Address);
        var end = DateTime.UtcNow + Arriving + Playing;
        var players = Enumerable.Range(0, Players).Select(i => new LoadPlayer(http, server.Address, $"G{i}", attacks)).ToArray();
        var games = new List<Task>();
        foreach (var player in players)
        {
            games.Add(player.Play(end));
            await Task.Delay(Arriving / Players);
        }

        await Task.WhenAll(games);
        var wrong = 0;
        foreach (var player in players.Where(player => player.Errors == 0))
        {
            wrong += await player.IsExact() ? 0 : 1;
        }

        var times = players.SelectMany(player => player.Times).Order().ToArray();
        return new Outcome(times[times.Length * 99 / 100], players.Sum(player => player.Errors), wrong);
    }

    static async Task<dCharAttack[]> ReadAttacks(HttpClient http, string address)
    {
        var client = await Server.Tests.GameClient.LogIn(http, address, "G");
        return (await client.Get<dSystemData>(UrlApi.System)).sysCharacter!;
    }

    static string ContentFolder([CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, "..", "..", "content");

    sealed record Outcome(double SlowestHundredth, int Errors, int Wrong);
}
