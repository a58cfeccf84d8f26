using System.Security.Cryptography;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class SchemaTests
{
    /// <summary>The last version in which the server itself stretched typed secrets.</summary>
    const int WithServerRounds = 5;

    /// <summary>The last version in which old players counted as led by the guide.</summary>
    const int BeforeGuide = 13;

    [Fact]
    public async Task OlderDatabaseIsBroughtUpToDate()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 7 });
        var ann = new SignIn { kind = SignInKind.Google, name = "ann", secret = "blue door" };
        var account = (await player.Enter<Member>(PlatformApi.Login, ann)).id;
        var salt = Convert.FromHexString((await player.Post<SignInSalt>(PlatformApi.Salt, ann)).salt);
        var key = Rfc2898DeriveBytes.Pbkdf2(ann.secret, salt, 200_000, HashAlgorithmName.SHA256, 32);
        server.Server.Database.Run($"""
            update sign_in set key = {key} where kind = {(int)ann.kind};
            alter table player add column state blob;
            update player set state = cast((select json_group_object(name, json(cast(value as text))) from player_record) as blob);
            drop table player_record;
            drop table answered;
            drop table chat_line;
            drop table purchase_attempt;
            drop table player_card;
            drop table board_row;
            drop index device_player;
            drop index paid_order_attempt;
            delete from schema where version > {WithServerRounds};
            """);

        await server.Restart();

        player = new GameClient(server.Http, server.Server.Address, "G1") { Token = player.Token };
        Assert.Equal(account, (await player.Enter<Member>(PlatformApi.Login, ann)).id);
        Assert.Equal(7, (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
    }

    /// <summary>They were marked as led to the end. Where somebody stands doesn't matter: he may have gone back.</summary>
    [Theory]
    [InlineData(2, 3, 23)]
    [InlineData(5, 20, 29)]
    [InlineData(6, 20, SavePaths.LastTutorialStep)]
    public async Task PlayersFromBeforeTheGuideAreLedOn(int clearArea, int clearStage, int step)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => (state.playUser.clearArea, state.playUser.clearStage) = (clearArea, clearStage));
        server.Server.Database.Run($"alter table answered drop column device; delete from schema where version > {BeforeGuide}");

        await server.Restart();

        Assert.Equal(step, (await player.At(server.Server.Address).Get<dPlayData>(UrlApi.Play)).playUser!.tutorial);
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
