using System.Text.Json;

namespace SpiltInk;

/// <summary>Logout, deletion and links of the platform's account, and what the platform knows of the player.</summary>
public partial class SingleManager
{
    /// <summary>The device's records go with the logout: first the server must have everything. Who can't wait for that stays.</summary>
    public void LogoutAuto()
    {
        if (!B_PLAY || SvConnectManager.Instance.StopConnect)
        {
            LeavePlatform();
            return;
        }
        var isLeaving = true;
        SendSave((_, _) => CallIn(0, Leave), (_, _) => Stay(), Stay);

        void Leave()
        {
            if (isLeaving)
            {
                // A boss may have been beaten since.
                (SvConnectManager.Instance.IsSettled ? (Action)LeavePlatform : LogoutAuto)();
            }
        }

        void Stay()
        {
            if (isLeaving)
            {
                isLeaving = false;
                MainUIManager.Present?.LogoutFail();
            }
        }
    }

    static void LeavePlatform()
    {
        UserState = eUserState.Loading;
        Service.Platform.Logout();
    }

    public void DeleteMember()
    {
        UserState = eUserState.Loading;
        Service.Platform.DeleteMember();
    }

    public void onLogoutSuccess()
    {
        ForgetPlayer();
        if (MainUIManager.Present is { } screen)
        {
            OpenPopup1Button(LocalizationText.GetText("msg_logout"), LocalizationText.GetText(Global.STR_OK), GameFinishOnly);
            screen.LogoutSucc();
        }
        else if (IntroUIManager.Present is { } intro)
        {
            // The next player starts as on a fresh device, also after a blocked one whose requests were stopped.
            DataHandler.ResetAll();
            SvConnectManager.Instance.StopConnect = false;
            B_LOGIN_FIRST = true;
            intro.SetLoginBtn(true);
        }
    }

    public void onLogoutFailure(PlatformError error)
    {
        if (error.Code == (int)PlatformCode.NotSignedIn)
        {
            onLogoutSuccess();
            return;
        }
        UserState = eUserState.Login;
        OpenPopup1Button($"LogoutFail - {error.Code} : {error.Message}", "OK");
        MainUIManager.Present?.LogoutFail();
    }

    public void onDeleteMemberSuccess()
    {
        ForgetPlayer();
        OpenPopup1Button(LocalizationText.GetText("msg_deletemember"), LocalizationText.GetText(Global.STR_OK), GameFinishOnly);
        MainUIManager.Present?.DeleteMemberSucc();
    }

    public void onDeleteMemberFailure(PlatformError error)
    {
        UserState = eUserState.Login;
        OpenPopup1Button($"DeleteMemberFail - {error.Code} : {error.Message}", "OK");
        MainUIManager.Present?.DeleteMemberFail();
    }

    /// <summary>Wipes the device; the battle that still runs behind the farewell must not write anything back.</summary>
    static void ForgetPlayer()
    {
        (UserID, UserToken, UserState, B_PLAY) = (null, null, eUserState.Logout, false);
        SvConnectManager.Instance.StopConnection();
        DataHandler.DeleteAllData();
    }

    public void GoogleCreateLink() => Service.Platform.CreateLink(SignInKind.Google);

    public void AppleCreateLink() => Service.Platform.CreateLink(SignInKind.Apple);

    /// <summary>Removes every link of the account.</summary>
    public void GoogleDeleteLink()
    {
        foreach (var kind in Service.Platform.Links)
        {
            Log.Info($"GoogleDeleteLink : {kind}");
            CoverCamera.HoldForAnswer();
            Service.Platform.DeleteLink(kind);
        }
    }

    public void onCreateLinkingSuccess()
    {
        CoverCamera.ReleaseForAnswer();
        IsGuest = false;
        SettingManager.Present?.LinkCheck(false);
    }

    public void onCreateLinkingFailure(PlatformError error)
    {
        Log.Warning($"linking failed: {error.Code} {error.Message}");
        if (!TellIfLost(error))
        {
            SettingManager.Present?.OpenAlreadyLinkId();
        }
        CoverCamera.ReleaseForAnswer();
    }

    public void onCreateLinkingCancel() => CoverCamera.ReleaseForAnswer();

    public void onDeleteLinkingSuccess()
    {
        CheckLoginTypeGameScene();
        MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("setting_deletegooglelinksucess"));
        CoverCamera.ReleaseForAnswer();
    }

    public void onDeleteLinkingFailure(PlatformError error)
    {
        MainUIManager.Present?.OpenPopup1Button($"{error.Code} : {error.Message}");
        Log.Info($"linked accounts: {string.Join(", ", Service.Platform.Links)}");
        CoverCamera.ReleaseForAnswer();
    }

    /// <summary>Hands the player's summary to the platform.</summary>
    public void SetUserData()
    {
        if (DataHandler.PlayData is { } player)
        {
            Service.Platform.SetUserData(JsonSerializer.Serialize(new
            {
                player.playerName,
                appVersion = Global.AppVersion(),
                appVersionBuild = Global.AppVersionBuild(),
                player.peerage,
                player.awake,
                player.clearArea,
                player.clearStage,
                player.gachaWeaponLevel,
                player.gachaCostumeLevel,
                player.gachaComradeLevel,
                maxWeapon = DataHandler.GetBestWeaponID(),
                maxCostume = DataHandler.GetBestCostumeID(),
            }));
        }
    }
}
