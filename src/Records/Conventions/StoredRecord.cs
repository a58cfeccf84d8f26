namespace XemDataFormat;

/// <summary>The road of a stored record into its save file and back.</summary>
internal static class StoredRecord
{
    private static ISaveStore Saves =>
        RecordHost.Saves ?? throw new InvalidOperationException("No save store has been set.");

    public static void Save(SerializationBase record, string file, string key)
    {
        record.SerializeString();
        Saves.Store(file, key, record);
    }

    /// <summary>Reads the record; a missing one is first kept as constructed, so its big integers read as 0.</summary>
    public static T Load<T>(string file, string key)
        where T : SerializationBase, new()
    {
        var record = Saves.Has(file, key) ? Saves.Load<T>(file, key) : null;
        if (record == null)
        {
            Saves.Store(file, key, new T());
            record = Saves.Load<T>(file, key) ?? new T();
        }

        record.DeserializeString();
        return record;
    }
}
