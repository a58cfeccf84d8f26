namespace SpiltInk;

/// <summary>A list that belongs to the account on this device and outlasts the game's end.</summary>
sealed class KeptList<T>(string name, Func<T, string> keyOf)
{
    public T[] All => RecordJson.Read<T[]>(Storage.Saves.Get(SaveKey, "[]")) ?? [];

    string SaveKey => $"{name} {SingleManager.UserID}";

    public void Add(T item)
    {
        if (!All.Any(other => keyOf(other) == keyOf(item)))
        {
            Save([.. All, item]);
        }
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
