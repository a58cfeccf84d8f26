/*
 * Sends each sample through six combs side by side, then through three all-pass delays in a row
 * that thicken the echoes. All buffers share one clock, so Run must be called once per sample, in
 * order.
 */
namespace Inkwell;

/// <summary>One side of a small room.</summary>
sealed class Reverb
{
    static readonly int[] CombLengths = [1557, 1617, 1491, 1422, 1277, 1356];
    static readonly int[] SpreadLengths = [225, 556, 441];

    readonly float[][] combs;
    readonly float[][] spreads;
    readonly float[] dull;
    readonly float[] feedback;
    long time;

    public Reverb(int apart, float seconds)
    {
        combs = [.. CombLengths.Select(length => new float[length + apart])];
        spreads = [.. SpreadLengths.Select(length => new float[length + apart])];
        dull = new float[combs.Length];
        // Each comb falls to a thousandth in the given seconds: 1557 samples at 1 second give
        // about 0.78.
        feedback = [.. combs.Select(comb => MathF.Pow(0.001f, comb.Length / (seconds * Synth.Rate)))];
    }

    public float Run(float input)
    {
        var sum = 0f;
        for (var i = 0; i < combs.Length; i++)
        {
            ref var cell = ref combs[i][time % combs[i].Length];
            sum += cell;
            // Smooths what is fed back, so high tones die sooner.
            dull[i] += (cell - dull[i]) * 0.6f;
            cell = input + dull[i] * feedback[i];
        }
        sum /= combs.Length;
        foreach (var spread in spreads)
        {
            ref var cell = ref spread[time % spread.Length];
            var old = cell;
            cell = sum + old * 0.5f;
            sum = old - cell * 0.5f;
        }
        time++;
        return sum;
    }
}
