namespace Inkwell;

/// <summary>Brings sizes and places in order at the end of every frame, innermost first.</summary>
public abstract class LayoutPart : Component
{
    static readonly List<LayoutPart> Active = [];
    static bool isSorted;

    static LayoutPart() => Engine.AddSystem(Phase.Layout, _ => ArrangeAll());

    /// <summary>The object becomes as wide as its content.</summary>
    public bool FitWidth { get; set; }

    /// <summary>The object becomes as high as its content.</summary>
    public bool FitHeight { get; set; }

    int Depth { get; set; }

    /// <summary>Arranges what lies below, then this, at once.</summary>
    public void Rebuild()
    {
        var parts = Object.GetAllBelow<LayoutPart>(withInactive: false);
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            if (parts[i].Enabled)
            {
                parts[i].Arrange();
            }
        }
    }

    protected internal abstract void Arrange();

    protected internal override void Shown()
    {
        Active.Add(this);
        isSorted = false;
    }

    protected internal override void Hidden() => Active.Remove(this);

    /// <summary>Takes the size of the content on the sides that follow it.</summary>
    protected void Fit(Vector2 content)
    {
        var rect = Object.UseRect();
        var size = rect.Size;
        var wanted = new Vector2(FitWidth ? content.X : size.X, FitHeight ? content.Y : size.Y);
        if (wanted != size)
        {
            rect.Size = wanted;
        }
    }

    static void ArrangeAll()
    {
        if (!isSorted)
        {
            foreach (var part in Active)
            {
                part.Depth = 0;
                for (var at = part.Object.Parent; at != null; at = at.Parent)
                {
                    part.Depth++;
                }
            }
            Active.Sort(static (a, b) => b.Depth.CompareTo(a.Depth));
            isSorted = true;
        }
        for (var i = 0; i < Active.Count; i++)
        {
            Hooks.Call(Active[i], static part => ((LayoutPart)part).Arrange(), nameof(Arrange));
        }
    }
}
