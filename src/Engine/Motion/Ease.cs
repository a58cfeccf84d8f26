namespace Inkwell;

/// <summary>How a tween's progress runs over its time.</summary>
public enum Ease
{
    OutQuad,
    Linear,
    InQuad,
    InOutQuad,
    InSine,
    OutSine,
    InOutSine,
    InQuart,
    OutQuart,
    InOutQuart,
    InExpo,
    OutExpo,
    InOutExpo,
    OutBounce,
}

static class Eases
{
    public static float Apply(Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InQuad => t * t,
        Ease.InOutQuad => InOut(Ease.InQuad, t),
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuart => t * t * t * t,
        Ease.OutQuart => 1 - Apply(Ease.InQuart, 1 - t),
        Ease.InOutQuart => InOut(Ease.InQuart, t),
        Ease.InExpo => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * (t - 1)),
        Ease.OutExpo => 1 - Apply(Ease.InExpo, 1 - t),
        Ease.InOutExpo => InOut(Ease.InExpo, t),
        Ease.OutBounce => Bounce(t),
        _ => t * (2 - t),
    };

    static float InOut(Ease rising, float t) =>
        t < 0.5f ? Apply(rising, 2 * t) / 2 : 1 - Apply(rising, 2 - 2 * t) / 2;

    /// <summary>Four parabolas, each a quarter as high as the one before.</summary>
    static float Bounce(float t)
    {
        const float steepness = 7.5625f;
        const float unit = 1 / 2.75f;
        var (middle, floor) = t switch
        {
            < unit => (0f, 0f),
            < 2 * unit => (1.5f * unit, 0.75f),
            < 2.5f * unit => (2.25f * unit, 0.9375f),
            _ => (2.625f * unit, 0.984375f),
        };
        return steepness * (t - middle) * (t - middle) + floor;
    }
}
