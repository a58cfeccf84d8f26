using System.Collections;
using Inkwell;
using SpiltInk.Server;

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

    /// <summary>Seconds after which nobody gets in any more: no server answers, or it lets nobody in.</summary>
    const float Patience = 60;

    static int pictures;

    /// <summary>Where new players begin, if that was asked for: far screens show him there, too.</summary>
    static RoadPoint? begin;

    /// <summary>There are pictures, and nothing went wrong on the way.</summary>
    public static bool IsGood => pictures > 0 && Log.Errors == 0;

    /// <summary>Takes a picture of every screen into the folder, then ends the game.</summary>
    public static void Start(string folder, RoadPoint? begin) =>
        Begin(begin, Pass(GameScreens.All.Select(screen => (screen, (string?)Path.Combine(folder, $"{screen.Name}.png")))));

    /// <summary>Opens one screen; with a file the game ends with its picture, else the player may go on from there.</summary>
    public static void Start(GameScreen screen, string? file, RoadPoint? begin) => Begin(begin, Pass([(screen, file)]));

    /// <summary>Opens screens for somebody who measures them, and tells when each is about to open and when it is worth a picture.</summary>
    public static void Visit(IEnumerable<GameScreen> screens, Action<GameScreen> opening, Action<GameScreen> shown)
    {
        Begin(begin: null, Pass());

        IEnumerator Pass()
        {
            foreach (var screen in screens)
            {
                yield return Prepare(screen);
                opening(screen);
                yield return null;
                yield return Open(screen);
                shown(screen);
            }
            Engine.Quit();
        }
    }

    /// <summary>Says what there is to look at, and whether it <see cref="IsGood"/>.</summary>
    public static bool Report()
    {
        Console.WriteLine($"{pictures} pictures, errors {Log.Errors}");
        return IsGood;
    }

    static void Begin(RoadPoint? begin, IEnumerator way)
    {
        Tour.begin = begin;
        var thing = new SceneObject(nameof(Tour));
        Scenes.Keep(thing);
        thing.Add<Tour>().StartRoutine(way);
    }

    static IEnumerator Pass(IEnumerable<(GameScreen Screen, string? File)> stops)
    {
        WindowHost.Haste = Haste;
        foreach (var (screen, file) in stops)
        {
            yield return Prepare(screen);
            yield return Open(screen);
            if (file == null)
            {
                WindowHost.Haste = 0;
                yield break;
            }
            var isTaken = false;
            WindowHost.Screenshot(file, done: () => isTaken = true);
            yield return new WaitUntil(() => isTaken);
            if (!File.Exists(file))
            {
                // The log says why, and the next one would fare no better.
                break;
            }
            pictures++;
        }
        Engine.Quit();
    }

    static IEnumerator Open(GameScreen screen)
    {
        Pilot.End();
        Engine.Guard(() => screen.Open?.Invoke(), screen.Name);
        yield return new WaitForRealSeconds(screen.Wait);
    }

    static IEnumerator Prepare(GameScreen screen)
    {
        // A screen may have shown how it waits for the line.
        SvConnectManager.Instance.StopConnect = false;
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
                if (screen.Ground != Ground.Road)
                {
                    var point = begin ?? FarPlayer.Usual;
                    yield return FarPlayer.Take(screen.Ground == Ground.AreaEnd ? point with { Stage = DataHandler.Const.maxStage } : point);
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
            var latest = Time.UnscaledNow + Patience;
            yield return new WaitUntil(() => IntroUIManager.IsNull() || Time.UnscaledNow > latest);
            if (!IntroUIManager.IsNull())
            {
                Log.Error("nobody got into the game");
                Engine.Quit();
            }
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

        // With the same dice each time, two tours show the same but for what has changed between them.
        Time.Random = new Random(1);
        yield return Scenes.Load(scene);
        yield return null;
    }
}
