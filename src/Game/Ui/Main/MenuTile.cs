namespace SpiltInk;

/// <summary>A tile of the main screen. It fades while it can't be used.</summary>
public class MenuTile : Button
{
    const float FadedAlpha = 0.45f;

    /// <summary>What fades: the lock over it doesn't.</summary>
    public CanvasGroup? Face { get; set; }

    protected override void DoStateTransition(ControlState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        if (Face != null)
        {
            Face.Alpha = state == ControlState.Disabled ? FadedAlpha : 1;
        }
    }
}
