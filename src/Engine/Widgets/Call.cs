/*
 * Runs each delegate of a combined listener inside its own try block, logging an exception under
 * the source's object and going on to the next. Both overloads do the same, with and without a
 * value.
 */
namespace Inkwell;

/// <summary>Calls the listeners of a living component one by one, so that a failing one costs only itself.</summary>
static class Call
{
    public static void All(Action? listeners, Component source)
    {
        if (listeners == null || source.IsDestroyed)
        {
            return;
        }
        // The source is checked once, before the loop: if a listener destroys it, the remaining
        // ones still run. Delegates are immutable, so listeners added meanwhile wait for the next
        // call.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                Log.Error($"listener of '{source.Object}'", error);
            }
        }
    }

    public static void All<T>(Action<T>? listeners, T value, Component source)
    {
        if (listeners == null || source.IsDestroyed)
        {
            return;
        }
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(value);
            }
            catch (Exception error)
            {
                Log.Error($"listener of '{source.Object}'", error);
            }
        }
    }
}
