using System.Diagnostics.CodeAnalysis;

namespace XemDataFormat;

/// <summary>The properties of a room or of a player in it. One that is missing, or has another form than is asked for, reads as nothing.</summary>
public sealed class RoomProperties
{
    readonly Dictionary<string, RoomProperty> properties = [];

    public RoomProperties(params IEnumerable<RoomProperty> properties) => Set(properties);

    public RoomProperty[] All => [.. properties.Values];

    public void Set(IEnumerable<RoomProperty> changes)
    {
        foreach (var change in changes)
        {
            properties[change.key] = change;
        }
    }

    public void Remove(IEnumerable<string> keys)
    {
        foreach (var key in keys)
        {
            properties.Remove(key);
        }
    }

    public bool TryGet(string key, [NotNullWhen(true)] out RoomProperty? property) => properties.TryGetValue(key, out property);

    public int Number(string key) => Find(key)?.number ?? 0;

    public bool Flag(string key) => Find(key)?.flag ?? false;

    public string Text(string key) => Find(key)?.text ?? "";

    public Vector3? Place(string key) => Find(key)?.place is [var x, var y, var z] ? new Vector3(x, y, z) : null;

    public BigInteger Big(string key) => Find(key)?.big is { } bytes ? new BigInteger(bytes) : 0;

    RoomProperty? Find(string key) => properties.GetValueOrDefault(key);
}
