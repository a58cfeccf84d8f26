/*
 * Checks what lies between the records and the server: outcome codes, addresses, the ciphered JSON
 * envelope and unpacking of gzip data. Addresses and cipher settings are static state, so each
 * test sets what it needs before its first call.
 */
using System.IO.Compression;
using System.Text;
using XemDataFormat;

namespace Records.Tests;

/// <summary>
/// Classes of one xUnit collection do not run side by side, which keeps them from changing
/// RecordHost under each other.
/// </summary>
[Collection(nameof(RecordHost))]
public class LinkTests
{
    [Theory]
    [InlineData(eErrorCode.NONE, 200)]
    [InlineData(eErrorCode.PARSE_ERROR, -99)]
    [InlineData(eErrorCode.NOT_ENOUGH_CURRENCY, -99)]
    public void OutcomeTellsFailureByItsStatus(eErrorCode code, int status) =>
        Assert.Equal((code, status), (new SvError(code).code, new SvError(code).status));

    [Fact]
    public void AddressesAreJoinedAsTheyStand()
    {
        // Nothing adds or removes a slash: one prefix ends without it and the other with it, and
        // the paths fit accordingly.
        UrlApi.PreUrl = "http://game";
        UrlAsset.PreUrl = "http://assets/";

        Assert.Equal("http://game/api/user/weapon/310001", UrlApi.GetUrl(UrlApi.WeaponSet + 310001));
        Assert.Equal("http://assets/event/spring.png", UrlAsset.GetUrl(string.Format(UrlAsset.EventImage, "spring.png")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("sixteen letters!")]
    [InlineData("잉크 방울과 오스트렐")]
    public void CipheredTextComesBack(string text)
    {
        RecordHost.CipherKey = "0123456789abcdef";
        RecordHost.CipherVector = "fedcba9876543210";

        // The second case fills one 16-byte AES block exactly, and the third has letters of
        // several bytes.
        Assert.Equal(text, AsteriskCode.DecryptAES128(AsteriskCode.EncryptAES128(text)!));
        var envelope = Encoding.UTF8.GetString(AsteriskCode.EncryptJson(text));
        // Empty text gets no envelope but the bare mark "EM".
        Assert.Equal(text == "" ? "EM" : text, text == "" ? envelope : AsteriskCode.DecryptJson(envelope));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("""{"body":"not Base64!"}""")]
    [InlineData("{")]
    public void EnvelopeWithoutTextIsEmpty(string envelope) => Assert.Equal("EM", AsteriskCode.DecryptJson(envelope));

    [Fact]
    public void CompressedTextComesBack()
    {
        var text = string.Concat(Enumerable.Range(0, 3000).Select(i => $"line {i}\n"));
        var packed = new MemoryStream();
        // The block must end before ToArray, because disposing the GZipStream writes the last data
        // and the trailer.
        using (var gzip = new GZipStream(packed, CompressionMode.Compress))
        {
            gzip.Write(Encoding.UTF8.GetBytes(text));
        }

        Assert.Equal(text, AsteriskCode.Decompress(packed.ToArray()));
    }
}
