namespace Inkwell;

/// <summary>A widget that can be used or not, and whose target graphic shows its state.</summary>
public abstract class Control : TouchControl
{
    bool interactable = true;
    bool pressed;

    /// <summary>Whether touches work; apart from <see cref="Component.Enabled"/>, and nothing to calls from code.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable != value)
            {
                interactable = value;
                RefreshState(false);
            }
        }
    }

    /// <summary>The graphic that follows the state; none takes the first one on the object.</summary>
    public Graphic? TargetGraphic { get; set; }

    public Transition Transition { get; set; } = Transition.ColorTint;

    public ColorBlock Colors { get; set; } = ColorBlock.Usual;

    public SpriteState Sprites { get; set; }

    public ControlState State { get; private set; }

    /// <summary>True when neither the control itself nor a group above it forbids its use.</summary>
    public bool IsUsable => interactable && Stage.IsInteractable(Object);

    protected internal override void Shown() => RefreshState(true);

    protected internal override void Hidden() => pressed = false;

    protected internal override void OnPress()
    {
        pressed = true;
        RefreshState(false);
    }

    protected internal override void OnRelease()
    {
        pressed = false;
        RefreshState(false);
    }

    /// <summary>Shows a state; derived widgets restyle further graphics here.</summary>
    protected virtual void DoStateTransition(ControlState state, bool instant)
    {
    }

    /// <summary>Brings the look in line with the state.</summary>
    protected void RefreshState(bool instant)
    {
        State = !IsUsable ? ControlState.Disabled : pressed ? ControlState.Pressed : ControlState.Normal;
        if (Object is { ActiveInScene: true })
        {
            DoStateTransition(State, instant);
        }
    }
}
