namespace Inkwell;

/// <summary>Fast making of many objects at once.</summary>
public sealed partial class SceneObject
{
    /// <summary>Makes an object that stands under its parent from the start, without being a root for a moment.</summary>
    internal static SceneObject Make(string name, SceneObject? parent)
    {
        if (parent == null)
        {
            return new SceneObject(name);
        }
        var thing = new SceneObject(name, parent.Scene) { Parent = parent };
        parent.children.Add(thing);
        thing.UpdateActivity();
        return thing;
    }

    SceneObject(string name, Scene? scene)
    {
        Name = name;
        Scene = scene;
    }
}
