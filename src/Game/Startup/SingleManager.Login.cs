namespace SpiltInk;

/// <summary>Login, logout, linking and deletion of the platform's account.</summary>
public partial class SingleManager
{
    public void InitializeSDK()
    {
    }

    public void FinalizeSDK()
    {
    }

    /// <summary>On the start screen: offers the first login, or the tap that starts the game.</summary>
    public void CheckLoginType()
    {
    }

    /// <summary>In the game: tells the settings whether the account is a guest's.</summary>
    public void CheckLoginTypeGameScene()
    {
    }

    public void LoginAuto()
    {
    }

    public void LoginGuest()
    {
    }

    public void LoginGoogle()
    {
    }

    public void LoginApple()
    {
    }

    /// <summary>Logs in again behind the running game.</summary>
    public void LoginRefresh()
    {
    }

    public void LogoutAuto()
    {
    }

    public void DeleteMember()
    {
    }

    public void GoogleCreateLink()
    {
    }

    public void AppleCreateLink()
    {
    }

    /// <summary>Removes every link of the account.</summary>
    public void GoogleDeleteLink()
    {
    }

    /// <summary>Hands the player's summary to the platform.</summary>
    public void SetUserData()
    {
    }
}
