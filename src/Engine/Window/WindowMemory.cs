/*
 * Chooses the size the window opens with and stores it as one line, such as "1280 720 window". A
 * size in the options wins over the stored one and also stops Write from replacing it.
 */
using System.Globalization;

namespace Inkwell;

/// <summary>The window's size, kept between two runs.</summary>
sealed record WindowMemory(int Width, int Height, bool IsFullScreen)
{
    public static readonly WindowMemory Usual = new(1280, 720, false);

    public static WindowMemory Read(WindowOptions options)
    {
        if (options.Size is { } size)
        {
            return new WindowMemory(size.Width, size.Height, false);
        }
        // A missing or empty file becomes an empty line with a single part, which leads to Usual.
        var parts = Lines(options.SettingsPath).FirstOrDefault("").Split(' ');
        // "800 600 full" is taken as it stands; "300 200 window" is too narrow and gives 1280 by
        // 720.
        return parts.Length >= 3 && int.TryParse(parts[0], out var width) && int.TryParse(parts[1], out var height) && width >= 320 && height >= 180
            ? new WindowMemory(width, height, parts[2].Trim() == "full")
            : Usual;
    }

    static string[] Lines(string? path)
    {
        try
        {
            // Exists is false for a null path, so options without one read as no lines.
            return File.Exists(path) ? File.ReadAllLines(path) : [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"the window's size can't be read: {error.Message}");
            return [];
        }
    }

    /// <summary>In full screen the size of the window before it is kept.</summary>
    public void Write(WindowOptions options, bool isFullScreen, int width, int height)
    {
        if (options.SettingsPath == null || options.Size != null)
        {
            return;
        }
        // Width and Height are those this record was made with.
        var (keptWidth, keptHeight) = isFullScreen ? (Width, Height) : (width, height);
        Engine.Guard(
            () => File.WriteAllText(options.SettingsPath, string.Create(CultureInfo.InvariantCulture, $"{keptWidth} {keptHeight} {(isFullScreen ? "full" : "window")}")),
            "window size");
    }
}
