namespace SpiltInk;

/// <summary>The mailbox.</summary>
public class MailManager : Singleton<MailManager>
{
    public void Init()
    {
    }

    public void OpenMail() => MainUIManager.NotOpenYet();

    public void OpenMailRaid()
    {
    }

    public void OpenMailSkin()
    {
    }

    public void CloseMail()
    {
    }

    public void RefreshCurMailList()
    {
    }

    public void AddMailCount()
    {
    }
}
