namespace SpiltInk;

/// <summary>Notices, the restart, and what the account's operations cover the screen with.</summary>
public partial class MainUIManager
{
    public void ShowNoticeType(int itype)
    {
    }

    public void ShowNotice()
    {
    }

    public void GoToRestartScene()
    {
    }

    public void Login()
    {
    }

    public void Logout()
    {
    }

    public void DeleteMember()
    {
    }

    public void LoginSuccFail()
    {
    }

    public void LogoutSucc()
    {
    }

    public void LogoutFail()
    {
    }

    public void DeleteMemberSucc()
    {
    }

    public void DeleteMemberFail()
    {
    }
}
