namespace Inkwell;

/// <summary>Lies on the track of a list's thumb: the finger takes the list along, or sends it to another place.</summary>
public sealed class ScrollHandle : TouchControl
{
    float grip;

    /// <summary>The list says so itself when it shows its thumb here.</summary>
    public Scroller? List { get; set; }

    protected internal override Touches Takes => Touches.Press | Touches.Drag;

    /// <summary>How far into the list the finger points.</summary>
    float Pointed
    {
        get
        {
            Matrix3x2.Invert(Object.World, out var inverse);
            var rect = Object.UseRect();
            var share = (Vector2.Transform(Input.Position, inverse) - rect.Min) / rect.Size;
            return (List?.Direction == ScrollDirection.Down ? 1 - share.Y : share.X) * (List?.Length ?? 0);
        }
    }

    protected internal override void OnPress()
    {
        if (List != null)
        {
            List.Stop();
            grip = Pointed - List.Position;
            if (grip < 0 || grip > List.ViewLength)
            {
                grip = List.ViewLength / 2;
                List.Position = Pointed - grip;
            }
        }
    }

    protected internal override void OnDrag(Vector2 point, Vector2 delta) => List?.Position = Pointed - grip;
}
