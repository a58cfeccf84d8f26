using System.Numerics;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>Goes through the start screen with a player's taps: for runs without a player.</summary>
sealed class Pilot : Component
{
    const float Pause = 0.2f;

    /// <summary>What is tapped as soon as it can be, the first one first.</summary>
    static readonly string[] Buttons = ["goBtnLoginGuest", "goStart", "btnNameCheck", "btnNameStart", "btnDownload", "btnSkip"];

    static readonly string[] Agreements = ["tglNameTerms", "tglNamePrivacy"];

    float rest = Pause;

    public static void Start()
    {
        var thing = new SceneObject(nameof(Pilot));
        Scenes.Keep(thing);
        thing.Add<Pilot>();
    }

    protected override void EveryFrame()
    {
        rest -= Time.UnscaledDelta;
        if (IntroUIManager.IsNull())
        {
            Enabled = false;
        }
        else if (rest <= 0 && !CoverCamera.IsCoverOn())
        {
            rest = Pause;
            Act();
        }
    }

    static void Act()
    {
        if (Find<InputField>("inputName") is { Value: "" } field)
        {
            field.Value = $"Quill{Time.Random.Next(100000)}";
            return;
        }
        var target = Agreements.Select(Find<Toggle>).FirstOrDefault(toggle => toggle is { IsOn: false })
            ?? (Control?)Buttons.Select(Find<Button>).FirstOrDefault(button => button is { IsUsable: true });
        if (target?.Object is { Rect: { } rect } thing)
        {
            var middle = Vector2.Transform((rect.Min + rect.Max) / 2, thing.World);
            Input.Tap(middle.X, middle.Y);
        }
    }

    static T? Find<T>(string name)
        where T : class => Scenes.Find(name)?.Get<T>();
}
