namespace SpiltInk;

/// <summary>A new player's name: checked here, then free at the server, then stored there.</summary>
public partial class IntroUIManager
{
    const int ShortestName = 2;
    const int LongestName = 10;

    [Scene] readonly SceneObject goPnName = null!;
    [Scene] readonly Button btnNameCheck = null!;
    [Scene] readonly Button btnNameStart = null!;
    [Scene] readonly Toggle tglNameTerms = null!;
    [Scene] readonly Toggle tglNamePrivacy = null!;
    [Scene] readonly InputField inputName = null!;
    [Scene] readonly Text txtNameHelp1 = null!;
    [Scene] readonly Text txtNameHelp2 = null!;

    /// <summary>A request is under way.</summary>
    bool bChecking;

    /// <summary>The name in the field is free.</summary>
    bool bNameChecked;

    /// <summary>The text that says why a name can't be had; none for a good one.</summary>
    public static string? FaultOf(string name) => name switch
    {
        "" => "namemsg_input",
        { Length: < ShortestName } => "namemsg_short",
        { Length: > LongestName } => "namemsg_long",
        _ when !Global.IsAvailName(name) => "namemsg_invalid",
        _ when BanWordFilter.ContainBanWord(name) => "namemsg_banword",
        _ => null,
    };

    /// <summary>The text for a name that the server refused; none when it failed for another reason.</summary>
    public static string? FaultOf(SvError error) => error.code switch
    {
        eErrorCode.DUPLICATED_NAME or eErrorCode.DUPLICATED_NAME_UPDATE => "namemsg_duplicate",
        eErrorCode.FORBIDDEN_NAME => "namemsg_invalid",
        _ => null,
    };

    /// <summary>Tells how long a name may be.</summary>
    public static string NameRule() => FormatString.Text("setname_con2", ShortestName, LongestName);

    public void OpenPlayerName()
    {
        goPnName.SetActive(true);
        inputName.Value = "";
        (tglNameTerms.IsOn, tglNamePrivacy.IsOn) = (false, false);
        (bNameChecked, btnNameCheck.Interactable) = (false, false);
        SetBtnNameStart();
        txtNameHelp1.Value = LocalizationText.GetText("namemsg_input");
        txtNameHelp2.Value = NameRule();
    }

    public void PlayerNameEntered()
    {
        txtNameHelp1.Value = LocalizationText.GetText("namemsg_check");
        (bNameChecked, btnNameCheck.Interactable) = (false, true);
        SetBtnNameStart();
    }

    public void SetBtnNameStart() => btnNameStart.Interactable = bNameChecked && tglNameTerms.IsOn && tglNamePrivacy.IsOn;

    public void CheckPlayerName() => SendName(UrlApi.NameCheck, ActionNameCheck);

    public void StartPlayerName()
    {
        if (btnNameStart.Interactable)
        {
            SendName(UrlApi.NameSave, ActionNameSave);
        }
    }

    public void ShowTerms() => Service.Platform.ShowPage(PlatformPage.Terms);

    public void ShowPrivacy() => Service.Platform.ShowPage(PlatformPage.Privacy);

    void SendName(string path, Action<jBody, pNameData> done)
    {
        if (bChecking)
        {
            return;
        }
        if (FaultOf(inputName.Value) is { } fault)
        {
            txtNameHelp1.Value = LocalizationText.GetText(fault);
            return;
        }
        bChecking = true;
        SvConnectManager.Instance.RequestSvPost(
            true, 0, UrlApi.GetUrl(path), done, ActionNameFail, new pNameData(inputName.Value), bdatasave: false, blogin: true);
    }

    void ActionNameCheck(jBody reply, pNameData sent)
    {
        bChecking = false;
        if (sent.playerName != inputName.Value)
        {
            // Typed on while the answer was on its way: it is about another name.
            return;
        }
        txtNameHelp1.Value = LocalizationText.GetText("namemsg_avail");
        (bNameChecked, btnNameCheck.Interactable) = (true, false);
        SetBtnNameStart();
    }

    void ActionNameSave(jBody reply, pNameData sent)
    {
        bChecking = false;
        DataHandler.PlayData.playerName = sent.playerName;
        goPnName.SetActive(false);
        GoOn();
        AnalyticsMgr.EventOpenAppFirst();
    }

    void ActionNameFail(SvError error, pNameData sent)
    {
        bChecking = false;
        if (FaultOf(error) is { } fault)
        {
            txtNameHelp1.Value = LocalizationText.GetText(fault);
        }
        else
        {
            OpenPlayerName();
        }
    }
}
