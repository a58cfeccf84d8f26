using System.Numerics;
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>The whole game on one device, and a bare client in place of a second one: the last save anywhere holds.</summary>
public sealed class TwoDevicesTests : PlayedGameTest
{
    const int Attack = IdPreset.Skill_CharAtk;
    const int Kills = 5000;

    static readonly BigInteger Earned = BigInteger.Pow(10, 11);

    string token = "";

    public TwoDevicesTests()
        : base(Morning, options => options.Begin = new RoadPoint(8, 1)) => Start();

    [Fact]
    public async Task A_game_left_open_takes_back_nothing_that_was_earned_elsewhere()
    {
        var kills = DataHandler.PlayRecordTotal.killMonster;
        await PlayElsewhere();
        PlayedGame.Run(120);
        DataHandler.AddGold(eGoodsGet.None, 7);
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 1);

        game.End();
        Start();
        Assert.Equal((Earned, kills + Kills), (DataHandler.Gold, DataHandler.PlayRecordTotal.killMonster));
        SingleManager.CheckSaveData();
        PlayedGame.Run(1);
        Assert.Equal(Earned, (await Device(SvConnectManager.DeviceID).Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
    }

    [Fact]
    public async Task A_device_that_slept_meanwhile_pays_only_the_time_since_the_last_save_anywhere()
    {
        Engine.SetPaused(true);
        game.Pass(TimeSpan.FromHours(3));
        await PlayElsewhere();
        game.Pass(TimeSpan.FromHours(1));
        Engine.SetPaused(false);

        // The battle goes on behind the message.
        DataHandler.AddGold(eGoodsGet.Stage, 7);
        PlayedGame.Run(1);
        game.End();
        Start();
        Assert.Equal(Earned, DataHandler.Gold);
        Assert.InRange(Storage.Saves.Get(OfflineManager.UnpaidKey, 0L), 3600, 3660);
    }

    [Fact]
    public async Task A_dungeon_told_only_at_the_next_start_adds_its_gold_to_what_was_earned_elsewhere()
    {
        foreach (var button in (string[])["btnDungeon", $"cards[{BattleType.GoldDg}]", "btnTry"])
        {
            Input.Tap(Scenes.Find(button)!);
            PlayedGame.Run(1.5);
        }
        PlayedGame.Run(5);
        Assert.Equal(BattleType.GoldDg, BattleHandler.type);
        var won = DungeonManager.Instance.Of(BattleType.GoldDg).GoldFor(new() { isClear = true, diff = 1 });
        line.Fault = LineFault.Refused;
        DungeonManager.Instance.FinishGoldDg(true);
        PlayedGame.Run(1);
        game.End(isCutOff: true);

        line.Fault = LineFault.None;
        await PlayElsewhere();
        Start();
        Assert.Equal((true, Earned + won), (won > 0, DataHandler.Gold));
    }

    [Fact]
    public async Task Levels_told_only_at_the_next_start_are_paid_from_what_was_earned_elsewhere()
    {
        DataHandler.AddGold(eGoodsGet.None, Earned);
        var (level, spent) = (DataHandler.GetReinLevel(Attack), DataHandler.GoldUsed);
        line.Fault = LineFault.Refused;
        Train();
        spent = DataHandler.GoldUsed - spent;
        var raised = DataHandler.GetReinLevel(Attack);
        Assert.True(raised > level + 2);
        game.End(isCutOff: true);

        line.Fault = LineFault.None;
        await PlayElsewhere();
        Start();
        Assert.Equal((raised, Earned - spent), (DataHandler.GetReinLevel(Attack), DataHandler.Gold));
    }

    /// <summary>The other device has raised the same skill, and left so much gold, before the server hears of this one's levels.</summary>
    [Theory]
    [InlineData(0, 200_000_000_000)]
    [InlineData(3, 200_000_000_000)]
    [InlineData(500, 200_000_000_000)]
    [InlineData(0, 7)]
    public async Task Levels_of_an_overtaken_device_cost_what_they_bring_and_only_gold_that_is_left(int raisedElsewhere, long left)
    {
        DataHandler.AddGold(eGoodsGet.None, Earned);
        var level = DataHandler.GetReinLevel(Attack);
        await PlayElsewhere();
        server.Server.Change(state =>
        {
            state.playSkill.datas[Attack].level += raisedElsewhere;
            state.playCurrency.gold = left;
        });
        Train();
        var trained = DataHandler.GetReinLevel(Attack);
        Assert.InRange(trained, level + 4, level + 499);

        game.End();
        Start();
        var due = PriceOf(Attack, level + raisedElsewhere, trained);
        Assert.Equal(
            left == 7 ? (level, left) : (Math.Max(trained, level + raisedElsewhere), left - due),
            (DataHandler.GetReinLevel(Attack), DataHandler.Gold));
    }

    /// <summary>Everything earned is saved, then levels are bought on a bad line, and he goes on here or there.</summary>
    [Fact]
    public void A_player_of_two_devices_has_what_came_in_less_the_price_of_his_levels()
    {
        int[] skills = [Attack, IdPreset.Skill_Skill1Atk];
        var begin = skills.Select(DataHandler.GetReinLevel).ToArray();
        var dice = new Random(3);
        var income = BigInteger.Zero;
        DataHandler.SetGold(0, 0);
        for (var turn = 0; turn < 6; turn++)
        {
            var earned = Earned * dice.Next(100) / 100;
            DataHandler.AddGold(eGoodsGet.None, earned);
            income += earned;
            SingleManager.CheckSaveData();
            PlayedGame.Run(1);

            line.Fault = dice.Next(2) == 0 ? LineFault.Refused : LineFault.Lost;
            Train(skills[dice.Next(2)]);
            game.End(isCutOff: dice.Next(2) == 0);
            line.Fault = LineFault.None;
            if (dice.Next(3) > 0)
            {
                TakeOtherDevice();
            }
            Start();

            var bought = skills.Zip(begin, static (skill, level) => PriceOf(skill, level, DataHandler.GetReinLevel(skill))).Aggregate(BigInteger.Add);
            Assert.Equal((turn, income - bought), (turn, DataHandler.Gold));
        }
    }

    [Fact]
    public void A_closed_game_leaves_all_that_came_in_or_waits_to_be_taken_to_the_other_device()
    {
        DataHandler.AddGold(eGoodsGet.None, Earned);
        OfflineManager.Instance.ActionCheckTime(new dTime { serverTime = DataHandler.AwaySince.AddHours(3) });
        var gold = DataHandler.Gold + OfflineManager.Instance.biGoldGet;
        Assert.NotEqual(DataHandler.Gold, gold);
        Engine.SetPaused(true);
        SingleManager.SaveAtEnd();
        game.End(isCutOff: true);

        TakeOtherDevice();
        Start();
        Assert.Equal(gold, DataHandler.Gold);
    }

    /// <summary>His laptop has slept. He closes the game at the message that would have begun it anew, and goes on elsewhere.</summary>
    [Fact]
    public void An_absence_that_this_device_never_reckoned_is_paid_on_the_other_one()
    {
        game.Sleep(TimeSpan.FromHours(3));
        PlayedGame.Run(1);
        Engine.SetPaused(true);
        SingleManager.SaveAtEnd();
        game.End(isCutOff: true);

        TakeOtherDevice();
        Start();
        Assert.InRange(Storage.Saves.Get(OfflineManager.UnpaidKey, 0L), 3 * 3600, 3 * 3600 + 400);
    }

    [Fact]
    public async Task A_game_left_open_hears_at_once_that_it_was_overtaken()
    {
        await Device("elsewhere").IsPlayedElsewhere();

        // The chat's line tries to come back in its own time, not in that of the frames.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Thread.Sleep(10);
            PlayedGame.Run(0.05);
            return SvConnectManager.Instance.StopConnect;
        }, TimeSpan.FromSeconds(10)));
    }

    [Fact]
    public async Task A_second_device_that_only_logs_in_changes_nothing()
    {
        DataHandler.AddGold(eGoodsGet.None, 4711);
        var gold = DataHandler.Gold;
        await Device("elsewhere").IsPlayedElsewhere();
        game.End();
        Start();
        Assert.Equal(gold, DataHandler.Gold);
    }

    static BigInteger PriceOf(int skill, int from, int to) =>
        Enumerable.Range(from, Math.Max(0, to - from)).Aggregate(BigInteger.Zero, (sum, level) => sum + DataHandler.GetCharSkillCost(skill, level));

    static void Train(int skill = Attack)
    {
        MainUIManager.Instance.ReinforceOnOff(true);
        PlayedGame.Run(1);
        var card = Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<OstrelReinforceItem>()).Single(card => card.Key == skill);
        card.PointDownReinforceBtn();
        PlayedGame.Run(2);
        card.PointUpReinforceBtn();
        PlayedGame.Run(1);
    }

    /// <summary>The player goes to his other device, which knows nothing but the way into his account at first.</summary>
    void TakeOtherDevice()
    {
        var (saves, left, other) = (Path.Combine(data, "saves"), Path.Combine(data, "left"), Path.Combine(data, "other"));
        Directory.Move(saves, left);
        if (Directory.Exists(other))
        {
            Directory.Move(other, saves);
        }
        else
        {
            Directory.CreateDirectory(saves);
            File.Copy(Path.Combine(left, "platform.save"), Path.Combine(saves, "platform.save"));
        }
        Directory.Move(left, other);
    }

    async Task PlayElsewhere()
    {
        var other = Device("elsewhere");
        await other.IsPlayedElsewhere();
        await other.SaveGold(Earned, Kills);
    }

    GameClient Device(string id) => new(server.Http, server.Server.Address, id) { Token = token };

    /// <summary>Nobody fights by himself, so that each kill is counted here.</summary>
    void Start()
    {
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
        token = SingleManager.UserToken!;
    }
}
