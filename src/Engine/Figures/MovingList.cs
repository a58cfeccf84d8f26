namespace Inkwell;

/// <summary>Components that a phase walks every frame; it may change while being walked.</summary>
sealed class MovingList<T>(Action<T, float> step)
    where T : Component
{
    readonly List<T?> items = [];

    public void Add(T item)
    {
        if (!items.Contains(item))
        {
            items.Add(item);
        }
    }

    public void Remove(T item)
    {
        var index = items.IndexOf(item);
        if (index >= 0)
        {
            items[index] = null;
        }
    }

    /// <summary>What joins during the walk waits for the next one.</summary>
    public void Run(float seconds)
    {
        items.RemoveAll(static item => item == null);
        var count = items.Count;
        for (var i = 0; i < count; i++)
        {
            if (items[i] is { } item)
            {
                try
                {
                    step(item, seconds);
                }
                catch (Exception error)
                {
                    Log.Error($"{typeof(T).Name} of '{item.Object}'", error);
                }
            }
        }
    }
}
