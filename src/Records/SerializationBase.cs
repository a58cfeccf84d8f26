namespace XemDataFormat;

/// <summary>Base of the records that convert values around their JSON and save-file forms.</summary>
public class SerializationBase
{
    public virtual void OnBeforeSerialize() => SerializeString();

    public virtual void OnAfterDeserialize() => DeserializeString();

    public virtual void SerializeString()
    {
    }

    public virtual void DeserializeString()
    {
    }
}
