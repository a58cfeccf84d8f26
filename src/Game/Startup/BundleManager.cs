namespace SpiltInk;

/// <summary>Fetches the game's downloaded assets before play.</summary>
public class BundleManager : LastingSingleton<BundleManager>
{
    public void CheckDownloadSize()
    {
    }

    public void IntroDownload()
    {
    }

    public void Init()
    {
    }
}
