namespace Inkwell;

/// <summary>A holder's claim on something loaded; what it names stays loaded until every claim is released.</summary>
public sealed class AssetHandle<T>
    where T : class
{
    Action? release;

    internal AssetHandle(string address)
    {
        Address = address;
    }

    public string Address { get; }

    /// <summary>True once the load is over, with or without a result.</summary>
    public bool IsDone { get; private set; }

    /// <summary>True while the load succeeded and the handle hasn't been released.</summary>
    public bool IsValid => Result != null;

    public T? Result { get; private set; }

    /// <summary>Gives the claim back; a second call does nothing.</summary>
    public void Release()
    {
        IsReleased = true;
        Result = null;
        release?.Invoke();
        release = null;
    }

    internal bool IsReleased { get; private set; }

    internal void Complete(T? result, Action? onRelease)
    {
        IsDone = true;
        if (IsReleased)
        {
            onRelease?.Invoke();
            return;
        }
        Result = result;
        release = onRelease;
    }
}
