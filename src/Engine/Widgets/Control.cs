namespace Inkwell;

/// <summary>A widget that can be used or not, and whose target graphic shows its state.</summary>
public abstract class Control : TouchControl
{
    bool interactable = true;
    bool left;
    bool hasGreyLabels;

    /// <summary>Finds the sprite of a state for a control whose own sprite has variants; none keeps the own one.</summary>
    public static Func<Sprite, ControlState, Sprite?> StateSprite { get; set; } = StateSprites.Find;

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

    /// <summary>How far the content goes down while the control is pressed, in canvas pixels.</summary>
    public float Sink { get; set; } = 4;

    public ControlState State { get; private set; }

    /// <summary>True when neither the control itself nor a group above it forbids its use.</summary>
    public bool IsUsable => interactable && Stage.IsInteractable(Object);

    private protected bool IsPressed { get; private set; }

    protected internal override void Shown() => RefreshState(true);

    protected internal override void Hidden()
    {
        IsPressed = false;
        State = ControlState.Normal;
    }

    protected internal override void OnPress()
    {
        (IsPressed, left) = (true, false);
        RefreshState(false);
    }

    protected internal override void OnRelease()
    {
        IsPressed = false;
        RefreshState(false);
    }

    protected internal override void OnLeave()
    {
        left = true;
        RefreshState(false);
    }

    protected internal override void OnReturn()
    {
        left = false;
        RefreshState(false);
    }

    /// <summary>Shows a state on the target graphic; derived widgets restyle further graphics here.</summary>
    protected virtual void DoStateTransition(ControlState state, bool instant)
    {
        if ((TargetGraphic ?? Object.Get<Graphic>()) is not { } graphic)
        {
            return;
        }
        var image = graphic as Image;
        if (Transition == Transition.SpriteSwap && image != null)
        {
            image.StateSprite = Sprites.Of(state);
        }
        else if (Transition == Transition.ColorTint)
        {
            var variant = image?.Sprite is { } sprite && state is ControlState.Pressed or ControlState.Disabled ? StateSprite(sprite, state) : null;
            if (image != null)
            {
                image.StateSprite = variant;
            }
            graphic.StateTint = variant == null ? Colors.Of(state) : Color.White;
            TintLabels(state == ControlState.Disabled && variant != null);
        }
    }

    /// <summary>The ink round a label goes with the button's colour, so it turns grey with it.</summary>
    void TintLabels(bool isGrey)
    {
        if (isGrey == hasGreyLabels)
        {
            return;
        }
        hasGreyLabels = isGrey;
        foreach (var text in Object.GetAllBelow<Text>())
        {
            text.StateInk = isGrey ? Skin.DisabledInk : null;
        }
    }

    /// <summary>Brings the look in line with the state.</summary>
    protected internal void RefreshState(bool instant)
    {
        State = !IsUsable ? ControlState.Disabled : IsPressed && !left ? ControlState.Pressed : ControlState.Normal;
        if (Object is { ActiveInScene: true })
        {
            DoStateTransition(State, instant);
        }
    }
}
