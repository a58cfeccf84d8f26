namespace SpiltInk;

/// <summary>The chat's window and the line on the main screen.</summary>
public class ChatUIManager : Singleton<ChatUIManager>
{
    public void Init()
    {
    }

    public void BtnMainChatOpen() => MainUIManager.NotOpenYet();

    /// <summary>The chat's work of every second.</summary>
    public void CheckTime()
    {
    }

    public void MainChatUIShow(bool on)
    {
    }
}
