namespace Inkwell;

/// <summary>Brings sounds to a common loudness, in decibels below full scale.</summary>
static class Loudness
{
    const float Knee = 0.6f;
    const int Window = Synth.Rate / 20;

    /// <summary>The factor that makes a sound as loud as asked: loops by their average, others by their loudest moment.</summary>
    public static float Gain(ReadOnlySpan<float> left, ReadOnlySpan<float> right, float target, bool isLoop)
    {
        Filter high = default;
        high.Tune(150, 0.7f, Synth.Rate);
        double sum = 0, all = 0, loudest = 0;
        for (var i = 0; i < left.Length; i++)
        {
            var (l, r) = (left[i], right[i]);
            var value = high.Run((l + r) * 0.5f).High;
            sum += value * value;
            all += value * value;
            if (i % Window == Window - 1 || i == left.Length - 1)
            {
                loudest = Math.Max(loudest, sum / Window);
                sum = 0;
            }
        }
        var power = isLoop ? all / left.Length : loudest;
        return power <= 0 ? 0 : MathF.Pow(10, target / 20) / (float)Math.Sqrt(power);
    }

    /// <summary>Leaves quiet samples alone and bends loud ones, so that nothing is cut off.</summary>
    public static float Soften(float value)
    {
        var size = MathF.Abs(value);
        return size <= Knee ? value : MathF.CopySign(Knee + (0.95f - Knee) * MathF.Tanh((size - Knee) / (0.95f - Knee)), value);
    }
}
