namespace SpiltInk.Desktop.Tests;

public sealed class GameRunTests
{
    [Fact]
    public void Two_runs_never_share_a_players_data()
    {
        var folder = Directory.CreateTempSubdirectory("player");
        using (GameRun.Claim(folder.FullName))
        {
            Assert.Contains("another game", Assert.Throws<IOException>(() => GameRun.Claim(folder.FullName)).Message);
        }
        GameRun.Claim(folder.FullName).Dispose();
        folder.Delete(recursive: true);
        Assert.Contains("nothing can be saved", Assert.Throws<IOException>(() => GameRun.Claim(folder.FullName)).Message);
    }
}
