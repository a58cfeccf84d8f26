namespace SpiltInk.Tests;

/// <summary>Runs and skips of the dungeons, against a server that the test plays.</summary>
public sealed class DungeonRunTests : MainScreenTest
{
    readonly FakeLink link = new();

    public DungeonRunTests()
    {
        DataHandler.InitDataHandler();
        DataHandler.InitPlayData();
        (DataHandler.PlayData.clearArea, DataHandler.Const.maxArea) = (50, 50);
        DataHandler.LoadTowerPlay(new cTowerPlay());
    }

    static DungeonManager Dungeons => DungeonManager.Instance;

    public override void Dispose()
    {
        link.Dispose();
        DataHandler.EventValues.Clear();
        base.Dispose();
    }

    [Fact]
    public void A_run_is_reported_once_and_counted_with_the_record_that_comes_back()
    {
        var held = link.Server.Hold(UrlApi.SoulDgFail);
        Dungeons.FinishSoulDg(false, 7);
        Dungeons.FinishSoulDg(true, 0);
        Pass(0.1f);
        Dungeons.OpenPanel(BattleType.SoulDg);
        Dungeons.Try();
        Assert.Equal((1, BattleType.Stage), (held.Count, BattleHandler.TypeChange));

        DataHandler.PlayRecordTotal.missionValue = 0;
        DataHandler.Missions = [new dQuest { condType = eCondition.DgSoulFail, condValue = 1 }];
        held.Answer(new pDgFinishReturn { playCurrency = new(), playDgSoulStone = new() { failCount = 1, tryCount = 1 } });
        Pass(0.5f);

        Assert.Equal((1, 1), (DataHandler.SoulDgPlay.failCount, DataHandler.PlayRecordTotal.missionValue));
        Assert.Equal("0/5", Faces("lostFaces", BattleType.SoulDg).Line(1));
        Assert.True(Screen.IsDgResultOpen());
    }

