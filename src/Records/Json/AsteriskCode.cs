using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace XemDataFormat;

/// <summary>Codec between records and the bytes that travel to and from the game server.</summary>
/// <remarks>
/// The text cipher needs <see cref="RecordHost.CipherKey"/> and <see cref="RecordHost.CipherVector"/>, which are
/// settings of the build; without them its operations fail as described at each.
/// </remarks>
public static class AsteriskCode
{
    public const string STR_EMPTY = "EM";
    public static readonly byte[] BYTE_EMPTY = Encoding.UTF8.GetBytes(STR_EMPTY);

    /// <summary>The record as compact JSON in UTF-8.</summary>
    public static byte[] EncodeJson(object obj) => RecordJson.Write(obj);

    public static object? DecodeJson(string contents, Type type) => RecordJson.Read(contents, type);

    public static T? DecodeJson<T>(string contents)
        where T : class => RecordJson.Read<T>(contents);

    /// <summary>The same for text that is still in UTF-8.</summary>
    public static T? DecodeJson<T>(byte[] contents)
        where T : class => RecordJson.Read<T>(contents);

    /// <summary>Base64 of the ciphered text; null when it fails.</summary>
    public static string? EncryptAES128(string plain) =>
        EncryptAES128Byte(plain) is { } bytes ? Convert.ToBase64String(bytes) : null;

    /// <summary>The ciphered text; null when it fails.</summary>
    public static byte[]? EncryptAES128Byte(string plain) =>
        OrNull(nameof(EncryptAES128), cipher => cipher.EncryptCbc(Encoding.UTF8.GetBytes(plain), cipher.IV));

    /// <summary>The text that Base64 cipher text holds; null when it fails.</summary>
    public static string? DecryptAES128(string encrypt) =>
        DecryptAES128Byte(encrypt) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    /// <summary>The bytes that Base64 cipher text holds; null when it fails.</summary>
    public static byte[]? DecryptAES128Byte(string encrypt) =>
        OrNull(nameof(DecryptAES128), cipher => cipher.DecryptCbc(Convert.FromBase64String(encrypt), cipher.IV));

    /// <summary>Envelope that holds the JSON text ciphered; <see cref="BYTE_EMPTY"/> when there is nothing to hold.</summary>
    public static byte[] EncryptJson(string jsontext)
    {
        var body = string.IsNullOrEmpty(jsontext) ? null : EncryptAES128(jsontext);
        return string.IsNullOrEmpty(body) ? BYTE_EMPTY : EncodeJson(new jBody(body));
    }

    /// <summary>The JSON text that an envelope holds; <see cref="STR_EMPTY"/> when it holds none.</summary>
    public static string DecryptJson(string jsontext)
    {
        if (string.IsNullOrEmpty(jsontext))
        {
            return STR_EMPTY;
        }

        try
        {
            var body = DecodeJson<jBody>(jsontext)?.body;
            var plain = string.IsNullOrEmpty(body) ? null : DecryptAES128(body);
            return string.IsNullOrEmpty(plain) ? STR_EMPTY : plain;
        }
        catch (RecordFormatException error)
        {
            RecordHost.Warn($"DecryptJ: {error.StackTrace}");
            return STR_EMPTY;
        }
    }

    /// <summary>Reserved for a compressed envelope; writes nothing yet.</summary>
    public static byte[] CompEncryptJson(object obj)
    {
        EncodeJson(obj);
        return BYTE_EMPTY;
    }

    /// <summary>The UTF-8 text in gzip data.</summary>
    public static string Decompress(byte[] contents)
    {
        using var plain = new MemoryStream();
        Decompress(plain, contents);
        return Encoding.UTF8.GetString(plain.GetBuffer(), 0, (int)plain.Length);
    }

    public static void Decompress(Stream stream, byte[] compressedData)
    {
        using var gzip = new GZipStream(new MemoryStream(compressedData), CompressionMode.Decompress);
        gzip.CopyTo(stream);
    }

    static byte[]? OrNull(string operation, Func<Aes, byte[]> convert)
    {
        try
        {
            using var cipher = Aes.Create();
            cipher.Key = Encoding.UTF8.GetBytes(RecordHost.CipherKey);
            cipher.IV = Encoding.UTF8.GetBytes(RecordHost.CipherVector);
            return convert(cipher);
        }
        catch (Exception error) when (error is CryptographicException or FormatException or ArgumentException)
        {
            RecordHost.Warn($"{operation}: {error.StackTrace}");
            return null;
        }
    }
}
