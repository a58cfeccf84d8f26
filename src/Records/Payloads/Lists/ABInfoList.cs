namespace XemDataFormat;

/// <summary>The event images that the asset host offers.</summary>
public class ABInfoList
{
    public int AssetVersion;
    public ABInfo[] items = [];
}

/// <summary>An event image: its file name, version and size in bytes.</summary>
public class ABInfo
{
    public int Type;
    public string Name = "";
    public string HashVersion = "";
    public long Size;

    /// <summary>Whether the name may be used in a path: a plain file name and nothing else.</summary>
    public bool HasPlainName => Name.Length > 0 && Name.IndexOfAny(['/', '\\', ':', '\0']) < 0 && !Name.Contains("..");
}
