namespace SpiltInk;

/// <summary>Darkens all but one thing, points at it, and says in a sentence what it is for.</summary>
public class GuideLight : Component
{
    /// <summary>Between what is bright, the hand and the words.</summary>
    const float Gap = 34;

    /// <summary>How far the gold frame reaches beyond what it surrounds.</summary>
    const float Rim = 12;

    /// <summary>How far the hand goes back before it knocks again.</summary>
    const float Swing = 26;

    /// <summary>Seconds in which the hand waves to who has clicked elsewhere, and how much it grows.</summary>
    const float WaveTime = 0.5f;
    const float Wave = 0.7f;

    [Scene] readonly CanvasGroup touches = null!;
    [Scene] readonly Overlay dark = null!;
    [Scene] readonly CutoutMask mask = null!;
    [Scene] readonly SceneObject btnBright = null!;
    [Scene] readonly SceneObject hand = null!;
    [Scene] readonly SceneObject bubble = null!;
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtWords = null!;

    double wavesUntil;

    public GuideStep? Step { get; private set; }

    /// <summary>What there was to look at has been seen.</summary>
    public Action? Read { get; set; }

    /// <summary>Whether a click on the step's bright thing would reach it if it weren't for the dark; what is only looked at must be in sight.</summary>
    public bool CanPress(GuideStep step, SceneObject? thing)
    {
        if (thing is not { IsDestroyed: false, ActiveInScene: true } || (!step.IsTold && thing.Get<Control>() is { IsUsable: false }))
        {
            return false;
        }
        touches.BlocksTouch = false;
        var hit = Input.Pick(thing.Middle);
        touches.BlocksTouch = true;
        return hit == null ? thing.Get<Control>() == null : hit.Object.IsUnder(thing) || (step.IsTold && thing.IsUnder(hit.Object));
    }

    public void Show(GuideStep step, SceneObject thing)
    {
        if (Step != step)
        {
            Step = step;
            (txtTitle.Value, txtWords.Value) = (step.Title, step.Words);
            txtTitle.Object.SetActive(step.Title.Length > 0);
            bubble.SetActive(step.Words.Length > 0);
            mask.Hole = thing;
            btnBright.SetActive(!step.IsTold || step.Act != null);
            hand.SetActive(!step.IsAside);
            dark.Object.SetActive(!step.IsAside);
            bubble.LocalScale = Vector3.One * 0.7f;
            bubble.ScaleTo(1, 0.25f).Ease(Ease.OutQuad);
        }
    }

    public void Hide()
    {
        if (Step != null)
        {
            Step = null;
            dark.Object.SetActive(false);
            bubble.SetActive(false);
        }
    }

    /// <summary>The bright thing was clicked.</summary>
    public void Press()
    {
        if (Step is not { } step)
        {
            return;
        }
        Hide();
        var thing = mask.Hole;
        if (step.Act != null)
        {
            step.Act();
        }
        else if (thing?.Get<Toggle>() is { } toggle)
        {
            toggle.IsOn = true;
        }
        else
        {
            thing?.Get<Button>()?.Click();
        }
    }

    /// <summary>The dark was clicked: enough where there is only something to look at, else the hand shows once more where to.</summary>
    public void PressDark()
    {
        if (Step is { IsTold: true })
        {
            Hide();
            Read?.Invoke();
        }
        else
        {
            wavesUntil = Time.UnscaledNow + WaveTime;
        }
    }

    /// <summary>The bright thing may have moved in this frame, as its screen does that opens, or beat like a heart.</summary>
    protected override void AfterFrame()
    {
        if (Step != null && mask.Hole is { IsDestroyed: false } bright)
        {
            Place(bright);
        }
    }

    void Place(SceneObject bright)
    {
        if (!Matrix3x2.Invert(Object.World, out var inverse))
        {
            return;
        }
        var toOwn = bright.World * inverse;
        var room = Object.UseRect().Size / 2;
        var edge = room - new Vector2(Rim);
        var a = Vector2.Clamp(Vector2.Transform(bright.UseRect().Min, toOwn), -edge, edge);
        var b = Vector2.Clamp(Vector2.Transform(bright.UseRect().Max, toOwn), -edge, edge);
        var (middle, half) = ((a + b) / 2, Vector2.Abs(b - a) / 2);
        btnBright.Rect!.AnchoredPosition = middle;
        btnBright.Rect.Size = half * 2;

        // The hand comes from below, or from above where there is no room; the words stand on the side that is free.
        var side = middle.Y > 0 ? -1 : 1;
        var knock = Swing * MathF.Abs(MathF.Sin((float)(Time.UnscaledNow % 1000) * 4));
        var reach = hand.Rect!.Height / 2;
        hand.Rect.AnchoredPosition = new Vector2(middle.X, middle.Y + side * (half.Y + reach + knock));
        var size = 1 + Wave * Math.Clamp((float)(wavesUntil - Time.UnscaledNow) / WaveTime, 0, 1);
        hand.LocalScale = new Vector3(size, -side * size, 1);
        var words = bubble.Rect!.Size / 2;
        var beyond = hand.ActiveSelf ? reach * 2 + Swing : 0;
        bubble.Rect.AnchoredPosition = new Vector2(
            Math.Clamp(middle.X, words.X + Gap - room.X, room.X - words.X - Gap),
            Math.Clamp(middle.Y + side * (half.Y + beyond + Gap + words.Y), words.Y + Gap - room.Y, room.Y - words.Y - Gap));
    }
}
