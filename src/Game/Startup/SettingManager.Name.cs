namespace SpiltInk;

/// <summary>Another name for diamonds: checked here, then free at the server, then paid and stored there.</summary>
public partial class SettingManager
{
    /// <summary>Seconds that a refusal for want of diamonds stays.</summary>
    const float NoGoodsTime = 3;

    [Scene] readonly Text txtUserNickName = null!;
    [Scene] readonly Text txtMainPlayerName = null!;
    [Scene] readonly SceneObject goPnName = null!;
    [Scene] readonly InputField inputName = null!;
    [Scene] readonly Button btnNameCheck = null!;
    [Scene] readonly Button btnNameChange = null!;
    [Scene] readonly Text txtNameHelp1 = null!;
    [Scene] readonly Text txtNameHelp2 = null!;
    [Scene] readonly Text txtNameChange = null!;

    /// <summary>A request is under way.</summary>
    bool bChecking;

    /// <summary>The name in the field is free.</summary>
    bool bNameChecked;

    public void OpenPlayerName()
    {
        SfxManager.Instance.BtnAllSFXStart();
        goPnName.SetActive(true);
        inputName.SetWithoutEvent("");
        SetChecked(false, mayCheck: false);
        txtNameHelp1.Value = LocalizationText.GetText("namemsg_input");
        txtNameHelp2.Value = IntroUIManager.NameRule();
        txtNameChange.Value = $"{DataHandler.Const.playerNamePrice}";
    }

    public void PlayerNameEntered()
    {
        txtNameHelp1.Value = LocalizationText.GetText("namemsg_check");
        SetChecked(false, mayCheck: true);
    }

    public void CheckPlayerName()
    {
        if (!bChecking)
        {
            SfxManager.Instance.BtnAllSFXStart();
            SendName<jBody>(UrlApi.NameCheck, ActionNameCheck);
        }
    }

    public void CheckChangeNamePopup()
    {
        SfxManager.Instance.BtnAllSFXStart();
        MainUIManager.Instance.OpenPopup2Button(
            FormatString.Text("msg_changename", DataHandler.Const.playerNamePrice),
            ChangePlayerName,
            null,
            LocalizationText.GetText("setname_changebtn"),
            LocalizationText.GetText("all_cancel"),
            igoods: 0);
    }

    public void ClosePlayerName()
    {
        if (!bChecking)
        {
            Turn(goPnName, false);
        }
    }

    void ChangePlayerName()
    {
        if (bChecking || !bNameChecked)
        {
            return;
        }
        if (DataHandler.Dia < DataHandler.Const.playerNamePrice)
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_nogood"), time: NoGoodsTime);
            return;
        }
        SendName<cPlayGoods>(UrlApi.NameSave, ActionNameChange);
    }

    void SendName<TReply>(string path, Action<TReply, pNameData> done)
        where TReply : class, new()
    {
        if (IntroUIManager.FaultOf(inputName.Value) is { } fault)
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
        if (sent.playerName == inputName.Value)
        {
            txtNameHelp1.Value = LocalizationText.GetText("namemsg_avail");
            SetChecked(true, mayCheck: false);
        }
    }

    void ActionNameChange(cPlayGoods reply, pNameData sent)
    {
        bChecking = false;
        DataHandler.SetGoods(reply, true);
        DataHandler.PlayData.playerName = sent.playerName;
        goPnName.SetActive(false);
        ShowName();
        ChatManager.Present?.UpdateNickname();
    }

    void ActionNameFail(SvError error, pNameData sent)
    {
        bChecking = false;
        if (IntroUIManager.FaultOf(error) is { } fault)
        {
            txtNameHelp1.Value = LocalizationText.GetText(fault);
        }
        else
        {
            OpenPlayerName();
        }
    }

    void SetChecked(bool isChecked, bool mayCheck)
    {
        bNameChecked = isChecked;
        (btnNameCheck.Interactable, btnNameChange.Interactable) = (mayCheck, isChecked);
    }

    void ShowName() => txtUserNickName.Value = txtMainPlayerName.Value = DataHandler.PlayData.playerName;
}
