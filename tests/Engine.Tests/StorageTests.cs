using System.Text;
using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class StorageTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("saves").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void What_was_stored_is_there_for_the_next_run()
    {
        var now = new DateTime(2031, 2, 3, 4, 5, 6, DateTimeKind.Utc);
        var store = new SaveStore(folder);
        store.Store("pg", "goods", "first"u8);
        store.Store("pg", "goods", "other"u8);
        store.Store("pg", "gone", "x"u8);
        store.DeleteKey("pg", "gone");
        store.Set("volume", -12.5f);
        store.Set("on", true);
        store.Set("until", now);
        store.Set("name", "잉크 Ink");
        new Preferences(store).Set("blocked", "[]");

        var next = new SaveStore(folder);
        Assert.Equal("other"u8.ToArray(), next.Load("pg", "goods"));
        Assert.False(next.Has("pg", "gone"));
        Assert.Equal(-12.5f, next.Get("volume", 0f));
        Assert.True(next.Get("on", false));
        Assert.Equal(now, next.Get("until", DateTime.MinValue));
        Assert.Equal("잉크 Ink", next.Get("name", ""));
        Assert.Equal(7, next.Get("name", 7));
        Assert.Equal(3, next.Get("missing", 3));
        next.DeleteSingles();
        Assert.False(new SaveStore(folder).Has("volume"));
        Assert.Equal("[]", new Preferences(new SaveStore(folder)).Get("blocked"));
    }

    /// <summary>Among the files is the only way into a guest's account.</summary>
    [Fact]
    public void Other_users_cannot_open_the_folder()
    {
        if (OperatingSystem.IsWindows())
        {
            return;
        }
        const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        File.SetUnixFileMode(folder, Own | UnixFileMode.GroupRead | UnixFileMode.OtherRead | UnixFileMode.OtherExecute);

        _ = new SaveStore(folder);

        Assert.Equal(Own, File.GetUnixFileMode(folder));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no save file at all")]
    [InlineData(null)]
    public void An_unreadable_file_is_set_aside_and_counts_as_missing(string? content)
    {
        var path = Path.Combine(folder, "pd.save");
        new SaveStore(folder).Store("pd", "key", "value"u8);
        var broken = content == null ? File.ReadAllBytes(path)[..^3] : Encoding.UTF8.GetBytes(content);
        File.WriteAllBytes(path, broken);

        var store = new SaveStore(folder);
        Assert.Null(store.Load("pd", "key"));
        store.Store("pd", "key", "new"u8);
        Assert.Equal(broken, File.ReadAllBytes(path + ".unreadable1"));
        Assert.Equal("new"u8.ToArray(), new SaveStore(folder).Load("pd", "key"));
    }

    [Theory]
    [InlineData("platform.save", null)]
    [InlineData("platform.save", "rubbish")]
    [InlineData("platform.save.second", null)]
    [InlineData("platform.save.second", "rubbish")]
    public void A_file_that_is_kept_twice_outlives_either(string lost, string? content)
    {
        Open().Store("platform", "key", "value"u8);
        Open();
        Lose(lost);
        Open();
        Lose("platform.save");
        Assert.Equal("value"u8.ToArray(), Open().Load("platform", "key"));

        SaveStore Open()
        {
            var store = new SaveStore(folder);
            store.KeepTwice("platform");
            return store;
        }

        void Lose(string name)
        {
            File.Delete(Path.Combine(folder, name));
            if (content != null)
            {
                File.WriteAllText(Path.Combine(folder, name), content);
            }
        }
    }

    /// <summary>The device "full" takes nothing, as a full disk does.</summary>
    [Fact]
    public void What_a_full_disk_refused_is_written_once_there_is_room()
    {
        var store = new SaveStore(folder);
        store.Store("pg", "gold", "1"u8);
        var fresh = Path.Combine(folder, "pg.save.new");
        File.CreateSymbolicLink(fresh, "/dev/full");
        store.Store("pg", "gold", "2"u8);
        Assert.False(store.TryWriteAll());
        Assert.Equal("1"u8.ToArray(), new SaveStore(folder).Load("pg", "gold"));

        File.Delete(fresh);
        Assert.True(store.TryWriteAll());
        Assert.Equal("2"u8.ToArray(), new SaveStore(folder).Load("pg", "gold"));
    }
}
