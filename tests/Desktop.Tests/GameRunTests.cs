using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed class GameRunTests
{
    [Theory]
    [InlineData("http://127.0.0.1:5080", "127.0.0.1_5080")]
    [InlineData("https://Ink.example/two/", "ink.example_two")]
    [InlineData("http://[::1]:5080/%2e%2e%2fsaves", "___1__5080_.._2fsaves")]
    public void Each_server_has_a_folder_of_its_own(string server, string folder) => Assert.Equal(folder, GameRun.FolderOf(new Uri(server)));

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
