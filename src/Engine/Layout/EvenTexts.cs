namespace Inkwell;

/// <summary>Writes all texts below it in one size, that of the text which has to be smallest.</summary>
public sealed class EvenTexts : LayoutPart
{
    readonly List<(Text Text, string Value)> known = [];
    float width;

    protected internal override void Shown()
    {
        base.Shown();
        known.Clear();
    }

    protected internal override void Arrange()
    {
        var room = Object.UseRect().Width;
        if (known.Count > 0 && room == width && known.TrueForAll(static one => ReferenceEquals(one.Text.Value, one.Value)))
        {
            return;
        }
        width = room;
        known.Clear();
        foreach (var text in Object.GetAllBelow<Text>())
        {
            text.Limit = float.PositiveInfinity;
            known.Add((text, text.Value));
        }
        var smallest = known.Where(static one => one.Value.Length > 0).Select(static one => one.Text.ShownSize).DefaultIfEmpty(float.PositiveInfinity).Min();
        foreach (var (text, _) in known)
        {
            text.Limit = smallest;
        }
    }
}
