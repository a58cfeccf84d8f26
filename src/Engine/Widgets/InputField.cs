namespace Inkwell;

/// <summary>A line that the player types.</summary>
public partial class InputField() : ValueControl<string>("")
{
    /// <summary>The field that gets what is typed.</summary>
    public static InputField? Focused { get; internal set; }

    /// <summary>Enter was pressed.</summary>
    public Action<string>? Submitted { get; set; }

    /// <summary>Typing ended: by Enter, or because the field lost the focus.</summary>
    public Action<string>? Ended { get; set; }

    /// <summary>The largest length in UTF-16 units; 0 is unlimited.</summary>
    public int Limit { get; set; }

    public bool IsPassword { get; set; }

    /// <summary>The back key only ends the typing, and nobody else hears it.</summary>
    public bool KeepsBack { get; set; }

    /// <summary>The field that Tab leads to.</summary>
    public InputField? Next { get; set; }

    /// <summary>Shows the value; none takes the first text below that isn't the placeholder.</summary>
    public Text? TextWidget { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public Text? Placeholder { get; set; }

    public bool IsFocused => Focused == this;

    public override void SetWithoutEvent(string value)
    {
        value = Clean(value ?? "");
        Kept = Limit > 0 && value.Length > Limit ? value[..WholeLetters(value, Limit)] : value;
        (caret, anchor) = (Within(caret), Within(anchor));
        ShowValue();
    }

    public void Focus()
    {
        if (IsFocused || !Object.ActiveInScene)
        {
            return;
        }
        Focused?.Unfocus();
        Focused = this;
        (anchor, caret) = (0, Value.Length);
        ShowValue();
    }

    public void Unfocus()
    {
        if (!IsFocused)
        {
            return;
        }
        Focused = null;
        anchor = caret;
        ShowValue();
        Call.All(Ended, Value, this);
    }

    protected internal override void Shown()
    {
        base.Shown();
        ShowValue();
    }

    protected internal override void Hidden()
    {
        base.Hidden();
        Unfocus();
    }

    protected internal override void OnPress()
    {
        if (!IsUsable)
        {
            return;
        }
        var had = IsFocused;
        Focus();
        if (had)
        {
            anchor = caret = CharacterUnder(Input.Position);
        }
    }

    protected internal override void OnDrag(Vector2 point, Vector2 delta)
    {
        if (IsFocused)
        {
            caret = CharacterUnder(point);
        }
    }

    protected internal override Touches Takes => Touches.Press | Touches.Drag;

    static string Clean(string text) => text.Any(char.IsControl) ? string.Concat(text.Where(letter => !char.IsControl(letter))) : text;

    /// <summary>A cut must not halve a letter made of two units.</summary>
    static int WholeLetters(string text, int length) => length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : length;

    /// <summary>The nearest place for the caret that the value has.</summary>
    int Within(int place) => WholeLetters(Value, Math.Min(place, Value.Length));

    void ShowValue()
    {
        if (Object == null)
        {
            return;
        }
        TextWidget ??= Object.GetAllBelow<Text>().Find(text => text != Placeholder);
        if (TextWidget != null)
        {
            TextWidget.Value = IsPassword ? new string('•', Value.Length) : Value;
            (TextWidget.Wrap, TextWidget.IsCut) = (false, true);
            if (!IsFocused)
            {
                TextWidget.Shift = 0;
            }
        }
        if (Placeholder != null)
        {
            Placeholder.Enabled = Value.Length == 0;
        }
    }
}
