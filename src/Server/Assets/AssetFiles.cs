using System.Net.Mime;
using System.Security.Cryptography;

namespace SpiltInk.Server;

/// <summary>The files behind the asset address: texts, event pictures and the download before the first start.</summary>
internal sealed class AssetFiles(ServerOptions options, TextFiles texts)
{
    /// <summary>Where the asset address begins.</summary>
    public const string Root = "/assets/";

    /// <summary>The download that the game makes before it starts. Its length is asked for with HEAD.</summary>
    public const string Download = "bundle/All";

    const int Steps = 50;
    static readonly string EventFolder = string.Format(CultureInfo.InvariantCulture, UrlAsset.EventImage, "");

    readonly string pictures = Path.Combine(options.ContentFolder, "events");

    /// <summary>Answers a request for the file; false when there is none of the name.</summary>
    public async Task<bool> Send(HttpContext http, string name)
    {
        switch (name)
        {
            case UrlAsset.Localize:
                await Send(http, MediaTypeNames.Application.Xml, texts.Localization);
                return true;
            case UrlAsset.BanWord:
                await Send(http, MediaTypeNames.Application.Xml, texts.BanWords);
                return true;
            case UrlAsset.ImageList:
                await Send(http, MediaTypeNames.Application.Json, RecordJson.Write(ListPictures()));
                return true;
            case Download:
                await SendDownload(http);
                return true;
            default:
                return name.StartsWith(EventFolder, StringComparison.Ordinal) && await SendPicture(http, name[EventFolder.Length..]);
        }
    }

    static Task Send(HttpContext http, string type, byte[] file)
    {
        http.Response.ContentType = type;
        http.Response.ContentLength = file.Length;
        return HttpMethods.IsHead(http.Request.Method) ? Task.CompletedTask : http.Response.Body.WriteAsync(file).AsTask();
    }

    ABInfoList ListPictures() => new()
    {
        AssetVersion = 1,
        items = [.. Pictures().Select(file => new ABInfo
        {
            Name = file.Name,
            HashVersion = Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file.FullName)), 0, 8),
            Size = file.Length,
        })],
    };

    /// <summary>Only names that the folder lists are served, so that no name can lead out of it.</summary>
    async Task<bool> SendPicture(HttpContext http, string name)
    {
        if (Pictures().FirstOrDefault(file => file.Name == name) is not { } picture)
        {
            return false;
        }

        await Send(http, MediaTypeNames.Application.Octet, await File.ReadAllBytesAsync(picture.FullName));
        return true;
    }

    IEnumerable<FileInfo> Pictures() =>
        Directory.Exists(pictures) ? new DirectoryInfo(pictures).EnumerateFiles() : [];

    /// <summary>Sends as many bytes as the settings ask for, spread evenly over the time they ask for.</summary>
    async Task SendDownload(HttpContext http)
    {
        http.Response.ContentType = MediaTypeNames.Application.Octet;
        http.Response.ContentLength = options.DownloadSize;
        if (HttpMethods.IsHead(http.Request.Method) || options.DownloadSize == 0)
        {
            return;
        }

        for (var step = 0; step < Steps; step++)
        {
            var (from, to) = ((long)options.DownloadSize * step / Steps, (long)options.DownloadSize * (step + 1) / Steps);
            await http.Response.Body.WriteAsync(new byte[to - from], http.RequestAborted);
            await http.Response.Body.FlushAsync(http.RequestAborted);
            await Task.Delay(options.DownloadTime / Steps, http.RequestAborted);
        }
    }
}
