/*
 * Takes one player through a right clock, a wrong one and the right one again, and checks that
 * points, pass, letters and the rank's box come through. LogIn shifts the server's time before it
 * logs in, so the order of the logins is the timeline of the test. The other helpers play the
 * steps that leave something behind: a duel, an adventure, a box, a purchase. Lasting reads the
 * points before and after for comparison.
 */
using System.Numerics;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

/// <summary>Within the game the server goes by the player's own clock.</summary>
public class ClockTests
{
    const int RankBox = IdPreset.Shop + 2000;
    const int SmallDiamonds = IdPreset.Shop + 2;

    /// <summary>He plays, plays on while the clock is wrong, and then with the right one again.</summary>
    [Theory]
    [InlineData(400)]
    [InlineData(-3650)]
    public async Task NothingIsLostByAClockThatWasWrongForAnEvening(int days)
    {
        await using var server = new TestServer(options => options.Begin = new RoadPoint(8, 1));
        var player = await LogIn(server, TimeSpan.Zero);
        await player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Ann"));
        await WinDuel(player);
        await RunAdventure(player, server.Now);
        server.Server.Send(new Letter("", "before"));
        var before = Lasting(server);

        // Whatever has a term is bought on the earlier day, which will have been long ago.
        if (days > 0)
        {
            await BuyPass(player);
        }

        // With 400 the pass was bought on the right day and the clock now runs far ahead. With
        // -3650 it is bought after this login, ten years back.
        player = await LogIn(server, TimeSpan.FromDays(days));
        if (days < 0)
        {
            await BuyPass(player);
        }

        await player.Get<pMailRefreshReturn>(UrlApi.MailRefresh);
        await player.Get<dPvpData>(UrlApi.PvpInfo);
        // The month follows the wrong clock, so this run belongs to another dungeon than the one
        // whose points Lasting reads.
        await RunAdventure(player, server.Now);
        await TakeBox(player);
        // The receipt is dropped: unlike in BuyPass, the purchase is paid but not confirmed by the
        // game.
        await Pay(player, SmallDiamonds);
        server.Server.Send(new Letter("", "meanwhile"));

        // Takes the shift back and adds five minutes: +400 days, then -400 days and 5 minutes.
        player = await LogIn(server, TimeSpan.FromMinutes(5) - TimeSpan.FromDays(days));
        await player.Get<dPvpData>(UrlApi.PvpInfo);
        // Duels are looked at and the game is saved before the comparison, so that whatever these
        // calls change is part of it.
        await player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData());

        Assert.Equal(before, Lasting(server));
        Assert.True((await player.Get<dPassData>(UrlApi.PassRefresh)).playPass!.Single(play => play.passId == (int)ePassType.Dungeon).isPaidPass);
        Assert.Equal(
            ["before", "mail_title_shop", "mail_title_shop", "meanwhile"],
            (await player.Get<pMailRefreshReturn>(UrlApi.MailRefresh)).playMail!.Select(mail => mail.title).Order());
        // The box taken under the wrong clock must not use up today's, so this purchase has to go
        // through.
        await TakeBox(player);
    }

    static async Task<GameClient> LogIn(TestServer server, TimeSpan later)
    {
        server.Now += later;
        var player = await server.LogIn();
        await player.Get<pAttendReturn>(UrlApi.Attend);
        return player;
    }

    /// <summary>The points of duels and of this month's adventure.</summary>
    static (int, int) Lasting(TestServer server)
    {
        var points = (0, 0);
        // Single needs exactly one entry for the month, so RunAdventure must have run before.
        server.Server.Change(player => points = (player.duels.points, player.playThemeDg.Single(play => play.dungeonId == ThemeTests.Month).point));
        return points;
    }

    static async Task WinDuel(GameClient player)
    {
        var rival = (await player.Get<dPvpData>(UrlApi.PvpInfo)).playPvpMatch!.matches[0].vsUserId;
        var values = new cPvpSpec { weaponView = -1, costumeView = -1, attack = 1, speed = 1, skillPowers = new BigInteger[5], skillRates = new int[5] };
        await player.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = rival, pvpSpec = values });
        await player.Post<pPvpResultReturn>(UrlApi.PvpBattleFinish, new pPvpResult { vsUserId = rival, battleResult = eBattleResult.Win, damageRatio = 100 });
    }

    static Task RunAdventure(GameClient player, DateTime now) =>
        player.Post<pThemeDgFinishReturn>(UrlApi.ThemeDgResult, new pThemeDgFinishData(GameMonth.Of(now).Id, diff: 1, partyPreset: 1, clear: true));

    static async Task TakeBox(GameClient player)
    {
        // The box on sale depends on the rank, which is the distance of the peerage id from its
        // base.
        var rank = (await player.Get<dPlayData>(UrlApi.Play)).playUser!.peerage - IdPreset.Peerage;
        await player.Post<pShopBuyReturn>(UrlApi.ShopBuy, new pShopBuyData { id = RankBox + rank, count = 1 });
    }

    static async Task BuyPass(GameClient player) =>
        await player.Post<pShopBuyReturn>(UrlApi.ShopConfirm, await Pay(player, (int)ePassType.Dungeon));

    /// <summary>Pays at the store, and gives what the game hands in then.</summary>
    static async Task<pIapConfirmData> Pay(GameClient player, int row)
    {
        // The attempt comes first, because its id goes into the order at the store and again into
        // the confirmation, along with the signed receipt.
        var attempt = (await player.Post<pIapTryReturn>(UrlApi.ShopTry, new pIapTryData { shopId = row, store = "google" })).playIapId;
        var product = (await player.Get<dShopData>(UrlApi.ShopRefresh)).sysShop!.Single(other => other.id == row).productId;
        var receipt = await player.Post<StoreReceipt>(PlatformApi.Order, new StoreOrder { productId = product, attemptId = attempt });
        return new pIapConfirmData { productId = product, shopId = row, playIapId = attempt, pondexOrderId = receipt.orderId, json = receipt.json, signature = receipt.signature };
    }
}
