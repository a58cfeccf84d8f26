using System.Numerics;
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>The whole game against the real server, played by taps while the clock runs fast.</summary>
public sealed partial class WholeGameTests() : PlayedGameTest(Evening)
{
    /// <summary>Asks the server in the player's name.</summary>
    GameClient Player => new(server.Http, server.Server.Address, SvConnectManager.DeviceID) { Token = SingleManager.UserToken! };

    [Fact]
    public async Task A_new_player_gets_into_the_game_and_keeps_gold_and_attendance_over_midnight_and_a_restart()
    {
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal("ZEL Scene", Scenes.Current!.Name);
        Assert.Equal(1, DataHandler.PlayAttend.day);
        DataHandler.AddGold(eGoodsGet.None, 4711);

        PlayedGame.Run(3600, 0.5f);
        Assert.Equal(2, DataHandler.PlayAttend.day);
        Assert.InRange(DataHandler.PlayRecordTotal.playTime, 59, 61);
        Assert.True(DataHandler.PlayRecordTotal.killMonster > 100);
        SingleManager.CheckSaveData();
        PlayedGame.Run(0.01, 0.001f);
        var (gold, name) = (DataHandler.Gold, DataHandler.PlayData.playerName);
        var kept = await Player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((gold, 2, name), (kept.playCurrency!.gold, kept.playAttend!.day, kept.playUser!.playerName));

        game.End();
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal((2, name), (DataHandler.PlayAttend.day, DataHandler.PlayData.playerName));
        Assert.True(DataHandler.Gold >= gold);
    }

    [Fact]
    public async Task The_pilot_types_another_name_when_his_is_taken()
    {
        game.Start();
        string? name;
        while ((name = Scenes.Find("inputName")?.Get<InputField>()?.Value) is null or "")
        {
            PlayedGame.Run(0.05);
        }
        await (await server.LogIn()).Post<cPlayGoods>(UrlApi.NameSave, new pNameData(name));

        PlayedGame.Run(20);
        Assert.Equal("ZEL Scene", Scenes.Current!.Name);
        Assert.NotEqual(name, DataHandler.PlayData.playerName);
    }

    [Fact]
    public void A_player_who_begins_far_along_the_road_wins_his_fights_there_and_stays_there()
    {
        server.Options.Begin = new RoadPoint(6, 1);
        game.Start();
        PlayedGame.Run(120);
        var (area, stage, gold) = (DataHandler.GetArea(), DataHandler.GetStage(), DataHandler.Gold);
        Assert.Equal(6, area);
        Assert.InRange(stage, 2, 20);

        game.End();
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal((area, true), (DataHandler.GetArea(), DataHandler.GetStage() >= stage));
        Assert.True(DataHandler.Gold >= gold);
    }

    /// <summary>The window is closed as soon as "Victory!" stands there, or in the story that the area's boss ends with.</summary>
    [Theory]
    [InlineData(7, false)]
    [InlineData(20, false)]
    [InlineData(20, true)]
    public void A_boss_who_has_fallen_is_beaten_though_the_game_is_closed_over_his_result(int stage, bool isInStory)
    {
        server.Options.Begin = new RoadPoint(4, stage);
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        var diamonds = DataHandler.Dia;
        BattleHandler.Instance.BossStageChange();
        RunUntil(() => BattleHandler.type is BattleType.EpicStage or BattleType.BossStage);
        CreatureHandler.stageBossMonster!.Death(-1);
        PlayedGame.Run(0.1);
        if (isInStory)
        {
            RunUntil(CartoonManager.Instance.IsCartoonPlaying);
        }
        Assert.Equal((4, stage), (DataHandler.GetArea(), DataHandler.GetStage()));

        game.End();
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal(stage < 20 ? (4, stage + 1, diamonds) : (5, 1, diamonds + 300), (DataHandler.GetArea(), DataHandler.GetStage(), DataHandler.Dia));

        static void RunUntil(Func<bool> holds)
        {
            for (var i = 0; !holds(); i++)
            {
                Assert.True(i < 100, "it never came to that");
                PlayedGame.Run(0.5);
            }
        }
    }

