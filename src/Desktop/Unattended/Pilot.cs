using System.Numerics;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>Goes through the start screen with a player's taps, and puts away what the game shows by itself then: for runs without a player.</summary>
sealed class Pilot : Component
{
    const float Pause = 0.2f;
    const string NameCheck = "btnNameCheck";

    /// <summary>Seconds of the game scene in which news and the calendar may still come.</summary>
    const float Morning = 8;

    /// <summary>What is tapped as soon as it can be, the first one first.</summary>
    static readonly string[] Buttons = ["goBtnLoginGuest", "goStart", NameCheck, "btnNameStart", "btnDownload", "btnSkip"];

    static readonly string[] Agreements = ["tglNameTerms", "tglNamePrivacy"];

    float rest = Pause;
    float morning = Morning;
    Control? tapped;

    public static void Start()
    {
        var thing = new SceneObject(nameof(Pilot));
        Scenes.Keep(thing);
        thing.Add<Pilot>();
    }

    /// <summary>From now on what opens is meant to stay.</summary>
    public static void End() => Scenes.Find<Pilot>()?.Object.Destroy();

    protected override void EveryFrame()
    {
        rest -= Time.UnscaledDelta;
        if (IntroUIManager.IsNull())
        {
            morning -= Time.UnscaledDelta;
            Enabled = morning > 0;
            PutAway();
        }
        else if (rest <= 0 && !CoverCamera.IsCoverOn())
        {
            rest = Pause;
            Act();
        }
    }

    static void PutAway()
    {
        if (Scenes.Find<PageBox>() is { } news)
        {
            news.Leave();
        }
        else if (AttendUIManager.Present is { } calendar && calendar.IsOpenAttend() && BattleHandler.IsOnRoad)
        {
            calendar.CloseAttend();
        }
    }

    void Act()
    {
        // A name that can be asked for again is somebody else's.
        var isTaken = tapped is Button { IsUsable: true, Object.Name: NameCheck };
        tapped = null;
        if (Find<InputField>("inputName") is { } field && (field.Value == "" || isTaken))
        {
            field.Value = $"Quill{Time.Random.Next(100000)}";
            return;
        }
        tapped = Agreements.Select(Find<Toggle>).FirstOrDefault(toggle => toggle is { IsOn: false })
            ?? (Control?)Buttons.Select(Find<Button>).FirstOrDefault(button => button is { IsUsable: true });
        if (tapped != null)
        {
            Input.Tap(tapped.Object);
        }
    }

    static T? Find<T>(string name)
        where T : class => Scenes.Find(name)?.Get<T>();
}
