namespace SpiltInk;

/// <summary>Settings: name, account, coupons and support.</summary>
public partial class SettingManager
{
    /// <summary>Shows the link button to a guest, and logout to a linked account.</summary>
    public void LinkCheck(bool nologin)
    {
    }

    public void LinkGoogle()
    {
    }

    public void LinkApple()
    {
    }

    public void OpenAlreadyLinkId()
    {
    }

    public void OpenDeleteLink()
    {
    }

    public void CloseDeleteLink()
    {
    }

    public void LogoutGame()
    {
    }

    public void DeleteAccount()
    {
    }

    public void CheckCouponNumber()
    {
    }

    public void CouponNumberCorrect()
    {
    }

    public void CouponNumberNotCorrect()
    {
    }

    public void WebShowGoToCS()
    {
    }

    public void BtnCS()
    {
    }

    public void BtnFAQ()
    {
    }

    public void OpenPlayerName()
    {
    }

    public void PlayerNameEntered()
    {
    }

    public void CheckPlayerName()
    {
    }

    public void CheckChangeNamePopup()
    {
    }

    public void ClosePlayerName()
    {
    }
}
