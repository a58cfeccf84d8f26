using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Xunit.Abstractions;

namespace SpiltInk.Desktop.Tests;

/// <summary>Days of the real game, played through its buttons by a player who does what it shows him.</summary>
public sealed partial class PaceTests(ITestOutputHelper output)
{
    const int LongestGame = 14;

    /// <summary>One lucky draw is worth half an hour of the first day, or two days later on: only the middle one of many players tells of the game.</summary>
    const int Players = 11, PlayersOfOneDay = 40;

    /// <summary>Games that run side by side: each needs a core for its own, and one for its server.</summary>
    const int AtOnce = 4;

    /// <summary>Draws decide about half an hour of the first day, so one game only tells that nobody is stuck.</summary>
    [Fact]
    public async Task Nobody_is_stuck_or_rushes_on_the_first_day()
    {
        var game = await Play(1);

        Assert.All(["1-11", "2-1", "2-6"], stage => Assert.InRange(game.Shares[stage], 0.65, 1.5));
        Assert.InRange(game.Evenings[0], Step(3, 5), Step(4, 15));
    }

    /// <summary>The middle player is at each milestone within a fifth of the planned time. At every wall at least two things help, and dots tell of as many.</summary>
    [LongFact]
    public async Task Fourteen_days_lead_as_far_as_planned()
    {
        var games = await Play(Players, LongestGame);
        Game[] firstDays = [.. games, .. await Play(PlayersOfOneDay, 1)];

        Assert.All([("2-6", firstDays), ("3-1", firstDays), ("5-1", games), ("10-1", games)], milestone =>
        {
            var (stage, players) = milestone;
            var share = players.Select(game => game.Shares[stage]).Order().ElementAt(players.Length / 2);
            output.WriteLine($"{stage} after {share:0.00} of the planned time");
            Assert.InRange(share, 0.8, 1.2);
        });
        Assert.All(games.SelectMany(game => game.Walls), wall =>
        {
            var (grew, shown) = (wall.Split("dots showed")[0], wall.Split("dots showed")[1]);
            Assert.True(grew.Count(sign => sign == '+') >= 2 && shown.Contains(','), wall);
        });
    }

    static int Step(int area, int stage) => 20 * (area - 1) + stage;

    async Task<Game[]> Play(int players, int days)
    {
        var games = new ConcurrentBag<Game>();
        await Parallel.ForAsync(0, players, new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, async (_, _) => games.Add(await Play(days)));
        return [.. games];
    }

    /// <summary>Each game has a process and a server of its own.</summary>
    async Task<Game> Play(int days)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "SpiltInk.dll");
        using var process = Process.Start(new ProcessStartInfo("dotnet", [program, "--days", $"{days}"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var log = process.StandardError.ReadToEndAsync();
        var told = await process.StandardOutput.ReadToEndAsync();
        await process.WaitForExitAsync();
        output.WriteLine(told);
        Assert.True(process.ExitCode == 0, string.Join('\n', (await log).Split('\n').Where(line => line.Contains("ERROR"))));
        return new(
            StageTold().Matches(told).ToDictionary(match => match.Groups["stage"].Value, match => Number(match, "taken") / Number(match, "planned")),
            [.. EveningTold().Matches(told).Select(match => Step((int)Number(match, "area"), (int)Number(match, "stage")))],
            [.. told.Split('\n').Where(line => line.StartsWith("wall ", StringComparison.Ordinal))]);
    }

    /// <summary>A stage that wasn't reached has no number.</summary>
    static double Number(Match match, string name) =>
        double.TryParse(match.Groups[name].Value, CultureInfo.InvariantCulture, out var number) ? number : double.PositiveInfinity;

    [GeneratedRegex(@"^(?<stage>\S+) after (?<taken>\S+) minutes \(planned (?<planned>[\d.]+)\)", RegexOptions.Multiline)]
    private static partial Regex StageTold();

    [GeneratedRegex(@"^day +\d+: +(?<area>\d+)-(?<stage>\d+)", RegexOptions.Multiline)]
    private static partial Regex EveningTold();

    /// <summary>Runs only when it is asked for.</summary>
    sealed class LongFactAttribute : FactAttribute
    {
        public LongFactAttribute() => Skip = Environment.GetEnvironmentVariable("PACE_DAYS") == "14" ? null : "takes minutes; PACE_DAYS=14 runs it";
    }

    /// <param name="Shares">Parts of the planned time after which he got to some stages.</param>
    /// <param name="Evenings">Stages that he had reached when a day ended.</param>
    /// <param name="Walls">What is told of each stage that held him up.</param>
    sealed record Game(Dictionary<string, double> Shares, int[] Evenings, string[] Walls);
}
