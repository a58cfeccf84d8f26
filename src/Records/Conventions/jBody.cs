namespace XemDataFormat;

/// <summary>Reply of the requests whose reply only needs to arrive, and envelope of ciphered JSON.</summary>
public class jBody
{
    public string? body;

    public jBody()
    {
    }

    public jBody(string body) => this.body = body;
}
