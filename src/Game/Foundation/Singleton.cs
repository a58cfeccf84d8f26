namespace SpiltInk;

/// <summary>Base of the managers that a scene holds once and everybody reaches through <see cref="Instance"/>.</summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>
{
    static T? instance;

    /// <summary>The manager of the running scene. A missing one is logged; callers that can do without ask <see cref="Present"/>.</summary>
    public static T Instance
    {
        get
        {
            if (IsNull())
            {
                Log.Error($"there is no {typeof(T).Name} in the scene");
            }
            return instance!;
        }
    }

    /// <summary>The manager, or none while no scene holds one: <c>MainUIManager.Present?.CheckBadge()</c>.</summary>
    public static T? Present => IsNull() ? null : instance;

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
}
