namespace Inkwell;

/// <summary>Turns each angle the shortest way.</summary>
sealed class AngleTween(
    object subject, Func<object, Vector4> read, Action<object, Vector4> write, Vector4 to, float seconds, Func<object, Vector4, Vector4>? aim = null)
    : ValueTween(subject, read, write, to, seconds)
{
    private protected override Vector4 Begin(object subject, Vector4 to)
    {
        var way = (aim == null ? to : aim(subject, to)) - From;
        return From + new Vector4(Short(way.X), Short(way.Y), Short(way.Z), 0);
    }

    static float Short(float degrees) => degrees - 360 * MathF.Round(degrees / 360);
}
