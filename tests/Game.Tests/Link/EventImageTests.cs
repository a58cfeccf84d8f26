/*
 * Checks how event pictures are listed, fetched and kept on disk, using a temporary folder as the
 * game's storage. List sets the server's list and pictures and has the game load the list; Ask
 * then requests one picture and counts callbacks and downloads. The constructor opens the storage
 * before the game, and Dispose lets go of the folder before deleting it.
 */
namespace SpiltInk.Tests;

public sealed class EventImageTests : LinkTest
{
    readonly string folder = Directory.CreateTempSubdirectory("events").FullName;

    public EventImageTests()
    {
        Storage.Open(folder);
        OpenGame();
    }

    public override void Dispose()
    {
        base.Dispose();
        Storage.Open(null);
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_picture_is_fetched_once_a_version_and_again_when_its_file_is_gone()
    {
        const string name = "spring.png";
        List("1", name);
        Assert.Equal((1, 1), Ask(name));
        Assert.Equal((1, 0), Ask(name));

        File.Delete(Path.Combine(folder, "Events", name));
        // The file is gone but its version is unchanged: the picture is handed over twice, with
        // one download. A new version gives the same numbers.
        Assert.Equal((2, 1), Ask(name));

        List("2", name);
        Assert.Equal((2, 1), Ask(name));
        Assert.Equal((1, 0), Ask(name));
    }

    [Fact]
    public void A_name_that_leads_out_of_the_folder_is_refused()
    {
        var names = new[] { "../autumn.png", "/autumn.png", "a/b.png", "..", "" };
        List("1", names);
        foreach (var name in names)
        {
            Assert.Equal((0, 0), Ask(name));
        }
        // Apart from logs the folder may hold one entry. A file written for "../autumn.png" would
        // lie beside the Events folder and be a second one.
        Assert.Single(Directory.EnumerateFileSystemEntries(folder), entry => !entry.EndsWith(".log"));
    }

    [Fact]
    public void After_a_list_that_failed_only_the_next_day_asks_for_another()
    {
        const string list = "/assets/ImgList.txt";
        Server.Anew(list).Lose(list);
        SvConnectManager.Instance.RequestEventImageList(true);
        Run(1);
        Assert.Equal(["error_unstablenetwork"], Messages());
        SvConnectManager.Instance.RequestEventImageList(false);
        Run(1);
        // With false, no new try follows the failed one; with true, the list is asked for again.
        Assert.Equal(1, Server.Count(list));

        Server.Anew(list).Reply(list, new ABInfoList());
        SvConnectManager.Instance.RequestEventImageList(true);
        Run(1);
        Assert.Equal((2, false), (Server.Count(list), SvConnectManager.UpdateImgList));
    }

    void List(string version, params string[] names)
    {
        const string list = "/assets/ImgList.txt";
        Server.Anew(list).Reply(list, new ABInfoList { items = [.. names.Select(name => new ABInfo { Name = name, HashVersion = version })] });
        foreach (var name in names)
        {
            Server.Reply("/assets/event/" + name, Convert.FromBase64String(Pixel));
        }
        SvConnectManager.Instance.RequestEventImageList(true);
        Run(1);
    }

    /// <summary>Pictures handed over and files fetched for one look.</summary>
    (int Pictures, int Fetched) Ask(string name)
    {
        // Requests grows throughout the test, so the earlier downloads are subtracted.
        var (pictures, before) = (0, Server.Requests.Count(request => request.Path.StartsWith("/assets/event/")));
        SvConnectManager.Instance.RequestEventImage(name, _ => pictures++);
        Run(1);
        return (pictures, Server.Requests.Count(request => request.Path.StartsWith("/assets/event/")) - before);
    }
}
