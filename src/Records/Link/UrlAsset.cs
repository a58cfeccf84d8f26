namespace XemDataFormat;

/// <summary>Paths of the asset host.</summary>
public static class UrlAsset
{
    public const string Localize = "Localization.xml";
    public const string BanWord = "BanWord.xml";
    public const string ImageList = "ImgList.txt";

    /// <summary>{0} is a name from the image list.</summary>
    public const string EventImage = "event/{0}";

    /// <summary>Base address, with a trailing "/".</summary>
    public static string PreUrl
    {
        get => RecordHost.AssetAddress;
        set => RecordHost.AssetAddress = value;
    }

    public static string GetUrl(string path) => PreUrl + path;
}
