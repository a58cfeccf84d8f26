using System.Numerics;
using Server.Tests;

namespace SpiltInk.Desktop.Tests;

/// <summary>The game's data hub against the real server: who keeps what, over starts, accounts and midnight.</summary>
public sealed class PlayerStateTests : IAsyncLifetime
{
    readonly TestServer server = new();
    readonly Func<DateTime> device = Time.Device;

    public Task InitializeAsync()
    {
        Time.Device = () => server.Now;
        Engine.Reset();
        Scenes.StartEmpty();
        Storage.Open(null);
        return Task.CompletedTask;
    }

    public async Task DisposeAsync()
    {
        DataHandler.ResetAll();
        Storage.Open(null);
        Engine.Reset();
        Time.Device = device;
        await server.DisposeAsync();
    }

    [Fact]
    public async Task A_fresh_device_a_killed_game_and_a_lost_device_find_the_same_player()
    {
        var player = await server.LogIn();
        await Start(player);
        Assert.Equal(("", 100, true), (DataHandler.PlayData.playerName, DataHandler.Gold, DataHandler.GetWeaponHave(DataHandler.CurWeapon())));

        Kill(5);
        Minute();
        Kill(1);
        var earned = DataHandler.Gold;
        await Start(player);
        Assert.Equal((earned, 5), (DataHandler.Gold, DataHandler.PlayRecordTotal.killMonster));

        Kill(2);
        await Save(player);
        earned = DataHandler.Gold;
        Storage.Open(null);
        await Start(player);
        Assert.Equal((earned, 7), (DataHandler.Gold, DataHandler.PlayRecordTotal.killMonster));
    }

    [Fact]
    public async Task A_second_account_on_the_device_finds_nothing_of_the_first()
    {
        await Start(await server.LogIn());
        Kill(50);
        Minute();

        var second = new GameClient(server.Http, server.Server.Address, "G1");
        second.Token = (await second.Enter<Member>(PlatformApi.Login, new SignIn { kind = SignInKind.Google, name = "ann", secret = "blue door" })).token;
        await second.Post<pLoginReturn>(UrlApi.Login, new pLoginData(second.Token));
        await Start(second);

        Assert.Equal((100, 0), (DataHandler.Gold, DataHandler.PlayRecordTotal.killMonster));
    }

    [Fact]
    public async Task Midnight_resets_the_day_and_a_game_killed_right_after_it_does_not_bring_yesterday_back()
    {
        server.Now = new DateTime(2024, 5, 15, 14, 58, 0, DateTimeKind.Utc);
        var player = await server.LogIn();
        await Start(player);
        await Refresh(player);
        Kill(5);
        await Save(player);
        Minute();
        var gold = DataHandler.Gold;

        server.Now = server.Now.AddMinutes(3);
        TimeUtils.SetNetworkTime(server.Now, false);
        await Refresh(player);
        Assert.Equal((0, 5, 5), Kills());
        Assert.Equal((gold, 400), (DataHandler.Gold, DataHandler.Dia));

        await Start(player);
        Assert.Equal((0, 5, 5), Kills());
        Assert.Equal((gold, 2), (DataHandler.Gold, DataHandler.PlayAttend.day));
    }

    /// <summary>Both clocks count whole seconds: the game's may be one ahead, and each save puts it back.</summary>
    [Fact]
    public async Task Gold_earned_right_after_a_save_outlives_a_crash()
    {
        var player = await server.LogIn();
        await Start(player);
        TimeUtils.AddNowSec1();
        DataHandler.SavePlayData();
        await Save(player);
        TimeUtils.SetNetworkTime(server.Now, false);
        Kill(1);
        var earned = DataHandler.Gold;
        await Start(player);
        Assert.Equal(earned, DataHandler.Gold);
    }

    /// <summary>After a restored backup the levels are gone.</summary>
    [Fact]
    public async Task Gold_spent_on_what_the_server_no_longer_knows_comes_back()
    {
        var player = await server.LogIn();
        await Start(player);
        Kill(5);
        var earned = DataHandler.Gold;
        DataHandler.SubGold(eGoodsUse.CharacterLevel, 7);
        await Start(player);
        Assert.Equal((earned, 0), (DataHandler.Gold, DataHandler.GoldUsed));
    }

    /// <summary>A machine that goes off may lose what the disk hadn't got yet.</summary>
    [Fact]
    public async Task Gold_that_a_device_has_lost_after_it_was_spent_leaves_no_debt()
    {
        var player = await server.LogIn();
        await Start(player);
        Kill(1);
        var written = DataHandler.PlayGoods.gold;
        DataHandler.AddGold(eGoodsGet.None, 1000);
        var price = PriceOf(20);
        DataHandler.SubGold(eGoodsUse.CharacterLevel, price);
        var left = DataHandler.Gold;
        await player.Post<pSkillReinReturn>(UrlApi.SkillRein, Training(20));
        DataHandler.SetGold(written, 0);

        await Start(player);
        Assert.Equal((left, price), (DataHandler.Gold, DataHandler.GoldUsed));
        await Save(player);
    }

