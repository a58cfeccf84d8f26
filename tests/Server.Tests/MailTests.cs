using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class MailTests
{
    const int Weapon = IdPreset.Weapon + 5;

    [Fact]
    public async Task LettersBringWhatTheyHoldAndLeaveTheBox()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Send(
            new Letter("shop", "gold", (int)eGoods.Gold, System.Numerics.BigInteger.Pow(10, 30)),
            new Letter("shop", "weapon", Weapon, 2),
            new Letter("shop", "words only"),
            new Letter("shop", "tickets", (int)eGoods.DgTicket, 3));
        var box = await player.Get<pMailRefreshReturn>(UrlApi.MailRefresh);
        Assert.Equal((4, "tickets words only weapon gold"), (box.mailCount, Titles(box.playMail)));
        Assert.Equal((eGoods.Gold, System.Numerics.BigInteger.Pow(10, 30), server.Now.AddDays(30)), (box.playMail![3].rewardType, box.playMail[3].rewardValue, box.playMail[3].expiredAt));

        var one = await Open(player, box.playMail[2].id);
        Assert.Equal((3, "tickets words only gold", Weapon, 2L), (one.mailCount, Titles(one.playMail), one.result!.Single().rewardType, one.result!.Single().rewardValue));
        Assert.Equal(1, (await player.Get<dPlayData>(UrlApi.Play)).playWeapon!.Single(play => play.weaponId == Weapon).count);

        // The game adds gold itself, and doesn't know yet of the latest.
        server.Server.Send(new Letter("shop", "more gold", (int)eGoods.Gold, 5));
        var all = await player.Post<pMailGetReturn>(UrlApi.MailGetAll, new pMailGetData { goldGet = box.playMail[3].rewardValue, aftGold = 77 });
        Assert.Equal((2, "more gold words only", 77, 3L), (all.mailCount, Titles(all.playMail), all.playCurrency!.gold, all.playCurrency.dgTicket));
        Assert.Equal(1, (await Open(player, all.playMail![1].id)).mailCount);
    }

    /// <summary>Letter 1 has been opened, 2 belongs to somebody else, 3 expires at this very moment.</summary>
    [Theory]
    [InlineData("1", eErrorCode.NONE)]
    [InlineData("2", eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData("3", eErrorCode.EMPTY_DATA)]
    [InlineData("4", eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData("-1", eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData("1 or 1=1", eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData("", eErrorCode.BAD_REQUEST_VALIDATION)]
    public async Task WhatIsNoLetterOfHisBringsNothing(string id, eErrorCode code)
    {
        await using var server = new TestServer();
        var stranger = await server.LogIn("G2");
        server.Server.Send(Diamonds(30), Diamonds(30));
        await Open(stranger, "1");
        var player = await server.LogIn();
        var name = (await player.Get<dPlayData>(UrlApi.Play)).playUser!.playerID;
        using (var work = await server.Server.Database.Begin())
        {
            Mails.Send(work, name, Diamonds(1), server.Now);
            work.Commit();
        }

        server.Now = server.Now.AddDays(1);
        var before = server.Server.Kept();
        Assert.Equal((code, before), (await Refusals.Outcome(Open(player, id)), server.Server.Kept()));
        Assert.Equal(0, (await player.Post<pMailGetReturn>(UrlApi.MailGetAll, new pMailGetData())).playCurrency!.diaFree);
        Assert.Empty((await player.Get<pMailRefreshReturn>(UrlApi.MailRefresh)).playMail!);
    }

    static Letter Diamonds(int days) => new("", "", (int)eGoods.Dia, 50, days);

    static string Titles(dMail[]? mails) => string.Join(' ', mails!.Select(mail => mail.title));

    static Task<pMailGetReturn> Open(GameClient player, string id) => player.Post<pMailGetReturn>(UrlApi.MailGet, new pMailGetData { id = id });
}
