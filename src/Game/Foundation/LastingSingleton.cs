namespace SpiltInk;

/// <summary>Base of the managers that live for the whole run: the first use makes them, and scene changes keep them.</summary>
public abstract class LastingSingleton<T> : Component
    where T : LastingSingleton<T>, new()
{
    static T? instance;

    public static T Instance => IsNull() ? instance = Make() : instance!;

    /// <summary>True while there is none; never makes one.</summary>
    public static bool IsNull()
    {
        if (!Exists(instance))
        {
            instance = Scenes.Find<T>();
        }
        return instance == null;
    }

    /// <summary>Forgets the manager found, so that the next caller looks again.</summary>
    public static void RemoveInstance() => instance = null;

    static T Make()
    {
        var thing = new SceneObject(typeof(T).Name);
        Scenes.Keep(thing);
        return thing.Add<T>();
    }
}
