namespace Inkwell;

/// <summary>What a control wants to hear of; a touch goes to the nearest control that takes its kind.</summary>
[Flags]
public enum Touches
{
    None = 0,
    Press = 1,
    Drag = 2,
    Wheel = 4,
}

/// <summary>A component that hears of touches on the graphics of its object and below.</summary>
/// <remarks>All controls of one object hear the same. Whoever heard of a press hears of its release, whatever happens between.</remarks>
public abstract class TouchControl : Component
{
    protected internal virtual Touches Takes => Touches.Press;

    protected internal virtual void OnPress()
    {
    }

    /// <summary>The finger was lifted, or the control was hidden, disabled or given to something else.</summary>
    protected internal virtual void OnRelease()
    {
    }

    /// <summary>The pressing finger moved off the control, or something came to lie above it.</summary>
    protected internal virtual void OnLeave()
    {
    }

    /// <summary>The pressing finger came back onto the control.</summary>
    protected internal virtual void OnReturn()
    {
    }

    /// <summary>The finger was lifted on the control that it pressed.</summary>
    protected internal virtual void OnClick()
    {
    }

    /// <summary>The finger went down where it could begin to drag the control.</summary>
    protected internal virtual void OnHold()
    {
    }

    protected internal virtual void OnDragStart(Vector2 point)
    {
    }

    protected internal virtual void OnDrag(Vector2 point, Vector2 delta)
    {
    }

    protected internal virtual void OnDragEnd()
    {
    }

    /// <summary>The mouse wheel turned by so many notches, up is positive.</summary>
    protected internal virtual void OnWheel(float notches)
    {
    }
}
