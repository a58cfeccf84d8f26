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
        second.Token = (await second.Enter<Member>(PlatformApi.Login, new SignIn { kind = SignInKind.Google, name = "ann", secret = "blue door" })).token;
        Assert.True(await second.IsPlayedElsewhere());
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(second.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData { playUser = play.playUser })));

        // Whoever comes back was away since his own last save.
        var saved = play.playUser.lastTime;
        server.Now = server.Now.AddHours(1);
        Assert.True(await first.IsPlayedElsewhere());
        Assert.Equal(saved, (await first.Get<dPlayData>(UrlApi.Play)).playUser!.lastTime);
    }

    /// <summary>A login alone changes nothing: it may be repeated, and the game may end before its first save.</summary>
    [Fact]
    public async Task LastDeviceThatSavedIsTheOneThatCounts()
    {
        await using var server = new TestServer();
        var home = await server.LogIn("G1");
        var away = new GameClient(server.Http, server.Server.Address, "G2") { Token = home.Token };
        Assert.False(await away.IsPlayedElsewhere());

        await away.SaveGold(5000);
        Assert.True(await home.IsPlayedElsewhere());
        Assert.True(await home.IsPlayedElsewhere());
        Assert.False(await away.IsPlayedElsewhere());

        // What the first device had no answer for brings and costs what is new, and nothing of its old count holds.
        await home.IsPlayedElsewhere();
        var training = new pSkillReinData { id = IdPreset.Skill_CharAtk, befLevel = 1, aftLevel = 3, goldUsed = 20, aftGold = 700, aftGoldUsed = 20 };
        Assert.Equal((4980, 20), await GoldAfter(home.Post<pSkillReinReturn>(UrlApi.SkillRein, training)));
        var mission = new pQuestRewardData { questType = eQuestType.Mission, befLevels = [8], befGold = 300, aftGold = 700 };
        Assert.Equal((5380, 20), await GoldAfter(home.Post<pQuestRewardReturn>(UrlApi.QuestReward, mission)));

        // The other device knows nothing of that, and the server may have forgotten by now that it has counted the levels.
        Assert.True(await away.IsPlayedElsewhere());
        await home.IsPlayedElsewhere();
        Assert.Equal((5380, 20), await GoldAfter(home.Post<pSkillReinReturn>(UrlApi.SkillRein, training)));
        await away.IsPlayedElsewhere();
        await away.SaveGold(9);
        await home.IsPlayedElsewhere();
        (training.aftLevel, training.goldUsed) = (4, 30);
        Assert.Equal(eErrorCode.NOT_MATCHED_USERDATA, await Refusals.CodeOf(home.Post<pSkillReinReturn>(UrlApi.SkillRein, training)));

        await home.SaveGold(100);
        Assert.Equal((690, 30), await GoldAfter(home.Post<pSkillReinReturn>(UrlApi.SkillRein, training)));

        async Task<(BigInteger, BigInteger)> GoldAfter(Task request)
        {
            await request;
            var goods = (await home.Get<dPlayData>(UrlApi.Play)).playCurrency!;
            return (goods.gold, goods.goldUsed);
        }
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
