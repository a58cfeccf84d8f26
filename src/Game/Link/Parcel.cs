namespace SpiltInk;

/// <summary>What a request sends, unchanged with each try: its record, and the key by which the server knows a repetition.</summary>
sealed record Parcel(string Key, object? Record, byte[]? Body)
{
    /// <summary>The record as it is now: it may change while the request waits.</summary>
    public static Parcel Of(SvRequest request) => new(
        request.Key ?? RequestKey.New(),
        request.Record,
        request.Record == null ? null : request.Record as byte[] ?? AsteriskCode.EncodeJson(request.Record));
}
