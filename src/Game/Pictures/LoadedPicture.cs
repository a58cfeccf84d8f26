namespace SpiltInk;

/// <summary>A picture that is loaded for some images: a new request gives the old one back, and one that is no longer wanted never shows.</summary>
public sealed class LoadedPicture
{
    AssetHandle<Sprite>? handle;

    /// <summary>Shows the picture as soon as it is loaded; until then the images keep what they have.</summary>
    public void Load(string? address, params Image[] images)
    {
        Release();
        if (string.IsNullOrEmpty(address))
        {
            return;
        }
        handle = Assets.Load<Sprite>(address, loaded =>
        {
            foreach (var image in images)
            {
                image.Sprite = loaded.Result;
                image.Enabled = loaded.IsValid;
            }
        });
    }

    public void Release()
    {
        handle?.Release();
        handle = null;
    }
}
