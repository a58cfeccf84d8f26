namespace SpiltInk;

/// <summary>Makes a button in a scrolling list one to be held: the list stands still as long as it is pressed.</summary>
public class AnyReinforceUIItem : TouchControl
{
    bool bPressed;
    bool isHeld;
    float fPressedTime;
    Scroller? svParent;

    /// <summary>A press counts once it has lasted longer than so many seconds.</summary>
    public float fRequireHoldTime { get; set; }

    /// <summary>Called once for a press that counts.</summary>
    public Action? onLongClick { get; set; }

    /// <summary>Called when such a press ends, whatever ended it, and whenever the finger leaves the button.</summary>
    public Action? offLongClock { get; set; }

    public void Reset() => (bPressed, isHeld, fPressedTime) = (false, false, 0);

    protected override void OnPress()
    {
        Reset();
        bPressed = true;
        SetScrolling(false);
    }

    protected override void OnRelease()
    {
        var wasHeld = isHeld;
        Reset();
        SetScrolling(true);
        if (wasHeld)
        {
            offLongClock?.Invoke();
        }
    }

    protected override void OnLeave()
    {
        Reset();
        SetScrolling(true);
        offLongClock?.Invoke();
    }

    protected override void EveryFrame()
    {
        if (!bPressed)
        {
            return;
        }
        fPressedTime += Time.UnscaledDelta;
        if (fPressedTime > fRequireHoldTime)
        {
            (bPressed, isHeld) = (false, true);
            onLongClick?.Invoke();
        }
    }

    void SetScrolling(bool isOn)
    {
        svParent ??= Object.GetAbove<Scroller>();
        if (svParent != null)
        {
            svParent.Draggable = isOn;
        }
    }
}
