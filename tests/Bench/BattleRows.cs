using System.Diagnostics;
using Inkwell;
using Microsoft.Xna.Framework.Graphics;
using SpiltInk;
using SpiltInk.Server;
using XemDataFormat;

namespace Bench;

/// <summary>The real game scene in a busy battle: a full party, monsters that fall and come, and the hero in his storm.</summary>
static class BattleRows
{
    const float Frame = 1f / 30;
    const int Party = 3;
    const int BlowsPerMonster = 6;
    const int FewestFallen = 20;

    static readonly Lazy<Figures> Road = new(() => InGame(() => Play(() => { })));
    static readonly Lazy<Reveal> Cards = new(() => InGame(RevealCards));
    static readonly Lazy<Figures> Storm = new(() => InGame(() => Play(KeepStorm)));

    public static IEnumerable<Row> All =>
    [
        new("busy battle on the road, game work of a frame", "ms", () => Road.Value.Milliseconds, Most: 2),
        new("busy battle on the road, allocated in a frame", "bytes", () => Road.Value.Bytes, Most: 500),
        new("busy battle in the storm, game work of a frame", "ms", () => Storm.Value.Milliseconds, Most: 2),
        new("busy battle in the storm, allocated in a frame", "bytes", () => Storm.Value.Bytes, Most: 1000),
        new("pace of a busy battle in the storm without a window", "x", () => Frame * 1000 / Storm.Value.Milliseconds, Least: 200),
        new("busy battle in the storm, drawn", "calls", () => InWindow.Figures?.Battle.Calls, Most: 60),
        new("55 cards of the highest grade turn, slowest frame", "ms", () => Cards.Value.Slowest, Most: 16),
        new("55 cards of the highest grade glow, game work of a frame", "ms", () => Cards.Value.Milliseconds, Most: 2),
        new("pictures that a frame of the battle needs, loaded", "ms", () => InWindow.Figures?.Battle.Loading, Most: 300),
        new("textures of a busy battle in the storm", "MB", () => InWindow.Figures?.Battle.Megabytes, Most: 300),
    ];

    public static Picture MeasurePicture() => InGame(DrawFrames);

    static Figures Play(Action each)
    {
        var steps = () =>
        {
            each();
            Engine.Step(Frame);
        };
        var fallen = DataHandler.PlayRecordTotal.killMonster;
        var figures = new Figures(Measure.Milliseconds(steps, 60), Measure.Bytes(steps, 600));
        fallen = DataHandler.PlayRecordTotal.killMonster - fallen;
        return fallen >= FewestFallen ? figures : throw new InvalidOperationException($"{fallen} monsters fell: that is no busy battle");
    }

    /// <summary>A draw that nobody will ever be granted.</summary>
    static Reveal RevealCards()
    {
        var weapon = DataHandler.Weapons[^1];
        var drawn = new Drawn(DrawKind.All[0], [.. Enumerable.Repeat(new DrawnItem(weapon.id, weapon.grade, weapon.star, true), 55)], 0, false);
        MainUIManager.Instance.GachaOnOff(true);
        var reveal = Scenes.Find("canvas4")!.GetBelow<GachaReveal>()!;
        var slowest = 0.0;
        for (var round = 0; round < 3; round++)
        {
            // Only the first time cards are made.
            slowest = 0;
            reveal.Show(drawn);
            for (var i = 0; i < 90; i++)
            {
                var start = Stopwatch.GetTimestamp();
                Engine.Step(Frame);
                slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
        return new Reveal(slowest, Measure.Milliseconds(() => Engine.Step(Frame), 30));
    }

    static void KeepStorm()
    {
        if (CreatureHandler.ost is { onFeverMode: false } hero)
        {
            hero.MaxFeverGauge();
            BattleHandler.Instance.StartFeverMode();
        }
    }

    /// <summary>The most that one of 200 frames takes, and how long a frame waits when none of its textures is there yet.</summary>
    static Picture DrawFrames()
    {
        using var target = new RenderTarget2D(WindowHost.Device!, 1920, 1080);
        var pixel = new byte[4];
        // Reading a pixel back waits until the picture is really there.
        void Finish() => target.GetData(0, new Microsoft.Xna.Framework.Rectangle(0, 0, 1, 1), pixel, 0, 4);
        void Draw() => WindowHost.Renderer!.Draw(target, 1920, 1080);
        var (calls, bytes) = (0, 0L);
        for (var i = 0; i < 200; i++)
        {
            KeepStorm();
            Engine.Step(Frame);
            Draw();
            calls = Math.Max(calls, WindowHost.Renderer!.DrawCalls);
            bytes = Math.Max(bytes, Assets.TextureBytes);
        }
        Finish();
        // The quickest time counts: other work on the machine only slows it down.
        var loading = double.MaxValue;
        for (var round = 0; round < 5; round++)
        {
            // Opening the baked folder anew frees all textures.
            Assets.Open(Path.Combine(Tools.FindRoot(), ".baked"), WindowHost.Uploader);
            var clock = Stopwatch.StartNew();
            Draw();
            loading = Math.Min(loading, clock.Elapsed.TotalMilliseconds);
            Finish();
        }
        return new Picture(calls, loading, bytes / 1e6);
    }

    /// <summary>Opens the game scene for a player who has come some way, begins the battle, and measures in it.</summary>
    static T InGame<T>(Func<T> measure)
    {
        var content = Path.Combine(Tools.FindRoot(), "content");
        Engine.Reset();
        Storage.Open(null);
        PictureTables.Provide();
        Assets.Open(Path.Combine(Tools.FindRoot(), ".baked"), WindowHost.Uploader);
        Inkwell.Figures.Open(Path.Combine(content, "figures"));
        SceneFiles.Folder = Path.Combine(content, "scenes");
        SceneFiles.TextOf = LocalizationText.GetText;
        SceneFiles.RegisterAll();
        foreach (var step in DataHandler.TableSteps(GameServer.MakeTables()))
        {
            step();
        }
        DataHandler.InitPlayData();
        DataHandler.GoToStage(12, 3, 12, 2);
        Scenes.LoadNow("ZEL Scene");
        for (var i = 0; i < 60; i++)
        {
            Engine.Step(Frame);
        }
        Begin();
        var result = measure();
        RestartManager.ResetAll();
        Engine.Reset();
        return result;
    }

    static void Begin()
    {
        var main = MainUIManager.Instance;
        main.AllOffCanvasEnable();
        main.OpenMainUI();
        if (!BattleUIManager.Instance.bAutoBattle)
        {
            BattleUIManager.Instance.OnOffAutoBattle();
        }
        BattleUIManager.Instance.OffBossAutoToggle();
        BattleUIManager.Instance.OnAutoComradeBattle();
        foreach (var (slot, companion) in DataHandler.Comrades.Take(Party).Index())
        {
            main.SetComrade(Global.GetComradeSTO(companion.id), slot, false);
            CreatureHandler.SetComrade(main.GetComradeGameObject(slot)?.Get<Comrade>(), slot);
        }
        CreatureHandler.FullComradeCooltime();
        CreatureHandler.data = CreatureHandler.data with { hp = CreatureHandler.ost!.attackDamage * BlowsPerMonster };
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
        BattleHandler.Instance.iBattleCount = 0;
    }

    sealed record Reveal(double Slowest, double Milliseconds);

    sealed record Figures(double Milliseconds, double Bytes);

    public sealed record Picture(double Calls, double Loading, double Megabytes);
}
