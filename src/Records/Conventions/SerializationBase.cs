using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>Base of the records that convert values around their JSON and save-file forms.</summary>
/// <remarks>
/// JSON carries a record's public fields under their own names, but no big integers, date-times or dictionaries.
/// Such a value travels in a twin field with a leading underscore (<c>gold</c> in <c>_gold</c>), which holds text only
/// between <see cref="SerializeString"/> and the next read. Override both conversions with the helpers of <see cref="Twin"/>.
/// </remarks>
public class SerializationBase : IJsonOnSerializing, IJsonOnDeserialized
{
    /// <summary>Called by the JSON writer just before it writes the record.</summary>
    public virtual void OnBeforeSerialize() => SerializeString();

    /// <summary>Called by the JSON reader just after it has read the record.</summary>
    public virtual void OnAfterDeserialize() => DeserializeString();

    /// <summary>Fills the twin fields from the values.</summary>
    public virtual void SerializeString()
    {
    }

    /// <summary>Fills the values from the twin fields; runs once after each read.</summary>
    public virtual void DeserializeString()
    {
    }

    void IJsonOnSerializing.OnSerializing() => OnBeforeSerialize();

    void IJsonOnDeserialized.OnDeserialized() => OnAfterDeserialize();
}
