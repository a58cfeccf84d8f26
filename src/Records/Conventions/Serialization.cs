/*
 * Wraps a list or dictionary so that JSON can carry it as one object: the list travels directly,
 * while a dictionary is split into parallel key and value arrays before a write and rebuilt from
 * them after a read.
 */
using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>Lets a whole list travel as one JSON object.</summary>
public class Serialization<T>
{
    public List<T> items;

    [JsonConstructor]
    Serialization() => items = [];

    public Serialization(List<T> list) => items = list;

    public Serialization(T[] array) => items = [.. array];

    public List<T> ToList() => items;
}

/// <summary>Lets a whole dictionary travel as one JSON object.</summary>
public class Serialization<TKey, TValue> : SerializationBase
    where TKey : notnull
{
    public TKey[] keys = [];
    public TValue[] values = [];
    Dictionary<TKey, TValue> items;

    [JsonConstructor]
    Serialization() => items = [];

    public Serialization(Dictionary<TKey, TValue> dictionary) => items = dictionary;

    public Dictionary<TKey, TValue> ToDictionary() => items;

    public override void SerializeString()
    {
        keys = [.. items.Keys];
        values = [.. items.Values];
    }

    public override void DeserializeString()
    {
        // The shorter array decides, so 3 keys with 2 values give 2 pairs.
        var count = Math.Min(keys.Length, values.Length);
        items = new Dictionary<TKey, TValue>(count);
        for (var i = 0; i < count; i++)
        {
            // A repeated key keeps its first value instead of throwing.
            items.TryAdd(keys[i], values[i]);
        }
    }
}
