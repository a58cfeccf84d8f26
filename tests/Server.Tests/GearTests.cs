using XemDataFormat;

namespace Server.Tests;

/// <summary>The first weapon costs 50 gold a try at level 1, 60 at level 2 and 70 at level 3; 20, 22 and 24 diamonds.</summary>
public class GearTests
{
    const int First = IdPreset.Weapon + 1;
    const int Last = IdPreset.Weapon + 60;

    [Fact]
    public async Task LevelsAreRolledByTheGameAndExplainedByItsGold()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();

        var failed = await Raise(player, UrlApi.WeaponRein1, Levels(1, 1, 100, fails: 2));
        var raised = await Raise(player, UrlApi.WeaponRein1, Levels(1, 3, 180, fails: 1, usedBefore: 100));

        Assert.Equal((1, 2), (failed.level, failed.failCount));
        Assert.Equal((3, 1, 2, 500), (raised.level, raised.failCount, raised.playRecordDaily!.reinWeapon, raised.playCurrency!.gold));
    }

    [Theory]
    [InlineData(1, 0, 300, 3, 100)]
    [InlineData(1, 2, 300, 3, 120)]
    [InlineData(2, 0, 130, 3, 0)]
    [InlineData(2, 0, 129, 2, 129)]
    [InlineData(3, 1, 200, 3, 200)]
    [InlineData(4, 0, 200, 4, 200)]
    public async Task LevelsToldLateCostOnlyWhatAnotherDeviceLacks(int level, int fails, int gold, int levelAfter, int goldAfter)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state =>
        {
            (state.playWeapon.datas[First].level, state.playWeapon.datas[First].failCount) = (level, fails);
            (state.playCurrency.gold, state.savedBy) = (gold, "another");
        });

        // Two tries failed on the way.
        await Refusals.Outcome(Raise(player, UrlApi.WeaponRein1, Levels(1, 3, 200, fails: 1)));
        var play = await player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((levelAfter, goldAfter), (play.playWeapon!.Single(item => item.weaponId == First).level, play.playCurrency!.gold));
    }

    [Theory]
    [InlineData(UrlApi.WeaponRein1, First, 1, 3, 109, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein1, First, 1, 2, 109, 1, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein1, First, 1, 1, 49, 1, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein1, First, 1, 1, 0, -1, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein1, First, 5, 6, 1000, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein1, First, 1, 100_000, int.MaxValue, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein1, First + 1, 1, 2, 1000, 0, eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData(UrlApi.WeaponRein1, IdPreset.Costume + 1, 1, 2, 1000, 0, eErrorCode.BAD_REQUEST_VALIDATION)]
    [InlineData(UrlApi.WeaponRein2, First, 1, 4, 0, 0, eErrorCode.NOT_ENOUGH_CURRENCY)]
    [InlineData(UrlApi.WeaponRein2, First, 1, 100_000, 0, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein2, First, 3, 2, 0, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(UrlApi.WeaponRein2, 0, 1, 2, 0, 0, eErrorCode.BAD_REQUEST_VALIDATION)]
    public async Task LevelsThatNothingExplainsAreRefused(string path, int id, int before, int after, int gold, int fails, eErrorCode code)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => state.playCurrency.diaFree = 65);
        var kept = server.Server.Kept();
        var body = Levels(before, after, gold, fails);
        (body.id, body.befDiaFree, body.diaUsed) = (id, 1_000_000, 1);

        Assert.Equal(code, await Refusals.CodeOf(Raise(player, path, body)));
        Assert.Equal(kept, server.Server.Kept());
    }

    [Fact]
    public async Task CertainLevelsCostFreeDiamondsFirst()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => (state.playCurrency.diaFree, state.playCurrency.diaPaid, state.playWeapon.datas[First].failCount) = (30, 100, 3));

        var raised = await Raise(player, UrlApi.WeaponRein2, Levels(1, 3, 0, fails: 9));

        Assert.Equal((3, 0, 2), (raised.level, raised.failCount, raised.playRecordTotal!.reinWeapon));
        Assert.Equal((0, 88, 30, 12), (raised.playCurrency!.diaFree, raised.playCurrency.diaPaid, raised.playCurrency.diaFreeUsed, raised.playCurrency.diaPaidUsed));
    }

    [Fact]
    public async Task CopiesBecomeTheNextItem()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => state.playWeapon.datas[First].count = 12);

        var composed = await player.Post<pEquipComposeReturn>(UrlApi.WeaponCompose, Copies(First, First + 1, 2));

        Assert.Equal((2, 7, 2), (composed.count, composed.nextCount, composed.playRecordWeekly!.composeWeapon));
        Assert.Equal((true, 1), await Item(player, First + 1));
    }

    [Theory]
    [InlineData(First, First + 1, 3)]
    [InlineData(First, First + 1, -1)]
    [InlineData(First, First + 1, int.MaxValue)]
    [InlineData(First, First + 2, 1)]
    [InlineData(Last, -1, 1)]
    [InlineData(Last, Last + 1, 1)]
    public async Task CopiesThatAreNotThereMakeNothing(int id, int next, int count)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state =>
        {
            state.playWeapon.datas[First].count = 12;
            state.playWeapon.datas[Last] = new cWeaponPlaySub(Last, have: true, count: 20, level: 1);
        });
        var kept = server.Server.Kept();

        Assert.Equal(eErrorCode.NOT_MATCHED_USERDATA, await Refusals.CodeOf(player.Post<pEquipComposeReturn>(UrlApi.WeaponCompose, Copies(id, next, count))));
        Assert.Equal(kept, server.Server.Kept());
    }

    [Fact]
    public async Task AllCopiesAreComposedFromTheWeakestUp()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Change(state => state.playCostume.datas[IdPreset.Costume + 1].count = 31);

        var first = await player.Get<pEquipComposeAllReturn>(UrlApi.CostumeComposeAll);
        var again = await player.Get<pEquipComposeAllReturn>(UrlApi.CostumeComposeAll);

        Assert.Equal([(true, 1), (true, 0), (true, 0), (false, 0)], first.result!.Take(4).Select(item => (item.have, item.count)));
        Assert.Equal((60, 7, 7), (first.result!.Length, first.playRecordTotal!.composeCostume, again.playRecordTotal!.composeCostume));
    }

    static pEquipReinData Levels(int before, int after, int gold, int fails, int usedBefore = 0) => new()
    {
        id = First,
        befLevel = before,
        aftLevel = after,
        aftFailCount = fails,
        goldUsed = gold,
        aftGold = 500,
        aftGoldUsed = usedBefore + gold,
    };

    static pEquipComposeData Copies(int id, int next, int count) => new() { id = id, nextId = next, composeCount = count, befCount = 1000, befNextCount = 5 };

    static Task<pEquipReinReturn> Raise(GameClient player, string path, pEquipReinData body) => player.Post<pEquipReinReturn>(path, body);

    static async Task<(bool Have, int Count)> Item(GameClient player, int id)
    {
        var item = (await player.Get<dPlayData>(UrlApi.Play)).playWeapon!.Single(item => item.weaponId == id);
        return (item.have, item.count);
    }
}
