namespace Inkwell;

/// <summary>One line of a dropdown.</summary>
public readonly record struct DropdownOption(string Text, Sprite? Sprite = null);

/// <summary>Lets the player choose one of several lines from a list that opens below.</summary>
public class Dropdown() : ValueControl<int>(0)
{
    List<DropdownOption> options = [];
    DropdownList? list;

    public IReadOnlyList<DropdownOption> Options => options;

    /// <summary>Shows the chosen line; others may write into it until the next choice.</summary>
    public Text? Caption { get; set; }

    public override void SetWithoutEvent(int value)
    {
        Kept = Math.Clamp(value, 0, Math.Max(0, options.Count - 1));
        ShowCaption();
    }

    /// <summary>Replaces the lines; the value stays, brought into range, and nobody is told.</summary>
    public void SetOptions(IEnumerable<DropdownOption> lines)
    {
        options = [.. lines];
        Close();
        SetWithoutEvent(Value);
    }

    public void Open()
    {
        if (list == null && options.Count > 0 && Object.ActiveInScene)
        {
            list = new DropdownList(this);
        }
    }

    public void Close()
    {
        list?.Remove();
        list = null;
    }

    protected internal override void Hidden()
    {
        base.Hidden();
        Close();
    }

    protected internal override void OnClick()
    {
        if (IsUsable)
        {
            Open();
            Input.WasAnswered = true;
        }
    }

    protected internal override void Copied(CopyMap map) => list = null;

    void ShowCaption()
    {
        if (options.Count > 0)
        {
            Caption?.Value = options[Value].Text;
        }
    }
}
