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
        server.Server.Database.Run($"drop table answered; delete from schema where version = {Schema.Latest}");

        await server.Restart();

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
}
