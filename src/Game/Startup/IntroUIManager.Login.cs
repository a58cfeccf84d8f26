namespace SpiltInk;

/// <summary>From the login to the loaded game scene.</summary>
public partial class IntroUIManager
{
    public void NextScene()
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

    public void OpenPpLogin()
    {
    }

    public void LoginFail(bool bfirst, bool bblocked, string strmsg)
    {
    }

    public void LoginSuccess()
    {
    }

    /// <summary>Starts the prologue for a new player and hides the download.</summary>
    public void PrologueCheckAndStart()
    {
    }

    public void LoadGameScene()
    {
    }
}
