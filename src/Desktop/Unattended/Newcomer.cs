using System.Numerics;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>A new player's clicks: on what the guide points at, on a mission's reward, else on the battlefield, until the hero fights by himself.</summary>
sealed class Newcomer : Component
{
    const float ClickTime = 0.5f;

    /// <summary>Clicks that he leaves out while he reads what the guide says.</summary>
    const int Reading = 6;

    static readonly Vector2 field = new(1200, 700);

    GuideStep? read;
    int clicksLeftOut;

    public static void Start()
    {
        var thing = new SceneObject(nameof(Newcomer));
        Scenes.Keep(thing);
        thing.Add<Newcomer>();
    }

    protected override void Started() => CallEvery(ClickTime, ClickTime, Click);

    void Click()
    {
        if (TutorialManager.Present is not { } guide || CoverCamera.IsCoverOn())
        {
            return;
        }
        if (guide.Asked is { } step && guide.Find(step.Place) is { } thing)
        {
            clicksLeftOut = read == step ? clicksLeftOut + 1 : 0;
            read = step;
            if (clicksLeftOut < Reading)
            {
                return;
            }
            Input.Tap(thing);
        }
        else if (Overlay.IsAnyOpen)
        {
            return;
        }
        else if (guide.Find(GuidePlace.Mission) is { ActiveInScene: true } mission && mission.Get<Button>() is { IsUsable: true })
        {
            Input.Tap(mission);
        }
        else if (!Storage.Saves.Get(Global.SAVE_AutoBattle, false))
        {
            Input.Tap(field.X, field.Y);
        }
    }
}
