namespace Inkwell;

/// <summary>Marks a field that the scene file fills by the id of an element; a field left unfilled is a fault of the scene.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SceneAttribute : Attribute
{
    /// <summary>True for the few fields that a scene may leave out.</summary>
    public bool Optional { get; init; }
}
