/*
 * Produces one sample for each call of Next, then moves the phase, a place in the period from 0 to
 * 1, on by step, which is hertz divided by the sample rate. Fm uses a second phase, and a plucked
 * string keeps a loop of its own. The state lives in a mutable struct, so a copy would go its own
 * way.
 */
namespace Inkwell;

/// <summary>Makes a wave sample by sample, with the edges of saws and pulses smoothed against aliasing.</summary>
struct Oscillator(uint seed)
{
    /// <summary>
    /// Xorshift never leaves 0, so the lowest bit is forced on.
    /// </summary>
    uint noise = seed | 1;
    float phase;
    float partner;
    float[]? strand;
    int strandAt;
    float strandLast;

    public float Next(Layer layer, float step, float index)
    {
        var value = layer.Wave switch
        {
            Wave.Sine => MathF.Sin(phase * MathF.Tau),
            Wave.Triangle => 4 * MathF.Abs(phase - 0.5f) - 1,
            Wave.Saw or Wave.Voice => Saw(phase, step),
            Wave.Pulse => Saw(phase, step) - Saw(Wrap(phase + layer.Width), step),
            Wave.Fm => MathF.Sin((phase + index * MathF.Sin(partner * MathF.Tau) / MathF.Tau) * MathF.Tau),
            Wave.Pluck => Pluck(layer, step),
            _ => Noise(),
        };
        phase = Wrap(phase + step);
        partner = Wrap(partner + step * layer.Ratio);
        return value;
    }

    public float Noise()
    {
        noise ^= noise << 13;
        noise ^= noise >> 17;
        noise ^= noise << 5;
        return noise / (float)uint.MaxValue * 2 - 1;
    }

    static float Wrap(float phase) => phase - MathF.Floor(phase);

    /// <summary>
    /// A bare saw jumps from 1 to -1 at the wrap. Within one step of it a parabola bends both sides
    /// to meet at 0.
    /// </summary>
    static float Saw(float phase, float step)
    {
        var value = 2 * phase - 1;
        if (phase < step)
        {
            var t = phase / step;
            value -= t + t - t * t - 1;
        }
        else if (phase > 1 - step)
        {
            var t = (phase - 1) / step;
            value -= t * t + t + t + 1;
        }
        return value;
    }

    /// <summary>A burst of noise going round a loop as long as the wave, losing its edges at each turn.</summary>
    float Pluck(Layer layer, float step)
    {
        // Averaging two samples below delays by half a sample, taken off here to keep the pitch.
        var length = 1 / step - 0.5f;
        if (strand == null)
        {
            strand = new float[(int)length + 2];
            var smooth = 0f;
            for (var i = 0; i < strand.Length; i++)
            {
                smooth += (Noise() - smooth) * Math.Clamp(layer.Bright, 0.02f, 1);
                strand[i] = smooth;
            }
            // Centred, since a constant offset would pass the averaging and linger.
            var middle = strand.Average();
            var peak = strand.Max(value => MathF.Abs(value - middle));
            for (var i = 0; i < strand.Length; i++)
            {
                strand[i] = (strand[i] - middle) / peak;
            }
        }
        var place = strandAt - length;
        place += place < 0 ? strand.Length : 0;
        var below = (int)place;
        var between = place - below;
        var value = strand[below % strand.Length] * (1 - between) + strand[(below + 1) % strand.Length] * between;
        // Loss for one turn, reaching a thousandth after Ring seconds: 100 Hz for 2 seconds makes
        // 200 turns of about 0.966.
        var loss = MathF.Pow(0.001f, 1 / (layer.Ring * step * Synth.Rate));
        strand[strandAt] = (value + strandLast) / 2 * loss;
        strandLast = value;
        strandAt = (strandAt + 1) % strand.Length;
        return value;
    }
}
