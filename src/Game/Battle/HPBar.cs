namespace SpiltInk;

/// <summary>Keeps a small hit-point bar above its creature.</summary>
public class HPBar : Component
{
    public Creature? target { get; set; }
}
