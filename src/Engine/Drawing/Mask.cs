namespace Inkwell;

/// <summary>Shows what lies below its object only inside the object's rectangle, and lets touches reach it only there.</summary>
public sealed class Mask : Component
{
    /// <summary>How far drawings may reach over the rectangle: for shadows and ink at its edge.</summary>
    public float Bleed { get; set; }
}
