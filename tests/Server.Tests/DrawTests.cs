using SpiltInk.Server;
using XemDataFormat;
using static XemDataFormat.eErrorCode;

namespace Server.Tests;

public class DrawTests
{
    const string Weapon = UrlApi.GachaWeapon11;
    const string FreeWeapon = UrlApi.GachaWeaponAd11;

    /// <summary>A player before the stage, with so many diamonds, asks for a draw; 0: he gets it.</summary>
    [Theory]
    [InlineData("1-3", 500, UrlApi.GachaWeapon11, 0)]
    [InlineData("1-3", 499, UrlApi.GachaWeapon11, (int)NOT_ENOUGH_CURRENCY)]
    [InlineData("1-2", 9999, UrlApi.GachaWeapon1, (int)BAD_REQUEST_VALIDATION)]
    [InlineData("1-2", 0, UrlApi.GachaWeaponAd11, (int)BAD_REQUEST_VALIDATION)]
    [InlineData("1-4", 9999, UrlApi.GachaCostume1, (int)BAD_REQUEST_VALIDATION)]
    [InlineData("2-9", 9999, UrlApi.GachaComrade1, (int)BAD_REQUEST_VALIDATION)]
    [InlineData("6-20", 9999, UrlApi.GachaRelicAd1, (int)BAD_REQUEST_VALIDATION)]
    [InlineData("7-1", 2500, UrlApi.GachaRelic55, 0)]
    [InlineData("7-1", 9999, "/api/gacha/weapon/12", (int)BAD_REQUEST_VALIDATION)]
    public async Task DrawsOpenAtTheirStageAndHaveTheirPrice(string stage, int diamonds, string path, int code)
    {
        await using var server = new TestServer(options => options.Begin = RoadPoint.Read(stage));
        var player = await server.LogIn();
        server.Server.Change(state => (state.playCurrency.diaFree, state.playCurrency.diaPaid) = (diamonds, 0));

        var draw = player.Get<dGachaReturn>(path);

        if (code != 0)
        {
            Assert.Equal((eErrorCode)code, await Refusals.CodeOf(draw));
            return;
        }

        Assert.Equal((false, 0L), ((await draw).isFree, (await draw).playCurrency!.diaFree));
    }

    /// <summary>What a draw brings is in the reply, in the records and in the player's bag.</summary>
    [Fact]
    public async Task DrawnItemsAreTheSameInReplyAndBag()
    {
        await using var server = new TestServer(options => options.Begin = new RoadPoint(1, 3));
        var player = await server.LogIn();
        server.Server.Change(state =>
        {
            state.playWeapon = new cWeaponPlay([new cWeaponPlaySub(IdPreset.Weapon + 1, have: true, count: 0, level: 1)]);
            (state.playCurrency.diaFree, state.playUser.gachaWeaponExp) = (500, 45);
            state.playRecordTotal.gachaWeapon = 0;
        });

        var draw = await player.Get<dGachaReturn>(Weapon);

        var weapons = (await player.Get<dPlayData>(UrlApi.Play)).playWeapon!.ToDictionary(weapon => weapon.weaponId, weapon => weapon.have ? weapon.count + 1 : 0);
        weapons[IdPreset.Weapon + 1]--;
        Assert.Equal(11, draw.result!.Length);
        Assert.Equal(draw.result.CountBy(id => id).OrderBy(pair => pair.Key), weapons.Where(pair => pair.Value > 0).OrderBy(pair => pair.Key));
        Assert.Equal((56, 2, 11, 11), (draw.playUser!.gachaWeaponExp, draw.playUser.gachaWeaponLevel, draw.playRecordDaily!.gachaWeapon, draw.playRecordTotal!.gachaWeapon));
    }

    [Fact]
    public async Task FreeDrawsWaitAndRunOut()
    {
        await using var server = new TestServer(options => options.Begin = new RoadPoint(1, 3));
        var player = await server.LogIn();
        for (var used = 1; used <= 5; used++)
        {
            var draw = await player.Get<dGachaReturn>(FreeWeapon);
            Assert.Equal((true, 11, used, server.Now.AddMinutes(15)), (draw.isFree, draw.result!.Length, draw.playAd!.gachaAdsWeapon, draw.playAd.gachaAdsWeaponTime));
            server.Now = server.Now.AddMinutes(14);
            Assert.Equal(BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Get<dGachaReturn>(FreeWeapon)));
            server.Now = server.Now.AddMinutes(1);
        }

