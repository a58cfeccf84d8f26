using System.Runtime.CompilerServices;

namespace SpiltInk;

/// <summary>Waits that all routines share, so that a pause makes no object.</summary>
public static class YieldInstructionCache
{
    static readonly Dictionary<float, WaitForSeconds> _timeInterval = [];

    // Weak, because conditions are often closures that must not outlive their scene.
    static readonly ConditionalWeakTable<Func<bool>, WaitUntil> _waitUntil = [];

    public static readonly WaitForEndOfFrame WaitForEndOfFrame = new();

    public static readonly WaitForFixedStep WaitForFixedUpdate = new();

    public static WaitForSeconds WaitForSeconds(float seconds)
    {
        if (!_timeInterval.TryGetValue(seconds, out var wait))
        {
            _timeInterval.Add(seconds, wait = new WaitForSeconds(seconds));
        }
        return wait;
    }

    public static WaitUntil WaitUntil(Func<bool> func) =>
        _waitUntil.GetValue(func, static condition => new WaitUntil(condition));
}
