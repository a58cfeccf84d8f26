namespace SpiltInk;

/// <summary>A list that belongs to the account on this device and outlasts the game's end.</summary>
sealed class KeptList<T>(string name, Func<T, string> keyOf)
{
    public T[] All => RecordJson.Read<T[]>(Storage.Saves.Get(SaveKey, "[]")) ?? [];

    string SaveKey => $"{name} {SingleManager.UserID}";

    /// <summary>Adds the item, or puts it in the place of the one with its key.</summary>
    public void Set(T item)
    {
        var all = All;
        var place = Array.FindIndex(all, other => keyOf(other) == keyOf(item));
        Save(place < 0 ? [.. all, item] : [.. all[..place], item, .. all[(place + 1)..]]);
    }

    public void Remove(string key)
    {
        var all = All;
        if (all.Any(item => keyOf(item) == key))
        {
            Save([.. all.Where(item => keyOf(item) != key)]);
        }
    }

    void Save(T[] items) => Storage.Saves.Set(SaveKey, RecordJson.WriteText(items));
}
