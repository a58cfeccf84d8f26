using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Xunit.Abstractions;

namespace SpiltInk.Desktop.Tests;

/// <summary>Days of the real game, played through its buttons by a player who does what it shows him.</summary>
public sealed partial class PaceTests(ITestOutputHelper output)
{
    /// <summary>Draws decide about half an hour of the first day, so one game only tells that nobody is stuck.</summary>
    [Fact]
    public async Task Nobody_is_stuck_or_rushes_on_the_first_day()
    {
        var game = await Play(1);

        Assert.All(["1-11", "2-1", "2-6"], stage => Assert.InRange(game.Shares[stage], 0.65, 1.5));
        Assert.InRange(game.Evenings[0], Step(3, 5), Step(4, 15));
    }

    /// <summary>
    /// The middle one of several players keeps the first day's plan within a fifth, and at every wall at least two things help.
    /// Area 10 comes sooner than planned, but by a third at most.
    /// </summary>
    [LongFact]
    public async Task Fourteen_days_lead_as_far_as_planned()
    {
        var games = await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => Play(14)));

        Assert.All([("2-6", 0.8), ("3-1", 0.8), ("10-1", 0.67)], milestone =>
        {
            var (stage, earliest) = milestone;
            var share = games.Select(game => game.Shares[stage]).Order().ElementAt(games.Length / 2);
            output.WriteLine($"{stage} after {share:0.00} of the planned time");
            Assert.InRange(share, earliest, 1.2);
        });
        Assert.All(games.SelectMany(game => game.Walls), wall => Assert.True(wall.Count(sign => sign == '+') >= 2, wall));
    }

    static int Step(int area, int stage) => 20 * (area - 1) + stage;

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
