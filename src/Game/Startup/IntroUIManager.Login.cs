/*
 * Leads from the offered login to the game server's reply. SetLoginBtn shows either the buttons or
 * the tap to start, and each choice passes its own SingleManager call to Login, which hides both
 * and lets the message pulse. The outcome comes in through LoginSuccess, which posts the user
 * token with SendLogin, or through LoginFail, which offers the login again unless the player is
 * blocked. Login takes hold of CoverCamera, and both outcomes release it.
 */
namespace SpiltInk;

/// <summary>The login: its buttons, and what becomes of it.</summary>
public partial class IntroUIManager
{
    [Scene] readonly SceneObject goStart = null!;
    [Scene] readonly SceneObject goPpLogin = null!;
    [Scene] readonly SceneObject goBtnLoginGoogle = null!;
    [Scene] readonly SceneObject goBtnLoginApple = null!;
    [Scene] readonly SceneObject goBtnLoginGuest = null!;
    [Scene] readonly Text txtLoginT = null!;
    [Scene] readonly Graphic imgTouchToStart = null!;

    Sequence? msgSequence;

    /// <summary>Offers the login: its buttons on a new device, else the tap that starts the game.</summary>
    public void SetLoginBtn(bool bfirst)
    {
        goPpLogin.SetActive(bfirst);
        goStart.SetActive(!bfirst);
        if (bfirst)
        {
            goBtnLoginGoogle.SetActive(true);
            goBtnLoginApple.SetActive(false);
            goBtnLoginGuest.SetActive(true);
            txtLoginT.Value = LocalizationText.GetText("all_login");
        }
        else
        {
            // A failed login can bring this branch round again, so the earlier fade is killed
            // before a new one starts on the same image.
            Tweens.Kill(imgTouchToStart);
            FadeImage(imgTouchToStart).For(imgTouchToStart);
        }
    }

    public void NextScene() => Login(SingleManager.Instance.LoginAuto);

    public void LoginGuest() => Login(SingleManager.Instance.LoginGuest);

    public void LoginGoogle() => Login(SingleManager.Instance.LoginGoogle);

    public void LoginApple() => Login(SingleManager.Instance.LoginApple);

    public void LoginFacebook() => Login(SingleManager.Instance.LoginFacebook);

    public void LoginTwitter() => Login(SingleManager.Instance.LoginTwitter);

    public void OpenPpLogin() => goPpLogin.SetActive(true);

    public void LoginFail(bool bfirst, bool bblocked, string strmsg)
    {
        txtMessage.Value = "";
        EndBlinking();
        // A blocked player gets only the notice: Login has hidden the buttons and the tap, and
        // they stay hidden.
        if (bblocked)
        {
            SingleManager.TellBlocked(strmsg);
        }
        else
        {
            SetLoginBtn(bfirst);
        }
        CoverCamera.CoverRelease();
    }

    public void LoginSuccess()
    {
        Log.Info("LoginSuccess");
        goStart.SetActive(false);
        SendLogin();
        CoverCamera.CoverRelease();
    }

    void Login(Action login)
    {
        CoverCamera.CoverHold();
        goStart.SetActive(false);
        goPpLogin.SetActive(false);
        txtMessage.Value = LocalizationText.GetText("msg_loginnow");
        // Ends the old sequence before the field is overwritten; otherwise nothing could kill it
        // any more and two fades would work on one text.
        EndBlinking();
        msgSequence = FadeImage(txtMessage);
        login();
    }

    void SendLogin()
    {
        txtMessage.Value = LocalizationText.GetText("msg_loginnow");
        // A failure offers SendLogin itself again, so a retry repeats only this post and not the
        // platform's login.
        SvConnectManager.Instance.RequestSvPost<pLoginReturn, pLoginData>(
            true,
            2,
            UrlApi.GetUrl(UrlApi.Login),
            ActionLogin,
            (_, _) => OfferRetry(SendLogin),
            new pLoginData(SingleManager.UserToken ?? ""),
            bdatasave: false,
            blogin: false);
    }

    void EndBlinking()
    {
        msgSequence?.Kill();
        msgSequence = null;
        // A fade killed halfway leaves the text partly transparent, so full alpha is put back by
        // hand.
        txtMessage.Alpha = 1;
    }
}
