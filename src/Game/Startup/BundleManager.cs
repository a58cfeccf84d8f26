using System.Collections;

namespace SpiltInk;

/// <summary>Fetches the game's downloaded assets before play.</summary>
public class BundleManager : LastingSingleton<BundleManager>
{
    const string Label = "All";

    /// <summary>Nothing is missing any more.</summary>
    public bool bDownloadEnd { get; private set; }

    public bool IsDownloading() => bDownloadEnd;

    public void CheckDownloadSize() => Service.Bundles.GetDownloadSize(Label, size =>
    {
        Log.Info($"download size {size}");
        IntroUIManager.Present?.SetDownloadSize(size);
        bDownloadEnd = size <= 0;
    });

    /// <summary>The download that the player has started: with a bar, and the prologue for a new player.</summary>
    public void IntroDownload()
    {
        Download();
        IntroUIManager.Present?.SetLoadingBar(true);
        StartRoutine(ShowProgress());
        IntroUIManager.Present?.PrologueCheckAndStart();
    }

    /// <summary>Goes on to the game, fetching what little may have come up since.</summary>
    public void Init()
    {
        IntroUIManager.Present?.OpOffBundleDownload(false);
        Download();
    }

    /// <summary>The bundles keep their own address, whatever server the game talks to.</summary>
    public void UpdateDownloadUrl()
    {
    }

    void Download()
    {
        Service.Bundles.Download(Label, isGood =>
        {
            StopAllRoutines();
            var intro = IntroUIManager.Present;
            intro?.SetLoadingBar(false);
            if (isGood)
            {
                bDownloadEnd = true;
                intro?.LoadGameScene();
                return;
            }
            intro?.OpenPopup1Button(LocalizationText.GetText("error_checknetwork"));
            intro?.OpOffBundleDownload(true);
        });
    }

    IEnumerator ShowProgress()
    {
        while (true)
        {
            IntroUIManager.Present?.SetBundleDownloadBar(Service.Bundles.Progress);
            yield return null;
        }
    }
}
