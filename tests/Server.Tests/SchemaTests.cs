using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class SchemaTests
{
    [Fact]
    public async Task OlderDatabaseIsBroughtUpToDate()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 7 });
        server.Server.Database.Run($"drop table chat_line; delete from schema where version = {Schema.Latest}");

        await server.Restart();

        server.Server.SetMaintenance(null);
        player = new GameClient(server.Http, server.Server.Address, "G1") { Token = player.Token };
        Assert.Equal(7, (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
    }

    /// <summary>An old server must not write into what it doesn't understand.</summary>
    [Fact]
    public async Task NewerDatabaseIsLeftAlone()
    {
        await using var server = new TestServer();
        server.Server.Database.Run($"insert into schema values ({Schema.Latest + 1})");
        await server.Server.DisposeAsync();

        var error = Assert.Throws<IOException>(() => GameServer.Start(server.Options));

        Assert.Contains("newer server", error.Message);
    }

    /// <summary>Only a player's own server may go on without what it knew, and even that throws nothing away.</summary>
    [Fact]
    public async Task DamagedDatabaseIsKeptAndReplacedOnlyWhereAllowed()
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
        Assert.Contains(Path.GetFileName(aside), Assert.Single(server.Errors));
        server.Errors.Clear();
    }
}
