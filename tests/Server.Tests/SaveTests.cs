using System.Numerics;
using XemDataFormat;

namespace Server.Tests;

public class SaveTests
{
    [Fact]
    public async Task SaveTakesWhatTheGameOwnsAndNothingElse()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var play = await player.Get<dPlayData>(UrlApi.Play);
        var gold = BigInteger.Pow(10, 30);
        var savedAt = server.Now.AddMinutes(-1);
        play.playUser!.lastTime = savedAt;
        play.playUser.comradePresetOrder = 2;
        play.playUser.playerName = "Boss";
        play.playUser.clearArea = 24;
        play.playUser.awake = 207005;
        play.playCurrency!.gold = gold;
        play.playCurrency.diaFree = 99999;
        play.playRecordTotal!.missionLv = 50;
        play.playRecordTotal.missionValue = 3;
        play.playRecordTotal.killEpic = 5;
        play.playRecordTotal.killMonster = 12;

        var reply = await player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData
        {
            playUser = play.playUser,
            playCurrency = play.playCurrency,
            playRecordTotal = play.playRecordTotal,
            rankBattlePower = new dRankSave(gold),
        });
        Assert.Equal((server.Now, 0), (reply.serverTime, reply.mailCount));

        await server.Restart();
        player = await server.LogIn();
        play = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((savedAt, 2, "", 1, 207000), (play.playUser!.lastTime, play.playUser.comradePresetOrder, play.playUser.playerName, play.playUser.clearArea, play.playUser.awake));
        Assert.Equal((gold, 0L), (play.playCurrency!.gold, play.playCurrency.diaFree));
        Assert.Equal((8, 3, 0, 12), (play.playRecordTotal!.missionLv, play.playRecordTotal.missionValue, play.playRecordTotal.killEpic, play.playRecordTotal.killMonster));
    }

    [Fact]
    public async Task SecondAccountOnADeviceFindsNothingOfTheFirst()
    {
        await using var server = new TestServer();
        var first = await server.LogIn();
        var second = new GameClient(server.Http, server.Server.Address, "G1");
        var play = await first.Get<dPlayData>(UrlApi.Play);
        play.playUser!.lastTime = server.Now;
        await first.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData { playUser = play.playUser });

        // The device's own records are as new as the first player's last save.
        server.Now = server.Now.AddHours(1);
        second.Token = (await second.Enter<Member>(PlatformApi.Login, new SignIn { kind = SignInKind.Google, name = "ann", secret = "blue door" })).token;
        await second.Post<pLoginReturn>(UrlApi.Login, new pLoginData(second.Token));
        Assert.Equal(server.Now, (await second.Get<dPlayData>(UrlApi.Play)).playUser!.lastTime);
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(second.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData { playUser = play.playUser })));

        server.Now = server.Now.AddHours(1);
        await first.Post<pLoginReturn>(UrlApi.Login, new pLoginData(first.Token));
        Assert.Equal(server.Now, (await first.Get<dPlayData>(UrlApi.Play)).playUser!.lastTime);
    }

    [Fact]
    public async Task TutorialNeverGoesBack()
    {
        await using var server = new TestServer(options => options.FirstTutorialStep = 0);
        var player = await server.LogIn();

        await player.Post<jBody>(UrlApi.TutorialSave, new pTutorialSaveData { tutorial = 12 });
        await player.Post<jBody>(UrlApi.TutorialSave, new pTutorialSaveData { tutorial = 7 });

        Assert.Equal(12, (await player.Get<dPlayData>(UrlApi.Play)).playUser!.tutorial);
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<jBody>(UrlApi.TutorialSave, new pTutorialSaveData { tutorial = 32 })));
    }
}
