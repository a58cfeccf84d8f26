/*
 * Keeps the caret and selection of the input field and changes its text. Typed letters and pasted
 * text go through Clean and Insert, deletions straight to Replace, and both end in Replace, which
 * sets Value. EveryFrame then passes the resulting positions to the caret mark and scrolls the
 * text.
 */
namespace Inkwell;

/// <summary>Caret, selection, keys and clipboard.</summary>
public partial class InputField
{
    int caret;
    /// <summary>
    /// The end of the selection that stays put while the caret moves; equal to the caret when
    /// nothing is selected. Both count UTF-16 units in Value.
    /// </summary>
    int anchor;
    CaretMark? mark;

    (int From, int To) Selection => (Math.Min(anchor, caret), Math.Max(anchor, caret));

    internal void Write(string letter) => Insert(Clean(letter));

    internal void Edit(EditKey key, bool shift)
    {
        var (from, to) = Selection;
        switch (key)
        {
            case EditKey.Left:
                // Without shift, an arrow key collapses a selection to its edge on that side
                // instead of moving one letter on.
                MoveCaret(from != to && !shift ? from : Before(caret), shift);
                break;
            case EditKey.Right:
                MoveCaret(from != to && !shift ? to : After(caret), shift);
                break;
            case EditKey.Home:
                MoveCaret(0, shift);
                break;
            case EditKey.End:
                MoveCaret(Value.Length, shift);
                break;
            case EditKey.SelectAll:
                (anchor, caret) = (0, Value.Length);
                break;
            case EditKey.Backspace:
                // At the start of the text Before gives 0, so Replace gets an empty range and
                // leaves Value unset.
                Replace(from == to ? Before(from) : from, to, "");
                break;
            case EditKey.Delete:
                Replace(from, from == to ? After(to) : to, "");
                break;
            // With nothing selected, or in a password field, the guard fails and the clipboard
            // keeps what it held.
            case EditKey.Copy or EditKey.Cut when from != to && !IsPassword:
                Clipboard.Text = Value[from..to];
                if (key == EditKey.Cut)
                {
                    Replace(from, to, "");
                }
                break;
            case EditKey.Paste:
                Insert(Clean(Clipboard.Text));
                break;
            case EditKey.Enter:
                // First, so that whoever hears of it can give the focus back.
                Unfocus();
                Call.All(Submitted, Value, this);
                break;
            case EditKey.Tab:
                Next?.Focus();
                break;
        }
    }

    protected internal override void EveryFrame()
    {
        if (!IsFocused)
        {
            if (mark != null)
            {
                mark.Enabled = false;
            }
            return;
        }
        if (TextWidget is not { } text)
        {
            return;
        }
        if (!Exists(mark))
        {
            // Made below the text's object on first need, because the mark reads the scroll shift
            // from its parent's Text.
            var thing = SceneObject.Make("caret", text.Object);
            thing.UseRect().Stretch();
            mark = thing.Add<CaretMark>();
        }
        mark.Enabled = true;
        mark.From = text.Layout.CaretAt(Selection.From);
        mark.To = text.Layout.CaretAt(Selection.To);
        mark.Caret = text.Layout.CaretAt(caret);
        mark.Height = text.Layout.Size;
        ScrollTo(text, mark.Caret);
    }

    int CharacterUnder(Vector2 point)
    {
        if (TextWidget is not { } text || !Matrix3x2.Invert(text.Object.World, out var inverse))
        {
            return Value.Length;
        }
        // Undoes the rectangle's left edge and the scroll shift, which CaretMark adds when
        // drawing.
        return Within(text.Layout.CharacterAt(Vector2.Transform(point, inverse).X - text.Rect.Min.X - text.Shift));
    }

    /// <summary>Keeps the caret in sight when the line is longer than the field.</summary>
    static void ScrollTo(Text text, float caret)
    {
        var room = text.Rect.Width - 4;
        var shift = text.Shift;
        // With a room of 200, a caret at 250 gives a shift of -50; moving it back to 30 then gives
        // -30. In between the shift stays, and it never goes above 0.
        text.Shift = caret + shift > room ? room - caret : caret + shift < 0 ? -caret : MathF.Min(0, shift);
    }

    /// <summary>
    /// Steps over a surrogate pair as one letter: in "a" plus an emoji, Before(3) is 1 and After(1)
    /// is 3.
    /// </summary>
    int Before(int at) => at > 1 && char.IsLowSurrogate(Value[at - 1]) ? at - 2 : Math.Max(0, at - 1);

    int After(int at) => at + 1 < Value.Length && char.IsHighSurrogate(Value[at]) ? at + 2 : Math.Min(Value.Length, at + 1);

    void MoveCaret(int to, bool keepsAnchor)
    {
        caret = to;
        anchor = keepsAnchor ? anchor : to;
    }

    void Insert(string text)
    {
        var (from, to) = Selection;
        if (Limit > 0)
        {
            // The selected letters count as free, since they get replaced: limit 10, length 9 and
            // 3 selected leave room for 4. A limit of 0 means none.
            var room = Math.Max(0, Limit - Value.Length + to - from);
            text = text.Length > room ? text[..WholeLetters(text, room)] : text;
        }
        // An empty insertion leaves the selection standing instead of deleting it.
        if (text.Length > 0)
        {
            Replace(from, to, text);
        }
    }

    void Replace(int from, int to, string text)
    {
        if (from == to && text.Length == 0)
        {
            return;
        }
        var changed = Value[..from] + text + Value[to..];
        // Set before Value, so that anything the setter runs sees the caret in its new place; the
        // old text must be cut up before that.
        anchor = caret = from + text.Length;
        Value = changed;
    }
}
