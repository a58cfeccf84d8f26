namespace SpiltInk;

/// <summary>What a request sends, unchanged with each try: its record, and the key by which the server knows a repetition.</summary>
sealed record Parcel(string Key, object? Record, byte[]? Body);
