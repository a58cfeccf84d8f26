namespace Inkwell;

/// <summary>Shows what lies below its object only inside the object's rectangle, and lets touches reach it only there.</summary>
public sealed class Mask : Component
{
}
