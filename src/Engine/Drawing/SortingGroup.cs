namespace Inkwell;

/// <summary>Sorts everything below its object as one thing among the rest of the world.</summary>
public sealed class SortingGroup : Component
{
    public int Layer { get; set; }

    public int Order { get; set; }
}
