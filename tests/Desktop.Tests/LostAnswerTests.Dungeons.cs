using System.Numerics;
using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <content>The dungeons, tap by tap from the tile of the main screen to the next start.</content>
public sealed partial class LostAnswerTests
{
    const double LongestFight = 60;

    [Fact]
    public void The_first_floor_is_climbed_once_though_its_answer_gets_lost()
    {
        StartAt(new RoadPoint(2, 1));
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
        Assert.True(Find<Button>("btnTry").IsUsable);

        game.End();
        StartAt(new RoadPoint(2, 1));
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
    public void Without_an_answer_the_player_is_back_at_the_panel_where_nothing_begins_before_it_comes(BattleType mode)
    {
        StartAt(new RoadPoint(8, 1));
        var runs = DungeonManager.Instance.Of(mode).Play.tryCount;
        Enter(mode);
        line.Fault = LineFault.Refused;
        Await(() => DungeonManager.Instance.IsReporting);
        Await(() => !DungeonManager.Instance.IsReporting);
        PlayedGame.Run(2);
        Input.PressBack();
        PlayedGame.Run(1);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeNow);
        Assert.True(Find<Button>("btnTry").IsUsable);
        Tap("btnTry");
        PlayedGame.Run(1);
        Assert.Equal((BattleType.Stage, true), (BattleHandler.TypeChange, Monkey.AnswerBox()));

        line.Fault = LineFault.None;
        Settle();
        Assert.Equal((runs + 1, false), (DungeonManager.Instance.Of(mode).Play.tryCount, BattleUIManager.Instance.IsDgResultOpen()));
        Tap("btnTry");
        PlayedGame.Run(1);

        // The coach comes only once a day.
        Assert.Equal(mode == BattleType.DiaDg ? BattleType.Stage : mode, BattleHandler.TypeChange);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Gold_whose_answer_never_came_comes_later_and_once(bool isCutOff)
    {
        StartAt(new RoadPoint(8, 1));
        var (gold, won, runs) = WinGoldWithoutAnswer();
        if (isCutOff)
        {
            game.End(isCutOff: true);
            StartAt(new RoadPoint(8, 1));
        }
        Settle();
        Assert.Equal((gold + won, runs + 1), (DataHandler.Gold, DataHandler.GoldDgPlay.clearCount));
    }

    [Fact]
    public void Gold_whose_answer_never_came_outlives_a_logout()
    {
        StartAt(new RoadPoint(8, 1));
        var (gold, won, _) = WinGoldWithoutAnswer();
        MainUIManager.Instance.Logout();
        Settle();
        Monkey.AnswerBox();
        MainUIManager.Instance.Logout();
        PlayedGame.Run(3);

        BigInteger kept = 0;
        server.Server.Change(player => kept = player.playCurrency.gold);
        Assert.Equal((null, gold + won), (SingleManager.UserToken, kept));
    }

    [Fact]
    public void Gold_won_while_the_servers_disk_takes_nothing_comes_when_it_does()
    {
        StartAt(new RoadPoint(8, 1));
        Enter(BattleType.GoldDg);
        Await(() => BattleHandler.type == BattleType.GoldDg);
        server.Server.Database.Run($"pragma query_only = 1");
        DungeonManager.Instance.FinishGoldDg(true);
        var gold = DataHandler.Gold + SvConnectManager.Instance.Unanswered<pDgJoinFinishData>().Single().goldGet;
        PlayedGame.Run(AllTries);
        server.Server.Database.Run($"pragma query_only = 0");
        Settle();
        Assert.Equal(gold, DataHandler.Gold);
        server.Errors.Clear();
    }

    [Fact]
    public void A_skip_pays_the_best_run_and_the_road_gets_its_music_back()
    {
        StartAt(new RoadPoint(8, 1));
        var (stones, music) = (DataHandler.SoulStone, Music);
        Tap("btnDungeon");
        PlayedGame.Run(1.5);
        Tap("cards[SoulDg]");
        PlayedGame.Run(1.5);
        Assert.NotEqual(music, Music);

        for (var skips = 1; skips <= 2; skips++)
        {
            Tap("btnSkip");
            PlayedGame.Run(7);
            Assert.Equal((stones + skips * 90, 3 - skips), (DataHandler.SoulStone, DataHandler.SoulDgPlay.join));
        }

        while (MainUIManager.Instance.AnyUIOpenCheck())
        {
            Input.PressBack();
            PlayedGame.Run(1.5);
        }
        Assert.Equal(music, Music);
    }

    /// <summary>The server has counted the run, but the game knows nothing of it; from then on the line is good.</summary>
    (BigInteger Gold, BigInteger Won, int Runs) WinGoldWithoutAnswer()
    {
        Enter(BattleType.GoldDg);
        Await(() => BattleHandler.type == BattleType.GoldDg);
        line.Fault = LineFault.Lost;
        DungeonManager.Instance.FinishGoldDg(true);
        var (gold, won, runs) = (DataHandler.Gold, SvConnectManager.Instance.Unanswered<pDgJoinFinishData>().Single().goldGet, DataHandler.GoldDgPlay.clearCount);
        Await(() => !DungeonManager.Instance.IsReporting);
        Assert.Equal((true, gold), (won > 0, DataHandler.Gold));
        line.Fault = LineFault.None;
        return (gold, won, runs);
    }

    /// <summary>Waits until the server has answered everything.</summary>
    static void Settle()
    {
        Await(() => SvConnectManager.Instance.IsSettled);
        PlayedGame.Run(1);
    }

    static SoundClip? Music => BgmManager.Instance.Get<AudioSource>()!.Clip;

    void StartAt(RoadPoint point)
    {
        server.Options.Begin = point;
        Start();
    }

    static void Enter(BattleType mode)
    {
        Tap("btnDungeon");
        PlayedGame.Run(1.5);
        Tap($"cards[{mode}]");
        PlayedGame.Run(1.5);
        Tap("btnTry");
        PlayedGame.Run(1);
    }

    /// <summary>Taps the middle of something; what lies above it takes the tap.</summary>
    static void Tap(string name) => Tap(Scenes.Find(name)!);

    static void Tap(SceneObject thing)
    {
        Input.Tap(thing);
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
