namespace Inkwell;

/// <summary>What the window looks like when it opens.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>Size at the first start; none takes the remembered one.</summary>
    public (int Width, int Height)? Size { get; init; }

    /// <summary>A PNG for the window's icon.</summary>
    public string? IconPath { get; init; }

    /// <summary>Keeps the window's size between runs; none remembers nothing.</summary>
    public string? SettingsPath { get; init; }
}

/// <summary>The window: opens, runs the frame loop, draws, and listens to keys and mouse.</summary>
public static class WindowHost
{
    /// <summary>Frames a second; the game may change it at any time.</summary>
    public static int FrameRate { get; set; } = 30;

    public static bool IsOpen { get; private set; }

    /// <summary>Runs before the window closes, after the pause hooks.</summary>
    public static event Action? Closing;

    /// <summary>Opens the window and runs until the game quits or the player closes it; false when there is no display or GPU.</summary>
    public static bool Run(WindowOptions options, Action start)
    {
        Closing?.Invoke();
        throw new NotImplementedException();
    }

    /// <summary>Writes a PNG of the next frame; without a size that of the window.</summary>
    public static void Screenshot(string path, int width = 0, int height = 0, Action? done = null) => throw new NotImplementedException();
}
