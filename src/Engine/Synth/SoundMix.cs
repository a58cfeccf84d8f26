namespace Inkwell;

/// <summary>The two channels that everything is mixed into. In a loop what rings past the end goes on at the start.</summary>
sealed class SoundMix
{
    readonly long loopLength;
    float[] left;
    float[] right;

    /// <summary>Makes a mix; 0 samples for one that grows and ends by itself.</summary>
    public SoundMix(long loopLength)
    {
        this.loopLength = loopLength;
        left = new float[loopLength > 0 ? loopLength : Synth.Rate];
        right = new float[left.Length];
    }

    public static (float Left, float Right) Sides(float pan)
    {
        var angle = (Math.Clamp(pan, -1, 1) + 1) * MathF.PI / 4;
        return (MathF.Cos(angle), MathF.Sin(angle));
    }

    public void Add(long at, float onLeft, float onRight)
    {
        if (loopLength > 0)
        {
            at = (at % loopLength + loopLength) % loopLength;
        }
        else if (at < 0)
        {
            return;
        }
        else if (at >= left.Length)
        {
            Array.Resize(ref left, (int)Math.Max(at + 1, left.Length * 2));
            Array.Resize(ref right, left.Length);
        }
        left[at] += onLeft;
        right[at] += onRight;
    }

    /// <summary>Adds repeats that change sides and lose their edge.</summary>
    public void Echo(float seconds, float feedback, float level)
    {
        var delay = (int)(seconds * Synth.Rate);
        var (lineLeft, lineRight) = (new float[delay], new float[delay]);
        var (dullLeft, dullRight) = (0f, 0f);
        Around(seconds * 8, (i, l, r) =>
        {
            var at = (int)(i % delay);
            var (outLeft, outRight) = (lineLeft[at], lineRight[at]);
            dullLeft += (outRight - dullLeft) * 0.4f;
            dullRight += (outLeft - dullRight) * 0.4f;
            lineLeft[at] = l + dullLeft * feedback;
            lineRight[at] = r + dullRight * feedback;
            return (outLeft * level, outRight * level);
        });
    }

    /// <summary>Adds the sound of a room: combs of different lengths, spread by all-pass delays; the bass stays dry.</summary>
    public void Room(float amount, float seconds)
    {
        var reverbs = new[] { new Reverb(0, seconds), new Reverb(23, seconds) };
        Filter high = default;
        high.Tune(260, 0.7f, Synth.Rate);
        Around(seconds, (_, l, r) =>
        {
            var send = high.Run((l + r) * 0.5f).High;
            return (reverbs[0].Run(send) * amount, reverbs[1].Run(send) * amount);
        });
    }

    /// <summary>The finished samples, the two sides in turn, also when both are alike: a device weakens a clip with one channel.</summary>
    public short[] Finish(float loudness)
    {
        var length = loopLength > 0 ? (int)loopLength : TrimmedLength();
        var gain = Loudness.Gain(left.AsSpan(0, length), right.AsSpan(0, length), loudness, isLoop: loopLength > 0);
        var samples = new short[length * 2];
        for (var i = 0; i < length; i++)
        {
            var fade = loopLength > 0 ? 1 : MathF.Min(1, (length - 1 - i) / 400f);
            samples[i * 2] = ToSample(left[i] * gain * fade);
            samples[i * 2 + 1] = ToSample(right[i] * gain * fade);
        }
        return samples;
    }

    static short ToSample(float value) => (short)MathF.Round(Loudness.Soften(value) * short.MaxValue);

    /// <summary>Runs an effect over the mix and adds what it gives. A loop is run twice, so that its start holds the ring of its end.</summary>
    void Around(float tail, Func<long, float, float, (float Left, float Right)> effect)
    {
        if (loopLength == 0)
        {
            var end = TrimmedLength() + (int)(tail * Synth.Rate);
            Array.Resize(ref left, end);
            Array.Resize(ref right, end);
        }
        for (var i = 0; loopLength > 0 && i < left.Length; i++)
        {
            effect(i, left[i], right[i]);
        }
        for (var i = 0; i < left.Length; i++)
        {
            var (l, r) = effect(i + loopLength, left[i], right[i]);
            left[i] += l;
            right[i] += r;
        }
    }

    int TrimmedLength()
    {
        var peak = MathF.Max(left.Max(MathF.Abs), right.Max(MathF.Abs));
        var end = left.Length;
        while (end > 1 && MathF.Abs(left[end - 1]) < peak * 0.001f && MathF.Abs(right[end - 1]) < peak * 0.001f)
        {
            end--;
        }
        return end;
    }
}
