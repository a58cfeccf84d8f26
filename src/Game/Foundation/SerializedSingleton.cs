namespace SpiltInk;

/// <summary>A <see cref="Singleton{T}"/> that is missed in the same words whatever it is.</summary>
public abstract class SerializedSingleton<T> : Singleton<T>
    where T : SerializedSingleton<T>
{
    public static new T Instance
    {
        get
        {
            if (IsNull())
            {
                Log.Error("a manager is missing from the scene");
            }
            return Present!;
        }
    }
}
