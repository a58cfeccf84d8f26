using SaveTypes;

namespace XemDataFormat;

/// <summary>The road of a record into its save file and back.</summary>
internal static class StoredRecord
{
    const string UnreadableEnding = ".unreadable";

    static ISaveStore Saves =>
        RecordHost.Saves ?? throw new InvalidOperationException("No save store has been set.");

    public static void Save(SerializationBase record, string file, string key)
    {
        record.SerializeString();
        Store(record, file, key);
    }

    /// <summary>Reads the record; a missing one is first kept as constructed, so its big integers read as 0.</summary>
    public static T Load<T>(string file, string key)
        where T : SerializationBase, new()
    {
        var record = Read<T>(file, key);
        if (record == null)
        {
            record = new T();
            Store(record, file, key);
            record.DeserializeString();
        }

        return record;
    }

    static void Store(SerializationBase record, string file, string key)
    {
        var writer = new SaveWriter();
        RecordSaveType.Of(record.GetType()).WriteObject(record, writer);
        Saves.Store(file, key, writer.Written);
    }

    /// <summary>An entry that can't be read is kept under another key and counts as missing.</summary>
    static T? Read<T>(string file, string key)
        where T : SerializationBase
    {
        if (Saves.Load(file, key) is not { } stored)
        {
            return null;
        }

        try
        {
            var record = (T?)RecordSaveType.Of(typeof(T)).ReadObject(new SaveReader(stored));
            record?.DeserializeString();
            return record;
        }
        catch (FormatException error)
        {
            RecordHost.Warn($"save {file}: {key} is unreadable and was set aside: {error.Message}");
            Saves.Store(file, key + UnreadableEnding, stored);
            return null;
        }
    }
}
