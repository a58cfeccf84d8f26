using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed class GameRunTests
{
    [Fact]
    public void Two_runs_never_share_a_players_data()
    {
        var folder = Directory.CreateTempSubdirectory("player");
        using (FolderClaim.Take(folder.FullName, "game"))
        {
            Assert.Contains("another game", Assert.Throws<IOException>(() => FolderClaim.Take(folder.FullName, "game")).Message);
        }
        FolderClaim.Take(folder.FullName, "game").Dispose();
        folder.Delete(recursive: true);
        File.WriteAllText(folder.FullName, "");
        Assert.Contains("nothing can be saved", Assert.Throws<IOException>(() => FolderClaim.Take(folder.FullName, "game")).Message);
        File.Delete(folder.FullName);
    }
}
