using Microsoft.Data.Sqlite;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class OperationTests
{
    const PlatformCode Refused = PlatformCode.CouponRefused;

    [Fact]
    public async Task MaintenanceAndBlocksOutlastARestart()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var id = (await player.Get<dPlayData>(UrlApi.Play)).playUser!.playerID;
        server.Server.SetMaintenance(new Maintenance(server.Now.AddHours(1), server.Now.AddHours(2)));
        await player.Get<dTime>(UrlApi.GetTime);
        await server.Restart();
        player = await server.LogIn();

        server.Now = server.Now.AddHours(1);
        Assert.Equal(eErrorCode.FORBIDDEN_GAME_MAINTENANCE, await Refusals.CodeOf(player.Get<dTime>(UrlApi.GetTime)));
        Assert.True((await player.Get<dGame>(UrlApi.GameVer)).isUpdate);
        Assert.Equal(eAppStatus.Maintenance, (await player.Get<AppStatus>(PlatformApi.Status)).status);

        server.Server.SetMaintenance(null);
        server.Server.SetBlocked(id, true);
        Assert.Equal(eErrorCode.FORBIDDEN_BAN_USER, await Refusals.CodeOf(player.Get<dTime>(UrlApi.GetTime)));
        Assert.Equal(PlatformCode.Blocked, (PlatformCode)await Refusals.CodeOf(server.LogIn()));
        server.Server.SetBlocked(id, false);
        await player.Get<dTime>(UrlApi.GetTime);
    }

    /// <summary>Whoever moves the server takes that file along, and may still have a look into it meanwhile.</summary>
    [Fact]
    public async Task EndedServerLeavesEverythingInOneFile()
    {
        await using var server = new TestServer();
        var file = Path.Combine(server.Options.DataFolder, Database.FileName);
        using var reader = new SqliteConnection($"Data Source={file};Pooling=False");
        reader.Open();
        using var query = reader.CreateCommand();
        query.CommandText = "select count(*) from player";
        var before = (long)query.ExecuteScalar()!;
        await server.LogIn();
        await server.Server.DisposeAsync();
        Assert.Equal((before + 1, 0L), ((long)query.ExecuteScalar()!, new FileInfo($"{file}-wal").Length));
    }

    [Fact]
    public async Task CouponBringsItsMailsOnceToEachPlayer()
    {
        await using var server = new TestServer();
        var players = new[] { await server.LogIn("G1"), await server.LogIn("G2"), await server.LogIn("G3") };
        dItemCount[] rewards = [new((int)eGoods.Dia, 500), new(310011, 1)];
        Assert.Equal(0, await Letters());
        server.Server.AddCoupon(new Coupon("SPILT INK 24", rewards, new DateTime(2024, 5, 14), new DateTime(2024, 5, 15), Uses: 2));

        await players[0].Post<jBody>(PlatformApi.Coupon, new CouponCode { code = "spiltink24" });
        Assert.Equal(Refused, await Redeem(players[0], "spiltink24"));
        Assert.Equal(Refused, await Redeem(players[1], "spiltink25"));
        await players[1].Post<jBody>(PlatformApi.Coupon, new CouponCode { code = "SpiltInk 24" });
        Assert.Equal(Refused, await Redeem(players[2], "spiltink24"));
        var counts = await Task.WhenAll(players.Select(MailCount));
        Assert.Equal([2, 2, 0], counts);
        Assert.Equal(0, await Letters());

        server.Server.AddCoupon(new Coupon("MORE INK", rewards, new DateTime(2024, 5, 15), new DateTime(2024, 5, 15), Uses: 1));
        Assert.Equal(16, await Letters());
        server.Now = server.Now.AddDays(1);
        Assert.Equal(0, await Letters());

        // None: the game offers no field for a code.
        async Task<int> Letters() => (await players[0].Get<dGame>(UrlApi.GameVer)).aosCouponMax;
    }

    /// <summary>A game that dies between payment and receipt must not cost the player his goods.</summary>
    [Fact]
    public async Task PaidOrderArrivesAlsoWhenTheGameNeverHandsItIn()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var receipt = await player.Post<StoreReceipt>(PlatformApi.Order, new StoreOrder { productId = "qz_110012", attemptId = "7" });
        await player.Post<StoreReceipt>(PlatformApi.Order, new StoreOrder { productId = "qz_130002", attemptId = "8" });
        using (var work = await server.Server.Database.Begin())
        {
            Assert.True(Orders.IsGenuine(work, receipt.json, receipt.signature));
            Assert.False(Orders.IsGenuine(work, receipt.json.Replace("110012", "110002"), receipt.signature));
        }

        Assert.Equal(0, await MailCount(player));
        server.Now = server.Now.AddMinutes(1);
        Assert.Equal(2, await MailCount(player));
        Assert.Equal(2, await MailCount(player));

        var play = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((true, false), (play.playUser!.ad, play.playUser.adA));
        Assert.Equal([(110012, 1), (123002, 1)], play.playShop!.Select(row => (row.shopId, row.buyCount)).Order());
        Assert.Equal(server.Now.AddDays(30), play.playShopLimit!.Single(row => row.shopId == 123002).refreshAt);
        Assert.Equal(PlatformCode.UnknownProduct, (PlatformCode)await Refusals.CodeOf(player.Post<StoreReceipt>(PlatformApi.Order, new StoreOrder { productId = "gold" })));
    }

    static async Task<PlatformCode> Redeem(GameClient player, string code) =>
        (PlatformCode)await Refusals.CodeOf(player.Post<jBody>(PlatformApi.Coupon, new CouponCode { code = code }));

    static async Task<int> MailCount(GameClient player) => (await player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData())).mailCount;
}