    [Fact]
    public void A_double_click_on_a_result_pays_for_nothing_behind_it()
    {
        DataHandler.RelicDgPlay.join = 3;
        link.Server.Reply(UrlApi.RelicDgClear, new pDgFinishReturn { playCurrency = new(), playDgRelic = new() { clearDiff = 1, join = 2 } });
        SetMode(BattleType.RelicDg);
        Dungeons.FinishRelicDg(true, 1);
        Pass(4);
        var middle = Part<Dictionary<BattleType, Button>>("btnDgResults", Screen)[BattleType.RelicDg].Object.Middle;
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(i == 0, Screen.IsDgResultOpen());
            Input.Tap(middle.X, middle.Y);
            Pass(0.1f);
        }
        Pass(0.5f);
        Assert.Single(link.Server.Requests, request => request.Path == UrlApi.RelicDgClear);
    }

    /// <summary>The panel's "Skip" lies where the result's button was.</summary>
    [Fact]
    public void Whoever_is_on_his_way_to_a_result_that_goes_by_itself_buys_nothing()
    {
        DataHandler.RelicDgPlay.join = 3;
        link.Server.Reply(UrlApi.RelicDgClear, new pDgFinishReturn { playCurrency = new(), playDgRelic = new() { clearDiff = 1, join = 2 } });
        SetMode(BattleType.RelicDg);
        Dungeons.FinishRelicDg(true, 1);
        Pass(4);
        var middle = Part<Dictionary<BattleType, Button>>("btnDgResults", Screen)[BattleType.RelicDg].Object.Middle;
        while (Screen.IsDgResultOpen())
        {
            Pass(0.1f);
        }
        Pass(1);
        Tap(middle.X, middle.Y);
        Assert.Equal(1, Runs());
        Pass(0.6f);
        Tap(middle.X, middle.Y);
        Assert.Equal(2, Runs());

        int Runs() => link.Server.Requests.Count(request => request.Path == UrlApi.RelicDgClear);
    }

    [Fact]
    public void An_answer_without_the_dungeons_record_is_none()
    {
        link.Server.Reply(UrlApi.GoldDgClear, new pDgFinishReturn { playCurrency = new(), playDgDia = new() });
        var gold = DataHandler.Gold;
        SetMode(BattleType.GoldDg);
        Dungeons.FinishGoldDg(true);
        Pass(2);

        Assert.Equal((gold, BattleType.Stage, false), (DataHandler.Gold, BattleHandler.TypeNow, Screen.IsDgResultOpen()));
        Assert.True(Part<Overlay>("goDgPanel", Dungeons).IsOpen && Part<Button>("btnTry", Dungeons).IsUsable);
    }

    [Fact]
    public void An_event_triples_the_gold_but_not_the_sum_on_the_result()
    {
        DataHandler.EventValues[eEventType.GoldDgReward] = 3;
        DataHandler.PlayData.clearArea = 1;
        var dungeon = Dungeons.Of(BattleType.GoldDg);
        var run = new pDgJoinFinishData { isClear = true, diff = 1 };

        var note = dungeon.Tell(run);

        Assert.True(note.Reward.Amount > 0);
        Assert.Equal((note.Reward.Amount * 3, 3), (dungeon.GoldFor(run), note.Times));
        Assert.Equal(0, dungeon.GoldFor(new pDgJoinFinishData { diff = 1 }));
    }

    [Fact]
    public void A_skip_says_what_it_brings_to_a_player_who_has_gone_back()
    {
        var dungeon = Dungeons.Of(BattleType.GoldDg);
        DataHandler.Stages[1][1].rewardsNormal = [new() { value = 7 }];
        DataHandler.Stages[1][6].rewardsNormal = [new() { value = 70 }];
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 5);
        (DataHandler.PlayData.area, DataHandler.PlayData.stage) = DataHandler.GetBestAreaStage();
        Assert.Equal(dungeon.LevelName, dungeon.SkipName);

        DataHandler.PlayData.stage = 1;
        var gold = dungeon.Tell(new pDgJoinFinishData { isSkip = true, isClear = true, diff = 1 }).Reward.Amount;
        Assert.Equal($"{dungeon.LevelName} · {Global.BigIntString1(gold)}", dungeon.SkipName);
    }

    [Theory]
    [InlineData(0.5f, false, 500000)]
    [InlineData(0.999999999f, false, 999999)]
    [InlineData(1, true, 1000000)]
    public void A_crumb_that_is_left_of_the_rock_loses_the_run(float share, bool isWon, int rate)
    {
        var path = isWon ? UrlApi.RelicDgClear : UrlApi.RelicDgFail;
        Dungeons.FinishRelicDg(isWon, share);
        Pass(0.2f);
        Assert.Equal(rate, RecordJson.Read<pDgJoinFinishData>(link.Server.Requests.Single(request => request.Path == path).Body)!.rate);
    }

    /// <summary>The record before the run: level 4, 30 percent.</summary>
    [Theory]
    [InlineData(4, 400000, 14, "Lv.4 40%")]
    [InlineData(4, 200000, 14, "Lv.4 30%")]
    [InlineData(1, 999999, 0, "Lv.4 30%")]
    [InlineData(10, 1000000, 28, "Lv.10 100%")]
    public void Protein_is_paid_for_whole_levels(int level, int rate, int reward, string best)
    {
        (DataHandler.ProteinDgPlay.clearDiff, DataHandler.ProteinDgPlay.clearRate) = (4, 300000);
        var note = Dungeons.Of(BattleType.ProteinDg).Tell(new pDgJoinFinishData { diff = level, rate = rate });
        Assert.Equal((reward, best), ((int)note.Reward.Amount, note.Lines[1].Value));
    }

    [Fact]
    public void The_attics_finds_come_one_after_another_weapons_first()
    {
        var (weapon, costume) = (DataHandler.Weapons[1].id, DataHandler.Costumes[2].id);
        link.Server.Reply(UrlApi.EquipDgClear, new pDgFinishReturn { playCurrency = new(), playDgGear = new(), resultWeapon = [weapon, weapon], resultCostume = [costume] });
        Dungeons.FinishEquipDg(3);
        Pass(0.2f);
        var cards = Part<GetGoodsUIItem[]>("goodsEquipDgResRewards", Dungeons);
        Assert.Single(cards, card => card.Object.ActiveSelf);
        Pass(1);
        Assert.Equal([true, true, true, false], cards.Take(4).Select(card => card.Object.ActiveSelf));
        Assert.True(DataHandler.GetCostumeHave(costume));
    }

    [Fact]
    public void Five_different_friends_fight_and_the_peaceful_ones_never()
    {
        DataHandler.Comrades = [.. new[] { 1, 2, 3, 20, 27, 28, 29, 4, 5 }.Select(number => new dComrade { id = IdPreset.Comrade + number })];
        Assert.Equal([1, 2, 3, 4, 5], SoulDungeon.Draw().Select(id => id - IdPreset.Comrade).Order());
        DataHandler.Comrades = DataHandler.Comrades[1..];
        Assert.False(Dungeons.Of(BattleType.SoulDg).CanBegin);
    }

    [Fact]
    public void Back_leads_from_a_dungeon_over_the_way_in_to_the_battle()
    {
        Dungeons.OpenPanel(BattleType.GoldDg);
        PressBack();
        Assert.True(Main.IsDungeonOpen());
        PressBack();
        Assert.False(Overlay.IsAnyOpen);
    }

    [Fact]
    public void Only_the_next_floor_of_the_tower_is_open()
    {
        DataHandler.LoadTowerPlay(new cTowerPlay { clearDiff = 3, join = 1 });
        Dungeons.OpenPanel(BattleType.Tower);
        var levels = Part<LevelPicker>("levels", Dungeons);
        Assert.Equal((4, true), (levels.Level, Part<Button>("btnTry", Dungeons).IsUsable));
        levels.Run(1);
        Pass(0.1f);
        Assert.Equal(FormatString.Text("dungeon_towerbelow", 4), Part<Text>("txtAbout", Dungeons).Value);

        levels.Run(-1);
        Pass(3);
        Assert.Equal((1, false), (levels.Level, Part<Button>("btnTry", Dungeons).IsUsable));
        Assert.Equal(FormatString.Text("all_comp"), Part<Text>("txtAbout", Dungeons).Value);
        Dungeons.Try();
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
    }

    [Fact]
    public void The_dot_tells_of_free_entries_also_of_a_new_day()
    {
        Dungeons.CheckBadge();
        Assert.True(DataHandler.bDgNew);
        foreach (var play in Enumerable.Range((int)BattleType.Tower, 7).Select(mode => Dungeons.Of((BattleType)mode).Play))
        {
            (play.join, play.dailyTry) = (0, 1);
        }
        News.Tell(Topic.Dungeons);
        Pass(0.1f);
        Assert.False(DataHandler.bDgNew);

        DataHandler.SoulDgPlay.join = 3;
        News.Tell(Topic.Day);
        Pass(0.1f);
        Assert.True(DataHandler.bDgNew);
    }

    static (Func<int, string> Line, DungeonFace Face) Faces(string field, BattleType mode)
    {
        var face = Part<Dictionary<BattleType, DungeonFace>>(field, Dungeons)[mode];
        return (line => Part<Text[]>("txtValues", face)[line].Value, face);
    }
}