    /// <summary>From the main screen to the eleven cards with clicks alone; the next day's start finds them all.</summary>
    [Fact]
    public async Task A_player_clicks_his_way_through_a_free_draw_and_keeps_what_it_brings()
    {
        server.Options.Begin = new RoadPoint(1, 3);
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        var before = Weapons(DataHandler.WeaponPlay.datas.Values).Sum();

        Click("btnGacha", seconds: 1);
        Click("btnFree", seconds: 8);
        Click("goPunch", seconds: 3);
        Click("btnOk", seconds: 1);
        Assert.Equal((before + 11, true), (Weapons(DataHandler.WeaponPlay.datas.Values).Sum(), MainUIManager.Instance.IsGachaOpen()));
        Assert.Equal(Weapons((await Player.Get<dPlayData>(UrlApi.Play)).playWeapon!), Weapons(DataHandler.WeaponPlay.datas.Values));

        game.End();
        game.Start();
        PlayedGame.Run(20);
        Assert.Equal((before + 11, 1), (Weapons(DataHandler.WeaponPlay.datas.Values).Sum(), DataHandler.PlayAd.gachaAdsWeapon));

        static int[] Weapons(IEnumerable<cWeaponPlaySub> held) => [.. held.Where(weapon => weapon.have).OrderBy(weapon => weapon.weaponId).Select(weapon => weapon.count + 1)];
    }

    [Fact]
    public void A_second_account_on_the_device_finds_nothing_of_the_first()
    {
        game.Start();
        PlayedGame.Run(20);
        var name = DataHandler.PlayData.playerName;
        DataHandler.AddGold(eGoodsGet.None, 1_000_000_000);
        SingleManager.Instance.LogoutAuto();
        PlayedGame.Run(5);

        game.End();
        game.Start(withPilot: false);
        PlayedGame.Run(5);
        IntroUIManager.Instance.LoginGoogle();
        Scenes.Find("inputName")!.Get<InputField>()!.Value = "ann";
        foreach (var _ in (int[])[1, 2])
        {
            Scenes.Find("inputPassword")!.Get<InputField>()!.Value = "blue door";
            Scenes.Find("account")!.Get<AccountBox>()!.Confirm();
            PlayedGame.Run(2);
        }
        Pilot.Start();
        PlayedGame.Run(20);
        Assert.Equal("ZEL Scene", Scenes.Current!.Name);
        Assert.NotEqual(name, DataHandler.PlayData.playerName);
        Assert.True(DataHandler.Gold < 1_000_000);
    }

    /// <summary>The files hold the guest's secret, without which nobody else gets in.</summary>
    [Fact]
    public void A_guest_whose_secret_is_lost_finds_his_player_on_the_games_own_server()
    {
        game.Start();
        PlayedGame.Run(20);
        var name = DataHandler.PlayData.playerName;
        game.End();
        foreach (var file in Directory.GetFiles(Path.Combine(data, "saves"), "platform*"))
        {
            File.Delete(file);
        }

        DesktopPlatform.FindOwnPlayer = server.Server.FindOwnPlayer;
        try
        {
            game.Start();
            PlayedGame.Run(10);
            Scenes.Find("found")!.Get<FoundBox>()!.GoOn();
            PlayedGame.Run(20);
            Assert.Equal(("ZEL Scene", name), (Scenes.Current!.Name, DataHandler.PlayData.playerName));
        }
        finally
        {
            DesktopPlatform.FindOwnPlayer = () => null;
        }
    }

    [Fact]
    public void A_clock_that_once_ran_far_ahead_costs_neither_days_nor_gold()
    {
        game.Start(after: TimeSpan.FromDays(365));
        PlayedGame.Run(20);
        Assert.Equal(1, DataHandler.PlayAttend.day);
        DataHandler.AddGold(eGoodsGet.None, 4711);
        var gold = DataHandler.Gold;

        game.End();
        game.Start(after: TimeSpan.FromDays(-365));
        PlayedGame.Run(20);
        Assert.Equal((2, game.Now.Date), (DataHandler.PlayAttend.day, DataHandler.PlayAttend.lastAttend.Date));
        Assert.True(DataHandler.Gold >= gold);
    }

