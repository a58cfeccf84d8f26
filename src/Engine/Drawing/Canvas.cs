namespace Inkwell;

/// <summary>The root of a layer of the interface. Disabled, it hides everything below without touching the objects' own flags.</summary>
public sealed class Canvas : Component
{
    /// <summary>The size of every canvas; it is scaled to fit the window.</summary>
    public static readonly Vector2 Reference = new(1920, 1080);

    /// <summary>Higher ones lie above lower ones and above the world.</summary>
    public int Order { get; set; }

    /// <summary>Makes an object that spans the reference size and carries a canvas.</summary>
    public static Canvas Create(string name, int order)
    {
        var thing = new SceneObject(name);
        thing.UseRect().Size = Reference;
        var canvas = thing.Add<Canvas>();
        canvas.Order = order;
        return canvas;
    }

    protected internal override void Created()
    {
        var rect = Object.UseRect();
        if (Object.Parent == null)
        {
            rect.Size = Reference;
        }
    }
}
