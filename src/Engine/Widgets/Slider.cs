namespace Inkwell;

/// <summary>A value between two ends, shown by a fill and a handle and dragged by the finger.</summary>
public class Slider() : ValueControl<float>(0)
{
    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public Action? Pressed { get; set; }

    public Action? Released { get; set; }

    /// <summary>The coloured bar; its fill amount follows the value.</summary>
    public Image? FillImage { get; set; }

    /// <summary>The knob, a child of the slider; it moves along the rectangle.</summary>
    public SceneObject? Handle { get; set; }

    protected internal override Touches Takes => Touches.Press | Touches.Drag;

    float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    /// <summary>The knob's middle stays half its width away from the ends.</summary>
    float Inset => (Handle?.Rect?.Width ?? 0) / 2;

    public override void SetWithoutEvent(float value)
    {
        Kept = Math.Clamp(value, Min, MathF.Max(Min, Max));
        ShowValue();
    }

    protected internal override void Shown()
    {
        base.Shown();
        ShowValue();
    }

    protected internal override void OnPress()
    {
        if (!IsUsable)
        {
            return;
        }
        base.OnPress();
        Call.All(Pressed, this);
        Follow(Input.Position);
    }

    protected internal override void OnRelease()
    {
        var wasPressed = IsPressed;
        base.OnRelease();
        if (wasPressed)
        {
            Call.All(Released, this);
        }
    }

    /// <summary>The press may have gone to something that lay above and went away by it.</summary>
    protected internal override void OnDragStart(Vector2 point)
    {
        if (!IsPressed)
        {
            OnPress();
        }
    }

    protected internal override void OnDragEnd() => OnRelease();

    protected internal override void OnDrag(Vector2 point, Vector2 delta)
    {
        if (IsUsable)
        {
            Follow(point);
        }
    }

    void Follow(Vector2 point)
    {
        if (Object.Rect is not { } rect || !Matrix3x2.Invert(Object.World, out var inverse))
        {
            return;
        }
        var room = rect.Width - 2 * Inset;
        if (room > 0)
        {
            Value = Min + (Max - Min) * Math.Clamp((Vector2.Transform(point, inverse).X - rect.Min.X - Inset) / room, 0, 1);
        }
    }

    void ShowValue()
    {
        if (Object?.Rect is not { } rect)
        {
            return;
        }
        if (FillImage is { } fill)
        {
            if (fill.Fill == FillKind.None)
            {
                fill.Fill = FillKind.Horizontal;
            }
            fill.FillAmount = rect.Width > 0 ? (Inset + Share * (rect.Width - 2 * Inset)) / rect.Width : Share;
        }
        if (Handle is { } handle)
        {
            var x = rect.Min.X + Inset + Share * (rect.Width - 2 * Inset);
            handle.LocalPosition = handle.LocalPosition with { X = x };
        }
    }
}
