using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

/// <summary>What a damaged disk leaves of the database, and what becomes of the player.</summary>
public class DamageTests
{
    const int PageSize = 4096;

    /// <summary>Any page may be lost, or the whole file: the player's own server finds him again.</summary>
    [Fact]
    public async Task PlayerOutlivesEachPageOfHisDatabase()
    {
        await using var server = new TestServer(options => options.ReplacesDamaged = true);
        var player = await server.LogIn();
        await player.Get<pAttendReturn>(UrlApi.Attend);
        await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 7 });
        await server.Server.DisposeAsync();
        var file = Path.Combine(server.Options.DataFolder, Database.FileName);
        var good = File.ReadAllBytes(file);
        Assert.InRange(good.Length / PageSize, 20, 40);

        var damaged = Enumerable.Range(0, good.Length / PageSize).Select(page =>
        {
            var bytes = (byte[])good.Clone();
            bytes.AsSpan(page * PageSize, PageSize).Clear();
            return bytes;
        });
        foreach (var bytes in damaged.Append([]).Append(good[..(PageSize * 5)]).Append([.. "rubbish"u8]))
        {
            await server.Server.DisposeAsync();
            File.WriteAllBytes(file, bytes);
            await server.Restart();

            player = await server.LogIn();
            Assert.Equal(7, (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
            await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 8 });
            await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 7 });
        }

        // A free page holds nothing that anybody could miss.
        server.Errors.Clear();
        Assert.InRange(Directory.GetFiles(server.Options.DataFolder, $"{Database.FileName}.unreadable*").Length, good.Length / PageSize, good.Length / PageSize + 3);
    }

    /// <summary>The disk may be one that somebody has pulled out.</summary>
    [Fact]
    public async Task ServerEndsAlsoWhenItsFolderHasGone()
    {
        await using var server = new TestServer(options => options.ReplacesDamaged = true);
        while (Directory.Exists(server.Options.DataFolder))
        {
            // The server may just be writing a file there.
            try
            {
                Directory.Delete(server.Options.DataFolder, true);
            }
            catch (IOException)
            {
                Thread.Yield();
            }
        }
        await server.Server.DisposeAsync();
        Assert.NotEmpty(server.Errors);
        server.Errors.Clear();
        Directory.CreateDirectory(server.Options.DataFolder);
    }

    /// <summary>A server of many players waits for those who run it; even a player's own throws nothing away.</summary>
    [Fact]
    public async Task DamagedDatabaseIsReplacedOnlyWhereAllowed()
    {
        await using var server = new TestServer();
        await server.Server.DisposeAsync();
        var (file, rubbish) = (Path.Combine(server.Options.DataFolder, Database.FileName), new string('x', 5000));
        File.WriteAllText(file, rubbish);

        Assert.Throws<IOException>(() => GameServer.Start(server.Options));
        Assert.Equal(rubbish, File.ReadAllText(file));
        server.Options.ReplacesDamaged = true;
        await server.Restart();

        await server.LogIn();
        var aside = Assert.Single(Directory.GetFiles(server.Options.DataFolder, $"{Database.FileName}.unreadable*"));
        Assert.Equal(rubbish, File.ReadAllText(aside));
        Assert.Contains(server.Errors, line => line.Contains(Path.GetFileName(aside)));
        server.Errors.Clear();
    }
}
