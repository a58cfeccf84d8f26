using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>Entries by their id, which travel as an array.</summary>
public abstract class IdCollection<TEntry> : SerializationBase
    where TEntry : IIdEntry
{
    public Dictionary<int, TEntry> datas;
    public TEntry[]? _datas;

    protected IdCollection() => datas = [];

    /// <summary>Takes the entries in order; the first entry of an id wins.</summary>
    protected IdCollection(params TEntry[][] entries) => datas = Twin.ById(entries);

    public override void SerializeString() => Twin.Write(datas, ref _datas);

    public override void DeserializeString() => Twin.ReadEntries(_datas, ref datas);
}

/// <summary>An id-keyed collection that is kept in a save file.</summary>
public abstract class StoredIdCollection<TEntry> : IdCollection<TEntry>
    where TEntry : IIdEntry
{
    public const int LatestVersion = 1;

    [JsonPropertyOrder(-1)]
    public int Version = LatestVersion;

    protected StoredIdCollection()
    {
    }

    protected StoredIdCollection(params TEntry[][] entries)
        : base(entries)
    {
    }
}
