/*
 * Brings up the start screen and fetches the text sheet on which the later steps rest. Started
 * sets up sound, clock and services and then requests the sheet; ActionLocalize reads it, looks up
 * the download size and hands over to CheckVersion. The ban words arrive later, after the app
 * status has passed, and are read in the same way. Either sheet, if missing or unreadable, ends in
 * a notice with no retry.
 */
namespace SpiltInk;

/// <summary>The start screen: texts, version and maintenance are checked before anybody logs in.</summary>
public partial class IntroUIManager : StartScreen<IntroUIManager>
{
    const string Loading = "\u2026    N  O  W      L  O  A  D  I  N  G    \u2026";

    /// <summary>Said when not even the texts could be had, so it is in no text sheet.</summary>
    const string NoServer = "Failed to connect to server. Please restart the game.\nIf the same problem repeats, please check the network connection.";

    [Scene] readonly Text txtVersion = null!;
    [Scene] readonly Text txtMessage = null!;
    [Scene] readonly Camera mainCamera = null!;
    [Scene] readonly ParticleSystem psIntroParticle = null!;
    [Scene] readonly PrologueUI prologueUI = null!;

    protected override void Created()
    {
        goStart.SetActive(false);
        goPpLogin.SetActive(false);
        SingleManager.Instance.Init();
        AnalyticsMgr.Init();
    }

    protected override void Started()
    {
        SoundPool.SetVolumes(Storage.Saves.Get(Global.SAVE_BGMSound, 0f), Storage.Saves.Get(Global.SAVE_EffectSound, 0f));
        TouchViewer.Present?.SetCamera(mainCamera);
        txtVersion.Value = Global.AppVersion();
        AnalyticsMgr.EventOpenApp();
        SingleManager.Instance.InitializeSDK();
        SvConnectManager.Instance.Init();
        // The device's clock serves only until ActionCheckVer sets the server's time.
        TimeUtils.SetNetworkTime(Time.Device().ToUniversalTime(), false);
        txtMessage.Value = Loading;
        SvConnectManager.Instance.RequestSvString(true, 2, UrlAsset.GetUrl(UrlAsset.Localize), ActionLocalize, ActionLocalizeFail);
    }

    void ActionLocalize(string text)
    {
        // The texts must be read first, since PrepareDownload and CheckVersion look theirs up at
        // once.
        if (!TryRead(text, LocalizationText.CreateContent))
        {
            ActionLocalizeFail(new SvError(eErrorCode.NULL_OR_EMPTY));
            return;
        }
        BundleManager.Instance.CheckDownloadSize();
        PrepareDownload();
        CheckVersion();
    }

    void ActionLocalizeFail(SvError error)
    {
        Log.Warning("LocalizationText load fail.");
        // Message and button are fixed English, because no text sheet can be counted on here.
        OpenPopup1Button(NoServer, "OK", SingleManager.GameFinishOnly);
    }

    void ActionBanWord(string text)
    {
        // Nothing follows a good read: the login was started before this request and does not wait
        // for it.
        if (!TryRead(text, BanWordFilter.CreateContent))
        {
            ActionBanWordFail(new SvError(eErrorCode.NULL_OR_EMPTY));
        }
    }

    void ActionBanWordFail(SvError error)
    {
        Log.Warning("BanWord load fail.");
        OpenPopup1Button(NoServer, "OK", SingleManager.GameFinishOnly);
    }

    /// <summary>A sheet that does not parse is as good as none.</summary>
    static bool TryRead(string sheet, Action<string> read)
    {
        // An empty sheet gives false without a call to read. Only XmlException counts as
        // unreadable; another exception from read goes on to the caller.
        try
        {
            if (sheet.Length > 0)
            {
                read(sheet);
                return true;
            }
        }
        catch (System.Xml.XmlException error)
        {
            Log.Warning(error.Message);
        }
        return false;
    }
}
