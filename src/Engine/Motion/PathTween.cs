namespace Inkwell;

/// <summary>A cubic piece of a path; it starts where the one before it ended.</summary>
public readonly record struct Bezier(Vector3 End, Vector3 FirstControl, Vector3 SecondControl);

/// <summary>Follows Bezier pieces from the value's start, each for the same share of the time.</summary>
sealed class PathTween(
    object subject, Func<object, Vector4> read, Action<object, Vector4> write, Bezier[] pieces, float seconds)
    : ValueTween(subject, read, write, default, seconds)
{
    private protected override Vector4 At(float progress)
    {
        var place = progress * pieces.Length;
        var index = Math.Clamp((int)place, 0, pieces.Length - 1);
        var t = place - index;
        var start = index == 0 ? new Vector3(From.X, From.Y, From.Z) : pieces[index - 1].End;
        var piece = pieces[index];
        var s = 1 - t;
        return new Vector4(
            s * s * s * start + 3 * s * s * t * piece.FirstControl + 3 * s * t * t * piece.SecondControl + t * t * t * piece.End,
            0);
    }
}
