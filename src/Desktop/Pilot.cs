using System.Collections;
using System.Numerics;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>Plays where there is no player: goes through the start screen by taps, fights, opens screens and takes pictures.</summary>
sealed class Pilot : Component
{
    const float Pause = 0.2f;
    const float Settling = 1.5f;

    /// <summary>What is tapped as soon as it can be, the first one first, and what its screen is called.</summary>
    static readonly (string Button, string Screen)[] Way =
    [
        ("goBtnLoginGuest", "login"), ("goStart", "start"), ("btnNameCheck", ""), ("btnNameStart", "name"), ("btnDownload", "download"), ("btnSkip", "prologue"),
    ];

    static readonly string[] Agreements = ["tglNameTerms", "tglNamePrivacy"];

    readonly HashSet<string> taken = [];
    GameOptions options = null!;

    public static void Start(GameOptions options)
    {
        if ((options.Screen ?? options.Tour) != null)
        {
            // Won fights lead to bosses, and bosses keep the screens closed.
            Storage.Saves.Set(Global.SAVE_AutoBattle, false);
            Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        }
        var thing = new SceneObject(nameof(Pilot));
        Scenes.Keep(thing);
        var pilot = thing.Add<Pilot>();
        pilot.options = options;
        pilot.StartRoutine(pilot.Play());
    }

    IEnumerator Play()
    {
        while (!IntroUIManager.IsNull())
        {
            yield return new WaitForRealSeconds(Pause);
            if (!CoverCamera.IsCoverOn())
            {
                yield return Enter();
            }
        }
        yield return new WaitForSeconds(Settling * 2);
        if (options.Screen is { } screen)
        {
            Screens.Find(screen)!(true);
            yield return new WaitForSeconds(Settling);
        }
        if (options.Shot is { } file)
        {
            yield return Take(file);
            Engine.Quit();
        }
        if (options.Tour is { } folder)
        {
            foreach (var (name, turn) in Screens.All)
            {
                Engine.Guard(() => turn(true), name);
                yield return new WaitForSeconds(Settling);
                yield return Take(Path.Combine(folder, name + ".png"));
                Engine.Guard(() => turn(false), name);
                yield return new WaitForSeconds(Pause);
            }
            Engine.Quit();
        }
    }

    IEnumerator Enter()
    {
        if (Find<InputField>("inputName") is { Value: "" } field)
        {
            field.Value = $"Quill{Time.Random.Next(100000)}";
            yield break;
        }
        if (Agreements.Select(Find<Toggle>).FirstOrDefault(toggle => toggle is { IsOn: false }) is { } agreement)
        {
            Tap(agreement);
            yield break;
        }
        var (button, screen) = Way.FirstOrDefault(step => Find<Button>(step.Button) is { IsUsable: true });
        if (button == null)
        {
            yield break;
        }
        if (options.Tour is { } folder && screen.Length > 0 && taken.Add(screen))
        {
            yield return new WaitForSeconds(Settling * 2);
            yield return Take(Path.Combine(folder, screen + ".png"));
        }
        if (Find<Button>(button) is { } target)
        {
            Tap(target);
        }
    }

    static IEnumerator Take(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var isDone = false;
        WindowHost.Screenshot(file, done: () => isDone = true);
        yield return new WaitUntil(() => isDone);
    }

    static void Tap(Control target)
    {
        var rect = target.Object.Rect!;
        var middle = Vector2.Transform((rect.Min + rect.Max) / 2, target.Object.World);
        Input.Tap(middle.X, middle.Y);
    }

    static T? Find<T>(string name)
        where T : class => Scenes.Find(name)?.Get<T>();
}
