namespace SpiltInk;

/// <summary>Login on the platform that sells the game.</summary>
public partial class SingleManager
{
    static bool B_INIT_SDK { get; set; }

    /// <summary>Starts the services once; on a later visit of the start screen they run already.</summary>
    public void InitializeSDK()
    {
        if (B_INIT_SDK)
        {
            return;
        }
        B_INIT_SDK = true;
        Log.Info("Initialize SDK");
        Service.Attribution.Start(Service.AttributionKey, this);
        AdsMgr.Instance.Init();
    }

    public void FinalizeSDK()
    {
        if (B_INIT_SDK)
        {
            B_INIT_SDK = false;
            Service.Attribution.Stop();
        }
    }

    /// <summary>On the start screen: offers the first login, or the tap that starts the game.</summary>
    public void CheckLoginType()
    {
        if (B_INIT_SDK && IntroUIManager.Present is { } screen)
        {
            B_LOGIN_FIRST = !Storage.Saves.Get(Global.SAVE_Login, false) || Service.Platform.LastLogin == SignInKind.None;
            screen.SetLoginBtn(B_LOGIN_FIRST);
        }
    }

    /// <summary>In the game: tells the settings whether the account is a guest's.</summary>
    public void CheckLoginTypeGameScene()
    {
        if (B_INIT_SDK && SettingManager.Present is { } settings)
        {
            IsGuest = Service.Platform.LastLogin == SignInKind.Guest;
            settings.LinkCheck(IsGuest);
        }
    }

    public void LoginAuto()
    {
        var kind = Service.Platform.LastLogin;
        Log.Info($"LoginAuto : {kind}");
        if (kind == SignInKind.None)
        {
            B_LOGIN_FIRST = true;
            UserState = eUserState.Loading;
            Service.Platform.Login(SignInKind.Guest);
            return;
        }
        Login(kind, eUserState.Loading);
    }

    public void LoginGuest() => Login(SignInKind.Guest, eUserState.Loading);

    public void LoginGoogle() => Login(SignInKind.Google, eUserState.Loading);

    public void LoginApple() => Login(SignInKind.Apple, eUserState.Loading);

    public void LoginFacebook() => Login(SignInKind.Facebook, eUserState.Loading);

    public void LoginTwitter() => Login(SignInKind.Twitter, eUserState.Loading);

    /// <summary>Logs in again behind the running game; on a device without an earlier login there is nobody to log in.</summary>
    public void LoginRefresh()
    {
        var kind = Service.Platform.LastLogin;
        Log.Info($"LoginRefresh : {kind}");
        if (kind != SignInKind.None)
        {
            Login(kind, eUserState.Refreshing);
        }
    }

    static void Login(SignInKind kind, eUserState state)
    {
        UserState = state;
        switch (kind)
        {
            case SignInKind.Google:
                AnalyticsMgr.EventTryLoginGoogle();
                break;
            case SignInKind.Apple:
                AnalyticsMgr.EventTryLoginApple();
                break;
            case SignInKind.Guest:
                AnalyticsMgr.EventTryLoginGuest();
                break;
        }
        Service.Platform.Login(kind);
    }

    public void onLoginSuccess(Member user)
    {
        if (B_LOGIN_FIRST)
        {
            // The platform now knows how the player enters, and the second login is like all later ones.
            B_LOGIN_FIRST = false;
            LoginAuto();
            return;
        }
        Storage.Saves.Set(Global.SAVE_Login, true);
        (UserID, UserToken, UserState) = (user.id, user.token, eUserState.Login);
        AnalyticsMgr.EventCheckUserID(user.id);
        if (IntroUIManager.Present is { } intro)
        {
            intro.LoginSuccess();
            Welcome(intro);
        }
        else
        {
            MainUIManager.Present?.LoginSuccFail();
        }
        foreach (var kind in Enum.GetValues<PushKind>())
        {
            Service.Platform.SetPush(kind, true);
        }
    }

    static void Welcome(IntroUIManager intro)
    {
        const float seconds = 2;
        switch (Service.Platform.LastLogin)
        {
            case SignInKind.Google:
                intro.OpenToast(LocalizationText.GetText("loginsucc_google"), seconds);
                AnalyticsMgr.EventFinishLoginGoogle();
                break;
            case SignInKind.Apple:
                intro.OpenToast(LocalizationText.GetText("loginsucc_apple"), seconds);
                AnalyticsMgr.EventFinishLoginApple();
                break;
            case SignInKind.Guest:
                intro.OpenToast(LocalizationText.GetText("loginsucc_guest"), seconds);
                AnalyticsMgr.EventFinishLoginGuest();
                break;
        }
    }

    public void onLoginFailure(PlatformError error)
    {
        Log.Warning($"login failed: {error.Code} {error.Message}");

        // A login behind the running game may fail: the old token is still good.
        UserState = UserState == eUserState.Loading ? eUserState.Logout : eUserState.Login;
        var isBlocked = error.Code == (int)PlatformCode.Blocked;
        if (error.IsNoWay)
        {
            B_LOGIN_FIRST = true;
            OpenPopup1ButtonOnce(LocalizationText.GetText("service_gone"), LocalizationText.GetText(Global.STR_OK));
        }
        if (IntroUIManager.Present is { } intro)
        {
            intro.LoginFail(B_LOGIN_FIRST, isBlocked, error.Message);
            if (error.Code == (int)PlatformCode.TooManyTries)
            {
                // Others at his address were faster.
                OpenPopup1ButtonOnce(LocalizationText.GetText("service_later"), LocalizationText.GetText(Global.STR_OK));
            }
            TellIfLost(error);
            return;
        }
        MainUIManager.Present?.LoginSuccFail();
        if (isBlocked)
        {
            TellBlocked(error.Message);
        }
    }

    /// <summary>Ends the game of a blocked account, with the platform's reason if it gives one.</summary>
    public static void TellBlocked(string reason) =>
        OpenPopup1Button($"{LocalizationText.GetText("error_block")}\n{reason}".TrimEnd(), LocalizationText.GetText("all_quitdo"), GameFinishOnly);

    public void onLoginCancel()
    {
        UserState = eUserState.Logout;
        if (IntroUIManager.Present is { } intro)
        {
            intro.LoginFail(B_LOGIN_FIRST, false, "");
        }
        else
        {
            MainUIManager.Present?.LoginSuccFail();
        }
    }
}
