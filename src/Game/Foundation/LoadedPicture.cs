namespace SpiltInk;

/// <summary>A place for one loaded picture: a new request gives the old one back, and one that is no longer wanted never shows.</summary>
public sealed class LoadedPicture
{
    AssetHandle<Sprite>? handle;

    /// <summary>Shows the picture as soon as it is loaded; nothing is shown for an empty address.</summary>
    public void Load(string? address, Action<Sprite> show)
    {
        Release();
        if (!string.IsNullOrEmpty(address))
        {
            handle = Assets.Load<Sprite>(address, loaded =>
            {
                if (loaded.Result is { } picture)
                {
                    show(picture);
                }
            });
        }
    }

    public void Release()
    {
        handle?.Release();
        handle = null;
    }
}
