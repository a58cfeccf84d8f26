using System.Collections;
using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>A newcomer's clicks: on what the guide points at, else on the battlefield until the hero fights by himself.</summary>
sealed partial class Bot
{
    const float ClickTime = 0.5f;

    static readonly Vector2 field = new(1200, 700);

    static IEnumerator Punch()
    {
        var rest = new WaitForSeconds(ClickTime);
        while (true)
        {
            yield return rest;
            if (TutorialManager.Present is { } guide && DataHandler.PlayData != null && !CoverCamera.IsCoverOn())
            {
                if (guide.Asked is { } step && guide.Find(step.Place) is { } thing)
                {
                    Tap(thing);
                }
                else if (!Storage.Saves.Get(Global.SAVE_AutoBattle, false) && !Overlay.IsAnyOpen)
                {
                    Input.Tap(field.X, field.Y);
                }
            }
        }
    }

    static void Tap(SceneObject thing)
    {
        var middle = Vector2.Transform((thing.UseRect().Min + thing.UseRect().Max) / 2, thing.World);
        Input.Tap(middle.X, middle.Y);
    }
}
