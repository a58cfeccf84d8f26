/*
 * Renders one layer of one tone into the mix. Play runs each oscillator sample through the detuned
 * copy, the throat of a voice, the band, low and high filters and the drive, then scales it by the
 * envelope and adds it to both sides. Values that glide or swing are worked out once per block and
 * held between, while the envelope is worked out for every sample. Nothing is kept from one call
 * to the next.
 */
namespace Inkwell;

/// <summary>A tone to play: seconds, hertz and strength.</summary>
readonly record struct Tone(double Start, float Length, float Hertz, float Strength = 1, float Pan = 0);

/// <summary>Renders the layers of an instrument or effect into a mix.</summary>
static class Synth
{
    public const int Rate = 44100;

    /// <summary>Samples between two looks at everything that glides.</summary>
    const int Block = 16;

    public static void Play(Layer layer, Tone tone, SoundMix mix)
    {
        var hold = layer.Time > 0 ? layer.Time : tone.Length;
        // The release comes on top of the held time: 0.1 and 0.02 seconds make about 5292 samples.
        var count = (int)((hold + layer.Release) * Rate);
        var glide = (layer.GlideTime > 0 ? layer.GlideTime : hold) * Rate;
        var start = tone.Start + layer.At;
        // Built from the tone itself, so noise and plucks repeat exactly from run to run.
        var seed = (uint)HashCode(start, tone.Hertz, layer.Level);
        var oscillator = new Oscillator(seed);
        var second = new Oscillator(seed ^ 0x9E3779B9);
        Filter low = default, high = default, band = default, throat1 = default, throat2 = default, throat3 = default;
        float step = 0, apart = 1, index = 0, swell = 1;
        var (left, right) = SoundMix.Sides(layer.Pan + tone.Pan);
        var level = layer.Level * tone.Strength;
        var first = (long)(start * Rate);

        for (var i = 0; i < count; i++)
        {
            // True for the first sample too, so step and filters are set before the oscillator
            // runs; a pluck divides by step.
            if (i % Block == 0)
            {
                // Goes past 1 when the tone outlasts the glide, as in the release.
                var at = i / glide;
                var seconds = (float)i / Rate;
                var hertz = layer.Hz.IsSet ? layer.Hz.At(at) : tone.Hertz * layer.Pitch.At(at);
                // In cents, growing to full depth over the first quarter of a second.
                var bend = layer.VibratoDepth * MathF.Min(1, seconds * 4) * MathF.Sin(seconds * layer.VibratoRate * MathF.Tau);
                // Capped at 0.45 of the rate, 19845 Hz, to stay below half the sample rate.
                step = MathF.Min(0.45f, hertz * MathF.Pow(2, bend / 1200) / Rate);
                apart = MathF.Pow(2, layer.Detune / 1200);
                index = layer.Index.At(at);
                swell = 1 - layer.TremoloDepth * (0.5f - 0.5f * MathF.Cos(seconds * layer.TremoloRate * MathF.Tau));
                Tune(ref low, layer.Low, at, layer.Q);
                Tune(ref high, layer.High, at, layer.Q);
                Tune(ref band, layer.Band, at, layer.Q);
                if (layer.Wave == Wave.Voice)
                {
                    var vowel = Vowel.At(layer.Vowels, at);
                    throat1.Tune(vowel.First * layer.Size, 7, Rate);
                    throat2.Tune(vowel.Second * layer.Size, 9, Rate);
                    throat3.Tune(vowel.Third * layer.Size, 9, Rate);
                }
            }
            var value = oscillator.Next(layer, step, index);
            if (layer.Detune > 0)
            {
                value = value * 0.7f + second.Next(layer, step * apart, index) * 0.4f;
            }
            if (layer.Wave == Wave.Voice)
            {
                value += oscillator.Noise() * layer.Breath;
                value = throat1.Run(value).Band * 1.4f + throat2.Run(value).Band * 0.9f + throat3.Run(value).Band * 0.5f;
            }
            if (layer.Band.IsSet)
            {
                value = band.Run(value).Band * 1.5f;
            }
            if (layer.Low.IsSet)
            {
                value = low.Run(value).Low;
            }
            if (layer.High.IsSet)
            {
                value = high.Run(value).High;
            }
            if (layer.Drive > 0)
            {
                // The divisor keeps an input of 1 at 1, while quieter ones rise: with drive 1, 0.5
                // becomes about 0.79.
                value = MathF.Tanh(value * (1 + layer.Drive)) / MathF.Tanh(1 + layer.Drive);
            }
            value *= Envelope(layer, (float)i / Rate, hold) * level * swell;
            mix.Add(first + i, value * left, value * right);
        }
    }

    static void Tune(ref Filter filter, Glide hertz, float at, float q)
    {
        if (hertz.IsSet)
        {
            filter.Tune(hertz.At(at), q, Rate);
        }
    }

    /// <summary>Rises in a line, falls to the held level and then to nothing in curves that end exactly there.</summary>
    static float Envelope(Layer layer, float seconds, float hold)
    {
        var value = seconds < layer.Attack ? seconds / layer.Attack : 1;
        if (layer.Decay > 0 && seconds > layer.Attack)
        {
            // With attack 0.01, decay 0.1 and sustain 0.5, the value at 0.06 seconds is 0.5 + 0.5
            // * 0.125 = 0.5625.
            value = layer.Sustain + (1 - layer.Sustain) * Fall((seconds - layer.Attack) / layer.Decay);
        }
        // The release scales the running value, so a tone let go during its attack or decay does
        // not jump.
        return seconds > hold ? value * Fall((seconds - hold) / layer.Release) : value;
    }

    static float Fall(float part) => part >= 1 ? 0 : (1 - part) * (1 - part) * (1 - part);

    /// <summary>The same in every run, unlike the framework's: a sound must bake to the same samples.</summary>
    static int HashCode(double start, float hertz, float level) =>
        (int)(start * 7919 * 1000) * 31 + (int)(hertz * 100) * 17 + (int)(level * 1000) + 12345;
}
