namespace SpiltInk.Desktop.Tests;

public class SoakTests
{
    [Theory]
    [InlineData(1)]
    public async Task A_game_in_which_everything_goes_wrong_stays_whole(int seed)
    {
        await using var soak = new Soak(seed);
        var fault = soak.Play(TimeSpan.FromMinutes(30));
        Assert.True(fault == null, fault);
    }
}