    /// <summary>Its last save told the price of some levels within a hold, and the hold is told only now.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    [InlineData(20)]
    public async Task After_an_older_game_a_device_has_the_gold_that_it_had(int levelsInSave)
    {
        var player = await server.LogIn();
        await Start(player);
        DataHandler.AddGold(eGoodsGet.None, 1000);
        DataHandler.SubGold(eGoodsUse.CharacterLevel, PriceOf(levelsInSave));
        server.Server.Change(state => (state.playCurrency.gold, state.playCurrency.goldUsed) = (DataHandler.Gold, DataHandler.GoldUsed));
        DataHandler.SubGold(eGoodsUse.CharacterLevel, PriceOf(20) - DataHandler.GoldUsed);

        // The files hold what an older game writes, and nothing else.
        Storage.Open(null);
        Minute();
        DataHandler.SavePlayGoods();
        var left = DataHandler.Gold;

        await player.Post<pSkillReinReturn>(UrlApi.SkillRein, Training(20));
        for (var start = 1; start <= 2; start++)
        {
            await Start(player);
            Assert.Equal((left, 21), (DataHandler.Gold, DataHandler.GetReinLevel(IdPreset.Skill_CharAtk)));
            await Save(player);
            Assert.Equal(left, (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
        }
    }

    [Fact]
    public async Task Game_and_server_pay_the_same_for_an_areas_first_clear()
    {
        var player = await server.LogIn();
        await Start(player);
        for (var stage = 1; stage <= DataHandler.Const.maxStage; stage++)
        {
            DataHandler.AddBossGoodsP();
            DataHandler.GoToNextStage();
            var record = DataHandler.PlayData;
            var reply = await player.Post<pStageClearReturn>(UrlApi.StageSave, new pStageClearData
            {
                bossClear = true,
                area = record.area,
                stage = record.stage,
                clearArea = record.clearArea,
                clearStage = record.clearStage,
                gold = DataHandler.Gold,
            });
            DataHandler.ReloadPlayRecord(reply.playRecordDaily, reply.playRecordWeekly, reply.playRecordTotal);
            DataHandler.AreDropsNew = false;
            server.Now = server.Now.AddSeconds(1);
        }

        var paid = (DataHandler.Dia, DataHandler.SoulStone, DataHandler.RelicStone, DataHandler.DgTicket, DataHandler.BattleTicket);
        Assert.NotEqual(default, paid);
        DataHandler.SetGoods((await player.Get<dPlayData>(UrlApi.Play)).playCurrency!, true);
        Assert.Equal(paid, (DataHandler.Dia, DataHandler.SoulStone, DataHandler.RelicStone, DataHandler.DgTicket, DataHandler.BattleTicket));
        Assert.Equal((2, 1, 1), (DataHandler.GetArea(), DataHandler.GetStage(), DataHandler.PlayRecordTotal.killBoss));
    }

    /// <summary>What the start screen does from the login on; the device's files stay as they are.</summary>
    async Task Start(GameClient player)
    {
        DataHandler.IsPlayedElsewhere = await player.IsPlayedElsewhere();
        DataHandler.ResetAll();
        BuffManager.RemoveInstance();
        TimeUtils.SetNetworkTime(server.Now, true);
        var steps = DataHandler.TableSteps(await player.Get<dSystemData>(UrlApi.System))
            .Concat(DataHandler.PlayerSteps(await player.Get<dPlayData>(UrlApi.Play)));
        foreach (var step in steps)
        {
            step();
        }
    }

    static void Kill(int monsters)
    {
        for (var i = 0; i < monsters; i++)
        {
            DataHandler.AddGold(eGoodsGet.Stage, DataHandler.GetMonsterGold(false));
            DataHandler.AddPlayRecord(eCondition.MonsterKill, 1);
        }
    }

    /// <summary>What a new player pays for his first levels.</summary>
    static BigInteger PriceOf(int levels) =>
        Enumerable.Range(1, levels).Aggregate(BigInteger.Zero, static (sum, level) => sum + DataHandler.GetCharSkillCost(IdPreset.Skill_CharAtk, level));

    /// <summary>Tells of a new player's first levels, which are paid.</summary>
    static pSkillReinData Training(int levels) => new()
    {
        id = IdPreset.Skill_CharAtk,
        befLevel = 1,
        aftLevel = 1 + levels,
        goldUsed = PriceOf(levels),
        aftGold = DataHandler.Gold,
        aftGoldUsed = DataHandler.GoldUsed,
    };

    /// <summary>Every minute the game saves on the device.</summary>
    void Minute()
    {
        server.Now = server.Now.AddMinutes(1);
        TimeUtils.AddNowSec(60);
        DataHandler.SavePlayRecord();
        DataHandler.SavePlayData();
    }

    static async Task Save(GameClient player)
    {
        DataHandler.SavePlayRecord();
        await player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData
        {
            playUser = DataHandler.PlayData,
            playCurrency = DataHandler.PlayGoods,
            playRecordDaily = DataHandler.PlayRecordDaily,
            playRecordWeekly = DataHandler.PlayRecordWeekly,
            playRecordTotal = DataHandler.PlayRecordTotal,
        });
    }

    static async Task Refresh(GameClient player)
    {
        var reply = await player.Get<pAttendReturn>(UrlApi.Attend);
        DataHandler.DateUpdateProcess(reply.playRecordDaily, reply.playRecordWeekly);
        if (reply.playRecordDaily)
        {
            DataHandler.AddAttendDay();
            DataHandler.SetGoods(reply.playCurrency!, true);
        }
    }

    static (int daily, int weekly, int total) Kills() =>
        (DataHandler.PlayRecordDaily.killMonster, DataHandler.PlayRecordWeekly.killMonster, DataHandler.PlayRecordTotal.killMonster);
}
