namespace XemDataFormat;

/// <summary>Keeps records under keys in save files.</summary>
public interface ISaveStore
{
    bool Has(string file, string key);

    /// <summary>Keeps the record under the key, replacing what the key held.</summary>
    void Store(string file, string key, object record);

    /// <summary>The record under the key, or null when there is none that can be read.</summary>
    T? Load<T>(string file, string key)
        where T : class;

    void Delete(string file, string key);
}
