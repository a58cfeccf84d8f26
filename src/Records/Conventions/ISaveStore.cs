namespace XemDataFormat;

/// <summary>Keeps records under keys in save files; what it keeps is opaque to it.</summary>
public interface ISaveStore
{
    /// <summary>Keeps the record under the key, replacing what the key held. The bytes are only lent.</summary>
    void Store(string file, string key, ReadOnlySpan<byte> record);

    /// <summary>What <see cref="Store"/> kept under the key; null when there is nothing.</summary>
    byte[]? Load(string file, string key);
}