        Assert.Equal(BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Get<dGachaReturn>(FreeWeapon)));
        server.Now = server.Now.AddDays(1);
        await player.Get<pAttendReturn>(UrlApi.Attend);
        Assert.Equal(1, (await player.Get<dGachaReturn>(FreeWeapon)).playAd!.gachaAdsWeapon);
    }

    [Fact]
    public async Task TutorialGivesItsWeaponOnce()
    {
        await using var server = new TestServer(options => options.Begin = new RoadPoint(1, 3));
        var player = await server.LogIn();
        server.Server.Change(state =>
        {
            state.playWeapon.datas.Remove(DrawRules.FirstDrawn);
            state.playUser.tutorial = 11;
        });

        await player.Get<dGachaReturn>(UrlApi.TutorialGacha);
        var again = await player.Get<dGachaReturn>(UrlApi.TutorialGacha);

        Assert.Equal((true, 310002), (again.isFree, Assert.Single(again.result!)));
        server.Server.Change(state => Assert.Equal((true, 0), (state.playWeapon.datas[310002].have, state.playWeapon.datas[310002].count)));
        server.Server.Change(state => state.playUser.tutorial = 12);
        Assert.Equal(BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Get<dGachaReturn>(UrlApi.TutorialGacha)));
    }

    /// <summary>Known companions come as soul stones, and the total of the draws is their experience.</summary>
    [Fact]
    public async Task KnownCompanionsBringSoulStones()
    {
        await using var server = new TestServer(options => options.Begin = new RoadPoint(8, 1));
        var player = await server.LogIn();
        var system = await player.Get<dSystemData>(UrlApi.System);
        var stones = system.sysComrade!.ToDictionary(row => row.id, row => row.decomposeSoul);
        server.Server.Change(state =>
        {
            state.playComrade = new cComradePlay([.. stones.Keys.Select(id => new cComradePlaySub(id) { have = true })]);
            (state.playCurrency.diaFree, state.playCurrency.soulStone, state.playRecordTotal.gachaComrade) = (10_000, 7, 25);
        });

        var draw = await player.Get<dGachaReturn>(UrlApi.GachaComrade11);

        Assert.Equal(7 + draw.result!.Sum(id => stones[id]), draw.playCurrency!.soulStone);
        Assert.Equal((2, 36), (draw.playUser!.gachaComradeLevel, draw.playRecordTotal!.gachaComrade));
    }

    [Fact]
    public async Task PublishedChancesAreTheOnesByWhichItemsAreDrawn()
    {
        await using var server = new TestServer(options => options.Begin = new RoadPoint(8, 1));
        var (player, tables, now) = (await server.LogIn(), server.Server.Tables.System, server.Now);
        dEvent[] events = [new() { eventType = eEventType.WeaponGachaRate, scale = 3, repeat = fDays.All, startAt = now.AddDays(-1), endAt = now.AddDays(1) }];
        (var usual, tables.sysEvent) = (tables.sysEvent, events);
        var rates = await player.Get<dGachaRateReturn>(UrlApi.GachaRate);
        var (weapon, costume) = (rates.weaponRateLevels![4].rateGrades, rates.costumeRateLevels![4].rateGrades);
        Assert.Equal((30000, 10000, 540000, 560000), (weapon[3], costume[3], weapon[0], costume[0]));

        const int Many = 10000;
        var drawn = new DrawRoll(tables, now).Draw(DrawKind.All[0], 5, Many, new Random(5));
        var grades = tables.sysWeapon!.ToDictionary(row => row.id, row => (row.grade, row.star));
        for (var grade = 1; grade <= 6; grade++)
        {
            Assert.Equal((double)weapon[grade - 1] / dConst.RateMax, (double)drawn.Count(id => grades[id].grade == grade) / Many, 0.015);
        }

        Assert.Equal(0.3, (double)drawn.Count(id => grades[id].star == 1) / Many, 0.015);
        tables.sysEvent = usual;
    }
}
