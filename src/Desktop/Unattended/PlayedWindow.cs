using Inkwell;
using SkiaSharp;

namespace SpiltInk.Desktop;

/// <summary>Ends a game that plays by itself in a window, and looks whether there was anything to see in it.</summary>
sealed class PlayedWindow : Component
{
    /// <summary>A battle has tens of thousands of colours, a single ground or an empty window a few.</summary>
    const int FewColours = 2000;

    /// <summary>Frames of the game for each one drawn; none waits for its time.</summary>
    const int Haste = 2;

    /// <summary>The card of the next stage is as good as empty too, but passes in a second.</summary>
    const float SecondLook = 3;

    readonly string picture = Path.GetTempFileName();

    bool isLast;

    public static bool HasGoodPicture { get; private set; }

    public static void Start(float seconds)
    {
        WindowHost.Haste = Haste;
        var thing = new SceneObject(nameof(PlayedWindow));
        Scenes.Keep(thing);
        var played = thing.Add<PlayedWindow>();
        played.CallIn(seconds, played.Take);
    }

    void Take() => WindowHost.Screenshot(picture, done: Look);

    void Look()
    {
        using var pixels = SKBitmap.Decode(picture);
        var colours = pixels.Pixels.Distinct().Count();
        HasGoodPicture = colours > FewColours;
        if (!HasGoodPicture && !isLast)
        {
            isLast = true;
            CallIn(SecondLook, Take);
            return;
        }
        if (!HasGoodPicture)
        {
            Console.WriteLine($"the window is as good as empty: {colours} colours");
        }
        File.Delete(picture);
        Engine.Quit();
    }
}
