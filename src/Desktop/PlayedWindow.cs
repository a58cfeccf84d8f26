using Inkwell;
using SkiaSharp;

namespace SpiltInk.Desktop;

/// <summary>Ends a game that plays by itself in a window, and looks whether there was anything to see in it.</summary>
sealed class PlayedWindow : Component
{
    /// <summary>A battle has some ten thousand colours, a single ground or an empty window a few.</summary>
    const int FewColours = 2000;

    /// <summary>Frames of the game for each one drawn; none waits for its time.</summary>
    const int Haste = 2;

    readonly string picture = Path.GetTempFileName();

    public static bool HasGoodPicture { get; private set; }

    public static void Start(float seconds)
    {
        WindowHost.Haste = Haste;
        var thing = new SceneObject(nameof(PlayedWindow));
        Scenes.Keep(thing);
        var played = thing.Add<PlayedWindow>();
        played.CallIn(seconds, () => WindowHost.Screenshot(played.picture, done: played.Look));
    }

    void Look()
    {
        using (var pixels = SKBitmap.Decode(picture))
        {
            var colours = pixels.Pixels.Distinct().Count();
            HasGoodPicture = colours > FewColours;
            if (!HasGoodPicture)
            {
                Console.WriteLine($"the window is as good as empty: {colours} colours");
            }
        }
        File.Delete(picture);
        Engine.Quit();
    }
}
