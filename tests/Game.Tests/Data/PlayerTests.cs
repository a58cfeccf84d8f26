namespace SpiltInk.Tests;

public sealed class PlayerTests : HubTest
{
    const string Me = "ME";

    public PlayerTests()
    {
        DataHandler.ResetAll();
        DataHandler.InitDataHandler();
    }

    /// <summary>The device's gold and counts win only when the same player saved them there later; gold, saved at every kill, also when it is as old. What was bought with it the server knows.</summary>
    [Theory]
    [InlineData(1, Me, true, true)]
    [InlineData(0, Me, false, true)]
    [InlineData(-1, Me, false, false)]
    [InlineData(1, "SOMEBODY", false, false)]
    [InlineData(1, cPlay.NoPlayer, true, true)]
    public void Of_two_copies_the_later_one_of_the_same_player_brings_gold_and_counts(int deviceIsLater, string owner, bool isDevices, bool isGoldDevices)
    {
        var saved = Noon.AddHours(deviceIsLater);
        SaveOnDevice(saved, owner);
        TimeUtils.SetNetworkTime(Noon.AddHours(2), true);
        var user = new cPlay { playerID = Me, playerName = "server", lastTime = Noon, gachaWeaponLevel = 0 };
        var total = new cPlayRecordTotal { killMonster = 1, missionLv = 2, reinWeapon = 3, lastTime = Noon.AddMinutes(-1) };

        DataHandler.LoadPlayData(user, new cPlayRecordDaily { showAds = 1 }, new cPlayRecordWeekly(), total);
        DataHandler.LoadPlayGoods(new cPlayGoods { gold = 1, goldUsed = 2, diaFree = 3 });

        Assert.Equal(("server", 1), (DataHandler.PlayData.playerName, DataHandler.PlayData.gachaWeaponLevel));
        Assert.Equal(isDevices ? saved : Noon, DataHandler.PlayData.lastTime);
        Assert.Equal(isGoldDevices ? (558, 2, 3) : (1, 2, 3), (DataHandler.Gold, DataHandler.GoldUsed, DataHandler.DiaF));
        Assert.Equal(isDevices ? (70, 7, 2, 3) : (1, 0, 2, 3), (total.killMonster, total.missionValue, total.missionLv, total.reinWeapon));
        Assert.Equal(isDevices ? (1, 8) : (1, 0), (DataHandler.PlayRecordDaily.showAds, DataHandler.PlayRecordDaily.playTime));

        DataHandler.LoadPlayData(new cPlay { playerName = "again" }, null, null, null);
        Assert.Equal("server", DataHandler.PlayData.playerName);
    }

    [Fact]
    public void Goods_never_saved_on_the_device_leave_the_servers_gold()
    {
        new cPlay { playerID = Me }.Save();
        DataHandler.LoadPlayData(new cPlay { playerID = Me }, null, null, null);
        DataHandler.LoadPlayGoods(new cPlayGoods { gold = 77 });
        Assert.True(DataHandler.bLoadLocalData);
        Assert.Equal(77, DataHandler.Gold);
    }

    [Fact]
    public void Every_row_gets_an_entry_within_its_bounds()
    {
        var weapons = DataHandler.Weapons;
        DataHandler.LoadWeaponPlay(
        [
            new cWeaponPlaySub(weapons[1].id, have: true, count: 5, level: 0),
            new cWeaponPlaySub(weapons[2].id, have: true, count: 9, level: 999),
            new cWeaponPlaySub(weapons[3].id, have: false, count: 5, level: 1),
        ]);

        Assert.Equal(weapons.Length, DataHandler.WeaponPlay.datas.Count);
        Assert.Equal((true, 1), (DataHandler.GetWeaponHave(weapons[0].id), DataHandler.GetWeaponLevel(weapons[0].id)));
        Assert.Equal((1, DataHandler.Const.weaponMaxLv), (DataHandler.GetWeaponLevel(weapons[1].id), DataHandler.GetWeaponLevel(weapons[2].id)));
        Assert.Equal((2, 3), (DataHandler.iWeaponBestIndex, DataHandler.iWeaponComposeAvail));
        Assert.Equal([weapons[1].id, -1], [weapons[0].nextId, weapons[^1].nextId]);

        DataHandler.LoadComradePlay([new cComradePlaySub(DataHandler.Comrades[4].id, have: true, level: 7, curExp: 0)]);
        Assert.Equal(7, DataHandler.ComradeTotalLevel);
    }

