/*
 * Handles linking, logout, deletion, coupons and the ways to support. The buttons hand their
 * requests to SingleManager or MainUIManager, with a question first where the step is a grave one.
 * Answers come back through public methods: LinkCheck sets the account buttons, and the two
 * CouponNumber methods report on a code. ShowAccount fills this part of the screen when Init in
 * the class's main part calls it.
 */
namespace SpiltInk;

/// <summary>Account, coupons and support. The platform does the work and answers through the core manager.</summary>
public partial class SettingManager
{
    [Scene] readonly Text txtUserID = null!;
    [Scene] readonly SceneObject btnUserIDLink = null!;
    [Scene] readonly SceneObject txtUserIDLinkInfo = null!;
    [Scene] readonly SceneObject btnUserIDLogout = null!;
    [Scene] readonly SceneObject btnUserIDUnlink = null!;
    [Scene] readonly Overlay goPnDeleteLink = null!;

    [Scene] readonly SceneObject coupon = null!;

    /// <summary>The cards above the coupon's, whose room they take when it is hidden.</summary>
    [Scene] readonly SceneObject otherCards = null!;
    [Scene] readonly InputField ifCuponCode = null!;

    /// <summary>The button to the community's page, which is another place for Korean players.</summary>
    [Scene] readonly Image btnWebLink = null!;
    [Scene] readonly SceneObject btnWebSite = null!;
    [Scene] readonly Sprite sprWebLinkRounge = null!;
    [Scene] readonly Sprite sprWebLinkFacebook = null!;

    /// <summary>Offers a link to a guest, and the ways out to a linked account.</summary>
    public void LinkCheck(bool nologin)
    {
        btnUserIDLink.SetActive(nologin);
        txtUserIDLinkInfo.SetActive(nologin);
        btnUserIDLogout.SetActive(!nologin);
        btnUserIDUnlink.SetActive(!nologin);
    }

    public void LinkGoogle() => AskPlatform(SingleManager.Instance.GoogleCreateLink);

    public void LinkApple() => AskPlatform(SingleManager.Instance.AppleCreateLink);

    public void OpenAlreadyLinkId() => MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("setting_alreadygooglelink"));

    public void OpenDeleteLink() => goPnDeleteLink.Open();

    public void CloseDeleteLink() => goPnDeleteLink.Drop();

    public void DeleteLink()
    {
        // The dialog closes before the request goes out, whatever the answer will be.
        CloseDeleteLink();
        SingleManager.Instance.GoogleDeleteLink();
    }

    /// <summary>
    /// Nothing happens until the player says yes: the logout itself is passed on as the popup's
    /// action.
    /// </summary>
    public void LogoutGame() => Ask("msg_logoutlink", MainUIManager.Instance.Logout);

    public void DeleteAccount() => Ask("msg_deleteaccount", MainUIManager.Instance.DeleteMember, isGrave: true);

    /// <summary>
    /// The code goes out as it was typed; CouponNumberCorrect or CouponNumberNotCorrect tells the
    /// player how it went.
    /// </summary>
    public void CheckCouponNumber() => SingleManager.Instance.CouponNumberCheck(ifCuponCode.Value);

    public void CouponNumberCorrect()
    {
        TellOfCoupon("setting_couponcorrect");
        MailManager.Instance.AddMailCount();
    }

    public void CouponNumberNotCorrect() => TellOfCoupon("setting_couponuncorrect");

    public void WebShowGoToCS()
    {
        // The address is a localized text, so it can differ by language. ShowAccount tests the
        // same text to decide whether the button for the site is shown.
        var address = LocalizationText.GetText("setting_webshow");
        Log.Info(address);
        SingleManager.Instance.OpenWebView(address);
    }

    public void BtnCS() => SingleManager.Instance.OpenCS();

    public void BtnFAQ() => SingleManager.Instance.OpenFAQ();

    void ShowAccount()
    {
        ShowName();
        txtUserID.Value = $"{DataHandler.PlayData.playerID}";
        btnWebLink.Sprite = SingleManager.GetSavedLanguage() == TextLanguage.Korean ? sprWebLinkRounge : sprWebLinkFacebook;
        btnWebSite.SetActive(Device.IsPage(LocalizationText.GetText("setting_webshow")));
        coupon.SetActive(SingleManager.B_CCheck);
        // Without coupons the cards above stretch into the free room. Nothing here takes the
        // stretch back, so B_CCheck has to be settled before this runs.
        if (!SingleManager.B_CCheck)
        {
            otherCards.UseRect().Stretch();
        }
        SingleManager.Instance.CheckLoginTypeGameScene();
    }

    void TellOfCoupon(string key)
    {
        // The field is emptied after a refusal too, so a wrong code has to be typed again from the
        // start.
        ifCuponCode.Value = "";
        MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText(key));
    }

    /// <summary>The cover stays until the platform answers.</summary>
    static void AskPlatform(Action request)
    {
        // The cover goes up before the request, so that an answer that came at once would already
        // find it there.
        CoverCamera.HoldForAnswer();
        request();
    }

    /// <summary>
    /// Both questions pass no action for a refusal; isGrave only goes on to the popup.
    /// </summary>
    static void Ask(string key, Action yes, bool isGrave = false)
    {
        MainUIManager.Instance.OpenPopup2Button(LocalizationText.GetText(key), yes, null, bgrave: isGrave);
    }
}
