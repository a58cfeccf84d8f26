/*
 * Draws the selection and the caret of a text line from offsets that the input field sets each
 * frame while it has the focus. The offsets leave out the text's scroll shift, which Draw adds
 * from the parent's Text.
 */
namespace Inkwell;

/// <summary>The blinking line and the marked letters of an input field.</summary>
sealed class CaretMark : Graphic
{
    public float From { get; set; }

    public float To { get; set; }

    public float Caret { get; set; }

    public float Height { get; set; }

    public override void Draw(Batch batch)
    {
        var rect = Rect;
        var (left, middle) = (rect.Min.X + (Object.Parent?.Get<Text>()?.Shift ?? 0), (rect.Min.Y + rect.Max.Y) / 2);
        var half = Height * 0.6f;
        // Keeps a selection that is wider than the field from spilling over its edges.
        var clip = batch.Clip(rect.Min, rect.Max, Object.World);
        if (To > From)
        {
            batch.Fill(new Vector2(left + From, middle - half), new Vector2(left + To, middle + half), Object.World, new Color(0.6f, 0.45f, 1, 0.45f));
        }
        // Lit for the first 0.55 of each second, on unscaled time.
        if (Time.UnscaledNow % 1 < 0.55)
        {
            batch.Fill(new Vector2(left + Caret, middle - half), new Vector2(left + Caret + 2.5f, middle + half), Object.World, Skin.Cream);
        }
        batch.Unclip(clip);
    }
}
