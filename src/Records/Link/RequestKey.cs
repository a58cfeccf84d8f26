namespace XemDataFormat;

/// <summary>The name that a request keeps in all its repetitions, so that the server does only once what it asks for.</summary>
public static class RequestKey
{
    public const string Header = "Idempotency-Key";

    public static string New() => Guid.NewGuid().ToString("N");
}
