namespace Inkwell;

/// <summary>A component that draws something: on the canvas above it, or in the world when there is none.</summary>
public abstract class Visual : Component
{
    /// <summary>Tints the drawing; its alpha fades it.</summary>
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>In the world: higher layers are drawn above lower ones, whatever their order.</summary>
    public int Layer { get; set; }

    /// <summary>In the world: within a layer, a higher order is drawn above a lower one, then the nearer above the farther.</summary>
    public int Order { get; set; }

    /// <summary>Draws in the object's place (<see cref="SceneObject.World"/>); must change nothing but caches.</summary>
    public abstract void Draw(Batch batch);
}
