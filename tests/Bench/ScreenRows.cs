using Inkwell;
using Microsoft.Xna.Framework.Graphics;
using SpiltInk;
using SpiltInk.Desktop;
using SpiltInk.Desktop.Tests;
using SpiltInk.Server;

namespace Bench;

/// <summary>Every screen of the tour, in a game with its server.</summary>
static class ScreenRows
{
    const float Frame = 1f / 30;

    /// <summary>Those with the most to draw: 55 cards that turn, four heroes and a raid's boss, a long list.</summary>
    static readonly string[] busiest = ["draw-55", "raid-fight", "weapons"];

    public static IEnumerable<Row> All =>
    [
        .. busiest.Select(name => new Row($"picture of '{name}' against its bare quads", "times", () => InWindow.Figures?.AgainstBare[name], Most: 1.3)),
        new("opening any screen for the second time, slowest frame", "ms", OpenTwice, Most: 16),
    ];

    /// <summary>Opens screens one after another, and gives the game's work in each frame to whoever asks.</summary>
    public static void Visit(IEnumerable<GameScreen> screens, Action<GameScreen> opening, Action<GameScreen> shown, Action<double> worked)
    {
        var folder = Directory.CreateTempSubdirectory("screens").FullName;
        var options = new ServerOptions { DataFolder = Path.Combine(folder, "server"), ContentFolder = Path.Combine(Tools.FindRoot(), "content"), Clock = () => Time.Device().ToUniversalTime(), Log = Console.Error.WriteLine };
        options.SkipGuide();
        var server = GameServer.Start(options);
        Engine.Reset();
        using (var game = new PlayedGame(server, Path.Combine(folder, "game"), DateTime.Now))
        {
            SpiltInk.Desktop.FarPlayer.Server = server;
            game.Start(withPilot: false);
            Tour.Visit(screens, opening, shown);
            while (!Engine.QuitAsked)
            {
                Transfer.Settle();
                worked(Measure.Worked(() => Engine.Step(Frame)));
            }
        }
        server.DisposeAsync().AsTask().Wait();
        Directory.Delete(folder, true);
    }

    /// <summary>How much longer a picture takes than the quads that it is made of.</summary>
    public static Dictionary<string, double> MeasurePictures()
    {
        var found = new Dictionary<string, double>();
        using var target = new RenderTarget2D(WindowHost.Device!, 1280, 720);
        Visit(busiest.Select(name => GameScreens.Find(name)!), _ => { }, screen => found[screen.Name] = DrawRows.Compare(
            target,
            () => WindowHost.Renderer!.Draw(target, target.Width, target.Height),
            () => WindowHost.Renderer!.Repeat(target)), _ => { });
        return found;
    }

    /// <summary>The first round has compiled and read what there is. The fresh ground of each screen leaves rubbish, which isn't its own.</summary>
    static double? OpenTwice()
    {
        var slowest = new Dictionary<string, double>();
        GameScreen? next = null, open = null;
        Visit([.. GameScreens.All, .. GameScreens.All], Prepare, _ => next = open = null, time =>
        {
            if (open != null)
            {
                slowest[open.Name] = Math.Max(slowest[open.Name], time);
            }
            open = next;
        });

        void Prepare(GameScreen screen)
        {
            (next, slowest[screen.Name]) = (screen, 0);
            GC.Collect();
        }

        foreach (var (name, time) in slowest.Where(screen => screen.Value > 6).OrderByDescending(screen => screen.Value))
        {
            Console.Error.WriteLine($"{name}: {time:0.0} ms");
        }
        return slowest.Values.Max();
    }
}
