namespace SpiltInk.Desktop.Tests;

/// <summary>SOAK_SEED sets another player than the usual one.</summary>
public class SoakTests
{
    [Fact]
    public async Task A_game_in_which_everything_goes_wrong_stays_whole()
    {
        var seed = int.TryParse(Environment.GetEnvironmentVariable("SOAK_SEED"), out var given) ? given : 1;
        await using var soak = new Soak(seed);
        var fault = soak.Play(TimeSpan.FromMinutes(30));
        Assert.True(fault == null, fault);
    }
}
