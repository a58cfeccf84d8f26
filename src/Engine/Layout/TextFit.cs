namespace Inkwell;

/// <summary>Gives a text's object the size that the writing needs.</summary>
public sealed class TextFit : LayoutPart
{
    (string? Text, float Size, float Width) measured;
    Vector2 needed;

    protected internal override void Arrange()
    {
        if (Object.Get<Text>() is not { } text)
        {
            return;
        }
        var width = FitWidth ? float.PositiveInfinity : Object.UseRect().Width;
        if (measured != (text.Value, text.Size, width))
        {
            measured = (text.Value, text.Size, width);
            needed = text.Measure(width);
        }
        Fit(needed);
    }
}
