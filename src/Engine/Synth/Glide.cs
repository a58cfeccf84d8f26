/*
 * Interpolates between neighbouring points of a parsed list, for a progress clamped to 0 to 1.
 */
using static Inkwell.Lines;

namespace Inkwell;

/// <summary>A value that moves through points in equal parts of its time, written "400>90".</summary>
readonly struct Glide(params float[] points)
{
    /// <summary>
    /// False for a default Glide, whose points are null; At needs at least one.
    /// </summary>
    public bool IsSet => points is { Length: > 0 };

    public float At(float progress)
    {
        if (points.Length == 1)
        {
            return points[0];
        }
        var place = Math.Clamp(progress, 0, 1) * (points.Length - 1);
        var index = Math.Min((int)place, points.Length - 2);
        var (from, to, part) = (points[index], points[index + 1], place - index);
        // Positive ends move by equal ratios: 400>90 is about 190 halfway, not 245. Zero or
        // negative ends need the straight line.
        return from > 0 && to > 0 ? from * MathF.Pow(to / from, part) : from + (to - from) * part;
    }

    public static Glide Parse(string text) =>
        new([.. text.Split('>').Select(Number)]);
}
