using Server.Tests;

namespace SpiltInk.Desktop.Tests;

/// <summary>The whole game against the real server, played by taps while the clock runs fast.</summary>
public sealed class WholeGameTests : IAsyncLifetime
{
    /// <summary>Half an hour before a new day of the game.</summary>
    static readonly DateTime Evening = new(2024, 5, 15, 14, 30, 0, DateTimeKind.Utc);

    readonly string data = Directory.CreateTempSubdirectory("player").FullName;
    readonly Func<DateTime> device = Time.Device;
    readonly TestServer server = new(options => options.Clock = () => Time.Device().ToUniversalTime());
    DateTime started = Evening;

    /// <summary>Asks the server in the player's name.</summary>
    GameClient Player => new(server.Http, server.Server.Address, SvConnectManager.DeviceID) { Token = SingleManager.UserToken! };

    public Task InitializeAsync() => Task.CompletedTask;

    public async Task DisposeAsync()
    {
        End();
        Time.Device = device;
        Storage.Open(null);
        Directory.Delete(data, true);
        await server.DisposeAsync();
    }

    [Fact]
    public async Task A_new_player_gets_into_the_game_and_keeps_gold_and_attendance_over_midnight_and_a_restart()
    {
        Start();
        Run(20, 0.05f);
        Assert.Equal("ZEL Scene", Scenes.Current!.Name);
        Assert.Equal(1, DataHandler.PlayAttend.day);
        DataHandler.AddGold(eGoodsGet.None, 4711);

        Run(3600, 0.5f);
        Assert.Equal(2, DataHandler.PlayAttend.day);
        Assert.InRange(DataHandler.PlayRecordTotal.playTime, 59, 61);
        Assert.True(DataHandler.PlayRecordTotal.killMonster > 100);
        SingleManager.CheckSaveData();
        Run(0.01, 0.001f);
        var (gold, name) = (DataHandler.Gold, DataHandler.PlayData.playerName);
        var kept = await Player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal((gold, 2, name), (kept.playCurrency!.gold, kept.playAttend!.day, kept.playUser!.playerName));

        End();
        Start();
        Run(20, 0.05f);
        Assert.Equal((2, name), (DataHandler.PlayAttend.day, DataHandler.PlayData.playerName));
        Assert.True(DataHandler.Gold >= gold);
    }

    [Fact]
    public void A_second_account_on_the_device_finds_nothing_of_the_first()
    {
        Start();
        Run(20, 0.05f);
        var name = DataHandler.PlayData.playerName;
        DataHandler.AddGold(eGoodsGet.None, 1_000_000_000);
        SingleManager.Instance.LogoutAuto();
        Run(5, 0.05f);

        End();
        Start(pilot: false);
        Run(5, 0.05f);
        IntroUIManager.Instance.LoginGoogle();
        (Scenes.Find("inputName")!.Get<InputField>()!.Value, Scenes.Find("inputPassword")!.Get<InputField>()!.Value) = ("ann", "blue door");
        Scenes.Find("account")!.Get<AccountBox>()!.Confirm();
        Pilot.Start();
        Run(20, 0.05f);
        Assert.Equal("ZEL Scene", Scenes.Current!.Name);
        Assert.NotEqual(name, DataHandler.PlayData.playerName);
        Assert.True(DataHandler.Gold < 1_000_000);
    }

    [Fact]
    public async Task The_gold_of_an_absence_reaches_the_server()
    {
        started = Evening.AddHours(1);
        Start();
        Run(20, 0.05f);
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

        End();
        started += TimeSpan.FromMinutes(100);
        Start();
        Run(20, 0.05f);

        // The reward waits for the end of a boss battle that began with the game.
        BattleUIManager.Instance.OffAutoBattle();
        Run(60, 0.05f);
        var (gold, reward) = (DataHandler.Gold, DataHandler.GetBestStageGoldIncludeBuff(false, 100 * DataHandler.Const.offlineReward));
        Scenes.Find("btnOfflineRewardGet")!.Get<Button>()!.Click();
        Assert.Equal(gold + reward, DataHandler.Gold);

        Run(2, 0.05f);
        var kept = await Player.Get<dPlayData>(UrlApi.Play);
        Assert.Equal(gold + reward, kept.playCurrency!.gold);
    }

    /// <summary>Starts the program on the player's data folder.</summary>
    void Start(bool pilot = true)
    {
        Time.Device = () => started.AddSeconds(Time.UnscaledNow);
        Storage.Open(data);
        (UrlApi.PreUrl, UrlAsset.PreUrl) = (server.Server.Address, server.Server.AssetAddress);
        GameRun.OpenContent(Tools.FindRoot());
        if (pilot)
        {
            Pilot.Start();
        }
    }

    /// <summary>Ends the program as a closed window does.</summary>
    void End()
    {
        Engine.SetPaused(true);
        started = Time.Device();
        SvConnectManager.Instance.ResetAll();
        SingleManager.Instance.ResetAll();
        MonsterFactory.ResetAll();
        CreatureHandler.ResetAll();
        BattleHandler.ResetAll();
        EffectHandler.ResetAll();
        EffectFactory.ResetAll();
        UIPoolFactory.ResetAll();
        DataHandler.ResetAll();
        Engine.Reset();
    }

    static void Run(double seconds, float frame)
    {
        for (var rest = seconds; rest > 0.001; rest -= frame)
        {
            Transfer.Settle();
            Engine.Step(frame);
        }
    }
}
