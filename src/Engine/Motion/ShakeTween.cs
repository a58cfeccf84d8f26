namespace Inkwell;

/// <summary>Swings a value about its start, and leaves it there.</summary>
sealed class ShakeTween : ValueTween
{
    readonly Vector4[] peaks;

    public ShakeTween(
        object subject, Func<object, Vector4> read, Action<object, Vector4> write, float seconds, Vector3 strength, Shake shake)
        : base(subject, read, write, default, seconds)
    {
        Easing = Ease.Linear;
        peaks = new Vector4[Math.Max(2, (int)(shake.Vibrato * seconds)) + 1];
        var angle = shake.Randomness <= 0 ? 0 : Time.Random.NextSingle() * 360;
        for (var i = 1; i < peaks.Length - 1; i++)
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            var left = shake.FadesOut ? 1 - (i - 1f) / (peaks.Length - 1) : 1;
            peaks[i] = new Vector4(strength.X * cos, strength.Y * (shake.Randomness <= 0 ? cos : sin), strength.Z * cos, 0) * left;
            angle += 180 + (Time.Random.NextSingle() * 2 - 1) * shake.Randomness;
        }
    }

    private protected override Vector4 At(float progress)
    {
        var place = progress * (peaks.Length - 1);
        var index = Math.Min((int)place, peaks.Length - 2);
        return From + Vector4.Lerp(peaks[index], peaks[index + 1], Eases.Apply(Ease.OutQuad, place - index));
    }
}

/// <summary>How a shake swings: swings a second, how far each may turn off the line (degrees), and whether it dies away.</summary>
public readonly record struct Shake(float Vibrato = 10, float Randomness = 90, bool FadesOut = true);
