using System.Globalization;
using SpiltInk.Desktop.Tests;
using SpiltInk.Server;

namespace Bench;

/// <summary>How long the game stands hours of random play on a bad line. SOAK_SEED repeats an earlier run.</summary>
public static class SoakRows
{
    const double Hours = 8;

    public static IEnumerable<Row> All => [new("hours of play in which everything goes wrong", "h", Play, Least: Hours)];

    static double? Play()
    {
        var seed = int.TryParse(Environment.GetEnvironmentVariable("SOAK_SEED"), CultureInfo.InvariantCulture, out var given) ? given : Random.Shared.Next(1000000);
        var soak = new Soak(seed, new RoadPoint(8, 1));
        try
        {
            if (soak.Play(TimeSpan.FromHours(Hours)) is { } fault)
            {
                Console.Error.WriteLine($"SOAK_SEED={seed}: {fault}");
            }
            return soak.Played.TotalHours;
        }
        finally
        {
            soak.DisposeAsync().AsTask().Wait();
        }
    }
}
