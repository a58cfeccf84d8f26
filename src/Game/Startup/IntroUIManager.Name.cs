namespace SpiltInk;

/// <summary>A new player's name.</summary>
public partial class IntroUIManager
{
    public void OpenPlayerName()
    {
    }

    public void PlayerNameEntered()
    {
    }

    public void SetBtnNameStart()
    {
    }

    public void CheckPlayerName()
    {
    }

    public void StartPlayerName()
    {
    }

    public void ShowTerms()
    {
    }

    public void ShowPrivacy()
    {
    }
}
