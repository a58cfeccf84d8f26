namespace SpiltInk;

/// <summary>Makes screens that belong to the whole run and not to a scene. Each has a scene file of its name.</summary>
public static class LastingScreen
{
    public static T Make<T>()
        where T : Component, new()
    {
        var root = new SceneObject(typeof(T).Name);
        Scenes.Keep(root);
        SceneFiles.Build(typeof(T).Name, root);
        return root.GetBelow<T>() ?? root.Add<T>();
    }
}
