namespace Inkwell;

/// <summary>A visible part of the interface that fills its object's rectangle.</summary>
public abstract class Graphic : Visual
{
    /// <summary>True when touches stop here; they go to the nearest control on this object or above it.</summary>
    public bool TouchTarget { get; set; }

    /// <summary>What the control that this graphic belongs to does to its colour.</summary>
    internal Color StateTint { get; set; } = Color.White;

    internal Color ShownColor => StateTint == Color.White ? Color : Color * StateTint;

    /// <summary>The object's rectangle.</summary>
    public UiRect Rect => Object.UseRect();

    /// <summary>Tells whether a touch at a canvas point hits this graphic.</summary>
    protected internal virtual bool Catches(Vector2 point) => Rect.Contains(point);
}
