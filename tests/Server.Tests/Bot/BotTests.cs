using Xunit.Abstractions;

namespace Server.Tests.Bot;

/// <summary>Plays the whole game several times over and holds its pace against the plan.</summary>
public class BotTests(ITestOutputHelper output)
{
    const int Runs = 11;
    const double MinutesADay = 90;
    const int MostDays = 150;

    /// <summary>Days that one stage may hold a player up.</summary>
    const int LongestWall = 6;

    /// <summary>What the least useful road of growth multiplies the strength by.</summary>
    const double LeastWorth = 1.05;

    /// <summary>Cleared stages with the time played, or for the later ones the day, at which they should fall.</summary>
    static readonly (int area, int stage, double minutes, int day)[] Plan =
    [
        (1, 10, 4, 1),
        (1, 20, 8, 1),
        (2, 5, 11.5, 1),
        (2, 20, 46, 1),
        (3, 20, 120, 1),
        (4, 20, 2.9 * 60, 2),
        (9, 20, 17 * 60, 12),
        (14, 20, 0, 35),
        (19, 20, 0, 65),
        (24, 20, 0, 99),
    ];

    [Fact]
    public void GameKeepsItsPace()
    {
        var runs = Play(Runs, MinutesADay);

        foreach (var (area, stage, minutes, day) in Plan)
        {
            var marks = runs.Select(run => run.Single(mark => mark.Area == area && mark.Stage == stage)).OrderBy(mark => mark.Played).ToArray();
            var median = marks[marks.Length / 2];
            output.WriteLine($"{area}-{stage}: day {median.Day}, {median.Played.TotalHours:0.0} hours played; " + string.Join(", ", median.Worths.Select(road => $"{road.Key} x{road.Value:0.0#}")));
            var (planned, found) = minutes > 0 ? (minutes, median.Played.TotalMinutes) : (day, median.Day);
            Assert.InRange(found, planned * 0.8, planned * 1.2);
        }

        Assert.All(runs, run => Assert.All(run.Zip(run.Skip(1)), next => Assert.InRange(next.Second.Day - next.First.Day, 0, LongestWall)));
        Assert.All(runs, run => Assert.All(run.Where(mark => mark.Area > 9), mark => Assert.All(mark.Worths, road => Assert.True(road.Value > LeastWorth, $"{road.Key} at {mark.Area}-{mark.Stage}"))));
    }

    /// <summary>Draws and daily dungeons set the pace, so that nobody has to play all day.</summary>
    [Theory]
    [InlineData(30, 105)]
    [InlineData(240, 104)]
    public void HoursADayHardlyMatter(double minutesADay, int lastDay)
    {
        var days = Play(5, minutesADay).Select(run => run[^1].Day).Order().ToArray();

        output.WriteLine($"{minutesADay} minutes a day: done on day {days[days.Length / 2]}");
        Assert.InRange(days[days.Length / 2], lastDay * 0.8, lastDay * 1.2);
    }

    /// <summary>What achievements and passes pay comes on top of the income that the pace is planned with. It brings the tenth area forward by three of the twelve planned days at most.</summary>
    [Fact]
    public void CollectorsDontRush()
    {
        var days = Play(Runs, MinutesADay, isCollector: true).Select(run => run.Single(mark => mark is { Area: 9, Stage: 20 }).Day).Order().ToArray();

        output.WriteLine($"collectors get to area 10 on day {days[Runs / 2]}");
        Assert.InRange(days[Runs / 2], 9, 12);
    }

    static IReadOnlyList<Mark>[] Play(int runs, double minutesADay, bool isCollector = false) =>
        [.. Enumerable.Range(1, runs).AsParallel().Select(seed => new BotPlayer(seed, minutesADay, isCollector).Play(MostDays))];
}