    /// <summary>The battle reads the party from the presets being edited, long before the companions' screen is opened.</summary>
    [Fact]
    public void The_party_stands_ready_when_the_player_is_loaded()
    {
        var friend = DataHandler.Comrades[2].id;
        var presets = new[] { new pComradePresetPlay { order = 1, party = [friend, -1, -1] } };
        foreach (var step in DataHandler.PlayerSteps(new dPlayData { playUser = new cPlay(), playComradePreset = presets }))
        {
            step();
        }

        Assert.Equal(friend, DataHandler.CurComrade(1));
    }

    [Fact]
    public void Achievements_done_on_the_server_go_on_to_the_next_level()
    {
        DataHandler.LoadQuest([], [], [Achievement(1), Achievement(2), Achievement(3)], []);
        DataHandler.InitPlayData();
        DataHandler.PlayRecordTotal.killMonster = 4;
        DataHandler.QuestPlay = null!;
        DataHandler.LoadQuestPlay([], [], [Quest(1, 1, eQuestRes.Done), Quest(2, 3, eQuestRes.Done), Quest(3, 9, eQuestRes.Attain)]);

        Assert.Equal(
            [(2, eQuestRes.Attain), (3, eQuestRes.Done), (3, eQuestRes.Done)],
            DataHandler.QuestPlay.datas.Values.Select(play => (play.level, play.cond)));
    }

    [Fact]
    public void Loading_again_changes_nothing_but_an_area_that_is_gone()
    {
        DataHandler.InitPlayData();
        DataHandler.PlayData.area = 99;
        DataHandler.PlayGoods.gold = 5;
        var quests = DataHandler.DailyQuestConds.Values.Sum(places => places.Count);
        var (player, goods, weapons) = (DataHandler.PlayData, DataHandler.PlayGoods, DataHandler.iWeaponComposeAvail);
        DataHandler.InitPlayData();

        Assert.Same(player, DataHandler.PlayData);
        Assert.Same(goods, DataHandler.PlayGoods);
        Assert.Equal((quests, weapons), (DataHandler.DailyQuestConds.Values.Sum(places => places.Count), DataHandler.iWeaponComposeAvail));
        Assert.Equal((DataHandler.Const.maxArea, 1), (player.area, player.stage));
    }

    [Fact]
    public void Mails_and_purchases_are_found_by_their_ids()
    {
        DataHandler.LoadMail([new dMail { id = "a" }, new dMail { id = "a" }, new dMail { id = "b" }], bserver: true);
        Assert.Equal((3, 0, 2), (DataHandler.MailCount, DataHandler.MailIds["a"], DataHandler.MailIds["b"]));
        Assert.Equal(Noon.AddMinutes(5), DataHandler.MailRefreshTime);

        DataHandler.LoadShop(
            [Shop(9, eShopType.TaxBox), Shop(5, eShopType.TaxBox), Shop(7, eShopType.VelmoraSkin, eLimitCond.Times)],
            [new dShopPop { shopId = 1, condValue = 10 }, new dShopPop { shopId = 2, condValue = 10 }]);
        DataHandler.LoadShopPlay([new cShopPlaySub(9, 4)], null);
        Assert.Equal([5, 9], DataHandler.dicShopType[eShopType.TaxBox]);
        Assert.Equal(7, DataHandler.SkinsInShop["7"].id);
        Assert.Equal([4, 0, 0], new[] { 9, 5, 7 }.Select(id => DataHandler.ShopPlays[id].buyCount));
        Assert.Equal(7, Assert.Single(DataHandler.ShopPlayLimits).Key);
        Assert.Equal(1, DataHandler.dicShopPop[eCondition.None][10].shopId);
    }

    static void SaveOnDevice(DateTime at, string owner)
    {
        TimeUtils.SetNetworkTime(at, true);
        new cPlay { playerID = owner }.Save();
        new cPlayGoods { gold = 500, goldUsed = 60, diaFree = 999 }.Save();
        new cPlayRecordDaily { playTime = 8 }.Save();
        new cPlayRecordTotal { killMonster = 70, missionLv = 2, missionValue = 7 }.Save();
    }

    static dQuest Achievement(int id) => new() { id = id, maxLv = 3, condType = eCondition.MonsterKill, condValue = 1, incCond = 1 };

    static cQuestPlaySub Quest(int id, int level, eQuestRes cond) => new(id) { level = level, cond = cond };

    static dShop Shop(int id, eShopType type, eLimitCond limit = eLimitCond.None) =>
        new() { id = id, name = $"{id}", shopType = type, limitCond = limit };
}
