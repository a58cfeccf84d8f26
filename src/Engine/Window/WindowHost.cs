using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>What the window looks like when it opens.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>The size to open with; none takes the remembered one.</summary>
    public (int Width, int Height)? Size { get; init; }

    /// <summary>The address of the sprite that is the window's icon.</summary>
    public string? Icon { get; init; }

    /// <summary>Keeps the window's size between runs; none remembers nothing.</summary>
    public string? SettingsPath { get; init; }
}

/// <summary>The window: opens, runs the frame loop, draws, and listens to keys and mouse.</summary>
public static class WindowHost
{
    static HostGame? game;
    static bool wasOpen;

    /// <summary>Frames a second; the game may change it at any time.</summary>
    public static int FrameRate { get; set; } = 30;

    /// <summary>Seconds from one frame to the next.</summary>
    internal static double FrameTime => 1.0 / Math.Clamp(FrameRate, 1, 1000);

    /// <summary>For runs without a player: frames of the game for each one drawn, as fast as they come. 0 keeps to the clock.</summary>
    public static int Haste { get; set; }

    /// <summary>Each frame takes its time, whatever the haste: somebody else's clock counts too.</summary>
    public static bool KeepsTime { get; set; }

    public static bool IsOpen => game != null;

    /// <summary>The device that draws, while the window is open.</summary>
    public static GraphicsDevice? Device => game?.GraphicsDevice;

    /// <summary>Draws frames and counts their calls, while the window is open.</summary>
    public static Renderer? Renderer => game?.Renderer;

    /// <summary>Makes textures for the assets, while the window is open.</summary>
    public static ITextureUploader? Uploader => game == null ? null : new GraphicsUploader(game.GraphicsDevice);

    /// <summary>Runs before the window closes, after the pause hooks.</summary>
    public static event Action? Closing;

    /// <summary>Opens the window, calls the start, and runs until the game quits or the player closes it; false when there is no display or GPU.</summary>
    /// <remarks>A process can open one window only: the framework's second one crashes.</remarks>
    public static bool Run(WindowOptions options, Action start)
    {
        if (wasOpen)
        {
            throw new InvalidOperationException("This process has had its window.");
        }
        using var signals = new EndSignals();
        Fonts.ReadAhead();
        try
        {
            game = new HostGame(options, start);
            game.Run();
            return true;
        }
        catch (Exception error) when (game is not { HasStarted: true })
        {
            Log.Warning($"no window can be opened here, the game runs without one: {error.Message.ReplaceLineEndings(" ")}");
            return false;
        }
        finally
        {
            wasOpen = game is { HasStarted: true };
            game?.Dispose();
            game = null;
            Sdl.Detach();
        }
    }

    /// <summary>Writes a PNG of the next frame; without a size that of the window.</summary>
    public static void Screenshot(string path, int width = 0, int height = 0, Action? done = null)
    {
        if (game == null)
        {
            Log.Warning($"there is no window to take {path} of");
            return;
        }
        game.Shots.Enqueue(new Shot(path, width, height, done));
    }

    internal static void TellClosing() => Engine.Guard(() => Closing?.Invoke(), "closing");

    internal sealed record Shot(string Path, int Width, int Height, Action? Done);
}
