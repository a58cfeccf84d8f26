namespace Inkwell;

/// <summary>Gives a text's object the size that the writing needs.</summary>
public sealed class TextFit : LayoutPart
{
    protected internal override void Arrange()
    {
        if (Object.Get<Text>() is { } text)
        {
            Fit(text.Measure(FitWidth ? float.PositiveInfinity : Object.UseRect().Width));
        }
    }
}
