namespace Inkwell;

/// <summary>A switch that is on or off.</summary>
public class Toggle : Control
{
    bool isOn;

    /// <summary>Setting another value tells the listeners, also from code.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn != value)
            {
                SetWithoutEvent(value);
                Call.All(Changed, value, this);
            }
        }
    }

    public Action<bool>? Changed { get; set; }

    /// <summary>Shown while on.</summary>
    public SceneObject? OnMark { get; set; }

    /// <summary>Shown while off.</summary>
    public SceneObject? OffMark { get; set; }

    public void SetWithoutEvent(bool value)
    {
        isOn = value;
        ShowMarks();
    }

    protected internal override void Shown()
    {
        base.Shown();
        ShowMarks();
    }

    protected internal override void OnClick()
    {
        if (IsUsable)
        {
            IsOn = !isOn;
            Input.WasAnswered = true;
        }
    }

    void ShowMarks()
    {
        OnMark?.SetActive(isOn);
        OffMark?.SetActive(!isOn);
    }
}
