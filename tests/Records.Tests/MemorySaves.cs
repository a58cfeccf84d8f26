/*
 * Keeps records in a dictionary by file and key; Store copies the span, and Load hands out the
 * stored array itself, or null for an unknown key.
 */
using XemDataFormat;

namespace Records.Tests;

/// <summary>Save files in memory.</summary>
internal sealed class MemorySaves : ISaveStore
{
    public Dictionary<(string File, string Key), byte[]> Entries { get; } = [];

    public void Store(string file, string key, ReadOnlySpan<byte> record) => Entries[(file, key)] = record.ToArray();

    public byte[]? Load(string file, string key) => Entries.GetValueOrDefault((file, key));
}
