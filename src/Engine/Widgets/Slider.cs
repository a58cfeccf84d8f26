namespace Inkwell;

/// <summary>A value between two ends, shown by a fill and a handle and dragged by the finger.</summary>
public class Slider : Control
{
    float value;

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public bool WholeNumbers { get; set; }

    public float Value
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

    public Action<float>? Changed { get; set; }

    public Action? Pressed { get; set; }

    public Action? Released { get; set; }

    /// <summary>The coloured bar; its fill amount follows the value.</summary>
    public Image? FillImage { get; set; }

    /// <summary>The knob; it moves along the slider's rectangle.</summary>
    public SceneObject? Handle { get; set; }

    public void SetWithoutEvent(float value)
    {
        this.value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, MathF.Max(Min, Max));
    }
}
