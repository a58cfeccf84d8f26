namespace Inkwell;

/// <summary>A line that the player types.</summary>
public class InputField : Control
{
    string value = "";

    /// <summary>What stands in the field; another text set by code tells the listeners as well.</summary>
    public string Value
    {
        get => value;
        set
        {
            var before = this.value;
            SetWithoutEvent(value);
            if (this.value != before)
            {
                Call.All(Changed, this.value, this);
            }
        }
    }

    public Action<string>? Changed { get; set; }

    /// <summary>Enter was pressed.</summary>
    public Action<string>? Submitted { get; set; }

    /// <summary>Typing ended: by Enter, or because the field lost the focus.</summary>
    public Action<string>? Ended { get; set; }

    /// <summary>The largest length in UTF-16 units; 0 is unlimited.</summary>
    public int Limit { get; set; }

    public bool IsPassword { get; set; }

    public Text? TextWidget { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public Text? Placeholder { get; set; }

    public bool IsFocused { get; private set; }

    public void SetWithoutEvent(string value)
    {
        this.value = Limit > 0 && value.Length > Limit ? value[..Limit] : value;
    }

    public void Focus()
    {
        IsFocused = true;
    }

    public void Unfocus()
    {
        IsFocused = false;
    }
}
