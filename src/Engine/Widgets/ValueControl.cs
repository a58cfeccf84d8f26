namespace Inkwell;

/// <summary>A control that holds a value.</summary>
public abstract class ValueControl<TValue>(TValue first) : Control
{
    /// <summary>Setting another value tells the listeners, also from code.</summary>
    public TValue Value
    {
        get => Kept;
        set
        {
            var before = Kept;
            SetWithoutEvent(value);
            if (!EqualityComparer<TValue>.Default.Equals(Kept, before))
            {
                Call.All(Changed, Kept, this);
            }
        }
    }

    public Action<TValue>? Changed { get; set; }

    private protected TValue Kept { get; set; } = first;

    /// <summary>Takes the nearest value that the control allows, and shows it.</summary>
    public abstract void SetWithoutEvent(TValue value);
}
