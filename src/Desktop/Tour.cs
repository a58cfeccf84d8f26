using System.Collections;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>Opens screens and takes their pictures. Every screen begins on fresh ground, so that none needs to be closed.</summary>
sealed class Tour : Component
{
    const string StartScene = "Intro Scene";
    const string GameScene = "ZEL Scene";

    /// <summary>Frames of the game for each one drawn while nobody looks.</summary>
    const int Haste = 100;

    /// <summary>The start screen checks the version, the battle is uncovered.</summary>
    const float StartTime = 2;
    const float RoadTime = 2.5f;

    /// <summary>Takes a picture of every screen into the folder, then ends the game.</summary>
    public static void Start(string folder) =>
        Begin(tour => tour.Pass(GameScreens.All.Select(screen => (screen, (string?)Path.Combine(folder, $"{screen.Name}.png")))));

    /// <summary>Opens one screen; with a file the game ends with its picture, else the player may go on from there.</summary>
    public static void Start(GameScreen screen, string? file) => Begin(tour => tour.Pass([(screen, file)]));

    static void Begin(Func<Tour, IEnumerator> way)
    {
        var thing = new SceneObject(nameof(Tour));
        Scenes.Keep(thing);
        var tour = thing.Add<Tour>();
        tour.StartRoutine(way(tour));
    }

    IEnumerator Pass(IEnumerable<(GameScreen Screen, string? File)> stops)
    {
        WindowHost.Haste = Haste;
        foreach (var (screen, file) in stops)
        {
            yield return Prepare(screen);
            Engine.Guard(() => screen.Open?.Invoke(), screen.Name);
            yield return new WaitForRealSeconds(screen.Wait);
            if (file == null)
            {
                WindowHost.Haste = 0;
                yield break;
            }
            var isTaken = false;
            WindowHost.Screenshot(file, done: () => isTaken = true);
            yield return new WaitUntil(() => isTaken);
        }
        Engine.Quit();
    }

    IEnumerator Prepare(GameScreen screen)
    {
        switch (screen.Ground)
        {
            case Ground.Alone:
                yield return Load(screen.Name);
                break;
            case Ground.Start:
                yield return Load(StartScene);
                yield return new WaitForRealSeconds(StartTime);
                break;
            default:
                yield return Enter();
                if (screen.Ground == Ground.FarRoad)
                {
                    FarPlayer.Prepare();
                }
                yield return Load(GameScene);
                yield return new WaitForRealSeconds(RoadTime);
                break;
        }
    }

    /// <summary>Lets a new player in, the first time.</summary>
    static IEnumerator Enter()
    {
        if (DataHandler.PlayData == null)
        {
            yield return Load(StartScene);
            Pilot.Start();
            yield return new WaitUntil(() => IntroUIManager.IsNull());
            yield return new WaitForRealSeconds(RoadTime);
        }
    }

    /// <summary>Takes away what outlives scenes: the services' boxes, and what the battle keeps beside its scene.</summary>
    static IEnumerator Load(string scene)
    {
        while (Scenes.Find<ServiceBox>() is { } box)
        {
            box.Object.SetActive(false);
        }
        BattleHandler.ResetAll();
        MonsterFactory.ResetAll();
        CreatureHandler.ResetAll();
        EffectHandler.ResetAll();
        EffectFactory.ResetAll();
        UIPoolFactory.ResetAll();
        CoverCamera.CoverReset();
        yield return Scenes.Load(scene);
        yield return null;
    }
}
