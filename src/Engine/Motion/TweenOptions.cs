namespace Inkwell;

/// <summary>The settings of a new tween, to be chained behind it.</summary>
public static class TweenOptions
{
    public static T Ease<T>(this T tween, Ease ease) where T : ValueTween
    {
        tween.Easing = ease;
        return tween;
    }

    /// <summary>Runs several times; -1 is without end.</summary>
    public static T Loops<T>(this T tween, int count, LoopKind kind = LoopKind.Restart) where T : Tween
    {
        tween.SetLoops(count, kind);
        return tween;
    }

    public static T Delay<T>(this T tween, float seconds) where T : Tween
    {
        tween.SetDelay(seconds);
        return tween;
    }

    /// <summary>Runs in real time, whatever the game's speed. A part of a sequence follows the sequence.</summary>
    public static T Unscaled<T>(this T tween) where T : Tween
    {
        tween.IsUnscaled = true;
        return tween;
    }

    /// <summary>Gives it an id by which <see cref="Tweens.Kill"/> and <see cref="Tweens.Complete"/> find it.</summary>
    public static T Id<T>(this T tween, object id) where T : Tween
    {
        tween.Tag = id;
        return tween;
    }

    /// <summary>Ties it to an object or component: it ends with that one and is found by it.</summary>
    public static T For<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    public static T OnComplete<T>(this T tween, Action work) where T : Tween
    {
        tween.AddCompletion(work);
        return tween;
    }
}
