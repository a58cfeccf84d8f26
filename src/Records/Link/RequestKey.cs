namespace XemDataFormat;

/// <summary>The name that a request keeps in all its repetitions, so that the server does only once what it asks for.</summary>
public static class RequestKey
{
    public const string Header = "Idempotency-Key";

    /// <summary>
    /// Stands beside the key, whatever its value, when the player no longer waits: an answer is still wanted, but what
    /// hasn't been done by then shall never be done.
    /// </summary>
    public const string LateHeader = "Idempotency-Late";

    public static string New() => Guid.NewGuid().ToString("N");
}
