namespace SpiltInk;

/// <summary>The start screen: texts, version and maintenance are checked before anybody logs in.</summary>
public partial class IntroUIManager : Singleton<IntroUIManager>
{
    public void ResultAppStatus(eAppStatus status)
    {
    }

    public void OpenInspectPopup(DateTime start, DateTime end)
    {
    }

    /// <summary>Offers the login: its buttons on a new device, else the tap that starts the game.</summary>
    public void SetLoginBtn(bool bfirst)
    {
    }

    public void OpenPopup1Button(string strmsg, string stryes = "", Action? actionyes = null, bool bclose = true)
    {
    }

    public void OpenPopup2Button(string strmsg, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true)
    {
    }

    public void OpenPopup2ButtonNotice(string strmsg, string strnotice, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true)
    {
    }

    public void OpenToast(string strmsg, float ftime)
    {
    }

    public void SetDownloadSize(long size)
    {
    }

    public void OpOffBundleDownload(bool on)
    {
    }

    public void SetBundleDownloadBar(float value)
    {
    }

    public void SetLoadingBar(bool on)
    {
    }

    public void UpdateLoadingBar(float value)
    {
    }
}
