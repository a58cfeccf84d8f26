using System.Numerics;
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>The dungeons from the tile of the main screen to the next start, tap by tap, against the real server.</summary>
public sealed class DungeonTests : IAsyncLifetime
{
    const double LongestFight = 60;

    readonly string data = Directory.CreateTempSubdirectory("player").FullName;
    readonly HttpClient usualLine = Transfer.Http;
    readonly BadLine line = new();
    readonly TestServer server = new(options => options.Clock = () => Time.Device().ToUniversalTime());
    readonly PlayedGame game;

    public DungeonTests()
    {
        Transfer.Http = new HttpClient(line);
        game = new PlayedGame(server.Server, data, new DateTime(2024, 5, 15, 6, 0, 0, DateTimeKind.Utc));
    }

    public Task InitializeAsync() => Task.CompletedTask;

    public async Task DisposeAsync()
    {
        game.Dispose();
        Transfer.Http = usualLine;
        Directory.Delete(data, true);
        await server.DisposeAsync();
    }

    [Fact]
    public void The_first_floor_is_climbed_once_though_its_answer_gets_lost()
    {
        Start(new RoadPoint(2, 1));
        var diamonds = DataHandler.Dia;
        Enter(BattleType.Tower);
        Assert.Equal(BattleType.Tower, BattleHandler.TypeChange);

        line.Fault = LineFault.Lost;
        Await(() => DungeonManager.Instance.IsReporting);
        PlayedGame.Run(1);
        line.Fault = LineFault.None;
        Await(() => DataHandler.Dia > diamonds);
        PlayedGame.Run(8);

        var reached = (DataHandler.TowerPlay.clearDiff, DataHandler.TowerPlay.join, DataHandler.Dia);
        Assert.Equal((1, 2, diamonds + 100), reached);
        Assert.Equal(2, DataHandler.TowerMaxPlay);
        Assert.True(Find("btnTry").Get<Button>()!.IsUsable);

        game.End();
        Start(new RoadPoint(2, 1));
        Assert.Equal(reached, (DataHandler.TowerPlay.clearDiff, DataHandler.TowerPlay.join, DataHandler.Dia));
    }

    [Theory]
    [InlineData(BattleType.Tower)]
    [InlineData(BattleType.GoldDg)]
    [InlineData(BattleType.DiaDg)]
    [InlineData(BattleType.EquipDg)]
    [InlineData(BattleType.SoulDg)]
    [InlineData(BattleType.ProteinDg)]
    [InlineData(BattleType.RelicDg)]
    public void Without_an_answer_the_player_is_back_at_the_panel_and_may_try_again(BattleType mode)
    {
        Start(new RoadPoint(8, 1));
        Enter(mode);
        line.Fault = LineFault.Refused;
        Await(() => DungeonManager.Instance.IsReporting);
        Await(() => !DungeonManager.Instance.IsReporting);
        line.Fault = LineFault.None;
        PlayedGame.Run(2);
        Input.PressBack();
        PlayedGame.Run(1);

        Assert.Equal(BattleType.Stage, BattleHandler.TypeNow);
        Assert.True(Find("btnTry").Get<Button>()!.IsUsable);
        Tap(Find("btnTry"));
        PlayedGame.Run(1);
        Assert.Equal(mode, BattleHandler.TypeChange);
        Await(() => DungeonManager.Instance.IsReporting);
        Await(() => !DungeonManager.Instance.IsReporting);
        Assert.True(DungeonManager.Instance.Of(mode).Play.tryCount > 0);
    }

    void Start(RoadPoint begin)
    {
        server.Options.Begin = begin;
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(20);
    }

    static void Enter(BattleType mode)
    {
        Tap(Find("btnDungeon"));
        PlayedGame.Run(1.5);
        Tap(Find($"cards[{mode}]"));
        PlayedGame.Run(1.5);
        Tap(Find("btnTry"));
        PlayedGame.Run(1);
    }

    static SceneObject Find(string name) => Scenes.Find(name)!;

    /// <summary>Taps the middle of something; what lies above it takes the tap.</summary>
    static void Tap(SceneObject thing)
    {
        var middle = Vector2.Transform((thing.Rect!.Min + thing.Rect.Max) / 2, thing.World);
        Input.Tap(middle.X, middle.Y);
        PlayedGame.Run(0.1);
    }

    static void Await(Func<bool> moment)
    {
        for (var passed = 0.0; !moment(); passed += 0.05)
        {
            Assert.True(passed < LongestFight, "it never came");
            PlayedGame.Run(0.05);
        }
    }
}
