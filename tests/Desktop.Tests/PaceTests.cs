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

        Assert.All(game.Minutes.Take(3), stage => Assert.InRange(stage.Taken, stage.Planned * 0.65, stage.Planned * 1.5));
        Assert.InRange(game.Evenings[0], Step(3, 5), Step(4, 15));
    }

    /// <summary>The middle one of several players keeps the plan within a fifth, and at every wall at least two things help.</summary>
    [LongFact]
    public async Task Fourteen_days_lead_as_far_as_planned()
    {
        var games = await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => Play(14)));

        var (wall, third) = (Middle(games, game => game.Minutes[2].Taken), Middle(games, game => game.Minutes[3].Taken));
        var tenth = Middle(games, game => game.Evenings.Count(evening => evening < Step(10, 1)) + 1);
        output.WriteLine($"first wall beaten after {wall} minutes, area 3 after {third}, area 10 on day {tenth}");
        Assert.InRange(wall, 11.5 * 0.8, 11.5 * 1.2);
        Assert.InRange(third, 46 * 0.8, 46 * 1.2);
        Assert.InRange(tenth, 12 * 0.8, 12 * 1.2);
        Assert.All(games.SelectMany(game => game.Walls), wall => Assert.True(wall.Count(sign => sign == '+') >= 2, wall));
    }

    static double Middle(Game[] games, Func<Game, double> value) => games.Select(value).Order().ElementAt(games.Length / 2);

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
            [.. MinutesTold().Matches(told).Select(match => (Number(match, "planned"), match.Groups["taken"].Value == "-" ? double.PositiveInfinity : Number(match, "taken")))],
            [.. EveningTold().Matches(told).Select(match => Step((int)Number(match, "area"), (int)Number(match, "stage")))],
            [.. told.Split('\n').Where(line => line.StartsWith("wall ", StringComparison.Ordinal))]);
    }

    static double Number(Match match, string name) => double.Parse(match.Groups[name].Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"after (?<taken>[\d.]+|-) \((?<planned>[\d.]+)\)")]
    private static partial Regex MinutesTold();

    [GeneratedRegex(@"^day +\d+: +(?<area>\d+)-(?<stage>\d+)", RegexOptions.Multiline)]
    private static partial Regex EveningTold();

    /// <summary>Runs only when it is asked for.</summary>
    sealed class LongFactAttribute : FactAttribute
    {
        public LongFactAttribute() => Skip = Environment.GetEnvironmentVariable("PACE_DAYS") == "14" ? null : "takes minutes; PACE_DAYS=14 runs it";
    }

    /// <param name="Minutes">Until he got to the stages that are planned by the minute.</param>
    /// <param name="Evenings">Stages that he had reached when a day ended.</param>
    /// <param name="Walls">What each stage that held him up says.</param>
    sealed record Game((double Planned, double Taken)[] Minutes, int[] Evenings, string[] Walls);
}
