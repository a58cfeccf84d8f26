using System.Globalization;

namespace SpiltInk;

/// <summary>
/// All assets come with the game, so there is nothing to fetch but what the server asks for to try out downloads.
/// </summary>
public sealed class DesktopBundles : IAssetBundles
{
    const string File = "platform";

    Transfer? download;

    public float Progress => download?.Progress ?? 0;

    public void GetDownloadSize(string label, Action<long> answer) =>
        Transfer.Start(new HttpRequestMessage(HttpMethod.Head, AddressOf(label)), reply =>
        {
            // Without an answer the download itself will find out.
            var isHere = reply.Status != ResCode.SUCCESS || (Storage.Saves.Load(File, label) is { } kept && SizeIn(kept) == reply.Length);
            answer(isHere ? 0 : reply.Length);
        });

    public void Download(string label, Action<bool> done) =>
        download = Transfer.Get(AddressOf(label), reply =>
        {
            var isGood = reply.Status == ResCode.SUCCESS && reply.Body.Length == reply.Length;
            if (isGood)
            {
                Storage.Saves.Store(File, label, BitConverter.GetBytes(reply.Length));
            }
            done(isGood);
        });

    static string AddressOf(string label) => UrlAsset.GetUrl(string.Create(CultureInfo.InvariantCulture, $"bundle/{label}"));

    static long SizeIn(byte[] kept) => BitConverter.ToInt64(kept);
}
