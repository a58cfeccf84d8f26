namespace Inkwell;

/// <summary>Plain lists for the walks of every frame, which mustn't allocate enumerators.</summary>
public sealed partial class SceneObject
{
    internal List<SceneObject> ChildList => children;

    internal List<Component> ComponentList => components;
}
