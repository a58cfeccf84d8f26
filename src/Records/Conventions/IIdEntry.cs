namespace XemDataFormat;

/// <summary>An entry of an id-keyed collection.</summary>
public interface IIdEntry
{
    /// <summary>Key of the entry in its collection.</summary>
    int Id { get; }
}