    /// <summary>Whatever a save says of it: the server goes by the growth that it keeps.</summary>
    [Fact]
    public async Task Game_and_server_reckon_the_same_battle_power()
    {
        game.Start();
        PlayedGame.Run(20);
        server.Server.TakeTo(new RoadPoint(20, 1), DataHandler.PlayData.playerID);
        game.End(isCutOff: true);
        game.Start();
        PlayedGame.Run(20);
        var buffs = BuffManager.Instance;
        Assert.True(buffs.biSkillExpect > dConst.RateMax && buffs.biBattlePower > DataHandler.GetCharAtk() * 1000);

        await Player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData { rankBattlePower = new dRankSave(7) });
        var board = await Player.Post<pRankListReturn>(UrlApi.RankBattlePower, new pRankListData(eRankType.BattlePower, 1));
        Assert.Equal(buffs.biBattlePower, board.myBattlePower);
    }

    /// <summary>The player's own boundary lies up to five minutes after midnight.</summary>
    [Fact]
    public void Who_starts_a_minute_after_midnight_gets_the_day_once()
    {
        game.Start(after: TimeSpan.FromMinutes(31));
        PlayedGame.Run(400);
        Assert.Equal(1, DataHandler.PlayAttend.day);
        Assert.InRange(DataHandler.PlayRecordDaily.killMonster, 20, int.MaxValue);
        Assert.Equal(DataHandler.PlayRecordTotal.killMonster, DataHandler.PlayRecordDaily.killMonster);
    }

    /// <summary>Each run earns something, also one that is cut off before its first save reaches the server.</summary>
    [Fact]
    public async Task A_clock_that_is_put_right_within_the_day_costs_neither_gold_nor_counts()
    {
        game.Start(after: TimeSpan.FromHours(-3));
        Play();
        game.End();

        var ahead = TimeSpan.FromHours(3);
        game.Start(after: ahead);
        Play();
        SingleManager.CheckSaveData();
        Play();
        var earned = Earned();
        game.End();
        foreach (var (isCutOff, saves) in new[] { (true, false), (false, true), (true, false), (false, false) })
        {
            game.Start(after: -ahead);
            ahead = default;
            PlayedGame.Run(10);
            AssertKept(earned);
            Play();
            if (saves)
            {
                SingleManager.CheckSaveData();
                PlayedGame.Run(1);
                var kept = await Player.Get<dPlayData>(UrlApi.Play);
                AssertKept((kept.playCurrency!.gold, kept.playRecordDaily!.killMonster, kept.playRecordTotal!.killMonster));
                Assert.InRange(kept.playRecordDaily.killMonster, earned.Item2, earned.Item2 + 100);
                Play();
            }
            earned = Earned();
            game.End(isCutOff);
        }

        static void Play()
        {
            PlayedGame.Run(75);
            DataHandler.AddGold(eGoodsGet.None, 1000);
            DataHandler.SavePlayRecord();
            DataHandler.SavePlayData();
        }

        static (System.Numerics.BigInteger, int, int) Earned() =>
            (DataHandler.Gold, DataHandler.PlayRecordDaily.killMonster, DataHandler.PlayRecordTotal.killMonster);

        static void AssertKept((System.Numerics.BigInteger gold, int today, int total) earned)
        {
            var now = Earned();
            Assert.True(now.Item1 >= earned.gold && now.Item2 >= earned.today && now.Item3 >= earned.total, $"{earned} became {now}");
        }
    }

    [Fact]
    public async Task The_gold_of_an_absence_reaches_the_server()
    {
        game.Start(after: TimeSpan.FromHours(1));
        PlayedGame.Run(20);
        for (var stage = 1; stage < 10; stage++)
        {
            await Player.Post<pStageClearReturn>(UrlApi.StageSave, new pStageClearData
            {
                bossClear = true,
                area = 1,
                stage = stage + 1,
                clearArea = 1,
                clearStage = stage,
                gold = DataHandler.Gold,
            });
        }
        await Player.Post<jBody>(UrlApi.TutorialSave, new pTutorialSaveData { tutorial = 30 });

        game.End();
        game.Start(after: TimeSpan.FromMinutes(100));
        PlayedGame.Run(20);

        // The reward waits for the end of a boss battle that began with the game.
        BattleUIManager.Instance.OffAutoBattle();
        PlayedGame.Run(60);
        var (gold, reward) = (DataHandler.Gold, DataHandler.GetBestStageGoldIncludeBuff(false, 100 * DataHandler.Const.offlineReward));
        Scenes.Find("btnOfflineRewardGet")!.Get<Button>()!.Click();
        Assert.Equal(gold + reward, DataHandler.Gold);

        PlayedGame.Run(2);
        var kept = await Player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal(gold + reward, kept.playCurrency!.gold);
    }

    /// <summary>Clicks the middle of the first such thing on the screen; what lies above it takes the click.</summary>
    static void Click(string name, double seconds)
    {
        Input.Tap(Scenes.Find(name)!);
        PlayedGame.Run(seconds);
    }
}
