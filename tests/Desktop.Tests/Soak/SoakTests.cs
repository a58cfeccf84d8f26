using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>SOAK_SEED sets another player than the usual one. The soak row of <c>tests/Bench</c> plays for eight hours.</summary>
public class SoakTests
{
    static readonly int seed = int.TryParse(Environment.GetEnvironmentVariable("SOAK_SEED"), out var given) ? given : 1;

    [Fact]
    public Task A_game_in_which_everything_goes_wrong_stays_whole() => Play(new RoadPoint(8, 1), minutes: 30);

    [Fact]
    public Task A_new_player_whom_the_guide_leads_fares_no_worse() => Play(null, minutes: 10);

    static async Task Play(RoadPoint? begin, int minutes)
    {
        await using var soak = new Soak(seed, begin);
        var fault = soak.Play(TimeSpan.FromMinutes(minutes));
        Assert.True(fault == null, fault);
    }
}
