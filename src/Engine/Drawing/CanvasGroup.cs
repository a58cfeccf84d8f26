namespace Inkwell;

/// <summary>Fades, or keeps from touches, everything below its object.</summary>
public sealed class CanvasGroup : Component
{
    bool interactable = true;

    public float Alpha { get; set; } = 1;

    /// <summary>False: the controls below look and act disabled.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable != value)
            {
                interactable = value;
                foreach (var control in Object.GetAllBelow<Control>())
                {
                    control.RefreshState(false);
                }
            }
        }
    }

    /// <summary>False: touches pass through everything below.</summary>
    public bool BlocksTouch { get; set; } = true;
}
